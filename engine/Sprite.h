#pragma once

#include "engine/Node.h"
#include "engine/Picture.h"

/// A node that shows a picture and takes its size from it.
class Sprite : public Node {
 public:
  explicit Sprite(const std::string& name, Vec2 place = {}) {
    position = place;
    setPicture(name);
  }

  void setPicture(const std::string& name) { setPicture(::picture(name)); }
  void setPicture(PicturePtr picture) {
    picture_ = std::move(picture);
    size = picture_->size;
  }
  const PicturePtr& picture() const { return picture_; }

  bool mirrored = false;  // flipped horizontally

 protected:
  void draw(Canvas& canvas) override;

 private:
  PicturePtr picture_;
};
