#pragma once

#include "kitchen/Kitchen.h"

/// World 13, levels 331 to 360: a French bistro. Croissants and ducks share the ovens and the plates in front of them;
/// crepes have pans of their own. The first level teaches both oven dishes.
class PlayArea_13_France : public Kitchen {
 public:
  PlayArea_13_France();

  static const KitchenTable Menu;
};
