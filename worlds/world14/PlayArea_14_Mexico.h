#pragma once

#include "kitchen/Kitchen.h"

/// World 14, levels 361 to 390: enchiladas that bake in a tiled oven, tacos, hot chocolate, and later corn.
class PlayArea_14_Mexico : public Kitchen {
 public:
  PlayArea_14_Mexico();

  static const KitchenTable Menu;
};
