#pragma once

#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "engine/Label.h"
#include "kitchen/KitchenTable.h"
#include "popups/IntroductionBelow.h"

class Kitchen;

/// Leads the player through a lesson: a veil with a hole and a pointing hand show the one tap that counts. The
/// first lesson of a world begins with a welcome card, and so do those on boosters.
class Guide : public IntroductionBelow {
 public:
  Guide(Kitchen& kitchen, Node& floor);

  /// Starts the lesson that the tutorial key asks for, if there is one.
  void begin();
  bool running() const { return lesson_ != nullptr; }
  /// The first lesson, with its two customers who stand there at once. In all others the boosters work.
  bool welcomes() const { return running() && !lesson_->welcome.empty() && !awaitsBooster(); }
  /// A lesson on a booster, with a customer who is at the end of their patience.
  bool awaitsBooster() const { return running() && lesson_->taps.front().booster != Booster{}; }
  /// Whether a card waits for any tap.
  bool waits() const { return more_ != nullptr; }
  /// While a lesson runs, all taps are its own.
  void tap(Vec2 point);
  /// The player has used a booster; that ends a lesson, and the one on this booster for good.
  void used(Booster booster);
  /// The shop has given the first boosters.
  void AfterIndication() override { goTo(0); }
  /// Something was tapped after the lesson. The hand goes once it is what the hand still points at.
  void tapped(Vec2 point);
  /// What the hand points at; nothing while a card waits for any tap, or the next step for its moment.
  const Node* target() const;
  /// Points anew at what the player should tap, since a button may have moved.
  void keepPointing() {
    if (target()) point();
  }
  /// The seat on which the lesson places a customer, or 0 for one who walks in like everybody.
  int seatOf(int customer) const;

 private:
  bool fits(const Lesson& lesson) const;
  void openCard(const std::string& text, float y);
  void closeCard();
  void showMore();
  void goTo(size_t step);
  void point();
  void finish(int done);

  Kitchen& kitchen_;
  Node& floor_;
  Spotlight* veil_;
  PointingHand* hand_;
  Sprite* dark_ = nullptr;  // behind a card that waits
  Sprite* card_ = nullptr;
  Label* more_ = nullptr;  // "Tap to continue"
  const Lesson* lesson_ = nullptr;
  size_t step_ = 0;
  const Node* hinted_ = nullptr;  // with what the player should go on after the lesson
};
