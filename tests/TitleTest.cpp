/*
 * Launches the whole game on the test platform and follows the title screen until it gives way to
 * a world chooser. On the way the title can be held up by the popup about a missing connection, at
 * 20%, or by the news of an update, at 40%. Launching also draws the daily tasks, which are read
 * back from the settings. The last test needs no launch and tries the quit popup on a bare screen.
 */
#include <optional>
#include <set>

#include "app/Application.h"
#include "app/DailyTasks.h"
#include "popups/Check_Internet_Connection.h"
#include "popups/Quit_Game_Popup.h"
#include "tests/GameTest.h"

namespace {

// Starts at 1, because the title's own tag is 0 and the tests tell the scenes apart by it.
enum Tag { FirstChooser = 1, SecondChooser };

/// Fixture that launches the whole game, with empty screens in place of the world choosers.
class TitleTest : public GameTest {
 protected:
  TitleTest() {
    doors().LevelScreen = bareScreen<FirstChooser>;
    doors().LevelScreen_2 = bareScreen<SecondChooser>;
    doors().Check_Internet_Connection = [](MainScreen& title) -> std::unique_ptr<Layer> {
      return std::make_unique<Check_Internet_Connection>(title);
    };
  }
  ~TitleTest() override { application_.reset(); }

  void launch(float ratio = 4.0f / 3) {
    // The old application has to go before start() renews the game beneath it. The calls are
    // cleared last, so that only those of the new launch remain.
    application_.reset();
    start();
    platform_.calls.clear();
    application_.emplace(ratio);
  }

 private:
  std::optional<Application> application_;
};

TEST_F(TitleTest, LeadsToTheChooserOfTheFurthestSet) {
  launch();
  EXPECT_EQ(platform_.calls, (std::vector<std::string>{"ads init", "cache rewarded", "initReview"}));
  play(2.5f);
  EXPECT_TRUE(findText("50%"));
  play(2.4f);
  EXPECT_EQ(stage().scene()->tag, 0);
  play(0.2f);
  EXPECT_EQ(stage().scene()->tag, FirstChooser);

  // Level 271 is the first of the second set. It must be flushed, since launch() reads the
  // settings from disk again.
  settings().setInt("SF_Level_Open", 271);
  settings().flush();
  launch();
  play(5.1f);
  EXPECT_EQ(stage().scene()->tag, SecondChooser);
}

TEST_F(TitleTest, WideWindowsNarrowNodesThatKeepTheirShape) {
  for (const auto& [ratio, scale] : {std::pair{1920 / 1080.0f, 0.8f}, {2.0f, 0.65f}, {2340 / 1080.0f, 0.65f}}) {
    launch(ratio);
    EXPECT_EQ(stage().narrowing, scale);
  }
}

TEST_F(TitleTest, WaitsWhileTheNoConnectionPopupIsOpen) {
  platform_.connected = false;
  // News of an update would hold the title at 40%, so reaching the chooser on time shows that it
  // didn't appear.
  platform_.updateText = "Never shown without a connection";
  launch();
  play(1.5f);
  tapOn("CheckInternet_OK.png");
  EXPECT_TRUE(find("CheckInternet_Popup.png")) << "the popup's first second is locked";
  play(10);
  EXPECT_TRUE(findText("20%"));
  // A tap beside the popup must not close it.
  tap({10, 10});
  play(1);
  EXPECT_TRUE(find("CheckInternet_Popup.png"));
  tapOn("CheckInternet_OK.png");
  play(0.55f);
  EXPECT_FALSE(find("CheckInternet_Popup.png"));
  // Together with the 0.55 seconds above, the title is still there after 4.35 seconds and gone
  // after 4.65: the long wait for the popup doesn't count.
  play(3.8f);
  EXPECT_EQ(stage().scene()->tag, 0);
  play(0.3f);
  EXPECT_EQ(stage().scene()->tag, FirstChooser);
}

TEST_F(TitleTest, AnnouncesAnUpdateAndOpensItsPage) {
  platform_.updateText = "Three new desserts!";
  for (const std::string answer : {"Setting_Close.png", "Escape", "Update_Continue.png"}) {
    launch();
    play(10);
    EXPECT_TRUE(findText("Three new desserts!"));
    EXPECT_TRUE(findText("40%"));
    platform_.calls.clear();
    answer == "Escape" ? stage().pressBackKey() : tapOn(answer);
    // The comparison yields 1 or 0: one call for the button that continues, none for the other two
    // answers.
    EXPECT_EQ(platform_.calls.size(), answer == "Update_Continue.png") << "only this one opens the page";
    play(2.9f);
    EXPECT_FALSE(findText("Three new desserts!"));
    EXPECT_EQ(stage().scene()->tag, 0);
    play(0.3f);
    EXPECT_EQ(stage().scene()->tag, FirstChooser);
  }
}

TEST_F(TitleTest, DrawsThreeTasksOnceADay) {
  launch();
  const auto drawn = [] {
    std::set<int> kinds;
    for (int slot = 1; slot <= 8; ++slot) kinds.insert(settings().getInt("DCArray_" + std::to_string(slot)));
    return kinds;
  };
  // Eight slots hold seven kinds, so a kind may repeat; 7 and 8 are still missing.
  EXPECT_EQ(drawn(), (std::set<int>{0, 1, 2, 3, 4, 5, 6})) << "two kinds come later";
  int counting = 0;
  for (const DailyTaskKind& kind : DailyTaskKinds) counting += game().*kind.counting;
  // Adding up the flags counts the kinds being tracked. The next line checks that the slots in use
  // point to such kinds.
  EXPECT_EQ(counting, 3);
  for (int slot = 1; slot <= DailyTaskSlots; ++slot) EXPECT_TRUE(game().*dailyTaskIn(slot)->counting);

  // Kept by a second launch on the same day, and cleared when the day changes.
  settings().setBool("GiftBoxOpen", true);
  settings().setInt("SF_Level_Open", 15);
  settings().flush();
  launch();
  EXPECT_EQ(settings().getInt("DCCounter"), 1) << "a second start on the same day";
  EXPECT_TRUE(settings().getBool("GiftBoxOpen"));

  ++platform_.time.day;
  launch();
  EXPECT_EQ(settings().getInt("DCCounter"), 2);
  EXPECT_FALSE(settings().getBool("GiftBoxOpen"));
  // At level 15 the two later kinds have joined and kind 0 is out, so eight kinds fill the eight
  // slots once each.
  EXPECT_EQ(drawn(), (std::set<int>{1, 2, 3, 4, 5, 6, 7, 8}));
}

TEST_F(TitleTest, TheQuitPopupEndsTheGameOrCloses) {
  Screen* chooser = showScene<Screen>();
  chooser->add<Quit_Game_Popup>();
  play(1.1f);
  tapOn("QuitGame_NO.png");
  play(0.3f);
  EXPECT_FALSE(find("QuitGame_Popup.png"));
  EXPECT_FALSE(stage().ended());
  chooser->add<Quit_Game_Popup>();
  play(1.1f);
  tapOn("QuitGame_Yes.png");
  play(0.3f);
  EXPECT_TRUE(stage().ended());
}

}  // namespace
