#pragma once

#include "kitchen/Kitchen.h"

/// World 12, levels 301 to 330: a Malay food stall by the harbor with fried noodles, fish curry and meatball soup that
/// cooks by itself, and later durian.
class PlayArea_12 : public Kitchen {
 public:
  PlayArea_12();

  static const KitchenTable Menu;
};
