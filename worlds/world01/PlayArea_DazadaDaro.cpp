#include "worlds/world01/PlayArea_DazadaDaro.h"

#include "app/GoalLook.h"
#include "engine/Audio.h"
#include "engine/Particles.h"
#include "engine/Settings.h"
#include "kitchen/KitchenPictures.h"

namespace {

using Verb = TapRow::Verb;

// What a lesson can ask for.
const LessonStep RawKachori{.tap = {Verb::Take, "raw kachori"}};
const LessonStep IntoBowl{  .tap = {Verb::Move, "pan"}};
const LessonStep Green{     .tap = {Verb::Take, "green chutney"}};
const LessonStep Red{       .tap = {Verb::Take, "red chutney"}, .orServe = "cup", .orDone = 1};
const LessonStep Onion{     .tap = {Verb::Take, "onion"},       .orServe = "cup", .orDone = 1};
const LessonStep Mirchi{    .tap = {Verb::Take, "mirchi"}};
const LessonStep ServeBowl{ .tap = {Verb::Serve, "bowl"}};
const LessonStep ServeCup{  .tap = {Verb::Serve, "cup"}};

}  // namespace

const KitchenTable PlayArea_DazadaDaro::Menu{
    .world = 1,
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

    .sources = {
        {.part = "raw kachori",   .picture = "SF_Kachori_Raw.png",          .place = {858, 104}},
        {.part = "green chutney", .picture = "SF_Kachori_Chatni_Green.png", .place = {444, 152}, .unlock = "SF_GreenChatniUnLock", .level = 3, .lesson = 3},
        {.part = "red chutney",   .picture = "SF_Kachori_Chatni_Red.png",   .place = {272, 152}, .unlock = "SF_RedChatniUnLock",   .level = 7, .lesson = 7},
        {.part = "onion",         .picture = "SF_OnionDish.png",            .place = {610, 142}, .unlock = "SF_OnionUnLock",       .level = 5, .lesson = 5},
        {.part = "mirchi",        .picture = "SF_MirchiDish.png",           .place = {105, 135}, .unlock = "SF_MirchUnLock",       .level = 8, .lesson = 10},
    },

    .cookBanks = {
        {.name = "pan",
         .spots = {{{770, 260}}, {{908, 261}}, {{737, 360}}, {{858, 361}}},
         .count = "SF_OilUnStoveLock",
         .time = "KachoriFryTime",
         .recipes = {{"raw kachori", "kachori", "SF_Kacori_Texture_1.png", "SF_Kacori_Texture_2.png", "SF_Kacori_Texture_3.png"}},
         .pan = "SF_Oil_Texture_%d.png",
         .food = {6, 9},
         .ring = {49, 46},
         .simmer = "BRT1TCoxinhaKarahiAdd.plist",
         .steam = "VLFRSteamIdle.plist",
         .hops = true,
         .burnSound = "Kachori_Burn.wav"},
    },

    .racks = {
        {.name = "bowl",
         .spots = {{{380, 284}}, {{548, 288}}, {{405, 389}}, {{549, 384}}},
         .count = "KachoriBowlLock",
         .contents = {{"empty",          ""},
                      {"kachori",        "SF_Kacori_Texture_2.png", {1}, "SF_Kacori_Texture_Bowl_1.png"},
                      {"green kachori",  "SF_Kacori_Texture_5.png", {2}, "SF_Kacori_Texture_Bowl_2.png"},
                      {"onion kachori",  "SF_Kacori_Texture_6.png", {3}, "SF_Kacori_Texture_Bowl_3.png"},
                      {"red kachori",    "SF_Kacori_Texture_4.png", {4}, "SF_Kacori_Texture_Bowl_4.png"},
                      {"mirchi kachori", "SF_Kacori_Texture_7.png", {5}, "SF_Kacori_Texture_Bowl_5.png"}},
         .moves = {{"kachori",       "empty",         "kachori"},
                   {"green chutney", "kachori",       "green kachori"},
                   {"onion",         "green kachori", "onion kachori"},
                   {"red chutney",   "kachori",       "red kachori"},
                   {"mirchi",        "red kachori",   "mirchi kachori"}},
         .vessel = "SF_Kachori_Bowl.png",
         .rim = "SF_Kachori_BowlUpPart.png",
         .steam = "SF_Tea_Smoke.plist",
         .tapSound = "Food_GiveTap.wav",
         .pulses = true,
         .wobbles = true,
         .lift = 10},
        {.name = "cup",
         .spots = {{{102, 314}}, {{191, 347}}, {{250, 400}}},
         .count = "CupUnLock",
         .contents = {{"empty", ""},
                      {"tea",   "SF_TeaFill.png", {6}, "SF_Tes_Full.png"}},
         .moves = {{"tea", "empty", "tea"}},
         .vessel = "SF_Tea_Cup.png",
         .rim = "SF_Tea_CupUpPart.png",
         .steam = "SF_Tea_Smoke.plist",
         .steamPlace = {0, 12},
         .steamSize = 0.5f,
         .tapSound = "Food_GiveTap.wav",
         .wobbles = true},
    },

    .kettles = {
        {.rack = "cup", .part = "tea", .time = "TeaFillTime",
         .standing = "SF_TeaPot_1.png", .pouring = "SF_TeaPot_2.png",
         .place = {150, 418},
         .pours = {{33, 394}, {122, 425}, {184, 478}},
         .stream = {"SF_Tea_Animation_1.png", "SF_Tea_Animation_2.png", "SF_Tea_Animation_3.png"},
         .streamPlace = {53, -41},
         .ring = {-14, -9}},
    },

    .scenery = {{.picture = "SF_Oil_Lock.png", .place = {802, 370}, .until = "SF_OilUnLock"}},

    .taps = {
        {Verb::Dustbin, "pan"},
        {Verb::Serve, "cup"},
        {Verb::Take, "raw kachori"}, {Verb::Move, "pan"}, {Verb::Serve, "bowl"},
        {Verb::Take, "green chutney"}, {Verb::Take, "red chutney"}, {Verb::Take, "onion"}, {Verb::Take, "mirchi"},
    },

    .burnTime = 15,
    .exitDelays = {1},
    .praisedDishes = {1, 2, 3, 4, 5, 6},
    .customersCallAll = false,
    .hasRules = false,
    .countsDishes = false,

    .tutorialKey = "FirstTimeSFPA",
    .lessons = {
        {.step = 0, .done = 1, .texts = {"Welcome Chef! Let's make Kachori", "Customer Wants a Kachori!"},
         .taps = {RawKachori, IntoBowl, ServeBowl, ServeCup}},
        {.step = 3,  .done = 4, .taps = {RawKachori, IntoBowl, Green, ServeBowl}},
        {.step = 5,  .done = 6, .taps = {RawKachori, IntoBowl, Green, Onion, ServeBowl}},
        {.step = 7,  .done = 6, .taps = {RawKachori, IntoBowl, Red, ServeBowl}},
        {.step = 10, .done = 6, .taps = {RawKachori, IntoBowl, Red, Mirchi, ServeBowl}},
    },
};

PlayArea_DazadaDaro::PlayArea_DazadaDaro() : Kitchen(Menu) {
  // The level map shows its own first hints until the player has seen a kitchen.
  settings().setBool("FirstTimeLSIndication", true);
  settings().flush();
}

std::string PlayArea_DazadaDaro::frySound(const CookBank& bank) const {
  return stationTime(bank.time) == 3 ? "KachoriFry.wav" : "KachoriFry_2.wav";
}

/// The first goals come as a shower of coins.
void PlayArea_DazadaDaro::flyGoal(const GoalCard& card) {
  audio().playEffect("Coin collect.wav");
  Particles* shower = add<Particles>("coinCollect.plist", onFloor(card.goal()));
  shower->setPicture(lookOf(level().goal()).large);
  shower->scale = {0.6f, 0.6f};
  shower->z = 100;
  shower->run(sequence(moveTo(1, {320, 768}), removeSelf()));
}

std::vector<std::string> PlayArea_DazadaDaro::pictures() { return picturesOf(Menu); }
