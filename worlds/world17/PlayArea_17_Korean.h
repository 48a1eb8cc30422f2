#pragma once

#include "kitchen/Kitchen.h"

/// World 17, levels 451 to 480: bibimbap with the vegetables that the customer orders, bean paste noodles, and later
/// porridge.
class PlayArea_17_Korean : public Kitchen {
 public:
  PlayArea_17_Korean();

  static const KitchenTable Menu;
};
