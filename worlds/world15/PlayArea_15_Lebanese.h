#pragma once

#include "kitchen/Kitchen.h"

/// World 15, levels 391 to 420: falafel in pita, shawarma from the spit, manakish from a stone oven, and later baklava.
class PlayArea_15_Lebanese : public Kitchen {
 public:
  PlayArea_15_Lebanese();

  static const KitchenTable Menu;
};
