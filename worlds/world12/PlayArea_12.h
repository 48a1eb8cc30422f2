#pragma once

#include "kitchen/Kitchen.h"

/// World 12, levels 301 to 330: a Malay food stall by the harbour with fried noodles, fish curry and meatball soup that
/// cooks by itself, later also durian.
class PlayArea_12 : public Kitchen {
 public:
  PlayArea_12();

  static const KitchenTable Menu;
};
