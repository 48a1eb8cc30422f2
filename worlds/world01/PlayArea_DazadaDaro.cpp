/*
 * Describes the kitchen of world 1 as one table and adds the few reactions in which it differs
 * from Kitchen. Raw kachori is fried in the pan and goes on to a bowl, where toppings turn it into
 * dishes 1 to 5, while the kettle fills the cups with dish 6. The constructor hands the table to
 * the base class; the overrides choose a frying sound, replace the goal's flight and follow the
 * use of boosters. Progress is shared with the rest of the game through keys in the settings,
 * among them one that belongs to the lessons of world 2.
 */
#include "worlds/world01/PlayArea_DazadaDaro.h"

#include "app/GoalLook.h"
#include "engine/Audio.h"
#include "engine/Particles.h"
#include "engine/Settings.h"

namespace {

// Serving a cup of tea at these steps also ends the lesson.
const LessonStep Red{.thing = "red chutney", .exitStation = "cup", .exitDone = 1};
// Both steps carry 1 for the early exit, while the lessons that use them end with 6, so the two
// ways out can be told apart.
const LessonStep Onion{.thing = "onion", .exitStation = "cup", .exitDone = 1};

}  // namespace

// The entries find each other by text alone, so the compiler won't notice a misspelt name. A
// food's `made` names what goes in and what must be there already: onion goes only onto green
// kachori, which needs green chutney on plain kachori, so dish 3 takes three steps. The last
// number of each unlock, 3, 5, 7 or 10, is also the step of the lesson that uses that topping.
// Count keys must not exceed the spots: the upgrade screen raises bowls and pans to 4 and cups to
// 3, and the kettle has one pour place per cup.
const KitchenTable PlayArea_DazadaDaro::Menu{
    .background = "SF_BackBG.png",
    .counter = "SF_BG_Table.png",
    .orderPicture = "PA_Customet_Item_%d.png",

    .dishes = {
        {1, {"PlainKachori_Coin"}},
        {2, {"PlainKachori_Coin", "GreenChatni_Coin"}},
        {3, {"PlainKachori_Coin", "GreenChatni_Coin", "Onion_Coin"}},
        {4, {"PlainKachori_Coin", "RedChatni_Coin"}},
        {5, {"PlainKachori_Coin", "RedChatni_Coin", "Mirchi_Coin"}},
        {6, {"Tea_Coin"}},
    },

    .unlocks = {
        {3, "SF_GreenChatniUnLock", 3}, {5, "SF_OnionUnLock", 5}, {7, "SF_RedChatniUnLock", 7}, {8, "SF_MirchUnLock", 10},
    },

    .scenery = {{.picture = "SF_Oil_Lock.png", .place = {802, 370}, .hiddenBy = "SF_OilUnLock"}},

    .sources = {
        {.part = "raw kachori",   .picture = "SF_Kachori_Raw.png",          .place = {858, 104}},
        {.part = "green chutney", .picture = "SF_Kachori_Chatni_Green.png", .place = {444, 152}, .unlock = "SF_GreenChatniUnLock"},
        {.part = "red chutney",   .picture = "SF_Kachori_Chatni_Red.png",   .place = {272, 152}, .unlock = "SF_RedChatniUnLock"},
        {.part = "onion",         .picture = "SF_OnionDish.png",            .place = {610, 142}, .unlock = "SF_OnionUnLock"},
        {.part = "mirchi",        .picture = "SF_MirchiDish.png",           .place = {105, 135}, .unlock = "SF_MirchUnLock"},
    },

    .stations = {
        {.name = "bowl",
         .spots = {{{380, 286}}, {{548, 286}}, {{397, 388}, 0.92f}, {{533, 388}, 0.92f}},
         .count = "KachoriBowlLock",
         .foods = {{""},
                   {"kachori",        {{"kachori"}},                  "SF_Kacori_Texture_2.png", {1}, {}, {}, "SF_Kacori_Texture_Bowl_1.png"},
                   {"green kachori",  {{"green chutney", "kachori"}}, "SF_Kacori_Texture_5.png", {2}, {}, {}, "SF_Kacori_Texture_Bowl_2.png"},
                   {"onion kachori",  {{"onion", "green kachori"}},   "SF_Kacori_Texture_6.png", {3}, {}, {}, "SF_Kacori_Texture_Bowl_3.png"},
                   {"red kachori",    {{"red chutney", "kachori"}},   "SF_Kacori_Texture_4.png", {4}, {}, {}, "SF_Kacori_Texture_Bowl_4.png"},
                   {"mirchi kachori", {{"mirchi", "red kachori"}},    "SF_Kacori_Texture_7.png", {5}, {}, {}, "SF_Kacori_Texture_Bowl_5.png"}},
         .under = "SF_Kachori_Bowl.png",
         .over = "SF_Kachori_BowlUpPart.png",
         .steam = {{"SF_Tea_Smoke.plist", Steam::When::Full}},
         .tapSound = "Food_GiveTap.wav",
         .pulses = true,
         .wobbles = true,
         .lift = 10},
        {.name = "pan",
         .spots = {{{782, 260}}, {{920, 260}}, {{737, 360}, 0.9f}, {{855, 360}, 0.9f}},
         .count = "SF_OilUnStoveLock",
         .foods = {{""}, {.name = "kachori", .made = {{"raw kachori"}}, .picture = "SF_Kacori_Texture_2.png",
                          .working = "SF_Kacori_Texture_1.png", .burnt = "SF_Kacori_Texture_3.png",
                          .entrance = Food::Entrance::Hops}},
         .time = "KachoriFryTime",
         .feeds = "bowl",
         .under = "SF_Oil_Texture_%d.png",
         .food = {6, 9},
         .ring = {49, 46},
         .steam = {{"BRT1TCoxinhaKarahiAdd.plist"}, {"VLFRSteamIdle.plist", Steam::When::Full}},
         .burnSound = "Kachori_Burn.wav"},
        {.name = "cup",
         .spots = {{{102, 314}}, {{191, 347}}, {{250, 400}}},
         .count = "CupUnLock",
         .foods = {{""}, {"tea", {{"tea"}}, "SF_TeaFill.png", {6}, {}, {}, "SF_Tes_Full.png"}},
         .under = "SF_Tea_Cup.png",
         .over = "SF_Tea_CupUpPart.png",
         .steam = {{"SF_Tea_Smoke.plist", Steam::When::Full, {0, 12}, 0.5f}},
         .tapSound = "Food_GiveTap.wav",
         .wobbles = true},
        {.name = "kettle",
         .spots = {{{150, 418}}},
         .foods = {{"", {}, "SF_TeaPot_1.png"}, {.name = "tea", .working = "SF_TeaPot_2.png"}},
         .time = "TeaFillTime",
         .feeds = "cup", .automatic = true, .startDelay = 0.3f,
         .pourPlaces = {{33, 394}, {122, 425}, {184, 478}},
         .lid = {"SF_Tea_Animation_%d.png", 1, 3, 0.1f, true}, .lidPlace = {53, -41},
         .ring = {-14, -9},
         .startSound = "TeaFillSound.wav"},
    },

    .burnTime = 15,
    .exitDelays = {1},
    .praisedDishes = {1, 2, 3, 4, 5, 6},
    .customersCallAll = false,
    .countsDishes = false,

    .tutorialKey = "FirstTimeSFPA",
    .lessons = {
        {.step = 0, .done = 1, .welcome = "Welcome, Chef! Let's make Kachori!",
         .taps = {{"raw kachori", "Customer wants a Kachori!"}, {"pan"}, {"bowl"}, {"cup"}},
         .lastHint = "raw kachori"},
        {.step = 3,  .done = 4, .taps = {{"raw kachori"}, {"pan"}, {"green chutney"}, {"bowl"}}},
        {.step = 5,  .done = 6, .taps = {{"raw kachori"}, {"pan"}, {"green chutney"}, Onion, {"bowl"}}},
        {.step = 7,  .done = 6, .taps = {{"raw kachori"}, {"pan"}, Red, {"bowl"}}},
        {.step = 10, .done = 6, .taps = {{"raw kachori"}, {"pan"}, Red, {"mirchi"}, {"bowl"}}},
    },
};

// The mark is set on creation, so a player who leaves without finishing a level has still seen a
// kitchen.
PlayArea_DazadaDaro::PlayArea_DazadaDaro() : Kitchen(Menu) {
  settings().setBool("FirstTimeLSIndication", true);  // the player has seen a kitchen
}

// Picks the sound by the current frying time. The Kachori Stove upgrade lowers KachoriFryTime from
// 5 to 3, so the first pan plays KachoriFry_2.wav and the improved one KachoriFry.wav. The test is
// for exactly 3: if the upgrade's value changes, this must change with it.
std::string PlayArea_DazadaDaro::frySound(const Station& station) const {
  return stationTime(station) == 3 ? "KachoriFry.wav" : "KachoriFry_2.wav";
}

/// In this world the goal flies to the top as a shower of icons.
void PlayArea_DazadaDaro::flyGoal(const GoalCard& card) {
  // Kitchen::flyGoal isn't called, so this replaces the usual flight instead of adding to it.
  audio().playEffect("Coin collect.wav");
  Particles* shower = add<Particles>("coinCollect.plist", onFloor(card.goal()));
  // Swapping in the goal's own picture lets one particle effect serve different goals.
  shower->setPicture(lookOf(level().goal()).large);
  shower->scale = {0.6f, 0.6f};
  shower->z = 100;
  // The shower removes itself after its one-second flight; otherwise one more would stay in the
  // kitchen with each goal.
  shower->run(sequence(moveTo(1, {320, 768}), removeSelf()));
}

/// A player who uses the Magic Hat or Instant Serve here needs no lesson on it in world 2, so a pending one is marked
/// as done.
void PlayArea_DazadaDaro::boosterUsed(Booster booster) {
  // Comes first so that the early return below can't skip the base class's handling.
  Kitchen::boosterUsed(booster);
  // The number under which the booster's lesson in world 2 is pending, or 0 for a booster that has
  // none here.
  const int pending = booster == Booster::MagicHat ? 300 : booster == Booster::InstantServe ? 500 : 0;
  // Without the test for 0, another booster would match a setting of 0 and overwrite it. A hat
  // used while 500 is stored changes nothing, since 300 isn't 500.
  if (pending == 0 || settings().getInt("FirstTimeVPPA") != pending) return;
  settings().setInt("FirstTimeVPPA", 100);
  settings().flush();
}
