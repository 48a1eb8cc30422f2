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

  /// Offers a dish that lies somewhere; answers whether a customer took it.
  bool ItemValidation(int dish, const Place& place);

  /// Uses a booster if the player has one left; answers whether it helped anybody. Before there is somebody to help it
  /// costs nothing.
  bool press(Booster booster);

 private:
  // Each answers whether there was anybody to help.
  /// The most impatient customer is as patient as at the start.
  bool ServeCandy();
  /// Serves all that the most impatient customer still wants.
  bool MagicDishServe();
  /// The same for everybody.
  bool InstantDishServe();

  void serveAll(Customer& customer);
  void MagicDishChecker(Customer& customer, int dish);
  void hand(Customer& customer, int item, Till::By by);
  void flyTo(const Node& item, const Place& place);
  void throwBooster(const std::string& picture, Booster from, const Customer& to);

  Kitchen& kitchen_;
  size_t served_ = 0;  // dishes; how long a happy customer stays goes in turn with them
};
