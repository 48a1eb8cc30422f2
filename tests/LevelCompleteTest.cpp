/*
 * Stores wins and checks what they pay: coins, a ruby, perhaps a cap and the next level. The
 * helper win() fills in the selected level and the coins of the round, calls storeWin() and then
 * adds the result popup, so the reward is already stored while the popup is on screen. Several
 * tests restart the game, cut the store's log or answer the popup's video offer, and then compare
 * the totals again.
 */
#include "popups/LevelComplete_Popup.h"

#include <algorithm>

#include "app/FirstLaunch.h"
#include "app/WorldSet.h"
#include "maps/CapHunt.h"
#include "popups/LevelResult.h"
#include "tests/AutoPlayer.h"
#include "tests/FlowTest.h"
#include "worlds/Worlds.h"

namespace {

class LevelCompleteTest : public FlowTest {
 protected:
  // The selection and the coins have to be set before storeWin(), which takes no arguments. The
  // world is just 1 or 2 here, enough to tell the two sets of worlds apart. The kitchen must
  // exist, as the popup is added to it.
  void win(int level, int tier, int coins) {
    game().SelectedWorld = FirstWorldSet.holds(level) ? 1 : 2;
    game().SelectedLevel = level;
    game().SelectedSubLevel = tier;
    game().CurrentViewCoin = coins;
    storeWin();
    kitchen->add<LevelComplete_Popup>();
  }

  // Counts since the start of the test, as the list of calls isn't cleared in between.
  long reviewsAsked() const { return std::count(platform_.calls.begin(), platform_.calls.end(), "CallReview"); }
};

TEST_F(LevelCompleteTest, AWinPaysAndOpensTheNextLevel) {
  // A win moves the open level on by one only if that level itself was won: with 4 open, level 4
  // opens 5, but with 8 open it stays 8. Levels 10, 270 and 570 end a block of ten, so a win there
  // opens nothing.
  constexpr struct {
    int level;
    bool capTier;
    int open;  // the highest unlocked level, before and after the win
    int openAfter;
  } Cases[] = {
      {4, false, 4, 5},
      {4, true, 8, 8},        // played again
      {10, true, 10, 10},     // only caps open the next ten
      {270, false, 270, 270},
      {284, true, 284, 285},
      {570, true, 570, 570},
  };
  for (const auto& one : Cases) {
    SCOPED_TRACE(one.level);
    const WorldSet& set = FirstWorldSet.holds(one.level) ? FirstWorldSet : SecondWorldSet;
    // Without the cap, any other tier will do: the formula turns 1 into 2, 2 into 3 and 3 into 1,
    // so it never returns the cap's tier.
    const int tier = one.capTier ? capTier(one.level) : capTier(one.level) % 3 + 1;
    for (const char* key : {"TotalCoin", "TotalRuby", "DTTotalCoinCNT", "DTTotalKeyCNT", set.caps, set.totalCaps}) {
      // Starting at 7 instead of 0 shows that a win adds to the old values: 120 coins make 127,
      // one ruby makes 8 and a cap makes 8.
      settings().setInt(key, 7);
    }
    settings().setInt(set.openLevel, one.open);
    game().isKeyCNTDT = true;
    win(one.level, tier, 120);
    // Restarts the game, so the totals checked below must have come through the store.
    start();

    const int caps = one.capTier ? 8 : 7;
    EXPECT_TRUE(isWon(one.level, tier));
    EXPECT_EQ(settings().getInt(set.openLevel), one.openAfter);
    EXPECT_EQ(game().TotalCoin, 127);
    EXPECT_EQ(settings().getInt("DTTotalCoinCNT"), 127);
    EXPECT_EQ(game().TotalRuby, 8);
    EXPECT_EQ(settings().getInt(set.caps), caps);
    EXPECT_EQ(settings().getInt(set.totalCaps), caps);
    EXPECT_EQ(settings().getInt("DTTotalKeyCNT"), caps);
    // The next case adds its popup to a kitchen, which the restart has taken away.
    showKitchen();
  }
}

/// Simulates a crash at every moment of a win, by cutting the store's log shorter and shorter.
TEST_F(LevelCompleteTest, AResultIsStoredWholeOrNotAtAll) {
  // SQLite keeps its write-ahead log beside the database, under the same name with this ending.
  const auto log = [](const std::filesystem::path& store) { return store.string() + "-wal"; };
  const std::filesystem::path cut = store().string() + ".cut";
  win(4, capTier(4), 120);
  int whole = 0;
  int nothing = 0;
  // Each round works on fresh copies and keeps 1000 bytes less of the log. When it opens a
  // database, SQLite replays the log up to the last complete commit, so a result that is cut in
  // the middle has to vanish as a whole.
  for (auto size = std::filesystem::file_size(log(store())); size > 1000; size -= 1000) {
    std::filesystem::copy_file(store(), cut, std::filesystem::copy_options::overwrite_existing);
    std::filesystem::copy_file(log(store()), log(cut), std::filesystem::copy_options::overwrite_existing);
    std::filesystem::resize_file(log(cut), size);
    std::filesystem::remove(cut.string() + ".copy");  // it would bring everything back
    const Settings left(cut);
    int stored = 0;
    for (const std::string& key : std::initializer_list<std::string>{
             tierKey(4, capTier(4)), "SF_Level_Open", "TotalCoin", "TotalRuby", "KeyCollection", "DTTotalCoinCNT"}) {
      // All six values are 0 before the win and not 0 after it, so counting those that differ from
      // 0 tells how much of the result survived.
      stored += left.getInt(key) != 0;
    }
    EXPECT_TRUE(stored == 0 || stored == 6) << stored << " of 6 values";
    ++(stored == 0 ? nothing : whole);
  }
  // Both outcomes must occur. Otherwise no cut fell on one side of the commit, and the test would
  // have shown nothing.
  EXPECT_GT(whole, 0);
  EXPECT_GT(nothing, 0);
}

/// In some kitchens a curtain closes before the result is shown.
TEST_F(LevelCompleteTest, LeavingBehindTheCurtainKeepsTheWin) {
  constexpr int Level = firstLevelOf(17);
  registerWorlds(doors());
  writeFirstLaunchDefaults();
  for (const bool leaves : {false, true}) {
    SCOPED_TRACE(leaves);
    // The second round needs the tier unwon again, or the automatic player would stop before its
    // first tap. The totals go back to 0 for the same reason: they are compared with this round's
    // coins alone.
    settings().setInt(tierKey(Level, 1), 0);
    game().TotalCoin = game().TotalRuby = 0;
    game().SelectedWorld = 2;
    game().SelectedLevel = Level;
    game().SelectedSubLevel = 1;
    stage().replace(doors().kitchens[17]());
    // Gives the stage a turn without letting time pass, so that the new kitchen is the current
    // scene when it is read below.
    stage().play(0);
    auto& played = dynamic_cast<Kitchen&>(*stage().scene());
    // Ends as soon as the win is stored, or after 300 seconds. The curtain is looked for right
    // afterwards, which shows that the win is stored before the result popup appears.
    AutoPlayer({.secondsPerTap = 0.6f}).playUntil([] { return isWon(Level, 1); }, played, 300);
    EXPECT_TRUE(find("Curten_Ani_1.png"));
    // Has to be read before the restart, as it belongs to the round just played.
    const int coins = game().CurrentViewCoin;
    if (leaves) {
      start();
    } else {
      play(5);
      EXPECT_TRUE(find("LCS_Popup.png"));
    }
    EXPECT_TRUE(isWon(Level, 1));
    EXPECT_EQ(game().TotalCoin, coins);
    EXPECT_EQ(game().TotalRuby, 1);
  }
}

TEST_F(LevelCompleteTest, AVideoDoublesTheCoinsOnce) {
  win(4, 1, 120);
  play(2.2f);
  tapOn("LCS_VideoBtn.png");
  play(11);  // the popup has stopped waiting
  platform_.watchVideo();
  play(0.5f);
  // The win itself paid 120, and the video adds the same amount again. The second check of the
  // total, on the map, makes sure that leaving the popup doesn't pay once more.
  EXPECT_EQ(game().TotalCoin, 240);
  EXPECT_TRUE(findText("X 240"));
  EXPECT_FALSE(find("LCS_VideoBtn.png"));
  tapOn("LCS_GreatBtn.png");
  play(0.3f);
  EXPECT_TRUE(findScreen(Map));
  EXPECT_EQ(game().TotalCoin, 240);
}

TEST_F(LevelCompleteTest, AVideoClosedEarlyPaysNothing) {
  win(300, 1, 120);
  play(2.2f);
  tapOn("LCS_VideoBtn.png");
  // The advertisement is shown and dismissed without a reward in between, so the total stays at
  // the 120 of the win.
  platform_.listener->onAdShown("rewarded");
  platform_.listener->onAdDismissed("rewarded");
  play(0.5f);
  EXPECT_EQ(game().TotalCoin, 120);
  EXPECT_TRUE(find("LCS_VideoBtn.png")) << "the player may ask again";
  tapOn("Setting_Close.png");
  play(0.4f);
  EXPECT_TRUE(findScreen(Map_2));
}

TEST_F(LevelCompleteTest, AsksForAReviewNowAndThen) {
  win(4, 1, 0);
  win(6, 1, 0);
  EXPECT_EQ(reviewsAsked(), 0);
  win(5, 1, 0);
  EXPECT_EQ(reviewsAsked(), 1);
  // The nine wins after the first request stay silent although level 5 had triggered it. The win
  // of level 7 is the tenth since then and asks again.
  for (int i = 0; i < 9; ++i) win(5, 1, 0);
  EXPECT_EQ(reviewsAsked(), 1);
  win(7, 1, 0);
  EXPECT_EQ(reviewsAsked(), 2);
}

}  // namespace
