#pragma once

#include "popups/Popup.h"

class LevelMap;

/// Tells the player why a level map doesn't go on, and offers to find the next level that brings a cap. What opens a
/// locked world of the second chooser, FindKey_Popup tells.
class FindLevelPopup : public Popup {
 public:
  struct Text {
    const char* board;
    const char* button;
    std::string title;
    std::string message;
    void (LevelMap::*find)();  // what the button does
  };
  /// The reward box was tapped too early.
  static Text notEnoughCaps(int caps);
  /// All three tiers of a level are won.
  static Text noJob(int level);

  FindLevelPopup(LevelMap& map, const Text& text);

  void onKeyReleased() override { close(); }

 private:
  void close();
};
