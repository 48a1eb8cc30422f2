#pragma once

#include "kitchen/Kitchen.h"

/// World 16, levels 421 to 450: a Thai kitchen by the river, with mango and sticky rice, satay from the grill, iced
/// coffee and, later, pad thai. Rice and mango can be put on a plate in either order.
class PlayArea_16_Thai : public Kitchen {
 public:
  PlayArea_16_Thai();

  static const KitchenTable Menu;
};
