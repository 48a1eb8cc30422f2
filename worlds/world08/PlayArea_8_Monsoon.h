#pragma once

#include "kitchen/Kitchen.h"

/// World 8, levels 181 to 210: pakoda, omelettes, hot chocolate and later grilled corn, while it rains outside.
class PlayArea_8_Monsoon : public Kitchen {
 public:
  PlayArea_8_Monsoon();

  static const KitchenTable Menu;
};
