#pragma once

#include "engine/Label.h"
#include "kitchen/UpgradeTable.h"
#include "popups/Popup.h"

/// What the popups of the upgrade screen have in common: a board that swells in, a button on it, and the way
/// out, on which the board shrinks again.
class UpgradePopup : public Popup {
 public:
  std::function<void()> onBuy;  // what the button does; without it, it only closes the popup

  /// Hands back once the board is gone.
  void close(std::function<void()> handBack = {});
  /// Leaves the player no way out but the button.
  void keepOpen() { cross_->enabled = false; }
  const Button& button() const { return *button_; }
  void onKeyReleased() override {
    if (!cross_ || cross_->enabled) close();
  }

 protected:
  static constexpr float MiddleX = 521;  // of the board

  UpgradePopup(const std::string& board, const std::string& button, float buttonY);

  /// Writes a name on the board's ribbon and puts a cross in its corner.
  void addName(const std::string& name, float size);
  Label* addText(const std::string& text, Vec2 place, const TextStyle& style) {
    return content().add<Label>(text, place, style);
  }
  /// Adds a picture, scaled down to stand in a line of text.
  Sprite* addSign(const std::string& picture);
  /// Tells what an item costs a player who lacks coins: all that there are, and some diamonds.
  void addCoinsAndDiamonds(const UpgradeItem& item);

 private:
  Sprite* board_;
  Button* button_;
  Button* cross_ = nullptr;
};
