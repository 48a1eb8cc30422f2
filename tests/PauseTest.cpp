/*
 * Opens the pause popup over a kitchen that records its calls, and checks what the buttons do to
 * the level, the map and the sound. The kitchen is paused first, as the popup expects to resume
 * it. Taking the recorded calls also empties the record.
 */
#include "popups/Pause_Screen_Popup.h"

#include "app/Sound.h"
#include "tests/FlowTest.h"

namespace {

class PauseTest : public FlowTest {
 protected:
  PauseTest() {
    switchSound(Sound::Music, true);
    switchSound(Sound::Effects, true);
    kitchen->pause();
    open();
  }

  void open() {
    kitchen->add<Pause_Screen_Popup>(*kitchen);
    play(1.1f);
  }
};

TEST_F(PauseTest, EitherButtonResumesPlayOnce) {
  tapOn("PauseScreen_Continue.png");
  tapOn("PauseScreen_Continue.png");
  // All three taps fall into the time in which the popup closes, and together they may resume play
  // once.
  tapOn("Setting_Close.png");
  play(0.9f);
  EXPECT_EQ(kitchen->takeCalls(), "ResumeView");
  EXPECT_TRUE(stage().inputOn);
  open();
  tapOn("Setting_Close.png");
  play(0.4f);
  EXPECT_EQ(kitchen->takeCalls(), "") << "the popup is still closing";
  play(0.2f);
  EXPECT_EQ(kitchen->takeCalls(), "ResumeView");
  EXPECT_FALSE(find("PauseScreen_Popup.png"));
}

TEST_F(PauseTest, ReturningToTheMapGivesUpTheLevel) {
  game().SelectedWorld = 2;
  tapOn("PauseScreen_BacktoMap.png");
  play(1);
  EXPECT_TRUE(findScreen(Map_2));
  EXPECT_EQ(game().tryAgainLvl, 0);
}

TEST_F(PauseTest, SoundSettingsSurviveARestart) {
  Sprite* music = find("Setting_Sound_ON.png");  // the upper one
  // The sprite doesn't outlive the restart below, but its place on the stage stays the same.
  const Vec2 place = music->middleOnStage();
  tap(place);
  EXPECT_LT(audio().musicVolume(), 0.001f);
  EXPECT_GT(audio().musicVolume(), 0) << "the music is muted, not stopped";
  EXPECT_EQ(audio().effectsVolume(), 1);

  start();
  showKitchen();
  restoreVolumes();
  EXPECT_LT(audio().musicVolume(), 0.001f);
  open();
  ASSERT_TRUE(find("Setting_Sound_OFF.png"));
  // On, off and on again: an odd number of taps ends with the music playing.
  for (int i = 0; i < 3; ++i) tap(place);
  play(0.3f);
  EXPECT_EQ(audio().musicVolume(), 0.5f);
  EXPECT_FALSE(find("Setting_Sound_OFF.png"));
  EXPECT_EQ(find("Setting_Sound_ON.png")->scale, (Vec2{1, 1})) << "quick taps must not leave the button small";
}

}  // namespace
