#pragma once

#include <array>

#include "app/Levels.h"
#include "engine/Geometry.h"

/// Positions of a world's levels on its backdrop, in order. The reward box takes the one after the last level shown.
constexpr std::array<Vec2, 31> LevelPath{{
    {79, 232},   {120, 317},  {213, 388},  {345, 377},  {368, 269},  {390, 161},  {561, 147},  {645, 227},
    {624, 344},  {762, 389},  {885, 306},  {961, 204},  {1108, 225}, {1157, 346}, {1325, 390}, {1396, 278},
    {1430, 148}, {1632, 158}, {1647, 295}, {1788, 390}, {1919, 305}, {2004, 192}, {2135, 250}, {2214, 377},
    {2365, 377}, {2421, 301}, {2419, 163}, {2620, 141}, {2692, 248}, {2703, 384}, {2841, 387},
}};

/// Scroll position of a map while a block of ten levels is its newest, and the position of the reward box after it.
struct MapBlock {
  float scroll;  // percent
  Vec2 box;
};

/// Appearance of a world's level map.
struct MapWorld {
  const char* backdrop;
  const char* shop;                // picture of the shop that leads to the world's upgrades
  float width = 3072;              // of the visible part of the backdrop
  float shopLift = 0;              // how much higher the shop is than on other maps
  const char* tapSound = nullptr;  // the sound of a tap on the shop
  MapBlock secondBlock{40.43f, LevelPath[20]};
};

/// Indexed by world, from 1.
extern const std::array<MapWorld, WorldCount + 1> MapWorlds;
