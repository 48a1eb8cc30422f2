#pragma once

#include <vector>

#include "app/Doors.h"
#include "app/Screen.h"
#include "engine/Picture.h"

/// Shown between the level map and the kitchen of the selected level. While its bar fills, it loads the kitchen's
/// pictures, so that the kitchen opens without delay. Past the last level there is no kitchen; it then returns to the
/// map.
class Loading_Screen : public Screen {
 public:
  Loading_Screen();

 private:
  void readAhead();
  void ReplaceScreen();

  const Doors::Maker kitchen_;
  std::vector<PicturePtr> pictures_;  // keeps them loaded until the kitchen uses them
};
