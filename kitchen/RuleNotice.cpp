/*
 * Shows the icon of a level's rule and, when the rule is broken, points out the place before it
 * opens the second-chance popup. flyIn creates the icon, so it has to run before show, which moves
 * that same icon. The veil and the text in show last for NoticeTime, and the veil's sequence opens
 * the popup.
 */
#include "kitchen/RuleNotice.h"

#include <algorithm>

#include "app/Spotlight.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float Jump = 1;
constexpr float NoticeTime = 3;
constexpr float TextBelow = 50;
const TextStyle Warning{.size = 30, .outline = {140, 30, 20}, .outlineWidth = 2};

/// Keeps a text on the kitchen's floor within the window.
void keepInWindow(Label& label) {
  constexpr float Margin = 10;
  // The label's position is in its parent's coordinates, so the window's corners are converted to
  // those. The label must fit between the margins, because std::clamp needs low to be no greater
  // than high.
  const Transform toFloor = label.parent()->toStage().inverse();
  const Vec2 low = toFloor({0, 0}) + label.size.middle() + Vec2{Margin, Margin};
  const Vec2 high = toFloor({Stage::Width, Stage::Height}) - label.size.middle() - Vec2{Margin, Margin};
  label.position = {std::clamp(label.position.x, low.x, high.x), std::clamp(label.position.y, low.y, high.y)};
}

}  // namespace

void RuleNotice::flyIn(Kitchen& kitchen, const RuleLook& rule, Vec2 from) {
  icon_ = kitchen.floor().add<Sprite>(rule.icon, from);
  // Makes up for the table's floorSize: at 0.8, the icon gets a scale of 1.25.
  icon_->scale = Vec2{1, 1} * (1 / kitchen.table().floorSize);
  icon_->z = 20;
  icon_->run(sequence(jumpTo(0.5f, kitchen.hud().rulePlace(), 80),
                      rotateTo(0.05f, -10), rotateTo(0.05f, 0), rotateTo(0.05f, 10), rotateTo(0.05f, 0)));
}

void RuleNotice::show(Kitchen& kitchen, Vec2 place, const char* text, float spotSize) {
  Spotlight* veil = kitchen.floor().add<Spotlight>();
  veil->z = 10;
  veil->shineAt(place, spotSize);
  Label* label = kitchen.floor().add<Label>(text, place - Vec2{0, TextBelow}, Warning);
  label->z = 21;  // in front of the icon, which can overlap it near the bottom of the window
  keepInWindow(*label);
  label->run(sequence(delay(NoticeTime), removeSelf()));
  // Two jumps and a pause of 1 second each add up to NoticeTime, so the icon is back in its place
  // when the popup opens.
  icon_->run(sequence(jumpTo(Jump, place, 100), delay(Jump), jumpTo(Jump, kitchen.hud().rulePlace(), 100)));
  veil->run(sequence(delay(NoticeTime), call([&kitchen] { kitchen.OpenSecondChancePopup(); }), removeSelf()));
}
