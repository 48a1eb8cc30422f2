#pragma once

#include "engine/Label.h"
#include "kitchen/UpgradeTable.h"
#include "popups/Popup.h"

/// Base class for the upgrade screen's popups: a board with a button, which grows on opening and shrinks on closing.
class UpgradePopup : public Popup {
 public:
  std::function<void()> onBuy;  // what the button does; if empty, it just closes the popup

  /// Closes the popup, and calls `onClosed` once the board is gone.
  void close(std::function<void()> onClosed = {});
  /// Disables the close button and the back key, so that only the main button works.
  void disableClosing() { closeButton_->enabled = false; }
  const Button& button() const { return *button_; }
  void onKeyReleased() override {
    if (!closeButton_ || closeButton_->enabled) close();
  }

 protected:
  static constexpr float MiddleX = 521;  // of the board

  UpgradePopup(const std::string& board, const std::string& button, float buttonY);

  /// Puts a name on the board's ribbon and a close button in its corner.
  void addName(const std::string& name, float size);
  Label* addText(const std::string& text, Vec2 place, const TextStyle& style) {
    return content().add<Label>(text, place, style);
  }
  /// Adds a picture, scaled down to fit into a line of text.
  Sprite* addSign(const std::string& picture);
  /// Shows the price for a player who lacks coins: all the coins they have, and some diamonds.
  void addCoinsAndDiamonds(const UpgradeItem& item);

 private:
  Sprite* board_;
  Button* button_;
  Button* closeButton_ = nullptr;
};
