/*
 * Books a won level and decides when to ask for a review. storeWin() makes its changes first and
 * flushes once at the end, so a new reward belongs before that flush. askForReview() combines two
 * saved flags with a counter in game().
 */
#include "popups/LevelResult.h"

#include <algorithm>

#include "app/DailyTasks.h"
#include "app/GameState.h"
#include "app/LevelData.h"
#include "app/ObjClass.h"
#include "app/WorldSet.h"

namespace {

constexpr int FirstReviewLevel = 5;
constexpr int WinsBetweenReviews = 10;

void increment(const char* key) { settings().setInt(key, settings().getInt(key) + 1); }

/// Never lowers the highest open level, because an earlier level can be played again.
void openNextLevel(int level, const WorldSet& set) {
  // The last level of a block opens nothing: winning level 9 opens 10, but winning 10 doesn't open
  // 11.
  if (level % LevelsInBlock == 0) return;
  settings().setInt(set.openLevel, std::max(settings().getInt(set.openLevel), level + 1));
}

}  // namespace

void storeWin() {
  const int level = game().SelectedLevel;
  const int tier = game().SelectedSubLevel;
  const WorldSet& set = selectedWorldSet();

  settings().setInt(tierKey(level, tier), 1);
  openNextLevel(level, set);
  game().TotalCoin += game().CurrentViewCoin;
  countDailyTask(DailyTask::Coin, game().CurrentViewCoin);
  game().TotalRuby += 1;
  if (levelEntry(level, tier).isKeyAvailble) {
    increment(set.caps);
    increment(set.totalCaps);
    countDailyTask(DailyTask::Key);
  }
  settings().flush();
}

void askForReview() {
  if (settings().getBool("RateusClick")) return;
  if (settings().getBool("RateusFirst")) {
    // Counts this win even when nothing is asked, so the requests fall on counts 10, 20 and so on.
    if (++game().RateusCNT % WinsBetweenReviews != 0) return;
  } else {
    if (game().SelectedLevel != FirstReviewLevel) return;
    settings().setBool("RateusFirst", true);
    settings().flush();
    // Starts the count at this request, so the next one comes ten wins later.
    game().RateusCNT = 0;
  }
  ObjClass::ShowRateUS();
}
