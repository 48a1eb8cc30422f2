/*
 * Fills the table that gives each world's level map its look, looked up by world number. Entry 0
 * is an empty filler that keeps world 1 at index 1, so the order of the rows is what ties a row to
 * its world. A row names only what departs from the defaults in MapWorld.
 */
#include "maps/MapWorlds.h"

constexpr std::array<MapWorld, WorldCount + 1> MapWorlds{{
    {},
    {.backdrop = "MLS_BG_Part_1.png", .shop = "MLS_Store_1.png", .width = 1124},
    {.backdrop = "PA2_LS_BG.png",     .shop = "MLS_Store_2.png", .width = 2048, .secondBlock = {76.43f, {1915, 327}}},
    {.backdrop = "PA3_LS_BG.png",     .shop = "MLS_Store_3.png"},
    {.backdrop = "PA4_LS_BG.png",     .shop = "MLS_Store_4.png"},
    {.backdrop = "PA5_LS_BG.png",     .shop = "MLS_Store_5.png"},
    {.backdrop = "PA6_LS_BG.png",     .shop = "MLS_Store_6.png"},
    {.backdrop = "PA7_LS_BG.png",     .shop = "MLS_Store_7.png"},
    {.backdrop = "PA3_LS_BG.png",     .shop = "MLS_Store_8.png"},
    {.backdrop = "PA9_LS_BG.png",     .shop = "MLS_Store_9.png"},
    {.backdrop = "PA4_LS_BG.png",     .shop = "MLS_Store_10.png", .shopLift = 15},
    {.backdrop = "PA11_LS_BG.png",    .shop = "MLS_Store_11.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA12_LS_BG.png",    .shop = "MLS_Store_12.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA13_LS_BG.png",    .shop = "MLS_Store_13.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA14_LS_BG.png",    .shop = "MLS_Store_14.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA15_LS_BG.png",    .shop = "MLS_Store_15.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA16_LS_BG.png",    .shop = "MLS_Store_16.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA17_LS_BG.png",    .shop = "MLS_Store_17.png", .tapSound = "Common_Tap.mp3"},
    {.backdrop = "PA18_LS_BG.png",    .shop = "MLS_Store_18.png"},
    {.backdrop = "PA19_LS_BG.png",    .shop = "MLS_Store_19.png"},
    {.backdrop = "PA20_LS_BG.png",    .shop = "MLS_Store_20.png"},
}};
// The array's size is fixed by WorldCount, and rows left out become empty ones at the end. A
// missing row therefore leaves the last backdrop null and stops the build here.
static_assert(MapWorlds.back().backdrop != nullptr, "a world has no map");
