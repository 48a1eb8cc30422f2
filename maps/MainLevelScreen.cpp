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
  if (Button* box = fullBox()) {
    auto* hand = backdrop().add<PointingHand>(1.5f);
    hand->pointAt(box->position, PointingHand::From::Beside);
    box->action = [hand, open = box->action] {
      hand->visible = false;
      open();
    };
  }
  openByItself();
}
