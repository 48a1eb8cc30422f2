#pragma once

#include "kitchen/Kitchen.h"

/// World 19, levels 511 to 540: a Polish inn with zurek from one pot that fills all bowls, kebab in flatbread and cold
/// beet soup, and later kolaczki, which are served straight from their ovens.
class PlayArea19_Poland : public Kitchen {
 public:
  PlayArea19_Poland();

  static const KitchenTable Menu;
};
