#pragma once

#include "kitchen/Kitchen.h"

/// World 11, levels 271 to 300: a Russian restaurant with blini from the pan, cabbage rolls from steaming pots and tea
/// from a pot that moves from glass to glass, and later mimosa salad.
class PlayArea_11_Russian : public Kitchen {
 public:
  PlayArea_11_Russian();

  static const KitchenTable Menu;
};
