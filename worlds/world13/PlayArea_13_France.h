#pragma once

#include "kitchen/Kitchen.h"

/// World 13, levels 331 to 360: a French bistro. Croissants and ducks share the ovens and the plates before them;
/// crepes come from pans of their own. Its first level shows how both come out of the same oven.
class PlayArea_13_France : public Kitchen {
 public:
  PlayArea_13_France();

  static const KitchenTable Menu;
};
