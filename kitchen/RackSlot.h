#pragma once

#include "engine/Particles.h"
#include "engine/Sprite.h"
#include "kitchen/KitchenTable.h"

/// A plate, a bowl or a cup with what it holds.
class RackSlot : public Node {
 public:
  RackSlot(const Rack& rack, int number);

  const Rack& rack;
  const int number;  // from 1

  const Content& content() const { return *content_; }
  bool empty() const { return content_ == &rack.contents.front(); }
  float rest() const { return rest_; }

  /// Whether the part can go onto what lies here now.
  bool takes(const std::string& part) const { return moveFor(part) != nullptr; }
  void put(const std::string& part);
  /// Shows it coming up from the bottom while it is still being poured in.
  void rise(const std::string& part, float time);
  void clear();

 private:
  const Move* moveFor(const std::string& part) const;
  const Content& named(const std::string& name) const;
  void show(const Content& content);

  const Content* content_;
  float rest_;
  Sprite* picture_;
  Particles* steam_ = nullptr;
};
