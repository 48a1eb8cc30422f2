#pragma once

#include "popups/Popup.h"

class LevelMap;

/// Tells the player why a tap on the level map leads nowhere, and offers to find the next level that brings a cap. For
/// the locked worlds of the second chooser, see FindKey_Popup.
class FindLevelPopup : public Popup {
 public:
  struct Text {
    const char* board;
    const char* button;
    std::string title;
    std::string message;
    void (LevelMap::*find)();  // what the button does
  };
  /// Text for a reward box that is tapped before the player has enough caps.
  static Text notEnoughCaps(int caps);
  /// Text for a level whose three tiers are all won.
  static Text noJob(int level);

  FindLevelPopup(LevelMap& map, const Text& text);

  void onKeyReleased() override { close(); }

 private:
  void close();
};
