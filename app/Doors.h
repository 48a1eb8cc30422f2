#pragma once

#include <array>
#include <memory>
#include <string>
#include <vector>

#include "app/Boosters.h"
#include "app/Levels.h"
#include "engine/Layer.h"

class IntroductionBelow;
class MainScreen;
class MapBelow;

/// The way from a screen to screens of rooms that it may not know. main.cpp has each room open its own; a door
/// makes a new scene or popup.
struct Doors {
  using Maker = std::unique_ptr<Layer> (*)();
  using PictureNames = std::vector<std::string> (*)();

  Maker LevelScreen = nullptr;      // world chooser of the first set
  Maker LevelScreen_2 = nullptr;    // and of the second
  Maker MainLevelScreen = nullptr;  // level map of the first set
  Maker MainLevelScreen_2 = nullptr;

  // Popups.
  Maker Setting_Popup = nullptr;       // sound and music
  Maker Quit_Game_Popup = nullptr;     // asks whether to leave the game
  Maker MainShopScreen = nullptr;      // booster shop
  Maker CupCake_Shop = nullptr;        // free cupcakes
  Maker DailyTask_Popup = nullptr;     // the three daily tasks
  Maker DailyTaskGift = nullptr;       // the gift box screen, as all three tasks done open it
  Maker SortOnGems_Popup = nullptr;    // diamonds for a video

  // Popups that hand back to the screen that opens them.
  std::unique_ptr<Layer> (*Check_Internet_Connection)(MainScreen&) = nullptr;
  std::unique_ptr<Layer> (*BoosterIntroduction)(IntroductionBelow&, Booster) = nullptr;  // the shop, with a gift
  std::unique_ptr<Layer> (*DailyReware_Popup)(MapBelow&) = nullptr;                      // daily login reward
  std::unique_ptr<Layer> (*SortonCoins)(MapBelow&) = nullptr;                            // coins for a video

  std::array<Maker, WorldCount + 1> kitchens{};                // by world, from 1
  std::array<PictureNames, WorldCount + 1> kitchenPictures{};  // what the loading screen reads ahead for them
  std::array<Maker, WorldCount + 1> upgradeScreens{};
};

Doors& doors();

/// A door to a scene or popup that needs at most what the door is given.
template <class Screen, class... Given>
std::unique_ptr<Layer> leadsTo(Given... given) {
  return std::make_unique<Screen>(given...);
}

/// A new level map and a new world chooser of the world set that the player is in.
std::unique_ptr<Layer> levelMap();
std::unique_ptr<Layer> worldChooser();
