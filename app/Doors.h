#pragma once

#include <array>
#include <memory>

#include "app/Levels.h"
#include "engine/Layer.h"

/// The way from a screen to screens of rooms that it may not know. main.cpp fills them in; each makes a new
/// scene or popup. A world's kitchen and upgrade screen are missing until the world is built.
struct Doors {
  using Maker = std::unique_ptr<Layer> (*)();

  Maker LevelScreen = nullptr;      // world chooser of the first set
  Maker LevelScreen_2 = nullptr;    // and of the second
  Maker MainLevelScreen = nullptr;  // level map of the first set
  Maker MainLevelScreen_2 = nullptr;
  Maker MainShopScreen = nullptr;   // booster shop, a popup

  std::array<Maker, WorldCount + 1> kitchens{};        // by world, from 1
  std::array<Maker, WorldCount + 1> upgradeScreens{};
};

Doors& doors();
