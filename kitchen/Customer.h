#pragma once

#include <array>
#include <functional>

#include "app/LevelData.h"
#include "engine/Progress.h"
#include "kitchen/KitchenTable.h"

/// Somebody who comes in, orders, waits and leaves. Knows its own order, patience and mood; who comes when, and
/// where to, is the matter of Customers.
class Customer : public Sprite {
 public:
  enum class Side { Left, Right };
  enum class Mood { Calm, Restless, Happy, Sad, Angry };

  /// The kitchen's table tells what its dishes look like, and how large everybody is there.
  Customer(int number, int character, const Order& order, const KitchenTable& table);

  static constexpr int Characters = 6;
  /// The pictures of all characters in all moods.
  static std::vector<std::string> faces();

  const int number;  // by arrival, from 1
  Side side = Side::Left;  // from where it comes in, and later to where it leaves
  int seat = 0;
  bool hasThumb = false;  // reminds the player that this level counts tips
  bool bringsNext = true;  // whether somebody comes in once it has gone

  /// Called when its patience is gone.
  std::function<void()> onLost;

  /// Starts to order: the bubble opens after `bubbleDelay` seconds. A patient one waits for ever.
  void order(float bubbleDelay, bool patient);
  /// Whether it can be served now.
  bool active() const { return waits() && bubble_->visible; }
  void closeBubble();

  int orderSize() const { return order_.size; }
  int openItems() const;
  /// Whether it is here and still lacks something.
  bool waits() const { return ordering_ && openItems() > 0; }
  /// The dish that it still wants in this place of its order, or 0.
  int wanted(int place) const { return open_[place] ? order_.items[place] : 0; }
  /// The first place of its order that wants the dish, or -1.
  int find(int dish) const;
  /// Whether it wants the dish now, or will once its order is up.
  bool wants(int dish) const { return ordering_ && find(dish) >= 0; }
  void take(int place);
  /// Moves the items that are still open together.
  void closeRanks();
  /// The middle of an item's picture.
  const Node& item(int place) const { return *items_[place]; }

  float patience() const { return patience_->percent(); }
  /// Fills its patience up. While something is still open it then wanes, from `wait` seconds on.
  void calm(float wait);
  /// From now on a patient one waits like everybody.
  void loseTime();
  /// Hardly any patience is left, and it doesn't wane: what a booster is good for.
  void despair();
  /// Shows a mood on its face, and stands still.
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
  std::array<Sprite*, 3> ticks_;
};
