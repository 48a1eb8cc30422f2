#pragma once

#include <cstdint>
#include <filesystem>
#include <functional>
#include <memory>
#include <optional>
#include <string>

#include "engine/Canvas.h"

struct SDL_Window;
struct SDL_Renderer;
struct SDL_TouchFingerEvent;
class Stage;

/// The desktop window that shows the stage. The mouse and a touch screen both send touches; Escape is the back key.
class Window {
 public:
  /// Throws a Failure if there is no screen, or if no window can be opened.
  Window(const std::string& title, int width, int height);
  ~Window();
  Window(const Window&) = delete;
  Window& operator=(const Window&) = delete;

  const Canvas& canvas() const { return *canvas_; }
  /// Width over height of the drawable area.
  float ratio() const;

  void setIcon(const std::filesystem::path& file);

  /// Called with the new ratio whenever the size of the window changes.
  std::function<void(float)> onResize;

  void draw(Stage& stage);

  /// Shows the window and plays the stage until the game ends or the window is closed. Frames are synchronized with the
  /// display if possible, or else limited to 60 per second. While the window is hidden or has lost the focus, the game
  /// is paused and silent.
  void run(Stage& stage);

 private:
  struct Finger {
    std::int64_t id;
    Vec2 place;  // in stage space
  };

  void handleEvents(Stage& stage);
  void handleFinger(const SDL_TouchFingerEvent& event, Stage& stage);
  void handleWindowEvent(int event, Stage& stage);
  void waitForPlayer(Stage& stage);
  double startVSync();

  SDL_Window* window_;
  SDL_Renderer* renderer_;
  std::unique_ptr<Canvas> canvas_;
  std::optional<Finger> finger_;  // the latest one on a touch screen
  bool hidden_ = false;
  bool unfocused_ = false;  // the player is in another window
};
