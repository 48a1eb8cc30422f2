#pragma once

#include "kitchen/Kitchen.h"

/// World 7, levels 151 to 180: a Punjabi roadside kitchen. Chicken and naan share its tandoors and plates, a churn
/// makes lassi, and later a pan fries fish.
class PlayArea_7_Punjab : public Kitchen {
 public:
  PlayArea_7_Punjab();

  static const KitchenTable Menu;
};
