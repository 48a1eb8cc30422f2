#pragma once

#include "app/Screen.h"
#include "engine/Button.h"
#include "engine/Label.h"

struct HeaderButton;
struct HeaderLook;

/// Up to this open level of the first world set there are no daily tasks and no free cupcakes.
constexpr int EarlyUntilLevel = 14;

/// The strip above every level map and chooser: the player's coins and diamonds, and the buttons that open
/// shop, free cupcakes, daily tasks, settings and diamonds for a video.
class Header : public Node {
 public:
  /// The popups lie on the given screen.
  Header(Screen& screen, const HeaderLook& look, int openLevel);

  /// Shows the mark that a daily task is done, until the player looks at the tasks.
  void markTasks() { tasksDone_->visible = true; }

  /// Gives a button the size of those in a header.
  static void fit(Node& button);
  /// Draws the eye to the video button every second. Its size is the one at rest.
  static ActionPtr wobble(Vec2 rest);

 private:
  void addButton(Screen& screen, const HeaderButton& row, Vec2 place);
  void CoinUpdate();

  Label* coins_;
  Label* diamonds_;
  Sprite* tasksDone_;
};

/// Where a level map has its header, and where a chooser.
extern const HeaderLook MapHeader;
extern const HeaderLook ChooserHeader;
