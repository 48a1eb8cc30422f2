#pragma once

#include "kitchen/Kitchen.h"

/// World 20, levels 541 to 570: a Hawaiian beach bar with saimin noodles, rice and meat pressed into musubi, and shaved
/// ice in rainbow colors.
class PlayArea20_Huwai : public Kitchen {
 public:
  PlayArea20_Huwai();

  static const KitchenTable Menu;
};
