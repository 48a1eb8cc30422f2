#pragma once

#include "kitchen/Kitchen.h"

/// World 18, levels 481 to 510: an Irish pub with boxty from one pan that fills all plates, shepherd's pie from the
/// oven and Irish coffee, and later mushrooms and cheese soup.
class PlayArea_18_An_Irish_Tale : public Kitchen {
 public:
  PlayArea_18_An_Irish_Tale();

  static const KitchenTable Menu;
};
