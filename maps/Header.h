#pragma once

#include "app/Screen.h"
#include "engine/Button.h"
#include "engine/Label.h"

struct HeaderButton;
struct HeaderLook;

/// Daily tasks and free cupcakes appear once the open level is above this one.
constexpr int LastEarlyLevel = 14;

/// The header of every level map and world chooser: the player's coins and diamonds, and the buttons for the shop, free
/// cupcakes, daily tasks, settings and videos that pay diamonds.
class Header : public Node {
 public:
  /// Popups opened from the header are added to `screen`.
  Header(Screen& screen, const HeaderLook& look, int openLevel);

  /// Shows that a daily task is done, until the player opens the tasks.
  void markTasks() { tasksDone_->visible = true; }

  /// Scales a button to the size of those in the header.
  static void fit(Node& button);
  /// Returns an endless wobble that draws attention to a button. `rest` is the button's normal scale.
  static ActionPtr wobble(Vec2 rest);

 private:
  void addButton(Screen& screen, const HeaderButton& row, Vec2 place);
  void CoinUpdate();

  Label* coins_;
  Label* diamonds_;
  Sprite* tasksDone_;
};

/// Layout of the header on level maps and on world choosers.
extern const HeaderLook MapHeader;
extern const HeaderLook ChooserHeader;
