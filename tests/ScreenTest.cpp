/*
 * Checks how long a screen keeps the stage's one input switch off, and that a spotlight stays
 * round in stretched windows. Each test has a bare screen as its scene and moves time on with
 * play(). The tests on popups first play 1.1 seconds, so that the scene's own lock is over and
 * only later locks count.
 */
#include "app/Screen.h"

#include "app/Spotlight.h"
#include "tests/GameTest.h"

namespace {

class ScreenTest : public GameTest {
 protected:
  Screen* scene = showScene<Screen>();
};

TEST_F(ScreenTest, ANewScreenLocksInputForItsFirstSecond) {
  play(0.95f);
  EXPECT_FALSE(stage().inputOn);
  play(0.1f);
  EXPECT_TRUE(stage().inputOn);
  EXPECT_TRUE(scene->backKeyOn);
}

TEST_F(ScreenTest, OneUnlockEndsAllLocks) {
  play(1.1f);
  Screen* popup = scene->add<Screen>();
  scene->lockFor(0.3f);
  play(0.35f);
  EXPECT_TRUE(stage().inputOn) << "although the popup's own second is not over";
  EXPECT_FALSE(popup->removed());
}

TEST_F(ScreenTest, ARemovedScreenUnlocksUnlessAnotherOneWill) {
  play(1.1f);
  Screen* popup = scene->add<Screen>();
  popup->remove();
  play(0.1f);
  EXPECT_TRUE(stage().inputOn) << "its unlock must not be lost with it";
  popup = scene->add<Screen>();
  scene->add<Screen>();
  // Removing the first popup must not unlock for the second, whose own second still runs: at 0.1
  // it is locked, at 1.1 it is not.
  popup->remove();
  play(0.1f);
  EXPECT_FALSE(stage().inputOn) << "the other one is still opening";
  play(1);
  EXPECT_TRUE(stage().inputOn);
  scene->add<Screen>()->lock();
  play(5);
  EXPECT_FALSE(stage().inputOn) << "a lock without a time limit stays";
}

/// The stage is stretched to fill the window, and popups and kitchens narrow their content to make up for that.
TEST_F(ScreenTest, TheSpotlightIsRoundInEveryWindow) {
  for (float narrowed : {1.0f, 0.8f}) {
    Layer* layer = scene->add<Layer>();
    layer->scale = {narrowed, 1};
    auto* spot = layer->add<Spotlight>();
    spot->shineAt(Stage::Middle, 1.5f);
    for (float windowRatio : {4.0f / 3, 16.0f / 9, 13.0f / 6}) {
      game().ratio = windowRatio;
      play(0.02f);
      const Transform onStage = spot->toStage();
      // Dividing by the stage's size gives shares of the window, and the ratio turns the width
      // into window heights, so equal values mean a circle.
      EXPECT_NEAR(onStage.a * windowRatio / Stage::Width, onStage.d / Stage::Height, 1e-6f);
    }
  }
}

}  // namespace
