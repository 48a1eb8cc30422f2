#include "maps/MainLevelScreen_2.h"

#include <utility>

#include "maps/LevelButton.h"

MainLevelScreen_2::MainLevelScreen_2() : LevelMap(SecondWorldSet) {
  game().SelectedWorld = 2;
  for (int booster = 1; booster <= static_cast<int>(Booster::Cupcake); ++booster) unlockBooster(Booster{booster});
  settings().flush();
  if (showsOpenLevel() && std::exchange(game().isbtnAnimated, false)) AfterUnLockLevel(openLevel(), openLevel() + 9);
  openByItself();
}

/// The dialog of the first new level waits until all of them stand.
void MainLevelScreen_2::AfterUnLockLevel(int first, int last) {
  constexpr float Each = 0.2f;
  untilDialog_ = 2;
  for (int level = first; level <= last; ++level) {
    LevelButton* added = button(level);
    if (!added) return;
    const Vec2 rest = added->scale;
    added->scale = {};
    added->run(sequence(delay(Each * (level - first)), easeBackOut(scaleTo(Each, rest))));
  }
}

