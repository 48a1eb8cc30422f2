/*
 * Connects the doors to the screens of this folder.
 */
#include "maps/Maps.h"

#include "maps/LevelScreen.h"
#include "maps/LevelScreen_2.h"
#include "maps/MainLevelScreen.h"
#include "maps/MainLevelScreen_2.h"
#include "maps/RewardScreen.h"

void registerMaps(Doors& doors) {
  doors.LevelScreen = leadsTo<LevelScreen>;
  doors.LevelScreen_2 = leadsTo<LevelScreen_2>;
  doors.MainLevelScreen = leadsTo<MainLevelScreen>;
  doors.MainLevelScreen_2 = leadsTo<MainLevelScreen_2>;
  // Needs its own function because RewardScreen takes RewardBox by default, and only DailyTasks
  // makes it store GiftBoxOpen.
  doors.DailyTaskGift = []() -> std::unique_ptr<Layer> {
    return std::make_unique<RewardScreen>(RewardScreen::From::DailyTasks);
  };
}
