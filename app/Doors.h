#pragma once

#include <array>
#include <memory>
#include <string>
#include <vector>

#include "app/Boosters.h"
#include "app/Levels.h"
#include "engine/Layer.h"

class IntroductionHost;
class MainScreen;
class MapHost;

/// Factories for scenes and popups. They let a screen open those of rooms that it may not include. main.cpp has each
/// room register its own.
struct Doors {
  using Maker = std::unique_ptr<Layer> (*)();
  using PictureNames = std::vector<std::string> (*)();

  Maker LevelScreen = nullptr;      // world chooser of the first set
  Maker LevelScreen_2 = nullptr;    // and of the second
  Maker MainLevelScreen = nullptr;  // level map of the first set
  Maker MainLevelScreen_2 = nullptr;

  // Popups.
  Maker Setting_Popup = nullptr;     // sound and music
  Maker Quit_Game_Popup = nullptr;   // asks whether to quit the game
  Maker MainShopScreen = nullptr;    // booster shop
  Maker CupCake_Shop = nullptr;      // free cupcakes
  Maker DailyTask_Popup = nullptr;   // the three daily tasks
  Maker DailyTaskGift = nullptr;     // the gift box for three claimed tasks
  Maker SortOnGems_Popup = nullptr;  // diamonds for a video

  // Popups that call back to the screen that opens them.
  std::unique_ptr<Layer> (*Check_Internet_Connection)(MainScreen&) = nullptr;
  std::unique_ptr<Layer> (*BoosterIntroduction)(IntroductionHost&, Booster) = nullptr;  // booster shop with a gift
  std::unique_ptr<Layer> (*DailyReware_Popup)(MapHost&) = nullptr;                      // daily login reward
  std::unique_ptr<Layer> (*SortonCoins)(MapHost&) = nullptr;                            // coins for a video

  std::array<Maker, WorldCount + 1> kitchens{};                // indexed by world, from 1
  std::array<PictureNames, WorldCount + 1> kitchenPictures{};  // loaded in advance by the loading screen
  std::array<Maker, WorldCount + 1> upgradeScreens{};
};

Doors& doors();

/// A factory for `Screen`, to be assigned to a member of Doors. Its arguments are passed to the constructor.
template <class Screen, class... Given>
std::unique_ptr<Layer> leadsTo(Given... given) {
  return std::make_unique<Screen>(given...);
}

/// Creates the level map, or the world chooser, of the world set that the player is in.
std::unique_ptr<Layer> levelMap();
std::unique_ptr<Layer> worldChooser();
