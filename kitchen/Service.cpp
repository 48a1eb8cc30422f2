#include "kitchen/Service.h"

#include <algorithm>

#include "app/DailyTasks.h"
#include "engine/Audio.h"
#include "kitchen/Gestures.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float TipFrom = 50;  // patience
constexpr float FlightTime = 0.2f;
constexpr float ServedSoundAfter = 0.5f;
constexpr float BoosterExit = 1;
constexpr float BoosterWakes = 1;
constexpr Vec2 Hands{105, 93};  // where boosters fly, from the middle of a customer

}  // namespace

/// What both ways of serving have in common.
void Service::hand(Customer& customer, int place) {
  const int dish = customer.wanted(place);
  customer.feel(Customer::Mood::Happy);
  kitchen_.till().sell(dish, customer);
  customer.take(place);
  if (std::ranges::count(kitchen_.table().praisedDishes, dish)) kitchen_.after(ServedSoundAfter, &Kitchen::ServedSound);
  ++served_;
  if (kitchen_.table().countsDishes) countDailyTask(DailyTask::Dish);
  if (customer.openItems() == 0 && customer.patience() >= TipFrom) kitchen_.till().AddTips(customer);
  customer.calm(0);
  kitchen_.later(1, [&customer] { customer.closeRanks(); });
}

bool Service::ItemValidation(int dish, const RackSlot& slot) {
  Customer* customer = kitchen_.customers().taker(dish);
  if (!customer) return false;
  const int place = customer->find(dish);

  flyTo(customer->item(place), slot);
  hand(*customer, place);
  if (customer->openItems() == 0) {
    countDailyTask(DailyTask::ServeCustomer);
    const std::vector<float>& delays = kitchen_.table().exitDelays;
    const float delay = delays[(served_ - 1) % delays.size()];
    kitchen_.later(delay, [this, customer] { kitchen_.customers().CustomerGone(*customer); });
  }
  settings().flush();
  return true;
}

/// Lets a copy of what lies on a rack fly into the order bubble.
void Service::flyTo(const Node& item, const RackSlot& slot) {
  const Content& content = slot.content();
  const std::string& picture = content.flight.empty() ? content.picture : content.flight;
  Sprite* flying = kitchen_.floor().add<Sprite>(numbered(picture, slot.number), slot.position);
  flying->z = 1000;
  ActionPtr flight = together(jumpTo(FlightTime, kitchen_.onFloor(item), 80), scaleTo(FlightTime, 0.5f));
  flying->run(sequence(std::move(flight), removeSelf()));
}

void Service::MagicDishChecker(int dish) {
  Customer* customer = kitchen_.customers().taker(dish);
  if (!customer) return;
  hand(*customer, customer->find(dish));
  if (customer->openItems() > 0) return;
  customer->stopOrdering();
  kitchen_.later(BoosterExit, [this, customer] { kitchen_.customers().CustomerGone2(*customer); });
}

/// Serves whatever the customer still wants; answers whether that was anything. Somebody who came earlier and
/// wants the same may get it instead.
bool Service::serveAll(Customer& customer) {
  bool any = false;
  for (int place = 0; place < 3; ++place) {
    const int dish = customer.wanted(place);
    if (dish == 0) continue;
    MagicDishChecker(dish);
    any = true;
  }
  return any;
}

void Service::press(Booster booster) {
  audio().playEffect("Common_Tap.wav");
  const std::vector<Booster>& waking = kitchen_.table().wakingBoosters;
  if (std::ranges::count(waking, booster)) kitchen_.stations().after(BoosterWakes, &Stations::SoupReady);
  if (boosterCount(booster) < 1) return;
  kitchen_.hud().squashButton(booster);
  switch (booster) {
    case Booster::Cupcake: ServeCandy(); break;
    case Booster::MagicHat: MagicDishServe(); break;
    default: InstantDishServe(); break;
  }
  settings().flush();
  kitchen_.hud().showBoosters();
}

void Service::ServeCandy() {
  kitchen_.lockFor(0.3f);
  Customer* customer = kitchen_.customers().mostImpatient();
  if (!customer) return;
  throwBooster("PA_Temp_Candy.png", Booster::Cupcake, *customer);
  customer->feel(Customer::Mood::Happy);
  customer->calm(0);
  game().TotalCandyBooster -= 1;
  countDailyTask(DailyTask::CupCake);
}

void Service::MagicDishServe() {
  kitchen_.lockFor(1);
  Customer* customer = kitchen_.customers().mostImpatient();
  if (!customer) return;
  throwBooster("PA_Temp_Dish.png", Booster::MagicHat, *customer);
  if (serveAll(*customer)) game().TotalMagicDishBooster -= 1;
}

void Service::InstantDishServe() {
  kitchen_.lockFor(1);
  bool any = false;
  for (Customer* customer : kitchen_.customers().active()) {
    throwBooster("SF_PA_Temp_InstantServe.png", Booster::InstantServe, *customer);
    any = serveAll(*customer) || any;
  }
  if (any) game().TotalInstaServeBooster -= 1;
}

void Service::throwBooster(const std::string& picture, Booster from, const Customer& to) {
  Sprite* flying = kitchen_.floor().add<Sprite>(picture, kitchen_.hud().buttonPlace(from));
  flying->z = 10;
  flying->run(sequence(jumpTo(0.5f, to.position + Hands, 50), removeSelf()));
}
