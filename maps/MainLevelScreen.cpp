#include "maps/MainLevelScreen.h"

#include "maps/BoosterSign.h"
#include "maps/MapLessons.h"

namespace {

constexpr int LastWorldWithSign = 2;

}  // namespace

MainLevelScreen::MainLevelScreen() : LevelMap(FirstWorldSet) {
  game().SelectedWorld = 1;
  BoosterSign* sign = nullptr;
  if (shownWorld() <= LastWorldWithSign) sign = backdrop().add<BoosterSign>([this] { lessons_->signTapped(); });
  lessons_ = add<MapLessons>(*this, sign);
  if (Button* box = fullBox()) backdrop().add<PointingHand>(1.5f)->pointAt(box->position, PointingHand::From::Beside);
  openByItself();
}
