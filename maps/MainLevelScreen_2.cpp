#include "maps/MainLevelScreen_2.h"

#include <utility>

#include "maps/LevelButton.h"

namespace {

constexpr float PopInTime = 0.2f;  // seconds for each new level to pop in

}  // namespace

MainLevelScreen_2::MainLevelScreen_2() : LevelMap(SecondWorldSet) {
  game().SelectedWorld = 2;
  unlockAllBoosters();
  settings().flush();
  if (showsOpenLevel() && std::exchange(game().isbtnAnimated, false)) {
    AfterUnLockLevel();
    openFirstPopup(PopInTime * LevelsInBlock);  // once all of them have popped in
  } else {
    openFirstPopup();
  }
}

void MainLevelScreen_2::AfterUnLockLevel() {
  for (int i = 0; i < LevelsInBlock; ++i) {
    LevelButton* added = button(highestOpenLevel() + i);
    if (!added) return;
    const Vec2 rest = added->scale;
    added->scale = {};
    added->run(sequence(delay(PopInTime * i), easeBackOut(scaleTo(PopInTime, rest))));
  }
}
