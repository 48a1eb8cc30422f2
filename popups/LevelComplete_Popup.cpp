/*
 * Builds the board of a won level from the results in game(), then waits for one of three buttons.
 * Great and the close button both lock input and replace the stage with the level map. The video
 * button hands two callbacks to video_: one pays the level's coins a second time, the other
 * changes what is displayed. The payment and the counting label are independent, so the animation
 * never touches the player's total.
 */
#include "popups/LevelComplete_Popup.h"

#include <string>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/LevelData.h"
#include "app/RewardedVideo.h"
#include "engine/Audio.h"
#include "engine/Particles.h"
#include "engine/Stage.h"
#include "popups/LevelResult.h"

namespace {

constexpr float Middle = Stage::Middle.x;
constexpr float ButtonOffset = 90;  // distance of the two lower buttons from the middle
constexpr float ButtonsY = 312;
constexpr float CountBelow = 49;  // distance of the count from the middle of its reward
constexpr float CountEvery = 0.002f;

}  // namespace

// coins_ is a copy taken when the popup opens. The label, the text on the video button, the second
// payment and the doubled total all rest on it, so they agree with each other.
LevelComplete_Popup::LevelComplete_Popup()
    : Popup({.size = 1.2f, .shift = {0, -30}}), coins_(game().CurrentViewCoin), shownCoins_(coins_) {
  audio().stopEffects();
  askForReview();

  content().add<Particles>("full_particle2.plist", Vec2{Middle, Stage::Height});
  popIn(content().add<Sprite>("LCS_Popup.png", Vec2{Middle, 457}), {.in = 0.05f, .out = 0.3f, .outScales = {0}});
  const std::string level = std::to_string(game().SelectedLevel) + "-" + std::to_string(game().SelectedSubLevel);
  const TextStyle title{.size = 30, .outline = Orange, .outlineWidth = 2};
  popIn(content().add<Label>("Level " + level, Vec2{Middle, 572}, title), {.in = 0.2f, .out = 0.1f, .outScales = {0}});
  popIn(content().add<Label>("Rewards:", Vec2{Middle, 520}, TextStyle{.size = 25, .color = Orange}),
        {.in = 0.25f, .out = 0.05f, .outScales = {0}});
  addReward("LCS_Diamound.png", 414, 1);
  coinCount_ = addReward("LCS_Coin.png", 512, coins_);
  // The flag serves as the count: a tier with a cap shows "X 1", one without shows "X 0".
  addReward("LCS_Cap.png", 610, levelEntry(game().SelectedLevel, game().SelectedSubLevel).isKeyAvailble);
  addButtons();
  video_ = content().add<RewardedVideo>();
}

// The count is a child of its picture, so it pops in and out with it and needs no entry of its
// own. The returned label lets the caller change the number later, which is done for the coins.
Label* LevelComplete_Popup::addReward(const char* picture, float x, int count) {
  Sprite* reward = popIn(content().add<Sprite>(picture, Vec2{x, 443}), {.in = 0.25f, .out = 0.05f, .outScales = {0}});
  return reward->add<Label>("X " + std::to_string(count), reward->size.middle() - Vec2{0, CountBelow},
                            TextStyle{.size = 25, .color = Orange});
}

void LevelComplete_Popup::addButtons() {
  great_ = popIn(
      content().add<Button>("LCS_GreatBtn.png", Vec2{Middle - ButtonOffset, ButtonsY}, [this] { ContinueMethod(); }),
      {.in = 1.9f, .out = 0.2f, .outScales = {0}});
  popIn(content().add<Button>("Setting_Close.png", Vec2{708, 628}, [this] { CloseMethod(); }),
        {.in = 0.15f, .out = 0.15f, .outScales = {0}});
  videoButton_ = popIn(content().add<Button>("LCS_VideoBtn.png", Vec2{Middle, ButtonsY}, [this] { Replace_Video(); }),
                       {.in = 0.3f, .out = 0.1f, .outScales = {0}});
  // The button pops in at the middle and has moved to its place on the right after 0.5 + 0.7 = 1.2
  // seconds. great_ pops in on the left at 1.9 seconds, when the space is free.
  videoButton_->run(sequence(delay(0.5f), moveBy(0.7f, {ButtonOffset, 0})));
  videoButton_->add<Sprite>("LCS_Lbl_Btn.png", Vec2{80, 1})
      ->add<Label>("+" + std::to_string(coins_), Vec2{67, 16}, TextStyle{.size = 22});
}

void LevelComplete_Popup::Replace_Video() {
  // Captures the number of coins and not the popup, so paying needs nothing from the popup's
  // members.
  const auto pay = [coins = coins_] {
    game().TotalCoin += coins;
    settings().flush();
  };
  video_->request(pay, [this] { showDoubledCoins(); });
}

void LevelComplete_Popup::showDoubledCoins() {
  videoButton_->visible = false;
  great_->position.x = Middle;
  every(CountEvery, &LevelComplete_Popup::UpdateCoinMethod);
}

/// Counts up the displayed coins, one per call, until they are doubled.
void LevelComplete_Popup::UpdateCoinMethod() {
  // With 40 coins the label runs from "X 41" to "X 80", and further calls change nothing.
  if (shownCoins_ < 2 * coins_) coinCount_->setText("X " + std::to_string(++shownCoins_));
}

void LevelComplete_Popup::ContinueMethod() {
  // Locked before the bounce starts, so that no second tap can trigger another button while the
  // animation runs.
  lock();
  bounce(great_, [] { stage().replace(levelMap()); });
}

void LevelComplete_Popup::CloseMethod() {
  lock();
  popOut(0.3f, [] { stage().replace(levelMap()); });
}
