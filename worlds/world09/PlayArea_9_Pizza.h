#pragma once

#include "kitchen/Kitchen.h"

/// World 9, levels 211 to 240: burgers, pizzas that bake in a brick oven, cola, and later soft-serve ice cream.
class PlayArea_9_Pizza : public Kitchen {
 public:
  PlayArea_9_Pizza();

  static const KitchenTable Menu;
};
