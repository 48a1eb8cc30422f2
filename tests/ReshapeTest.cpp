/*
 * Reshapes the window while a screen is shown, and checks that the screen fits the new shape and
 * that nothing is lost on the way. The main test compares the sprites of a reshaped screen with
 * those of a screen that was opened in the new shape and has played equally long. The others
 * reshape at delicate moments: during a change of screens, with a booster selected, in a
 * celebration and after a gift.
 */
#include <optional>

#include "app/Application.h"
#include "app/MainScreen.h"
#include "maps/Maps.h"
#include "maps/WorldChooser.h"
#include "popups/Popups.h"
#include "shop/Shop.h"
#include "tests/GameTest.h"
#include "worlds/Worlds.h"

namespace {

constexpr float Usual = 16.0f / 9;
constexpr float Wide = 2.2f;

class ReshapeTest : public GameTest {
 protected:
  ReshapeTest() {
    registerMaps(doors());
    registerPopups(doors());
    registerShop(doors());
    registerWorlds(doors());
  }
  ~ReshapeTest() override { application_.reset(); }

  void open(Doors::Maker screen, float shape) {
    // Each call begins with a new start and a new Application, so the two screens of a comparison
    // have the same history. The settings must be in place before the screen is made.
    application_.reset();
    start();
    application_.emplace(shape);
    settings().setInt("SF_Level_Open", firstLevelOf(3));
    settings().setBool("DailyRewardFirstTime", true);
    settings().setInt("DailyRewardDate", platform_.time.day);
    game().SelectedLevel = firstLevelOf(3);
    stage().replace(screen());
    stage().play(0);
  }

  /// Plays for 2 s, reshapes the window, and plays for another 2 s. Returns the age of the screen that is then shown.
  float reshape(float shape) {
    const Node* before = stage().scene();
    play(2);
    application_->reshape(shape);
    // A step of no time lets a new screen come in before the next 2 s are counted.
    stage().play(0);
    play(2);
    // A screen that was replaced has played only since the reshaping, for 2 s. One that stayed has
    // played 2 + 2 = 4 s.
    return stage().scene() == before ? 4 : 2;
  }

  /// Returns the boxes of all visible sprites, in stage space.
  std::vector<Rect> places() {
    std::vector<Rect> boxes;
    // Returning false keeps the search going, so that it visits all sprites.
    search<Sprite>(*stage().scene(), [&](Sprite& one) {
      const Vec2 low = one.toStage()({0, 0});
      const Vec2 high = one.toStage()({one.size.width, one.size.height});
      boxes.push_back({low.x, low.y, high.x - low.x, high.y - low.y});
      return false;
    });
    return boxes;
  }

  std::optional<Application> application_;
};

TEST_F(ReshapeTest, AReshapedScreenLooksLikeANewOne) {
  const std::pair<const char*, Doors::Maker> screens[] = {
      {"title", leadsTo<MainScreen>},
      {"chooser", doors().LevelScreen},
      {"second chooser", doors().LevelScreen_2},
      {"map", doors().MainLevelScreen},
      {"upgrades", doors().upgradeScreens[2]},
      {"kitchen", doors().kitchens[3]},
  };
  for (const auto& [name, screen] : screens) {
    for (const auto& [before, after] : {std::pair{Usual, Wide}, {Wide, Usual}}) {
      open(screen, before);
      const float age = reshape(after);
      const std::vector<Rect> actual = places();
      open(screen, after);
      // Moving sprites are in the same place only if both screens have the same age.
      play(age);
      const std::vector<Rect> expected = places();
      // The loop uses one index for both lists, so a difference in size must end the test here.
      ASSERT_EQ(actual.size(), expected.size()) << name;
      for (size_t i = 0; i < actual.size(); ++i) {
        EXPECT_NEAR(actual[i].x, expected[i].x, 0.1f) << name << ", picture " << i;
        EXPECT_NEAR(actual[i].width, expected[i].width, 0.1f) << name << ", picture " << i;
      }
    }
  }
}

TEST_F(ReshapeTest, APendingScreenStillOpens) {
  open(doors().MainLevelScreen, Usual);
  play(2);
  // The chooser is still waiting to replace the map when the window is reshaped, and must not be
  // dropped in favor of the map.
  stage().replace(doors().LevelScreen());
  application_->reshape(Wide);
  play(0.1f);
  EXPECT_TRUE(dynamic_cast<WorldChooser*>(stage().scene()));
}

TEST_F(ReshapeTest, ReopeningTheMapReturnsTheBoosters) {
  open(doors().MainLevelScreen_2, Usual);
  game().TotalBurnProofBooster = 1;
  play(2);
  tapOn("LevelStart_Booster_Burn.png");
  // Selecting the booster has already taken it from the player, so a map that is made anew has to
  // give it back.
  ASSERT_EQ(game().TotalBurnProofBooster, 0);
  reshape(Wide);
  EXPECT_EQ(game().TotalBurnProofBooster, 1);
}

TEST_F(ReshapeTest, TheCelebrationGoesOn) {
  open(doors().LevelScreen, Usual);
  // The flag is set before the second chooser is made, which celebrates. After the reshaping, the
  // claim button must still turn up.
  game().isPlayAreaFullyCompleted = true;
  stage().replace(doors().LevelScreen());
  reshape(Wide);
  EXPECT_TRUE(find("PAD_Claim.png"));
}

/// The window is reshaped after the gift box has spent the caps and opened the next block.
TEST_F(ReshapeTest, TheMapContinuesWithTheLevelsFromTheGiftBox) {
  open(doors().MainLevelScreen, Usual);
  play(2);
  settings().setInt("SF_Level_Open", lastLevelOf(3));
  settings().setInt("KeyCollection", 10);
  stage().scene()->adopt(doors().DailyTaskGift());
  play(1.1f);
  tap(Stage::Middle);
  reshape(Wide);
  EXPECT_TRUE(findText("Level " + std::to_string(firstLevelOf(4)) + "-1"));
}

}  // namespace
