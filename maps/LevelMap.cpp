#include "maps/LevelMap.h"

#include <algorithm>
#include <utility>

#include "app/DailyTasks.h"
#include "app/LoggedButton.h"
#include "engine/Engine.h"
#include "maps/FindLevelPopup.h"
#include "maps/Header.h"
#include "maps/LevelButton.h"
#include "maps/MapLessons.h"
#include "maps/MapWorlds.h"
#include "maps/RewardScreen.h"

namespace {

constexpr int FirstRewardFromLevel = 3;
constexpr int RewardDays = 5;
constexpr MapBlock FirstBlock{0, LevelPath[10]};
constexpr MapBlock ThirdBlock{91.3f, LevelPath[30]};
constexpr Vec2 ShopPlace{478, 504};
constexpr Vec2 SignPlace{950, 425};
constexpr float ShowBoxScroll = 30;  // percent

/// Returns the world that the player chose last if it belongs to this set, otherwise the newest one.
int worldToShow(const WorldSet& set, int openLevel) {
  const int chosen = game().SelectedLevelScreenLevel;
  if (chosen >= set.firstWorld && chosen <= set.lastWorld) return chosen;
  return worldOf(std::min(openLevel, set.lastLevel()));
}

}  // namespace

LevelMap::LevelMap(const WorldSet& set)
    : set_(set), openLevel_(settings().getInt(set.openLevel)), world_(worldToShow(set, openLevel_)) {
  game().SelectedLevelScreenLevel = world_;
  forgetLastLevel();
  addBackdrop();
  addShop();
  addLevels();

  Header* header = add<Header>(*this, MapHeader, openLevel_);
  const bool early = openLevel_ <= LastEarlyLevel;
  if (!early && refreshDailyTasks()) header->markTasks();
  const bool lower = game().wide() && !early;
  Button* back = add<LoggedButton>("BackBtn.png", lower ? Vec2{40, 715} : Vec2{40, 725}, [this] {
    audio().playEffect("Common_Tap.wav");
    onKeyReleased();
  });
  back->keepsShape = true;
  if (lower) Header::fit(*back);
}

/// Clears the boosters chosen for the last level, and any leftover hint.
void LevelMap::forgetLastLevel() {
  game().forgetBoosters();
  game().indicationShown = false;
  settings().setInt("DCDate", platform().localTime().day);
  settings().flush();
}

std::optional<LevelTier> LevelMap::tierToRetry() const {
  const LevelTier retry{game().tryAgainLvl, game().tryAgainLvl2};
  if (!button(retry.level) || isWon(retry.level, retry.tier)) return std::nullopt;
  return retry;
}

void LevelMap::addBackdrop() {
  const MapWorld& world = MapWorlds[world_];
  view_ = add<ScrollView>(Size{Stage::Width, Stage::Height}, Size{world.width, Stage::Height}, ScrollView::Axis::X);
  backdrop_ = view_->inner->add<Sprite>(world.backdrop);
  backdrop_->anchor = {0, 0};
}

void LevelMap::addShop() {
  const MapWorld& world = MapWorlds[world_];
  const std::pair<const char*, Vec2> parts[] = {{world.shop, ShopPlace + Vec2{0, world.shopLift}},
                                                {"MLS_UpgradeStore.png", SignPlace}};
  for (const auto& [picture, place] : parts) {
    Button* part = backdrop_->add<LoggedButton>(picture, place);
    part->keepsShape = true;
    part->action = [this, part, &world] {
      if (world.tapSound) audio().playEffect(world.tapSound);
      lock();
      bounce(part, [this] { OpenUpgradeScreen(); });
    };
  }
}

/// Adds the blocks of ten levels that are open so far, and scrolls to the newest one.
void LevelMap::addLevels() {
  const int first = firstLevelOf(world_);
  const int levels = lastLevelOf(world_) - first + 1;
  const int blocks = std::clamp((openLevel_ - first) / LevelsInBlock + 1, 1, levels / LevelsInBlock);
  for (int i = 0; i < blocks * LevelsInBlock; ++i) {
    LevelButton* button = backdrop_->add<LevelButton>(first + i, openLevel_, LevelPath[i]);
    button->action = [this, level = first + i] { onButtonClick(level); };
    buttons_.push_back(button);
  }
  if (openLevel_ > lastLevelOf(world_)) return;
  const MapBlock& newest = blocks == 1 ? FirstBlock : blocks == 2 ? MapWorlds[world_].secondBlock : ThirdBlock;
  view_->jumpTo(newest.scroll);
  addRewardBox(newest.box);
}

void LevelMap::addRewardBox(Vec2 place) {
  const int caps = settings().getInt(set_.caps);
  rewardBox_ = backdrop_->add<LoggedButton>("MLS_RewardBoxBtn.png", place, [this] { openRewardBox(); });
  rewardBox_->keepsShape = true;
  rewardBox_->add<Label>(std::to_string(caps) + "/" + std::to_string(CapsForNextBlock), Vec2{58, 20},
                         TextStyle{.size = 17});
  boxFull_ = caps >= CapsForNextBlock;
  if (!boxFull_) return;
  const float large = game().wide() ? 1.2f : 1;
  rewardBox_->run(forever(sequence(scaleTo(0.2f, large - 0.1f), scaleTo(0.2f, large))));
  view_->jumpTo(view_->percent() + ShowBoxScroll);
}

void LevelMap::openFirstPopup(float untilDialog) {
  const bool backFromUpgrade = std::exchange(game().isBackUpgrade, false);
  // A player who lost the level or comes back from the upgrades has already had the lesson.
  if (lessons_ && !backFromUpgrade && !tierToRetry() && lessons_->introduceBooster(nextTier())) return;
  const bool capsMissing = set_.holds(openLevel_) && nextTier().tier == 0;
  const bool mayOffer = openLevel_ >= FirstRewardFromLevel && !capsMissing;
  if (mayOffer && startRewardDay()) {
    adopt(doors().DailyReware_Popup(*this));
  } else if (mayOffer && backFromUpgrade) {
    adopt(doors().SortonCoins(*this));
  } else {
    openNextDialog(untilDialog);
  }
}

void LevelMap::openNextDialog(float untilDialog) {
  const LevelTier next = nextTier();
  game().indicationShown = lessons_ && lessons_->sendsToUpgrades(next);
  if (const std::optional<LevelTier> retry = tierToRetry()) {
    scheduleDialog(*retry);
  } else if (!showsOpenLevel() || (lessons_ && lessons_->explainCaps(next))) {
    return;
  } else if (next.tier == 0) {
    FindKeyMethod();
  } else {
    scheduleDialog(next, untilDialog);
  }
}

/// Advances the daily reward by one day. Returns false if the player has already had today's.
bool LevelMap::startRewardDay() {
  const int today = platform().localTime().day;
  const bool first = !settings().getBool("DailyRewardFirstTime");
  if (!first && settings().getInt("DailyRewardDate") == today) return false;
  const int day = first ? 1 : settings().getInt("DailyRewardDay") % RewardDays + 1;
  settings().setBool("DailyRewardFirstTime", true);
  settings().setInt("DailyRewardDate", today);
  settings().setInt("DailyRewardDay", day);
  // Not flushed here, so that the day and the reward itself reach the disk together or not at all.
  return true;
}

void LevelMap::scheduleDialog(LevelTier start, float seconds) {
  run(sequence(delay(seconds), call([this, start] { LevelStartPopupOpen(start); })));
}

void LevelMap::LevelStartPopupOpen(LevelTier start) {
  if (dialog_) return;
  if (lessons_) lessons_->end();
  game().SelectedLevel = start.level;
  game().SelectedSubLevel = start.tier;
  dialog_ = add<LevelStartDialog>(*this, start);
}

void LevelMap::onButtonClick(int level) {
  if (level > openLevel_) return;
  const int tier = firstUnwonTier(level);
  if (tier == 0) {
    add<FindLevelPopup>(*this, FindLevelPopup::noJob(level));
  } else {
    LevelStartPopupOpen({level, tier});
  }
}

void LevelMap::openRewardBox() {
  if (!boxFull_) {
    add<FindLevelPopup>(*this, FindLevelPopup::notEnoughCaps(settings().getInt(set_.caps)));
    return;
  }
  rewardBox_->stopActions();
  add<RewardScreen>();
}

void LevelMap::FindKeyMethod() {
  if (const std::optional<LevelTier> found = huntCap(set_)) scheduleDialog(*found);
}

/// If the open level is on another map, that map offers it by itself. Only an earlier level has to be passed on.
void LevelMap::FindJobMethod() {
  if (showsOpenLevel() || !set_.holds(openLevel_)) {
    FindKeyMethod();
    return;
  }
  if (const std::optional<LevelTier> found = huntCap(set_); found && found->level != openLevel_) {
    game().tryAgainLvl = found->level;
    game().tryAgainLvl2 = found->tier;
  }
  game().SelectedLevelScreenLevel = worldOf(openLevel_);
  leaveTo(levelMap);
}

LevelButton* LevelMap::button(int level) const {
  const int place = level - firstLevelOf(world_);
  return place >= 0 && place < static_cast<int>(buttons_.size()) ? buttons_[place] : nullptr;
}

void LevelMap::OpenUpgradeScreen() { leaveTo(doors().upgradeScreens[world_], 0.5f); }

void LevelMap::onKeyReleased() {
  lock();
  leaveTo(worldChooser);
}

void LevelMap::onReshape() { leaveTo(levelMap); }

/// Leaves the map without playing a level. Gives the boosters back before it creates the new scene, because a new level
/// map forgets which ones are switched on.
void LevelMap::leaveTo(Doors::Maker scene, float fade) {
  if (dialog_) dialog_->giveBoostersBack();
  stage().replace(scene(), fade);
}
