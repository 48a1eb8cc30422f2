#pragma once

#include "kitchen/Kitchen.h"

/// World 10, levels 241 to 270: dosas with sambhar, steamed puttu, coconuts to drink, and later paniyaram.
class PlayArea_10_SouthIndian : public Kitchen {
 public:
  PlayArea_10_SouthIndian();

  static const KitchenTable Menu;
};
