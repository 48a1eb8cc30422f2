#include "host/Window.h"

#include <SDL.h>

#include <algorithm>
#include <cstdlib>
#include <string_view>

#include "engine/Audio.h"
#include "engine/Fail.h"
#include "engine/PictureFile.h"
#include "engine/Stage.h"

namespace {

constexpr int UsualRate = 60;  // frames a second

double now() {
  return static_cast<double>(SDL_GetPerformanceCounter()) / static_cast<double>(SDL_GetPerformanceFrequency());
}

}  // namespace

Window::Window(const std::string& title, int width, int height) {
  // Without a screen, SDL falls back to drawing offscreen, which only tests ask for.
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0 ||
      (std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen" && !std::getenv("SDL_VIDEODRIVER"))) {
    fail("There is no screen to play on; start the game from a desktop.");
  }
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
  SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // or the first finger would also act as a mouse
  window_ = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                             SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI | SDL_WINDOW_HIDDEN);
  renderer_ = window_ ? SDL_CreateRenderer(window_, -1, 0) : nullptr;
  if (!renderer_) fail("The window can't be opened: " + std::string(SDL_GetError()) + ".");
  canvas_ = std::make_unique<Canvas>(renderer_);
}

Window::~Window() {
  SDL_DestroyRenderer(renderer_);
  SDL_DestroyWindow(window_);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

float Window::ratio() const {
  int width = 1;
  int height = 1;
  SDL_GetRendererOutputSize(renderer_, &width, &height);
  return static_cast<float>(width) / static_cast<float>(height);
}

void Window::setIcon(const std::filesystem::path& file) {
  PictureFile icon(file);
  icon.finish();
  SDL_SetWindowIcon(window_, &icon.pixels());
}

void Window::handleEvents(Stage& stage) {
  int width = 1;
  int height = 1;
  SDL_GetWindowSize(window_, &width, &height);
  const auto onStage = [&](int x, int y) {
    return Vec2{Stage::Width * x / width, Stage::Height * (height - y) / height};
  };
  SDL_Event event;
  while (SDL_PollEvent(&event)) {
    switch (event.type) {
      case SDL_QUIT: stage.end(); break;
      case SDL_MOUSEBUTTONDOWN:
        unfocused_ = false;  // without a window manager, only this shows that the player is back
        if (event.button.button == SDL_BUTTON_LEFT) stage.press(onStage(event.button.x, event.button.y));
        break;
      case SDL_MOUSEMOTION:
        if (event.motion.state & SDL_BUTTON_LMASK) stage.drag(onStage(event.motion.x, event.motion.y));
        break;
      case SDL_MOUSEBUTTONUP:
        if (event.button.button == SDL_BUTTON_LEFT) stage.release(onStage(event.button.x, event.button.y));
        break;
      case SDL_FINGERDOWN:
      case SDL_FINGERMOTION:
      case SDL_FINGERUP: handleFinger(event.tfinger, stage); break;
      case SDL_KEYDOWN:
        if (event.key.keysym.sym == SDLK_ESCAPE && !event.key.repeat) stage.pressBackKey();
        break;
      case SDL_WINDOWEVENT: handleWindowEvent(event.window.event, stage); break;
    }
  }
}

/// The stage handles one touch at a time, so a new finger releases the previous one. That way, all taps of two quick
/// hands count.
void Window::handleFinger(const SDL_TouchFingerEvent& event, Stage& stage) {
  const Finger finger{event.fingerId, {Stage::Width * event.x, Stage::Height * (1 - event.y)}};
  if (event.type == SDL_FINGERDOWN) {
    unfocused_ = false;
    if (finger_) stage.release(finger_->place);
    stage.press(finger.place);
    finger_ = finger;
  } else if (finger_ && finger_->id == finger.id) {
    finger_ = finger;
    if (event.type == SDL_FINGERMOTION) {
      stage.drag(finger.place);
    } else {
      stage.release(finger.place);
      finger_.reset();
    }
  }
}

void Window::handleWindowEvent(int event, Stage& stage) {
  switch (event) {
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_HIDDEN: hidden_ = true; break;
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_SHOWN: hidden_ = false; break;
    case SDL_WINDOWEVENT_SIZE_CHANGED:
      if (onResize) onResize(ratio());
      break;
    case SDL_WINDOWEVENT_FOCUS_GAINED: unfocused_ = false; break;
    case SDL_WINDOWEVENT_FOCUS_LOST:
      unfocused_ = true;
      stage.cancelTouch();  // its release goes to another window
      break;
  }
}

void Window::draw(Stage& stage) { stage.draw(*canvas_); }

/// Turns on vsync if the refresh rate of the display is known, and returns the minimum duration of a frame in seconds.
/// The minimum is needed because some drivers ignore vsync. It allows for displays slightly faster than reported.
double Window::startVSync() {
  SDL_DisplayMode display{};
  if (SDL_GetWindowDisplayMode(window_, &display) != 0 || display.refresh_rate <= 0) return 1.0 / UsualRate;
  SDL_RenderSetVSync(renderer_, 1);
  return 0.9 / display.refresh_rate;
}

/// Pauses the game until the player is back. The window may still be visible, so every event redraws it.
void Window::waitForPlayer(Stage& stage) {
  constexpr int Timeout = 100;  // milliseconds; a request to quit doesn't always interrupt the wait
  audio().pause();
  while ((hidden_ || unfocused_) && !stage.ended()) {
    if (SDL_WaitEventTimeout(nullptr, Timeout) == 0) continue;
    handleEvents(stage);
    if (!hidden_) draw(stage);
  }
  audio().resume();
}

void Window::run(Stage& stage) {
  SDL_ShowWindow(window_);
  const double shortest = startVSync();
  double last = now();
  double due = last;
  while (!stage.ended()) {
    handleEvents(stage);
    if (hidden_ || unfocused_) {
      waitForPlayer(stage);
      last = now();
    }
    const double time = now();
    stage.play(static_cast<float>(time - last));
    draw(stage);
    last = time;
    // Counted from when the frame was due, not from when it ran, so that delays don't add up.
    due = std::max(due + shortest, now());
    SDL_Delay(static_cast<Uint32>(std::max(0.0, due - now()) * 1000));
  }
}
