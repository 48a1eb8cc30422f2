/*
 * Builds a card from a level's goal and, if it has one, its rule, and moves it through the view.
 * The constructor adds pictures and texts without a position, and a last step spreads them over
 * the card's width. The card starts above the view and stays there until play() is called.
 */
#include "kitchen/GoalCard.h"

#include "app/GoalLook.h"
#include "engine/Label.h"
#include "engine/Stage.h"

namespace {

constexpr Vec2 Above{512, 1100};
constexpr Vec2 InView{512, 460};
constexpr float Slide = 1;
constexpr float RowY = 93;
constexpr float Gap = 22;         // between a picture and its text
constexpr float BeforeRule = 66;  // between the goal and the rule
constexpr float RuleSize = 0.7f;  // of everything on a card that also has a rule
constexpr Color RuleOutline{0, 112, 21};

constexpr RuleLook Burn{"PA_Popup_Burn_Icon.png", "Popup_Burn_Icon.png", "Don't Burn Food"};
constexpr RuleLook Lose{"Popup_Customer_Icon.png", "Popup_Customer_Icon.png", "Don't Lose Customers"};
constexpr RuleLook Dustbin{"PA_Popup_Dustbin_Icon.png", "Popup_Dustbin_Icon.png", "Don't Use Dustbin"};

}  // namespace

const RuleLook* ruleOf(const LevelEntry& level) {
  // The order decides which rule wins if a level sets several flags.
  if (level.UseBurn) return &Burn;
  if (level.DontloseCustomer) return &Lose;
  return level.UseDustbin ? &Dustbin : nullptr;
}

GoalCard::GoalCard(const LevelEntry& level, Color outline) : Sprite("SF_LevelStart_Popup.png", Above) {
  const GoalLook goal = lookOf(level.goal());
  goal_ = add<Sprite>(goal.large);
  Label* text = add<Label>(std::to_string(level.TotalGetCoin) + " " + goal.word, Vec2{},
                           TextStyle{.size = 50, .outline = outline, .outlineWidth = 2});
  if (const RuleLook* rule = ruleOf(level)) {
    goal_->scale = text->scale = {RuleSize, RuleSize};
    rule_ = add<Sprite>(rule->card);
    add<Label>(rule->text, Vec2{}, TextStyle{.size = 40, .outline = RuleOutline, .outlineWidth = 2})
        ->scale = {RuleSize, RuleSize};
  }
  // Has to come last, because it measures all children at their final scale.
  standInARow();
}

/// Lines up everything on the card in a centered row.
void GoalCard::standInARow() {
  // The goal's picture starts the row and gets no gap; each text gets the small one.
  const auto gapBefore = [this](const Node& each) { return &each == goal_ ? 0 : &each == rule_ ? BeforeRule : Gap; };
  float width = 0;
  for (const auto& each : children()) width += gapBefore(*each) + each->size.width * each->scale.x;
  // On a card 500 wide, a picture of 100 and a text of 200 take up 322 with their gap, so the row
  // starts at 89. Their centers are then at 139 and 311.
  float left = (size.width - width) / 2;
  for (const auto& each : children()) {
    const float own = each->size.width * each->scale.x;
    left += gapBefore(*each);
    each->position = {left + own / 2, RowY};
    left += own;
  }
}

void GoalCard::play(float time) {
  // Both slides take a second, so the card is gone after `time` + 2 seconds.
  run(sequence(easeBackOut(moveTo(Slide, InView)), delay(time), easeBackIn(moveTo(Slide, Above)), removeSelf()));
}
