#pragma once

#include <string>
#include <vector>

#include "app/Boosters.h"
#include "kitchen/Film.h"

// A kitchen is defined by a table. Food is made from parts, which move through the kitchen:
//   Source    gives a part when tapped: raw food, a sauce, a topping
//   Station   a row of identical places that hold food: pans, ovens, plates, glasses, and also machines
//   Food      what a place can hold: the parts it is made from, its pictures, and the dishes it can be served as
// If a station needs time, food cooks there until it is ready, and may then burn. Ready food is served to customers or,
// if the station feeds another one, becomes a part there. Taps, boosters, lessons, the upgrade screen and the automatic
// player all read these tables.
//
// Positions are in floor coordinates, in design units. Keys refer to the settings store; app/FirstLaunch.cpp sets their
// initial values. In the names of pictures, "%d" stands for the number of the place.

/// A place on a station, which can hold one food. Places farther back are drawn smaller.
struct Spot {
  Vec2 place;
  float size = 1;
  std::string lock;  // the picture shown until the player owns the place
  Vec2 lockPlace;
};

struct Source {
  std::string part;
  std::string picture;
  Vec2 place;
  std::string unlock;  // the key that makes it appear; if empty, it is always there
  bool mirrored = false;
  std::string sound = "Common_Tap.wav";  // when a place takes the part, unless it then cooks there
};

/// One way to make a food: `part` is added to the food `onto` or, if that is empty, to an empty place.
struct Making {
  std::string part;
  std::string onto;
};

struct Food {
  enum class Entrance { None, Hops, Rises };

  std::string name;          // also names the part that it becomes at the next station; an empty place has none
  std::vector<Making> made;  // the ways to make it
  Film picture;              // when it is ready
  std::vector<int> dishes;   // the dishes it can be served as, offered in this order; none if it can't be served
  Film working;              // until it is ready
  Film burnt;                // if empty, it never burns; if it is an animation that ends, the place is then cleared
  std::string flight;        // the picture that flies to the customer, if it isn't `picture`
  Film emptyPlate;           // the empty plate that it leaves behind, if it isn't the usual one
  Entrance entrance = Entrance::None;
};

/// Particles at a station.
struct Steam {
  enum class When { Always, Working, Full };

  std::string particles;
  When when = When::Always;
  Vec2 place;  // relative to the middle of the place
  float size = 1;
};

struct Station {
  std::string name;
  std::vector<Spot> spots;
  std::string count;        // the key for how many places the player owns; if empty, all
  std::string unlock;       // the key that makes the station appear; if empty, it is always there
  std::vector<Food> foods;  // the empty place comes first

  // What happens there.
  std::string time;              // the key for the cooking time in seconds
  float seconds = 0;             // the cooking time without a key; if 0, food is ready when its `working` film ends
  std::string feeds;             // the station that takes the ready food; if empty, food is served from here
  bool fillsAll = false;         // feeds all places that take the food, not just one; several machines feed one each
  bool automatic = false;        // a machine: starts when there is room for its food, and passes it on, without a tap
  float startDelay = 0;          // seconds that a machine waits before it starts
  float handOnDelay = 0;         // seconds that it waits before it passes on ready food
  std::vector<Vec2> pourPlaces;  // where a kettle is when it fills each cup; it moves there before it starts

  // What it looks and sounds like.
  std::string under;  // drawn under the food: a pan, a plate, a machine; if empty, the food's picture includes it
  std::string over;   // drawn over the food
  Film lid;           // drawn over everything while food cooks: a door, a lid, a stream of tea
  Vec2 lidPlace;      // relative to the middle of the place, like `food` and `ring`
  Film jug;           // flies in and pours when food is put on
  Vec2 food;          // the position of the food
  Vec2 ring;          // the position of the timer ring
  std::vector<Steam> steam;
  std::string startSound = "vada put in fry.wav";
  std::string burnSound;
  std::string tapSound;                        // when food that can be served is tapped
  std::string handOnSound = "Common_Tap.wav";  // when the next station takes ready food, unless it then cooks there
  bool pulses = false;                         // whether a place pulses when a dish on it is tapped or a part is added
  bool wobbles = false;                        // whether a place wobbles when a tap on it serves nothing
  float lift = 0;                              // how much higher a place is drawn when there is food on it

  /// Returns true if the station has a cooking time. A sound then plays when food is ready. The timer ring needs a key.
  bool hasCookingTime() const { return !time.empty() || seconds > 0; }
};

/// A dish, by its number in the level file. Its price is the sum of the values of its keys.
struct Dish {
  int id;
  std::vector<std::string> coins;
  std::vector<std::string> undoubledCoins;  // more keys, which Double Coin doesn't double
  std::vector<std::string> boosterCoins;    // if not empty, the only keys that count when a booster serves it
};

/// Decoration that doesn't react to taps.
struct Scenery {
  Film picture;
  Vec2 place;
  std::string unlock;    // the key that makes it appear
  std::string hiddenBy;  // the key that makes it disappear
};

/// A key that the first tier of a level sets for good. Everything that depends on the key then appears.
struct Unlock {
  int level;
  std::string key;
  int lesson = 0;  // the step of the lesson that then begins, if any
};

/// One tap that a lesson waits for, on a source, a station or the button of a booster.
struct LessonStep {
  std::string thing;
  std::string text;         // text on a card that opens 1 s after the previous tap and closes with the next one
  Booster booster{};        // set if the tap is on a booster's button
  bool gift = false;        // whether the shop opens first and gives the player some of these boosters
  std::string exitStation;  // serving from this station also ends the lesson,
  int exitDone = 0;         // and writes this value instead of `done`
};

/// A lesson guides the player through a series of taps, and the counter ignores all others. It starts when the tutorial
/// key holds its `step`.
struct Lesson {
  int step;
  int done;                      // written to the tutorial key after the last tap
  std::string welcome;           // text on a card before the first tap; empty for lessons on new toppings
  std::vector<LessonStep> taps;
  std::string lastHint;          // what the hand still points at afterward, if anything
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
  float floorSize = 1.2f;         // scale of the floor on the stage
  float figureSize = 0.8f;
  Vec2 bubblePlace{148, 107};     // of an order bubble, relative to the customer; fits under the top buttons
  float bubbleSize = 1.05f;
  float backgroundLift = 0;
  Color goalOutline{0, 112, 21};  // of the goal on its card
  bool curtain = false;           // closes when a level is won; the kitchen runs on behind it

  // The rules of the house.
  float clockDelay = 1;   // after the first customer
  float resultDelay = 1;  // once the last customer is on the way out
  float rescueDelay = 0;  // and how long after that extra customers are offered
  float burnTime = 20;    // from when food is ready until it burns
  std::vector<float> exitDelays{1.2f, 1.0f};  // how long a served customer stays; each dish served uses the next value
  std::vector<int> comboCoins{10, 15, 20};    // from the third dish of a combo on; the last value repeats
  std::vector<int> praisedDishes{9, 10};      // a sound plays when one of these is served
  bool customersCallAll = true;               // each arrival calls the next customer; if false, only the first four do
  bool countsDishes = true;                   // for the daily task
  bool boostersServeTheirTarget = false;      // if false, the first customer who wants the dish gets it

  std::string tutorialKey;
  std::vector<Lesson> lessons;

  /// Returns the level that sets an unlock key, or 0 if no level does.
  int levelOf(const std::string& key) const;
};
