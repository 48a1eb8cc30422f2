#pragma once

#include <box2d/box2d.h>

#include <array>

#include "app/Screen.h"
#include "engine/Sprite.h"

/// A physics demo: fifteen bubbles fall between two walls and burst when tapped, with their outlines drawn over them.
class PhysicsTestDemo : public Screen, private b2ContactListener {
 public:
  PhysicsTestDemo();

  static constexpr int Bubbles = 15;
  /// Returns how many bubbles haven't burst yet.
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
  b2Body* shooter_;  // placed where the player taps, to burst the bubble there
  std::array<std::pair<Sprite*, b2Body*>, Bubbles> bubbles_{};
};
