#pragma once

#include "kitchen/Kitchen.h"

/// World 4, levels 61 to 90: an ice cream parlor with donuts and pancakes, and later an oven that bakes cupcakes by
/// itself.
class PlayArea_IceCream : public Kitchen {
 public:
  PlayArea_IceCream();

  static const KitchenTable Menu;
};
