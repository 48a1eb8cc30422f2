#pragma once

#include <memory>
#include <string>

#include "engine/Canvas.h"

struct SDL_Window;
struct SDL_Renderer;
class Stage;

/// The desktop window in which the stage plays. The mouse is the finger and Escape the back key.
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

  void draw(Stage& stage);

  /// Plays the stage, 60 frames a second, until it ends or the window is closed. While the window is hidden
  /// the stage stands still, and the time away doesn't count.
  void run(Stage& stage);

 private:
  void hear(Stage& stage);

  SDL_Window* window_;
  SDL_Renderer* renderer_;
  std::unique_ptr<Canvas> canvas_;
  bool hidden_ = false;
};
