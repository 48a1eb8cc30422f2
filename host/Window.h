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

/// The desktop window in which the stage plays. Fingers and the mouse touch it, and Escape is the back key.
class Window {
 public:
  /// Stops the game with a sentence if there is no screen to open a window on.
  Window(const std::string& title, int width, int height);
  ~Window();
  Window(const Window&) = delete;
  Window& operator=(const Window&) = delete;

  const Canvas& canvas() const { return *canvas_; }
  /// Width over height, of what is drawn.
  float ratio() const;

  /// The picture that stands for the game on the desktop.
  void setIcon(const std::filesystem::path& file);

  /// Hears the new ratio whenever the window changes its size.
  std::function<void(float)> onReshape;

  void draw(Stage& stage);

  /// Shows the window and plays the stage in it until that ends or the window is closed. Frames come in step with the
  /// display where it allows that, else 60 a second. While the player is in another window, or has hidden this one,
  /// the game stands still and silent, and the time away doesn't count.
  void run(Stage& stage);

 private:
  struct Finger {
    std::int64_t id;
    Vec2 place;  // on stage
  };

  void hear(Stage& stage);
  void hearFinger(const SDL_TouchFingerEvent& event, Stage& stage);
  void hearWindow(int event, Stage& stage);
  void waitForPlayer(Stage& stage);
  double keepStep();

  SDL_Window* window_;
  SDL_Renderer* renderer_;
  std::unique_ptr<Canvas> canvas_;
  std::optional<Finger> finger_;  // the latest one on a touch screen
  bool hidden_ = false;
  bool left_ = false;  // the player is in another window
};
