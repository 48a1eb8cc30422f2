#pragma once

#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "engine/Label.h"
#include "kitchen/KitchenTable.h"
#include "popups/IntroductionHost.h"

class Kitchen;

/// Guides the player through a lesson. A spotlight and a pointing hand show the one tap that counts. The first lesson
/// of a world and lessons on boosters begin with a welcome card.
class Guide : public IntroductionHost {
 public:
  Guide(Kitchen& kitchen, Node& floor);

  /// Starts the lesson that the tutorial key asks for, if there is one and the player can complete it now.
  void begin();
  bool running() const { return lesson_ != nullptr; }
  /// Returns true during a world's first lesson. Its two customers appear at their seats, and boosters don't work yet.
  bool inFirstLesson() const { return running() && !lesson_->welcome.empty() && !awaitsBooster(); }
  /// Returns true during a lesson on a booster. Its customer has hardly any patience left.
  bool awaitsBooster() const { return running() && lesson_->taps.front().booster != Booster{}; }
  /// Returns true while a card waits for a tap anywhere.
  bool waits() const { return prompt_ != nullptr; }
  /// Handles a tap during a lesson.
  void tap(Vec2 point);
  /// Called when the player has used a booster. Ends a running lesson, and completes a pending one on this booster.
  void used(Booster booster);
  /// Called when the shop has given the player the first boosters.
  void AfterIndication() override { goTo(0); }
  /// Called for taps outside of lessons. Hides the hand once the player taps what it still points at.
  void tapped(Vec2 point);
  /// Returns what the player should tap next in a lesson, or null while a card waits for a tap or the next step hasn't
  /// been shown yet.
  const Node* target() const;
  /// Points at the target again, because a button may have moved.
  void keepPointing() {
    if (target()) point();
  }
  /// Returns the seat that the lesson reserves for a customer, or 0 if the customer walks in as usual.
  int seatOf(int customer) const;

 private:
  const Lesson* pendingLesson() const;
  bool fits(const Lesson& lesson) const;
  void openCard(const std::string& text, float y);
  void closeCard();
  void showPrompt();
  void goTo(size_t step);
  void point();
  void finish(int done);
  void store(int step);

  Kitchen& kitchen_;
  Node& floor_;
  Spotlight* veil_;
  PointingHand* hand_;
  Sprite* dark_ = nullptr;  // behind a card that waits
  Sprite* card_ = nullptr;
  Label* prompt_ = nullptr;  // "Tap to continue"
  const Lesson* lesson_ = nullptr;
  size_t step_ = 0;
  const Node* hinted_ = nullptr;  // what the hand still points at after the lesson
};
