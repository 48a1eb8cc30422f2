#pragma once

#include <array>
#include <functional>

#include "app/LevelData.h"
#include "engine/Progress.h"
#include "kitchen/KitchenTable.h"

/// A customer with an order, patience and a mood. `Customers` decides when each one comes in and which seat it takes.
class Customer : public Sprite {
 public:
  enum class Side { Left, Right };
  enum class Mood { Calm, Restless, Happy, Sad, Angry };

  /// `table` provides the pictures of the dishes and the size of the customers.
  Customer(int number, int character, const Order& order, const KitchenTable& table);

  static constexpr int Characters = 6;
  /// Returns the pictures of all characters in all moods.
  static std::vector<std::string> faces();

  const int number;        // by arrival, from 1
  Side side = Side::Left;  // where it comes in from and, later, where it leaves to
  int seat = 0;
  bool hasThumb = false;   // whether it shows a thumb, as in levels that count them
  bool bringsNext = true;  // whether the next customer comes in once it has left

  /// Called when the customer runs out of patience.
  std::function<void()> onLost;

  /// Places the order: the bubble opens after `bubbleDelay` seconds. A `patient` customer waits forever.
  void order(float bubbleDelay, bool patient);
  /// Returns true if the customer can be served now.
  bool active() const { return waits() && bubble_->visible; }
  void closeBubble();

  int orderSize() const { return order_.size; }
  int openItems() const;
  /// Returns true if the customer has come in and still has open items.
  bool waits() const { return ordering_ && openItems() > 0; }
  /// Returns the dish that is still open at `place` in the order, or 0.
  int openDish(int place) const { return open_[place] ? order_.items[place] : 0; }
  /// Returns the first place in the order where `dish` is still open, or -1.
  int find(int dish) const;
  /// Returns true if the customer wants `dish`, even if its bubble hasn't opened yet.
  bool wants(int dish) const { return ordering_ && find(dish) >= 0; }
  void take(int place);
  /// Closes the gaps that served items leave in the bubble.
  void closeRanks();
  /// Returns the picture of the item at `place` in the order.
  const Node& item(int place) const { return *items_[place]; }

  float patience() const { return patience_->percent(); }
  /// Restores full patience. After `wait` seconds it starts to run out, unless the whole order has been served or the
  /// customer waits forever.
  void calm(float wait);
  /// Makes a patient customer lose patience like any other from now on.
  void startLosingPatience();
  /// Drops patience to almost nothing and holds it there, so that a lesson can show what a booster does.
  void despair();
  /// Shows `mood` on the customer's face and stops any movement.
  void feel(Mood mood);

 private:
  void checkPatience();

  const int character_;
  const Order order_;
  const float bubbleSize_;
  std::array<bool, 3> open_{};
  bool ordering_ = false;
  bool patient_ = false;

  Sprite* bubble_;
  Sprite* patienceFrame_;
  Progress* patience_;
  Sprite* thumb_;
  std::array<Sprite*, 3> items_;
  std::array<Sprite*, 3> checkMarks_;
};
