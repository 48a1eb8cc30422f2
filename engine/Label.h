#pragma once

#include <string>

#include "engine/Node.h"

struct SDL_Texture;

/// How a text looks.
struct TextStyle {
  std::string font = "Jellee-Roman.otf";
  float size = 20;
  Color color;
  Color outline;
  float outlineWidth = 0;
  Size box;             // breaks lines to fit this width, and places the text in it; none if 0
  float across = 0.5f;  // in the box, and lines below each other: 0 left, 0.5 middle, 1 right
  float down = 0.5f;    // in the box: 0 top, 0.5 middle, 1 bottom
  bool fits = false;    // whether a text that is too long for its box gets smaller letters
};

/// A text on the stage. A line feed breaks the line. Setting the text it already has costs nothing, so a
/// screen may do it in every frame.
class Label : public Node {
 public:
  Label(std::string text, Vec2 place, TextStyle style);
  ~Label() override;

  void setText(std::string_view text);
  const std::string& text() const { return text_; }

 protected:
  void draw(Canvas& canvas) override;

 private:
  void measure();
  void paint(Canvas& canvas);

  std::string text_;
  TextStyle style_;
  SDL_Texture* texture_ = nullptr;
  Size painted_;
  bool stale_ = true;
};
