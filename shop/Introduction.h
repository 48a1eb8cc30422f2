#pragma once

#include "app/Boosters.h"
#include "engine/Geometry.h"

/// How the shop introduces a booster: it opens the list where that booster stands, points at its price button
/// and gives the first few free.
struct Introduction {
  Booster booster;
  int gift;            // the player then has at least so many
  Vec2 place;          // of the price button, as the list then stands
  float shorter = 0;   // by how much the list starts lower down
  bool atEnd = false;  // or whether it opens at its end
};

/// Every booster that can be locked has one.
const Introduction& introductionOf(Booster booster);
