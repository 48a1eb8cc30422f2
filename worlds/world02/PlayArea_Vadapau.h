#pragma once

#include "kitchen/Kitchen.h"

/// World 2, levels 11 to 30: vada pav and pav bhaji, assembled on their plates, and pots that fill bowls with soup and
/// gulab jamun. This is where the player meets the boosters that are used during a level.
class PlayArea_Vadapau : public Kitchen {
 public:
  PlayArea_Vadapau();

  static const KitchenTable Menu;
};
