/*
 * Runs a window on SDL's dummy video driver and feeds it through SDL's own event queue. Each test
 * shows a layer that writes what it notices into a variable of the test, runs the window until
 * SDL_QUIT arrives, and then checks that variable.
 */
#include "host/Window.h"

#include <SDL.h>

#include <chrono>
#include <thread>

#include "tests/GameTest.h"

namespace {

/// Adds up the time during which the stage plays.
class Watch : public Layer {
 public:
  explicit Watch(float& played) : played_(played) { every(0, &Watch::count); }

 private:
  void count() { played_ += stage().frameTime(); }

  float& played_;
};

void pushEvent(Uint32 type, Uint8 windowEvent = 0) {
  SDL_Event event{};
  event.type = type;
  event.window.event = windowEvent;
  SDL_PushEvent(&event);
}

/// The window has no real screen, and the test sends it the events of a desktop.
TEST_F(GameTest, TheGamePausesWhileItsWindowIsInactive) {
  setenv("SDL_VIDEODRIVER", "dummy", 1);
  float played = 0;
  showScene<Watch>(played);
  {
    Window window("A window", 64, 48);
    // run() keeps this thread busy until SDL_QUIT, so the timed events have to come from another
    // one.
    std::thread desktop([] {
      const auto wait = [] { std::this_thread::sleep_for(std::chrono::milliseconds(400)); };
      wait();
      pushEvent(SDL_WINDOWEVENT, SDL_WINDOWEVENT_FOCUS_LOST);
      wait();
      wait();
      wait();
      pushEvent(SDL_WINDOWEVENT, SDL_WINDOWEVENT_FOCUS_GAINED);
      wait();
      pushEvent(SDL_QUIT);
    });
    window.run(stage());
    desktop.join();
  }
  unsetenv("SDL_VIDEODRIVER");
  // The stage should play for about 0.4 seconds before the pause and 0.4 after it, 0.8 in all.
  // Without any pause it would be about 2.
  EXPECT_GT(played, 0.4f);
  EXPECT_LT(played, 1.2f) << "the window was inactive for 1.2 of 2 seconds";
}

/// Records where fingers are lifted.
class Ground : public Layer {
 public:
  explicit Ground(std::vector<float>& lifted) : lifted_(lifted) { receivesTouches = true; }
  void onTouchesEnded(Vec2 point) override { lifted_.push_back(point.x); }

 private:
  std::vector<float>& lifted_;
};

TEST_F(GameTest, OverlappingTapsOfTwoFingersBothCount) {
  setenv("SDL_VIDEODRIVER", "dummy", 1);
  std::vector<float> lifted;
  showScene<Ground>(lifted);
  {
    Window window("A window", 64, 48);
    const auto touch = [](Uint32 type, SDL_FingerID finger, float x) {
      SDL_Event event{};
      event.tfinger = {.type = type, .fingerId = finger, .x = x, .y = 0.5f};
      SDL_PushEvent(&event);
    };
    touch(SDL_FINGERDOWN, 1, 0.25f);
    touch(SDL_FINGERDOWN, 2, 0.75f);
    touch(SDL_FINGERUP, 1, 0.25f);
    touch(SDL_FINGERUP, 2, 0.75f);
    // Waits in the queue behind the touches, so the window gets them all before it stops.
    pushEvent(SDL_QUIT);
    window.run(stage());
  }
  unsetenv("SDL_VIDEODRIVER");
  // Touches arrive as shares of the window, and the stage is 1024 wide: 0.25 * 1024 = 256 and 0.75
  // * 1024 = 768.
  EXPECT_EQ(lifted, (std::vector<float>{256, 768}));
}

}  // namespace
