#pragma once

#include <array>
#include <string>
#include <vector>

#include "app/LoadingBar.h"
#include "app/Screen.h"

/// The title screen, shown at every launch. While its bar fills, it picks the daily tasks and checks for an internet
/// connection and an update; then it opens a world chooser. It is paused while one of its popups is open.
class MainScreen : public Screen {
 public:
  MainScreen();

  /// Returns the pictures that take longest to load. main.cpp loads them in advance, since the player is waiting for
  /// this screen.
  static std::vector<std::string> largePictures();

  /// Called by the no-internet popup when it closes.
  void ResumeScreen();

  /// Closes the update popup.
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
