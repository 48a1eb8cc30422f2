#pragma once

#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "engine/Label.h"
#include "kitchen/KitchenTable.h"

class Kitchen;

/// Leads the player through a lesson: a veil with a hole and a pointing hand show the one tap that counts. The
/// first lesson of a world begins with a welcome card.
class Guide {
 public:
  Guide(Kitchen& kitchen, Node& floor);

  /// Starts the lesson that the tutorial key asks for, if there is one.
  void begin();
  bool running() const { return lesson_ != nullptr; }
  /// The first lesson, with its two customers who stand there at once.
  bool welcomes() const { return running() && !lesson_->texts.empty(); }
  /// While a lesson runs, all taps are its own.
  void tap(Vec2 point);
  /// What the hand points at; nothing while the welcome card waits for any tap.
  const Node* target() const;
  /// The seat on which the lesson places a customer, or 0 for one who walks in like everybody.
  int seatOf(int customer) const;

 private:
  void openCard();
  void closeCard();
  void goTo(size_t step);
  void finish(int done);

  Kitchen& kitchen_;
  Node& floor_;
  Spotlight* veil_;
  PointingHand* hand_;
  Sprite* dark_ = nullptr;  // behind the welcome card
  Sprite* card_ = nullptr;
  Label* text_ = nullptr;
  Label* more_ = nullptr;  // "Tap To Continue"
  const Lesson* lesson_ = nullptr;
  size_t step_ = 0;
};
