#include "app/Screen.h"

#include "tests/GameTest.h"

namespace {

class ScreenTest : public GameTest {
 protected:
  Screen* below = showScene<Screen>();
};

TEST_F(ScreenTest, ANewScreenLocksInputForItsFirstSecond) {
  play(0.95f);
  EXPECT_FALSE(stage().inputOn);
  play(0.1f);
  EXPECT_TRUE(stage().inputOn);
  EXPECT_TRUE(below->backKeyOn);
}

TEST_F(ScreenTest, OneUnlockEndsAllLocks) {
  play(1.1f);
  Screen* popup = below->add<Screen>();
  below->lockFor(0.3f);
  play(0.35f);
  EXPECT_TRUE(stage().inputOn) << "although the popup's own second is not over";
  EXPECT_TRUE(!popup->removed());
}

TEST_F(ScreenTest, AScreenThatGoesUnlocksOnlyIfNobodyElseWill) {
  play(1.1f);
  Screen* popup = below->add<Screen>();
  popup->remove();
  play(0.1f);
  EXPECT_TRUE(stage().inputOn) << "its unlock must not die with it";
  popup = below->add<Screen>();
  below->add<Screen>();
  popup->remove();
  play(0.1f);
  EXPECT_FALSE(stage().inputOn) << "the other one still builds up";
  play(1);
  EXPECT_TRUE(stage().inputOn);
  below->add<Screen>()->lock();
  play(5);
  EXPECT_FALSE(stage().inputOn) << "a lock without an end stays";
}

}  // namespace
