/*
 * Leads a level's customers in and out of the seats. All are created at the start and wait
 * outside; arrived_ counts those let in, and gone_ those sent out. Every way in ends in
 * CustomerComeInStore(), whether called by a timer, by a customer who has left or by a booster. It
 * checks for a remaining customer and a free seat each time, so surplus calls let nobody in.
 * walkOut() gives the seat back at once, before the customer is outside.
 */
#include "kitchen/Customers.h"

#include <algorithm>
#include <numeric>

#include "engine/Engine.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr int Extra = 3;  // customers brought back by AddCustomerMethod()

constexpr Vec2 SeatPlaces[Customers::Seats] = {{95, 485}, {350, 485}, {605, 485}, {855, 485}};
constexpr float OutsideLeft = -500;
constexpr float OutsideRight = 1500;
constexpr float WayInY = 484;
constexpr float WayOutY = 513;

constexpr float NextComesAfter = 4;
constexpr float SecondComesAfter = 3;  // in a world's first lesson
constexpr float WalkTime = 4;
constexpr float BubbleAfter = 4.5f;
constexpr float PatienceWaits = 4.6f;

/// Returns the numbers from 1 to `count` in random order.
std::vector<int> shuffled(int count) {
  std::vector<int> numbers(count);
  std::iota(numbers.begin(), numbers.end(), 1);
  std::shuffle(numbers.begin(), numbers.end(), engine().random);
  return numbers;
}

}  // namespace

Customers::Customers(Kitchen& kitchen, const LevelEntry& level) : kitchen_(kitchen), customers_(level.TotalCustomer) {
  std::ranges::copy(shuffled(Seats), freeSeats_.begin());
  const std::vector<int> characters = shuffled(Customer::Characters);
  // In reverse, so that customers who come earlier are drawn in front.
  for (int number = count(); number >= 1; --number) {
    // The six shuffled characters repeat in turn, so neighbours differ: of 8 customers, only 8 and
    // 2, and 7 and 1, look alike.
    const int character = characters[(count() - number) % Customer::Characters];
    Customer* customer = add<Customer>(number, character, level.customers[number - 1], kitchen.table());
    customer->hasThumb = level.goal() == Goal::Thumbs;
    customer->side = randomInt(0, 1) ? Customer::Side::Left : Customer::Side::Right;
    customer->position = {customer->side == Customer::Side::Left ? OutsideLeft : OutsideRight, WayInY};
    customer->onLost = [this, customer] { kitchen_.CustomerLost(*customer); };
    customers_[number - 1] = customer;
  }
}

void Customers::CustomerComeInStore() {
  // Drops a call still pending from callNext(), which would otherwise let in an extra customer.
  if (!kitchen_.table().customersCallAll) cancel(&Customers::CustomerComeInStore);
  // Customers in a lesson have a reserved seat.
  const int reserved = kitchen_.guide().seatOf(arrived_ + 1);
  // Without a reservation, takes the first seat that isn't 0. If a reserved seat is taken, nobody
  // comes in, even if others are free.
  const auto seat = std::ranges::find_if(freeSeats_, [=](int each) { return reserved ? each == reserved : each != 0; });
  if (arrived_ >= count() || seat == freeSeats_.end()) return;
  Customer& customer = get(++arrived_);
  customer.seat = std::exchange(*seat, 0);
  customer.feel(Customer::Mood::Calm);  // also stops a returning customer who is still on the way out

  if (reserved) {
    customer.position = SeatPlaces[reserved - 1];
    customer.order(0.5f, true);
    // Must follow order(), which hides the patience bar and makes the customer patient.
    if (kitchen_.guide().awaitsBooster()) customer.despair();
    if (customer.number == 1 && kitchen_.guide().inFirstLesson()) {  // this lesson has a second customer
      customer.bringsNext = false;
      after(SecondComesAfter, &Customers::CustomerComeInStore);
    }
    return;
  }
  customer.run(jumpTo(WalkTime, SeatPlaces[customer.seat - 1], 7, 6));
  customer.order(BubbleAfter, false);
  // Must follow order() too, since calm() starts no countdown without open items. The walk ends
  // after 4 seconds, the bubble appears at 4.5 and patience starts to run out at 4.6.
  customer.calm(PatienceWaits);
  // arrived_ already includes this customer, so the first four each call another.
  const bool callsNext = kitchen_.table().customersCallAll || arrived_ <= Seats;
  if (callsNext) callNext();
}

void Customers::CustomerComeInStore2() {
  cancel(&Customers::CustomerComeInStore);  // this call replaces the previous customer's
  CustomerComeInStore();
}

void Customers::lessonEnds() {
  for (Customer* customer : customers_) customer->startLosingPatience();
  if (kitchen_.guide().awaitsBooster()) callNext();
}

void Customers::callNext() { after(NextComesAfter, &Customers::CustomerComeInStore); }

// Repeats a method of its own, because CustomerComeInStore() can cancel its own scheduled calls
// and would end the repetition.
void Customers::keepComing() { every(NextComesAfter, &Customers::CustomerComeInStore2); }

void Customers::CustomerGone(Customer& customer) { walkOut(customer, true); }

void Customers::CustomerGone2(Customer& customer) {
  walkOut(customer, false);
  keepComing();
}

// The customer must hold a seat, so that freeSeats_ has a 0 to replace. Seat and count are updated
// before the kitchen hears of it.
void Customers::walkOut(Customer& customer, bool bringsNext) {
  customer.stopActions();
  customer.closeBubble();
  customer.z = -4;
  ++gone_;
  *std::ranges::find(freeSeats_, 0) = customer.seat;
  kitchen_.customerLeft();

  const bool toLeft = customer.side == Customer::Side::Right;
  // Now names the side where the customer ends up, so that a returning one later leaves the other
  // way.
  customer.side = toLeft ? Customer::Side::Left : Customer::Side::Right;
  const float time = toLeft ? 4 : 3;
  // Relative to the present place: from the seat at x 350 to the left, this is -850 across and 28
  // up.
  const Vec2 distance{(toLeft ? OutsideLeft : OutsideRight) - customer.position.x, WayOutY - customer.position.y};
  // If the customer is called back before it is outside, feel() stops this sequence, and its final
  // call is dropped.
  customer.run(sequence(delay(toLeft ? 1 : 0), jumpBy(time, distance, 10, 4), call([this, &customer, bringsNext] {
    if (bringsNext && customer.bringsNext) CustomerComeInStore();
  })));
}

void Customers::AddCustomerMethod() {
  const int back = std::min(Extra, count());
  keepComing();
  gone_ -= back;
  // With 10 customers arrived, this goes back to 7, so 8, 9 and 10 come next. Nothing checks that
  // they have left, so the caller must make sure of it.
  arrived_ -= back;
  // The last three get -1, -2 and -3 by arrival, all above the -4 of customers walking out.
  for (int i = 0; i < back; ++i) get(count() - i).z = i - back;
  CustomerComeInStore();
}

std::vector<Customer*> Customers::active() {
  std::vector<Customer*> found;
  std::ranges::copy_if(customers_, std::back_inserter(found), &Customer::active);
  return found;
}

Customer* Customers::customerFor(int dish) {
  const auto wants = [dish](const Customer* customer) { return customer->active() && customer->find(dish) >= 0; };
  const auto found = std::ranges::find_if(customers_, wants);
  return found == customers_.end() ? nullptr : *found;
}

bool Customers::willWant(int dish) const {
  const std::vector<Order>& orders = kitchen_.level().customers;
  return std::ranges::any_of(customers_, [dish](const Customer* customer) { return customer->wants(dish); }) ||
         std::any_of(orders.begin() + arrived_, orders.end(),
                     [dish](const Order& order) { return std::ranges::count(order.items, dish) > 0; });
}

bool Customers::anybodyToServe() const {
  return arrived_ < count() || std::ranges::any_of(customers_, &Customer::waits);
}

Customer* Customers::mostImpatient() {
  const std::vector<Customer*> all = active();
  // Among equals, the earliest customer is chosen, since active() keeps their order and
  // min_element() returns the first.
  const auto found = std::ranges::min_element(all, {}, &Customer::patience);
  return found == all.end() ? nullptr : *found;
}
