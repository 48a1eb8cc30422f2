/*
 * Builds the shop sign and, while a booster with an icon is still locked, a bubble beside it. Sign
 * and bubble share one action, which calls the given function and then flips the bubble between
 * icon and level.
 */
#include "maps/BoosterSign.h"

#include <algorithm>

#include "engine/Stage.h"
#include "maps/BoosterLesson.h"

namespace {

constexpr Vec2 Place{765, 241};
constexpr Vec2 BubblePlace{843, 180};
constexpr Vec2 MiddleOfBubble{47, 32};  // not counting the tip at the top

}  // namespace

BoosterSign::BoosterSign(std::function<void()> tapped) : LoggedButton("MLS_Booster_Shop.png", Place) {
  keepsShape = true;
  // bubble_ is read at the tap, so the action can be set before the bubble exists, and has to be,
  // as the bubble gets a copy.
  action = [this, tapped = std::move(tapped)] {
    tapped();
    if (bubble_) flip();
  };
  // Lessons without an icon are skipped: once the boosters of levels 16 and 19 are unlocked, the
  // bubble goes on to level 23, not 20.
  const auto next = std::ranges::find_if(BoosterLessons, [](const BoosterLesson& lesson) {
    return lesson.icon && !boosterUnlocked(lesson.booster);
  });
  if (next == BoosterLessons.end()) return;
  // Offsets inside the sign are narrowed along with it, so the horizontal one is widened first.
  const Vec2 offset = BubblePlace - Place;
  // The offset is (78, -61). With a narrowing of 0.8, 78 becomes 97.5 here and is 78 again on the
  // stage.
  const Vec2 bubblePlace = size.middle() + Vec2{offset.x / stage().narrowing, offset.y};
  bubble_ = add<LoggedButton>("MLS_Booster_Shop_Popup.png", bubblePlace, action);
  icon_ = bubble_->add<Sprite>(next->icon, MiddleOfBubble);
  level_ = bubble_->add<Label>("Opens at\nLevel " + std::to_string(next->level), MiddleOfBubble,
                               TextStyle{.size = 14, .color = {88, 48, 30}});
  // flip() swaps the two visibilities, so exactly one must start hidden.
  level_->visible = false;
}

void BoosterSign::flip() {
  bubble_->run(sequence(scaleTo(0.05f, Vec2{0.8f, 1}), scaleTo(0.05f, 1)));
  std::swap(icon_->visible, level_->visible);
}
