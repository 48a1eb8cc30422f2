#pragma once

#include <array>
#include <string>
#include <vector>

#include "app/LoadingBar.h"
#include "app/Screen.h"

/// The title screen, the first of every launch. While its bar fills it draws the day's tasks and looks for a
/// connection and for an update; then it leads to a world chooser. It stands still while a popup of its own is up.
class MainScreen : public Screen {
 public:
  MainScreen();

  /// Those that take longest to read. The player waits for this screen, so they are read ahead.
  static std::vector<std::string> largePictures();

  /// Called by the no-internet popup when it has gone.
  void ResumeScreen();

  /// Closes the news of an update.
  void onKeyReleased() override {
    if (updatePopup_) CallClose();
  }

 private:
  void addTitle();
  void addShine(Node& title, Vec2 place);
  void Check_InterNetConnection();
  void CallUpdatePopup();
  void PopupOpenUpdate(const std::string& text);
  void CallClose();
  void OpenLink();
  void PauseScreen();
  void ReplaceLevel();

  std::array<Sprite*, 12> letters_{};
  LoadingBar* bar_ = nullptr;
  Node* updatePopup_ = nullptr;
};
