#pragma once

#include "app/Boosters.h"
#include "engine/Geometry.h"

/// How the shop introduces a booster. It scrolls the list to that booster, points at its price button and gives the
/// player the first few for free.
struct Introduction {
  Booster booster;
  int gift;              // the player's stock is raised to this number
  Vec2 place;            // of the price button in the scrolled list
  float cutFromTop = 0;  // length cut off the top of the list, so that it opens further down,
  bool atEnd = false;    // or whether it opens at its end
};

/// Returns the introduction of a booster. Only those that the shop sells and that can be locked have one.
const Introduction& introductionOf(Booster booster);
