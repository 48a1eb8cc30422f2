#pragma once

#include <array>
#include <vector>

#include "kitchen/Customer.h"

class Kitchen;

/// All customers of a level: who comes in when, on which of the four seats, and how they leave again. Tells
/// the kitchen when somebody was lost and when somebody has gone.
///
/// Whoever comes in calls the next one, and whoever has gone brings one in. Those who take part in a lesson call
/// nobody, so that the player has time for them alone.
class Customers : public Node {
 public:
  static constexpr int Seats = 4;

  Customers(Kitchen& kitchen, const LevelEntry& level);

  /// Lets the next customer in, if one is left and a seat is free.
  void CustomerComeInStore();
  /// A customer leaves; when the way out ends, the next one comes in.
  void CustomerGone(Customer& customer);
  /// The same for an order that a booster has completed: from then on somebody tries to come in again and again.
  void CustomerGone2(Customer& customer);
  /// The last three come back, with the orders that they had.
  void AddCustomerMethod();

  /// The first to come in among those who want the dish now.
  Customer* taker(int dish);
  /// Whether somebody who is here or still comes wants the dish.
  bool willWant(int dish) const;
  /// Whether somebody who is here or still comes can be served.
  bool anybodyToServe() const;
  /// The active customer with the least patience, or nobody.
  Customer* mostImpatient();
  std::vector<Customer*> active();

  /// From now on nobody waits for ever, or the level could come to a standstill.
  void lessonEnds();

  int notYetGone() const { return count() - gone_; }
  Customer& get(int number) { return *customers_[number - 1]; }

 private:
  int count() const { return static_cast<int>(customers_.size()); }
  void callNext();
  void walkOut(Customer& customer, bool bringsNext);

  Kitchen& kitchen_;
  std::vector<Customer*> customers_;  // by arrival
  std::array<int, Seats> freeSeats_;  // in the order in which they are taken; 0 for a taken one
  int arrived_ = 0;
  int gone_ = 0;
  bool keepComing_ = false;  // whoever finds no seat tries again
};
