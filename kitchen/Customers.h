#pragma once

#include <array>
#include <vector>

#include "kitchen/Customer.h"

class Kitchen;

/// All customers of a level. Decides when each one comes in, which of the four seats it takes and how it leaves, and
/// notifies the kitchen when a customer is lost or leaves.
///
/// A customer who comes in calls the next one, and a customer who has left lets another one in. Customers in a lesson
/// don't call anyone, so that the player can concentrate on them.
class Customers : public Node {
 public:
  static constexpr int Seats = 4;

  Customers(Kitchen& kitchen, const LevelEntry& level);

  /// Lets the next customer in, if one is left and a seat is free.
  void CustomerComeInStore();
  /// Sends a customer out. Once it is outside, the next one comes in.
  void CustomerGone(Customer& customer);
  /// Sends out a customer whose order a booster has completed. From then on, new customers keep trying to come in.
  void CustomerGone2(Customer& customer);
  /// Brings the last three customers back with their original orders.
  void AddCustomerMethod();

  /// Returns the earliest customer who wants `dish` now, or null.
  Customer* customerFor(int dish);
  /// Returns true if a customer who is here or still to come wants `dish`.
  bool willWant(int dish) const;
  /// Returns true if a customer who is here or still to come has open items.
  bool anybodyToServe() const;
  /// Returns the active customer with the least patience, or null.
  Customer* mostImpatient();
  std::vector<Customer*> active();

  /// Called at the end of a lesson. Customers stop waiting forever, because the level could stall otherwise.
  void lessonEnds();

  int remaining() const { return count() - gone_; }
  Customer& get(int number) { return *customers_[number - 1]; }

 private:
  int count() const { return static_cast<int>(customers_.size()); }
  void callNext();
  /// Starts to let customers in at regular intervals, even if none has called the next one.
  void keepComing();
  void CustomerComeInStore2();  // called at these intervals
  void walkOut(Customer& customer, bool bringsNext);

  Kitchen& kitchen_;
  std::vector<Customer*> customers_;  // by arrival
  std::array<int, Seats> freeSeats_;  // in the order in which they are assigned; 0 if taken
  int arrived_ = 0;
  int gone_ = 0;
};
