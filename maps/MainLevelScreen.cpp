#include "maps/MainLevelScreen.h"

#include "maps/BoosterSign.h"
#include "maps/MapLessons.h"

namespace {

constexpr int LastWorldWithSign = 2;

/// Unlocks the boosters of lesson levels that are already won, since a player may win one without its lesson.
void unlockBoostersOfWonLevels() {
  for (const BoosterLesson& lesson : BoosterLessons) {
    if (isWon(lesson.level, 1)) unlockBooster(lesson.booster);
  }
}

}  // namespace

MainLevelScreen::MainLevelScreen() : LevelMap(FirstWorldSet) {
  game().SelectedWorld = 1;
  unlockBoostersOfWonLevels();
  BoosterSign* sign = nullptr;
  if (shownWorld() <= LastWorldWithSign) sign = backdrop().add<BoosterSign>([this] { lessons_->signTapped(); });
  lessons_ = add<MapLessons>(*this, sign);
  if (Button* box = fullBox()) {
    auto* hand = backdrop().add<PointingHand>(1.5f);
    hand->pointAt(box->position, PointingHand::From::Beside);
    box->action = [hand, open = box->action] {
      hand->visible = false;
      open();
    };
  }
  openFirstPopup();
}
