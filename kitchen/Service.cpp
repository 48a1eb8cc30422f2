/*
 * Delivers dishes to customers and spends boosters. A tapped dish comes in through ItemValidation,
 * a booster through press and use. Whichever way a dish is served, it ends in hand, which sells
 * it, takes it off the order and raises the customer's mood. The caller of hand then checks
 * whether the order is complete and, if so, schedules the customer's exit.
 */
#include "kitchen/Service.h"

#include <algorithm>

#include "app/DailyTasks.h"
#include "engine/Audio.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float TipFrom = 50;  // percent of patience
constexpr float FlightTime = 0.2f;
constexpr float ServedSoundAfter = 0.5f;
constexpr float BoosterExit = 1;
constexpr Vec2 Hands{105, 93};  // where boosters fly to, relative to the middle of a customer

}  // namespace

/// Serves an item of the order, by hand or by booster.
void Service::hand(Customer& customer, int item, Till::By by) {
  const int dish = customer.openDish(item);
  customer.feel(Customer::Mood::Happy);
  kitchen_.till().sell(dish, customer, by);
  customer.take(item);
  if (std::ranges::count(kitchen_.table().praisedDishes, dish)) {
    if (by == Till::By::Hand) {
      kitchen_.callAfter(ServedSoundAfter, [this] { kitchen_.ServedSound(); });
    } else {
      kitchen_.after(ServedSoundAfter, &Kitchen::ServedSound);  // once for all that are served at the same time
    }
  }
  ++served_;
  if (kitchen_.table().countsDishes) countDailyTask(DailyTask::Dish);
  // Comes after take, so that the dish that completes the order counts, and before calm, which
  // restores patience: a customer at 40 percent would otherwise earn a tip.
  if (customer.openItems() == 0 && customer.patience() >= TipFrom) kitchen_.till().AddTips(customer);
  customer.calm(0);
  kitchen_.callAfter(1, [&customer] { customer.closeRanks(); });
}

bool Service::ItemValidation(int dish, const Place& place) {
  Customer* customer = kitchen_.customers().customerFor(dish);
  if (!customer) return false;
  const int item = customer->find(dish);

  // The place must still hold its food here, because the flying copy takes its picture from it.
  // Stations clears the place only after this method has returned true.
  flyTo(customer->item(item), place);
  hand(*customer, item, Till::By::Hand);
  if (customer->openItems() == 0) {
    countDailyTask(DailyTask::ServeCustomer);
    const std::vector<float>& delays = kitchen_.table().exitDelays;
    // hand has already counted this dish, hence the 1 subtracted: the first dish uses index 0 and,
    // with three delays, the fourth uses index 0 again. Dishes served by booster count too and
    // move the index on. The table needs at least one delay, or the modulo would divide by zero.
    const float delay = delays[(served_ - 1) % delays.size()];
    kitchen_.callAfter(delay, [this, customer] { kitchen_.customers().CustomerGone(*customer); });
  }
  // Also writes what Stations::unlockFor set without flushing, so a level's unlocks become
  // permanent with the first dish served by hand.
  settings().flush();
  return true;
}

/// Makes a copy of the food on `place` fly into the order bubble.
void Service::flyTo(const Node& item, const Place& place) {
  const Food& food = place.food();
  // Without a flight picture, the last of the food's pictures is used, so that list can't be empty
  // then.
  const std::string& picture = food.flight.empty() ? food.picture.pictures.back() : food.flight;
  Sprite* flying = kitchen_.floor().add<Sprite>(numbered(picture, place.number), place.position);
  flying->z = 1000;
  ActionPtr flight = together(jumpTo(FlightTime, kitchen_.onFloor(item), 80), scaleTo(FlightTime, 0.5f));
  flying->run(sequence(std::move(flight), removeSelf()));
}

/// Serves a dish by booster. It goes to the first customer who wants it, unless boosters serve their target here.
void Service::MagicDishChecker(Customer& target, int dish) {
  // The customer served may be someone other than the target, so the check for a complete order
  // below looks at the one who got the dish.
  Customer& customer = kitchen_.table().boostersServeTheirTarget ? target : *kitchen_.customers().customerFor(dish);
  hand(customer, customer.find(dish), Till::By::Booster);
  if (customer.openItems() > 0) return;
  kitchen_.callAfter(BoosterExit, [this, &customer] { kitchen_.customers().CustomerGone2(customer); });
}

/// Serves whatever the customer still wants.
void Service::serveAll(Customer& customer) {
  for (int item = 0; item < 3; ++item) {
    // An item for which openDish returns 0 is skipped.
    if (const int dish = customer.openDish(item)) MagicDishChecker(customer, dish);
  }
}

bool Service::press(Booster booster) {
  audio().playEffect("Common_Tap.wav");
  if (boosterCount(booster) < 1) return false;
  kitchen_.hud().squashButton(booster);
  // The booster is paid for only after it has helped. With nobody to serve, the count stays the
  // same and nothing is flushed, but the buttons are still refreshed.
  const bool helped = use(booster);
  if (helped) {
    boosterCount(booster) -= 1;
    settings().flush();
  }
  kitchen_.hud().showBoosters();
  return helped;
}

bool Service::use(Booster booster) {
  switch (booster) {
    case Booster::Cupcake: return ServeCandy();
    case Booster::MagicHat: return MagicDishServe();
    case Booster::InstantServe: return InstantDishServe();
    default: return false;  // the others have no button in the kitchen
  }
}

bool Service::ServeCandy() {
  // Locks before the search, so a press that finds no customer locks the kitchen too.
  kitchen_.lockFor(0.3f);
  Customer* customer = kitchen_.customers().mostImpatient();
  if (!customer) return false;
  throwBooster("PA_Temp_Candy.png", Booster::Cupcake, *customer);
  customer->feel(Customer::Mood::Happy);
  customer->calm(0);
  countDailyTask(DailyTask::CupCake);
  return true;
}

bool Service::MagicDishServe() {
  kitchen_.lockFor(1);
  Customer* customer = kitchen_.customers().mostImpatient();
  if (!customer) return false;
  throwBooster("PA_Temp_Dish.png", Booster::MagicHat, *customer);
  serveAll(*customer);
  return true;
}

bool Service::InstantDishServe() {
  kitchen_.lockFor(1);
  // Works on its own copy of the list. A customer further down may already have received dishes
  // meant for an earlier one, and serveAll then serves just what is still open.
  const std::vector<Customer*> customers = kitchen_.customers().active();
  if (customers.empty()) return false;
  for (Customer* customer : customers) {
    throwBooster("SF_PA_Temp_InstantServe.png", Booster::InstantServe, *customer);
    serveAll(*customer);
  }
  return true;
}

void Service::throwBooster(const std::string& picture, Booster from, const Customer& to) {
  Sprite* flying = kitchen_.floor().add<Sprite>(picture, kitchen_.hud().buttonPlace(from));
  flying->z = 10;
  flying->run(sequence(jumpTo(0.5f, to.position + Hands, 50), removeSelf()));
}
