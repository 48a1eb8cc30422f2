#pragma once

#include <string>
#include <vector>

#include "app/Boosters.h"
#include "kitchen/Film.h"

// A kitchen is a table. Food wanders through it in parts:
//   Source    something to tap for a part: raw food, a sauce, a topping
//   Station   a row of equal places on which food lies: pans, ovens, plates, glasses, and machines as well
//   Food      what can lie on a station: the parts that make it, what it looks like, and which dishes it is
// Where a station needs time, food cooks, gets ready and may burn. What is ready is served to the customers or, if
// the station feeds another one, goes on there as a part. Taps, boosters, lessons, the upgrade screen and the automatic
// player all read these tables.
//
// Places are those of the kitchen's floor, sized in design units. Keys are those of the settings store, and get their
// first values in app/FirstLaunch.cpp. In the name of a picture "%d" stands for the number of the place.

/// A place on a station, where one thing can lie. The places behind are drawn smaller.
struct Spot {
  Vec2 place;
  float size = 1;
  std::string lock;  // a picture that covers it until the player owns it
  Vec2 lockPlace;
};

struct Source {
  std::string part;
  std::string picture;
  Vec2 place;
  std::string unlock;  // the key that shows it; without one it is always there
  bool mirrored = false;
  std::string sound = "Common_Tap.wav";  // when something takes the part
};

/// One way to make a food: a part comes onto another food or, without that, onto an empty place.
struct Making {
  std::string part;
  std::string onto;
};

struct Food {
  enum class Comes { Lies, Hops, Rises };

  std::string name;            // the part that it is for the station which this one feeds; an empty place has none
  std::vector<Making> made;    // the ways to make it
  Film picture;                // when it is ready
  std::vector<int> dishes;     // offered one after the other until a customer takes one; none if it can't be served
  Film working;                // on the way there
  Film burnt;                  // without it, it never burns; a film that ends clears the place by itself
  std::string flight;          // the picture that flies to the customer, if it isn't the same
  Film leaves;                 // the empty plate that it leaves behind, if it isn't the usual one
  Comes comes = Comes::Lies;
};

/// Particles at a station.
struct Steam {
  enum class When { Always, Working, Full };

  std::string particles;
  When when = When::Always;
  Vec2 place;  // from its middle
  float size = 1;
};

struct Station {
  std::string name;
  std::vector<Spot> spots;
  std::string count;        // how many of them the player owns; without a key all
  std::string unlock;       // shows the whole station; without a key it is always there
  std::vector<Food> foods;  // the empty place comes first

  // What happens there.
  std::string time;        // seconds that food needs; without any it is ready when its film has run
  float seconds = 0;       // the same, where no key says it
  std::string feeds;       // the station that takes what is ready; without one it is served from here
  bool fillsAll = false;   // feeds every place that takes it; else the first or, of several machines, each its own
  bool alone = false;      // a machine: it starts when there is room for its food, and hands it on, without a tap
  float rests = 0;         // how long a machine waits before it starts again
  float drips = 0;         // and how long after the time is up until it hands on
  std::vector<Vec2> pours;  // where a kettle stands to fill each cup; it walks there while it rests

  // What it looks and sounds like.
  std::string under;  // a pan, a plate, a machine; without it the food's picture is the whole thing
  std::string over;   // drawn over the food
  Film lid;           // over all that while the food is on its way: a door, a lid, a stream of tea
  Vec2 lidPlace;      // from the middle, like the next two
  Film jug;           // flies over and pours when food is put on
  Vec2 food;          // where it lies
  Vec2 ring;          // where the ring with the time stands
  std::vector<Steam> steam;
  std::string startSound = "vada put in fry.wav";
  std::string burnSound;
  std::string tapSound;   // when food that can be served is tapped
  std::string handSound = "Common_Tap.wav";  // when ready food goes to the station that this one feeds
  bool pulses = false;    // whether it pops then, and under a topping
  bool wobbles = false;   // when a tap on it is in vain
  float lift = 0;         // how much higher a full one stands

  /// Whether a sound tells when the time is up; a ring shows only times that a key says.
  bool tellsTime() const { return !time.empty() || seconds > 0; }
};

/// A dish by its number in the level file, and the keys whose coins it pays.
struct Dish {
  int id;
  std::vector<std::string> coins;
  std::vector<std::string> plain;         // more of them, which Double Coin leaves alone
  std::vector<std::string> boosterCoins;  // all that it pays when a booster serves it, if that is something else
};

/// Something that is only looked at.
struct Scenery {
  Film picture;
  Vec2 place;
  std::string unlock;  // comes with this key
  std::string until;   // and goes with this one
};

/// What the first tier of a level brings for good: all that waits for the key.
struct Unlock {
  int level;
  std::string key;
  int lesson = 0;  // that then begins
};

/// One tap that a lesson waits for, on a source, a station or the button of a booster.
struct LessonStep {
  std::string thing;
  std::string says;     // on a card that opens 1 s after the tap before, and goes with the next
  Booster booster{};    // the button, if it is one
  bool gift = false;    // whether the shop opens first and gives some of them
  std::string orServe;  // serving from this station instead ends the lesson as well,
  int orDone = 0;       // with this value
};

/// A lesson guides the player through some taps. While its step stands in the tutorial key, only these count.
struct Lesson {
  int step;
  int done;                        // written when the last tap is made
  std::string welcome;             // on a card before everything; none for a hint on a new topping
  std::vector<LessonStep> taps;
  std::string goOnWith;            // what the hand still points at afterwards, if anything
};

struct KitchenTable {
  std::string background;
  std::string counter;
  std::string orderPicture;  // "%d" for the dish

  std::vector<Dish> dishes;
  std::vector<Unlock> unlocks;
  std::vector<Scenery> scenery;
  std::vector<Source> sources;
  std::vector<Station> stations;  // from back to front

  // The room and the people in it.
  float floorSize = 1.2f;      // how much larger than the stage it is shown
  float figureSize = 0.8f;
  Vec2 bubblePlace{148, 107};  // beside a figure, where an order opens between the buttons at the top and the counter
  float bubbleSize = 1.05f;
  float backgroundLift = 0;
  Color goalOutline{0, 112, 21};  // of the goal on its card
  bool curtain = false;        // closes when a level is won; the kitchen runs on behind it

  // The rules of the house.
  float clockStarts = 1;       // after the first customer
  float judgedAfter = 1;       // once the last customer is on the way out
  float rescuedAfter = 0;      // and how long after that extra customers are offered
  float burnTime = 20;
  std::vector<float> exitDelays{1.2f, 1.0f};  // how long a happy customer stays, in turn with each served dish
  std::vector<int> comboCoins{10, 15, 20};    // from the third dish of a combo on; the last one counts on
  std::vector<int> praisedDishes{9, 10};      // a sound tells that a customer has got one
  bool customersCallAll = true;               // each one that comes in calls the next; else only the first four do
  bool countsDishes = true;                   // for the daily task
  bool boostersServeTheirTarget = false;      // else the first who wants the dish has it

  std::string tutorialKey;
  std::vector<Lesson> lessons;

  /// The level that brings what a key opens; 0 if it was always there.
  int levelOf(const std::string& key) const;
};
