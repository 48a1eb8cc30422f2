#include "maps/MapLessons.h"

#include <algorithm>
#include <utility>

#include "app/Doors.h"
#include "app/WorldSet.h"
#include "engine/Stage.h"
#include "maps/BoosterSign.h"
#include "maps/LevelButton.h"
#include "maps/LevelMap.h"
#include "maps/LevelStartDialog.h"

namespace {

constexpr float SpotSize = 1.5f;
constexpr float RoomToRead = 18;  // gap that keeps a number readable beside the finger
constexpr Vec2 UpperBoard{511, 497};
constexpr Vec2 LowerBoard{511, 262};

// Store key for the last step reached in the lesson on caps.
constexpr const char* CapLesson = "TempVal";
enum CapStep { CapsExplained = 1, SentToLevel6 = 2, CapDone = 5 };

const BoosterLesson* lessonFor(LevelTier next) {
  const auto found = std::ranges::find(BoosterLessons, next.level, &BoosterLesson::level);
  return found != BoosterLessons.end() && next.tier == 1 ? &*found : nullptr;
}

/// Returns whether the player can buy an upgrade that helps in `level`. Covers only world 1.
bool shouldUpgrade(int level) {
  constexpr int AllBowls = 4;
  constexpr int AllStoves = 4;
  const int bowls = settings().getInt("KachoriBowlLock");
  const int coins = game().TotalCoin;
  switch (level) {
    case 4: return coins >= 300 && bowls == 2;
    case 5: return coins >= 300 && bowls != AllBowls;
    case 7: return coins >= 400 && bowls == AllBowls && settings().getInt("SF_OilUnStoveLock") != AllStoves;
    default: return false;
  }
}

}  // namespace

MapLessons::MapLessons(LevelMap& map, BoosterSign* sign) : Node({Stage::Width, Stage::Height}), map_(map), sign_(sign) {
  anchor = {0, 0};
  z = 10;
  veil_ = add<Spotlight>();
  hand_ = add<PointingHand>(2.0f);
  board_ = add<Sprite>("PA_Instruction_Popup.png");
  board_->scale = {0.8f, 0.8f};
  board_->keepsShape = true;
  text_ = board_->add<Label>("", Vec2{387, 105}, TextStyle{.size = 28, .color = Orange, .box = {264, 140}});
  prompt_ = add<Label>("Tap to continue", Vec2{Stage::Middle.x, 115}, TextStyle{.size = 30});
  prompt_->keepsShape = true;
  prompt_->run(forever(sequence(scaleTo(0.5f, 0.9f), scaleTo(0.5f, 1))));
  end();
}

/// The lesson continues on world 1's upgrade screen, where the player needs enough coins to raise the price of kachori.
bool MapLessons::sendsToUpgrades(LevelTier next) const {
  constexpr int PlainPrice = 5;
  constexpr int BetterPriceCosts = 200;
  return next.level == 3 && next.tier == 1 && game().TotalCoin >= BetterPriceCosts &&
         settings().getInt("PlainKachori_Coin") == PlainPrice;
}

bool MapLessons::introduceBooster(LevelTier next) {
  const BoosterLesson* lesson = lessonFor(next);
  if (!lesson || !map_.button(next.level)) return false;
  if (!lesson->repeatsUntilWon && boosterUnlocked(lesson->booster)) return false;
  introduced_ = lesson;
  map_.view().scrollTo(*sign_, Stage::Middle.x);
  shineOn(*sign_);
  pointAt(*sign_, From::Above);
  return true;
}

void MapLessons::signTapped() {
  // A player who lost a lesson's level may have run out of its booster, so introduce it again.
  const LevelTier chosen{game().SelectedLevel, game().SelectedSubLevel};
  if (!introduced_ && map_.button(chosen.level) && !isWon(chosen.level, chosen.tier)) introduced_ = lessonFor(chosen);
  if (!introduced_) return;
  end();
  map_.adopt(doors().BoosterIntroduction(*this, introduced_->booster));
}

void MapLessons::AfterIndication() {
  map_.lockFor(1.5f);
  map_.scheduleDialog({introduced_->level, 1});
}

/// Level 6 is the first with its cap on the second tier. The lesson starts over if the player leaves it.
bool MapLessons::explainCaps(LevelTier next) {
  LevelButton* level6 = map_.button(6);
  if (next.level != 7 || next.tier != 1 || settings().getInt(CapLesson) == CapDone) return false;
  if (!level6 || isWon(6, capTier(6))) return false;
  const auto reach = [](CapStep step) {
    settings().setInt(CapLesson, step);
    settings().flush();
  };
  reach(CapsExplained);
  veil_->darkenAll();
  say("Caps are required to unlock new levels", Stage::Middle);
  waitForTap([this, reach, level6] {
    reach(SentToLevel6);
    shineOn(*level6);
    pointAt(*level6, From::Above);
  });
  return true;
}

void MapLessons::dialogOpened(LevelStartDialog& dialog) {
  const LevelTier start = dialog.start();
  const bool first = std::exchange(firstDialog_, false);
  if (introduced_ != lessonFor(start)) introduced_ = nullptr;  // opening another level ends the introduction
  if (introduced_) {
    if (!introduced_->help) {  // this booster is used during the level, not before it
      introduced_ = nullptr;
      pointAt(dialog.playButton(), From::Beside);
      return;
    }
    shineOn(dialog.challenge());
    pointAt(dialog.challenge(), From::Beside, RoomToRead);
    say(introduced_->trouble, LowerBoard);
    waitForTap([this, &dialog] {
      Node& slot = dialog.slot(introduced_->booster);
      shineOn(slot);
      pointAt(slot, From::Beside);
      say(introduced_->help, UpperBoard);
    });
  } else if (start.level == 6 && settings().getInt(CapLesson) == SentToLevel6) {
    settings().setInt(CapLesson, CapDone);
    settings().flush();
    shineOn(dialog.playButton());
    pointAt(dialog.playButton(), From::Above);
    say("Win the 2nd tier to get the cap!", {511, 450});
  } else if (game().indicationShown) {
    shineOn(dialog.upgradeButton());
    pointAt(dialog.upgradeButton(), From::Above);
  } else if (first && shouldUpgrade(start.level)) {
    pointAt(dialog.upgradeButton(), From::Above);
  }
}

void MapLessons::boosterChosen(LevelStartDialog& dialog) {
  if (!introduced_) return;
  introduced_ = nullptr;
  end();
  shineOn(dialog.playButton());
  pointAt(dialog.playButton(), From::Beside);
}

void MapLessons::end() {
  for (const auto& part : children()) part->visible = false;
  lit_ = nullptr;
  then_ = nullptr;
  map_.view().touchable = true;
}

void MapLessons::shineOn(const Node& thing) {
  lit_ = &thing;
  veil_->shineAt(thing.middleOnStage(), SpotSize);
  map_.view().touchable = false;
}

/// Points at the near side of `thing`, so that the hand doesn't cover it.
void MapLessons::pointAt(const Node& thing, From from, float gap) {
  const Vec2 near = from == From::Above ? Vec2{0.5f, 0.75f} : Vec2{0.95f, 0.5f};
  hand_->pointAt(thing.toStage()(Vec2{thing.size.width, thing.size.height} * near) + Vec2{gap, 0}, from);
}

void MapLessons::say(const char* text, Vec2 place) {
  board_->visible = true;
  board_->position = place;
  text_->setText(text);
}

void MapLessons::waitForTap(std::function<void()> then) {
  prompt_->visible = true;
  then_ = std::move(then);
}

/// While the veil is up, takes every touch outside the lit node, and all touches if the next tap continues the lesson.
bool MapLessons::onPress(Vec2 point) {
  if (!veil_->visible) return false;
  return then_ || !lit_ || !lit_->covers(point);
}

void MapLessons::onRelease(Vec2) {
  if (!then_) return;
  const auto then = std::move(then_);
  end();
  then();
}
