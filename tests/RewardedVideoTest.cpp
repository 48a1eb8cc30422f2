/*
 * Requests rewarded videos from a popup and plays the platform's part: showing the ad, rewarding
 * it or dismissing it early. Each request carries one function that pays and one that counts the
 * videos shown. The tests check that a payment belongs to one request, and that it survives a
 * timeout and the end of the popup.
 */
#include "app/RewardedVideo.h"

#include "app/Screen.h"
#include "tests/GameTest.h"

namespace {

/// Fixture with a popup that gives diamonds for watching a rewarded video.
class RewardedVideoTest : public GameTest {
 protected:
  RewardedVideoTest() {
    auto scene = std::make_unique<Screen>();
    popup = scene->add<Screen>();
    video = popup->add<RewardedVideo>();
    stage().replace(std::move(scene));
    play(1.1f);
  }

  void ask(int diamonds = 5) {
    // The paying function holds a copy of the amount and nothing of the popup, so it can run after
    // the popup is gone. It flushes the settings so that the payment outlasts a restart.
    video->request(
        [diamonds] {
          game().TotalRuby += diamonds;
          settings().flush();
        },
        [this] { ++shown; });
    play(0.1f);
  }

  Screen* popup;
  RewardedVideo* video;
  int shown = 0;
};

TEST_F(RewardedVideoTest, PaysOncePerWatchedVideo) {
  ask();
  EXPECT_TRUE(video->visible);
  platform_.listener->onAdShown("rewarded");
  // Showing the ad hides the node but pays nothing yet.
  EXPECT_FALSE(video->visible);
  EXPECT_EQ(game().TotalRuby, 0);
  platform_.watchVideo();
  play(1);
  EXPECT_EQ(game().TotalRuby, 5);
  EXPECT_EQ(shown, 1);
  ask();
  EXPECT_EQ(game().TotalRuby, 5) << "the first video must not pay for the second request";
  platform_.watchVideo();
  EXPECT_EQ(game().TotalRuby, 10);
}

TEST_F(RewardedVideoTest, PaysEvenAfterTheTimeout) {
  ask();
  play(10);
  EXPECT_FALSE(video->visible);
  platform_.watchVideo();
  EXPECT_EQ(game().TotalRuby, 5);
  EXPECT_EQ(shown, 1);
}

TEST_F(RewardedVideoTest, PaysEvenAfterThePopupHasClosed) {
  ask();
  popup->remove();
  play(0.1f);
  platform_.watchVideo();
  EXPECT_EQ(game().TotalRuby, 5);
  // The payment arrives without the popup, but the other function is no longer called.
  EXPECT_EQ(shown, 0);
  start();
  EXPECT_EQ(game().TotalRuby, 5) << "it is stored";
}

TEST_F(RewardedVideoTest, AVideoClosedEarlyPaysNothingAndTheNextOneWorks) {
  ask();
  platform_.listener->onAdShown("rewarded");
  platform_.calls.clear();
  platform_.listener->onAdWillBeDismissed("rewarded");
  platform_.listener->onAdDismissed("rewarded");
  EXPECT_EQ(platform_.calls.back(), "cache rewarded");
  play(11);
  EXPECT_EQ(game().TotalRuby, 0);
  ask(7);
  platform_.watchVideo();
  // The abandoned request for 5 is void, so the sum is 7 and not 12.
  EXPECT_EQ(game().TotalRuby, 7) << "the latest request counts";
}

}  // namespace
