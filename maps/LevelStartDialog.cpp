/*
 * Builds the board for one tier of a level, swings it in, and lets the player close it, play or go
 * to the upgrades. `ready_` is set when the board has arrived and cleared when it starts to leave;
 * without it the close, play and upgrade buttons do nothing. If the host has lessons, they are
 * told of the arrival, of a booster choice and of the swing out. Closing gives the boosters back,
 * playing doesn't.
 */
#include "maps/LevelStartDialog.h"

#include <algorithm>

#include "app/DailyTasks.h"
#include "app/GoalLook.h"
#include "app/Loading_Screen.h"
#include "engine/Engine.h"
#include "maps/MapLessons.h"

namespace {

constexpr Vec2 RestShift{-15, -10};
constexpr Vec2 EntryOffset{-1024, 1200};
constexpr Vec2 ExitOffset{1600, 1200};

constexpr BoosterSlot::Look Slots[] = {
    {Booster::BurnProof,   &GameState::BurnproofUse,   "LevelStart_Booster_Burn.png",        {411, 298}},
    {Booster::InstantCook, &GameState::InstantCookUse, "LevelStart_Booster_FastCook.png",    {521, 298}},
    {Booster::DoubleCoin,  &GameState::DoubleMoneyUse, "LevelStart_Booster_DoubleMoney.png", {631, 298}},
};

/// Wobbles the board and leaves it at its resting scale.
ActionPtr wobble() {
  // The board rests at 1.1, larger than the 1 it flies in with.
  return sequence(scaleTo(0.2f, Vec2{1.2f, 1}), scaleTo(0.2f, Vec2{1, 1.2f}), scaleTo(0.2f, 1.1f));
}

ActionPtr playSwingSound() {
  return call([] { audio().playEffect("entry_Sound.wav"); });
}

}  // namespace

LevelStartDialog::LevelStartDialog(DialogHost& host, LevelTier start, const DialogLook& look)
    : Popup({.veil = 150}), host_(host), start_(start) {
  z = 0;  // under the lessons, which point at it
  const LevelEntry& level = levelEntry(start.level, start.tier);
  // The tier is held in `start_`, so the stored retry is used up here. The upgrade button stores
  // it again.
  game().tryAgainLvl = game().tryAgainLvl2 = 0;

  content().add<Sprite>("LevelStart_Popup.png", Vec2{520, 443});
  content().add<Label>("Level " + std::to_string(start.level) + "-" + std::to_string(start.tier), Vec2{520, 640},
                       TextStyle{.size = 30, .outline = {142, 27, 58}, .outlineWidth = 1});
  addGoal(level, look);
  addStars();
  addSlots();
  addButtons();
  swingIn();
}

void LevelStartDialog::addGoal(const LevelEntry& level, const DialogLook& look) {
  const GoalLook goal = lookOf(level.goal());
  // The goal stands in the middle at 520, or at 440 to make room for a rule. The clock counts as a
  // rule only if the look says so.
  const bool hasRule = level.UseBurn || level.UseDustbin || (look.clockIsRule && level.TimeAvailable);
  const float left = hasRule ? 440 : 520;
  content().add<Label>(goal.word, Vec2{left, 445}, look.word);
  content().add<Sprite>(goal.large, Vec2{left - 30, 402})->scale = {0.8f, 0.8f};
  challenge_ = content().add<Label>(std::to_string(level.TotalGetCoin), Vec2{left + 32, 402}, look.number);
  // Only the first rule that applies is shown: a level with both UseBurn and UseDustbin shows
  // "Don't Burn".
  if (level.UseBurn) {
    addRule("Popup_Burn_Icon.png", "Don't Burn", look.word);
  } else if (level.UseDustbin) {
    addRule("Popup_Dustbin_Icon.png", "No Dustbin", look.word);
  } else if (hasRule) {
    addRule("PA_ClockIcon.png", "Use Timer", look.word);
    // addRule has just pointed `challenge_` at the clock icon, so this enlarges the icon, not the
    // coin number.
    challenge_->scale = {1.5f, 1.5f};
  }
}

void LevelStartDialog::addRule(const char* icon, const char* text, const TextStyle& word) {
  content().add<Sprite>("Popup_Line.png", Vec2{520, 410});
  challenge_ = content().add<Sprite>(icon, Vec2{600, 400});
  content().add<Label>(text, Vec2{604, 446}, word);
}

void LevelStartDialog::addStars() {
  const int withCap = capTier(start_.level);
  for (int tier = 1; tier <= Tiers; ++tier) {
    const bool won = isWon(start_.level, tier);
    const char* picture = won ? "LevelStart_Star_1.png" : "LevelStart_Star_2.png";
    // The stars stand at 430, 520 and 610, centred on the board.
    Sprite* star = content().add<Sprite>(picture, Vec2{340.0f + 90 * tier, 549});
    stars_.push_back(star);
    if (tier == withCap && !won) star->add<Sprite>("LevelStart_CapIcon.png", star->size.middle());
  }
}

void LevelStartDialog::addSlots() {
  for (const BoosterSlot::Look& look : Slots) {
    slots_.push_back(content().add<BoosterSlot>(look, [this] {
      if (MapLessons* lessons = host_.lessons()) lessons->boosterChosen(*this);
    }));
  }
}

void LevelStartDialog::addButtons() {
  play_ = content().add<Button>("LevelStart_Play.png", Vec2{520, 206}, [this] { PlayAction(); });
  content().add<Button>("Setting_Close.png", Vec2{716, 620}, [this] { PopupClose(); });
  upgrade_ = content().add<Button>("LevelStart_UpgradeBtn.png", Vec2{776, 530}, [this] {
    if (!ready_) return;
    audio().playEffect("Common_Tap.wav");
    // Stored before the scene changes, so that the next map can offer this tier again through
    // tierToRetry.
    game().tryAgainLvl = start_.level;
    game().tryAgainLvl2 = start_.tier;
    host_.OpenUpgradeScreen();
  });
}

Node& LevelStartDialog::slot(Booster booster) {
  // `booster` must have a row in Slots. For another value the search returns the end, which can't
  // be dereferenced.
  return (*std::ranges::find(slots_, booster, [](const BoosterSlot* slot) { return slot->look().booster; }))->button();
}

void LevelStartDialog::giveBoostersBack() {
  for (BoosterSlot* slot : slots_) slot->close();
}

void LevelStartDialog::swingIn() {
  Layer& board = content();
  // Worked out before the board is moved away, as the place to fly back to.
  const Vec2 rest = board.position + RestShift;
  board.scale = {1, 1};
  board.position += EntryOffset;
  board.rotation = -120;
  board.run(sequence(playSwingSound(), together(rotateTo(0.24f, 0), moveTo(0.24f, rest)), wobble(), call([this] {
                       // Reached 0.84 seconds after the start, when the board has stopped moving
                       // and lessons can point at its parts.
                       ready_ = true;
                       if (MapLessons* lessons = host_.lessons()) lessons->dialogOpened(*this);
                     })));
}

void LevelStartDialog::swingOut(float seconds, std::function<void()> then) {
  // Cleared first, so that a second tap during the swing can't close or play again.
  ready_ = false;
  if (MapLessons* lessons = host_.lessons()) lessons->end();
  content().run(sequence(wobble(), playSwingSound(),
                         together(rotateTo(seconds, 120), moveTo(seconds, Stage::Middle + ExitOffset)),
                         call(std::move(then))));
}

void LevelStartDialog::PopupClose() {
  if (!ready_) return;
  audio().playEffect("Popup_Close.wav");
  giveBoostersBack();
  swingOut(0.4f, [this] {
    // Until the host drops its pointer here, LevelMap refuses to open another dialog.
    host_.dialogClosed();
    remove();
  });
}

void LevelStartDialog::PlayAction() {
  if (!ready_) return;
  // Counted on play and not when a booster is chosen, because closing the dialog gives it back.
  for (const BoosterSlot* slot : slots_) {
    if (slot->on()) countDailyTask(DailyTask::Booster);
  }
  audio().playEffect("Common_Tap.wav");
  lock();
  swingOut(0.5f, [this] { ReplacePlayArea(); });
}

void LevelStartDialog::ReplacePlayArea() { stage().replace(std::make_unique<Loading_Screen>()); }
