#pragma once

#include "kitchen/Kitchen.h"

/// World 5, levels 91 to 120: fafda from the pan and thepla from the griddle, jalebi, and later dhokla.
class PlayArea_Fafda : public Kitchen {
 public:
  PlayArea_Fafda();

  static const KitchenTable Menu;
};
