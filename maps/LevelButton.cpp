/*
 * Draws one level of the map by stacking its number, tier marks and cap on a button picture.
 * Everything is decided in the constructor from the wins so far, so a later win shows only on a
 * new button.
 */
#include "maps/LevelButton.h"

#include "app/GameState.h"
#include "app/WorldSet.h"
#include "engine/Label.h"
#include "maps/CapHunt.h"

namespace {

constexpr float Scale = 1.1f;
constexpr float WideScale = 1.2f;

ActionPtr wobble() { return forever(sequence(rotateTo(0.5f, 5), rotateTo(0.5f, 0), rotateTo(0.5f, -5))); }

ActionPtr hop() { return forever(sequence(jumpBy(0.4f, {}, 14), jumpBy(0.3f, {}, 6), delay(0.8f))); }

}  // namespace

LevelButton::LevelButton(int level, int openLevel, Vec2 place)
    : LoggedButton(level <= openLevel ? "MLS_Button_1.png" : "MLS_Button_2.png", place) {
  scale = Vec2{1, 1} * (game().wide() ? WideScale : Scale);
  keepsShape = true;
  add<Label>(std::to_string(level), size.middle() - Vec2{0, 6},
             TextStyle{.font = "Swis721 BlkCn BT Black.ttf", .size = 25});
  const int withCap = capTier(level);
  for (int tier = 1; tier <= Tiers; ++tier) {
    // Each mark is an overlay as large as the button, with its symbol already in the right place.
    const std::string mark = tier == withCap ? "MLS_Key_" : "MLS_Star_";
    // If tier 2 holds the cap and is won, this gives "MLS_Key_UnLock_2.png".
    add<Sprite>(mark + (isWon(level, tier) ? "UnLock_" : "Lock_") + std::to_string(tier) + ".png", size.middle());
  }
  // firstUnwonTier returns 0 when no tier is left to win.
  if (level == openLevel && firstUnwonTier(level) != 0) run(hop());
  // Only the cap is added after this, and a won cap isn't shown.
  if (isWon(level, withCap)) return;
  Sprite* cap = add<Sprite>("LS_Key_Icon.png", Vec2{62, 28});
  cap->anchor = {0, 0.5f};
  if (level <= openLevel) cap->run(wobble());
}
