#pragma once

#include "kitchen/Kitchen.h"

/// World 3, levels 31 to 60: fried chicken and barbecue, soup that refills itself, and later nachos.
class PlayArea_Chicken_View : public Kitchen {
 public:
  PlayArea_Chicken_View();

  static const KitchenTable Menu;
};
