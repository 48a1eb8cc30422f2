#pragma once

#include <box2d/box2d.h>

#include <array>

#include "app/Screen.h"
#include "engine/Sprite.h"

/// Fifteen bubbles fall between two walls, and burst under the finger. The bodies' outlines are drawn over them.
class PhysicsTestDemo : public Screen, private b2ContactListener {
 public:
  PhysicsTestDemo();

  static constexpr int Bubbles = 15;
  /// How many haven't burst yet.
  int left() const;

  void onTouchesEnded(Vec2 point) override;

 private:
  void addGround();
  void addBubble(int number);
  void fall();
  void listen() { world_.SetContactListener(this); }
  void BeginContact(b2Contact* contact) override { onContactBegin(*contact); }
  void onContactBegin(b2Contact& contact);

  b2World world_;
  b2Body* shooter_;  // stands where the finger was
  std::array<std::pair<Sprite*, b2Body*>, Bubbles> bubbles_{};
};
