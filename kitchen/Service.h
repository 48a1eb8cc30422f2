#pragma once

#include <string>

#include "app/Boosters.h"
#include "kitchen/Till.h"

class Customer;
class Kitchen;
class Node;
class Place;

/// Brings dishes to customers: those that the player taps, and those that a booster serves out of thin air.
class Service {
 public:
  explicit Service(Kitchen& kitchen) : kitchen_(kitchen) {}

  /// Offers the dish on `place` to the customers. Returns true if one of them took it.
  bool ItemValidation(int dish, const Place& place);

  /// Uses a booster if the player has one left. Returns true if it helped a customer; otherwise it isn't used up.
  bool press(Booster booster);

 private:
  // Each of these returns true if there was a customer to help.
  bool use(Booster booster);
  /// Restores the patience of the most impatient customer.
  bool ServeCandy();
  /// Serves all that the most impatient customer still wants.
  bool MagicDishServe();
  /// Does the same for all customers.
  bool InstantDishServe();

  void serveAll(Customer& customer);
  void MagicDishChecker(Customer& target, int dish);
  void hand(Customer& customer, int item, Till::By by);
  void flyTo(const Node& item, const Place& place);
  void throwBooster(const std::string& picture, Booster from, const Customer& to);

  Kitchen& kitchen_;
  size_t served_ = 0;  // dishes so far; selects one of the table's exitDelays
};
