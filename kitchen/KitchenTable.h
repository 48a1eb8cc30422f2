#pragma once

#include <string>
#include <vector>

#include "app/Boosters.h"
#include "engine/Geometry.h"

// A kitchen is a table. Four kinds of station make up every world:
//   Source     something to tap for a part: raw food, a sauce, a topping
//   CookBank   places where raw food gets ready and then burns
//   Rack       plates, bowls and cups that hold something and are served from
//   Filler     a machine that fills a rack by itself
// What lies on a rack has a name, its content. A rack's moves say which part turns which content into which.
// Serving, boosters, the tutorial and the automatic player all read these tables.
//
// Places are those of the kitchen's floor, sized in design units. Keys are those of the settings store.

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
  int level = 0;       // the level whose first tier sets that key
  int lesson = 0;      // the lesson that then begins
  bool mirrored = false;
  std::string sound = "Common_Tap.wav";  // when something takes the part
};

/// Raw food on a fire: what it looks like on the way, and the part that it becomes.
struct Recipe {
  std::string raw;
  std::string gives;
  std::string rawPicture;
  std::string readyPicture;
  std::string burntPicture;
};

struct CookBank {
  std::string name;
  std::vector<Spot> spots;
  std::string count;  // how many of them the player owns
  std::string time;   // seconds until the food is ready
  std::vector<Recipe> recipes;
  std::string pan;        // the picture under the food, "%d" for its number; none where the counter shows it
  Vec2 food;              // where the food lies, from the middle of the pan
  Vec2 ring;              // where the ring with the time stands, from the middle of the pan
  std::string simmer;     // particles that always rise from an owned place
  std::string steam;      // particles while something cooks
  bool hops = false;      // whether the food jumps into the pan and sizzles
  std::string frySound = "vada put in fry.wav";
  std::string burnSound;
};

/// What can lie on a rack. An empty one comes first in its list.
struct Content {
  std::string name;
  std::string picture;
  std::vector<int> dishes;  // offered one after the other until a customer takes one; none if it can't be served
  std::string flight;       // the picture that flies to the customer, if it isn't the same
};

struct Move {
  std::string part;
  std::string from;
  std::string to;
};

struct Rack {
  std::string name;
  std::vector<Spot> spots;
  std::string count;
  std::string unlock;  // shows the whole station; without a key it is always there
  std::vector<Content> contents;
  std::vector<Move> moves;
  std::string vessel;  // stays under the content; without one the content's picture is the whole thing
  std::string rim;     // drawn over the content
  std::string steam;   // particles over something hot
  Vec2 steamPlace;     // from its middle
  float steamSize = 1;
  std::string tapSound;       // when a full one is tapped
  bool pulses = false;        // whether it pops then, and under a topping
  bool wobbles = false;       // when a tap on it is in vain
  float lift = 0;             // how much higher a full one stands
};

struct Filler {
  /// A machine for drinks starts again by itself, and wakes all others whenever it has served up or a glass has
  /// been taken. One for plates waits for that, or for a plate of its own to be taken.
  enum class Serves { Glasses, Plates };
  enum class Fills { All, First };

  std::string rack;
  std::string part;    // what it puts there
  std::string time;
  std::string unlock;
  std::string machine;  // its picture, and where it stands
  Vec2 place;
  Vec2 ring;            // from the middle of the machine
  std::string inside;   // what is seen in it while it works, if anything is
  Serves serves = Serves::Glasses;
  Fills fills = Fills::All;
};

/// A pot that walks from cup to cup and fills one after the other.
struct Kettle {
  std::string rack;
  std::string part;
  std::string time;
  std::string standing;  // the pot's pictures
  std::string pouring;
  Vec2 place;
  std::vector<Vec2> pours;  // where it stands to fill each cup
  std::vector<std::string> stream;
  Vec2 streamPlace;  // from the middle of the pot
  Vec2 ring;
};

/// A dish by its number in the level file, and the keys whose coins it pays.
struct Dish {
  int id;
  std::vector<std::string> coins;
};

/// Something that is only looked at.
struct Scenery {
  std::string picture;
  Vec2 place;
  std::string until;  // stays until this key is set; without one for ever
};

/// What a tap on a place does. Where boxes overlap, the first row that can act has it.
struct TapRow {
  enum class Verb { Dustbin, Take, Move, Serve };
  Verb verb;
  std::string what;  // a cook bank, a source's part, a cook bank, a rack
};

/// One tap that a lesson waits for.
struct LessonStep {
  TapRow tap;
  std::string orServe;  // serving from this rack instead ends the lesson as well,
  int orDone = 0;       // with this value
};

/// A lesson guides the player through some taps. While its step stands in the tutorial key, only these count.
struct Lesson {
  int step;
  int done;                        // written when the last tap is made
  std::vector<std::string> texts;  // with a welcome card; none for a hint on a new topping
  std::vector<LessonStep> taps;
};

struct KitchenTable {
  int world;
  std::string background;
  std::string counter;
  std::string orderPicture;  // "%d" for the dish

  std::vector<Dish> dishes;
  std::vector<Source> sources;
  std::vector<CookBank> cookBanks;
  std::vector<Rack> racks;
  std::vector<Filler> fillers;
  std::vector<Kettle> kettles;
  std::vector<Scenery> scenery;
  std::vector<TapRow> taps;

  float burnTime = 20;
  std::vector<float> exitDelays{1.2f, 1.0f};  // how long a happy customer stays, in turn with each served dish
  std::vector<int> comboCoins{10, 15, 20};    // from the third dish of a combo on; the last one counts on
  std::vector<int> praisedDishes{9, 10};      // a sound tells that a customer has got one
  bool customersCallAll = true;               // each one that comes in calls the next; else only the first four do
  bool hasRules = true;                       // whether burning, the dustbin and lost customers can lose a level
  bool countsDishes = true;                   // for the daily task
  std::vector<Booster> wakingBoosters;        // their buttons also wake the machines

  std::string tutorialKey;
  std::vector<Lesson> lessons;
};
