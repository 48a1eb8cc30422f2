#pragma once

#include "kitchen/Kitchen.h"

/// World 6, levels 121 to 150: festival sweets. Ghevar and ghughra come from the pan, rice pudding from a kadhai that
/// cooks by itself, and later kaju katli and laddu straight from their trays.
class PlayArea6_Rakshabandhan : public Kitchen {
 public:
  PlayArea6_Rakshabandhan();

  static const KitchenTable Menu;
};
