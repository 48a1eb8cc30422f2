#pragma once

#include <vector>

#include "app/Doors.h"
#include "app/Screen.h"
#include "engine/Picture.h"

/// Stands between the level map and the kitchen of the selected level. While its bar fills it reads the
/// kitchen's pictures, so that the kitchen opens at once. Behind the last level there is none, and the screen leads
/// back to the map.
class Loading_Screen : public Screen {
 public:
  Loading_Screen();

 private:
  void readAhead();
  void ReplaceScreen();

  const Doors::Maker kitchen_;
  std::vector<PicturePtr> pictures_;  // kept until the kitchen has them
};
