#pragma once

#include "kitchen/KitchenTable.h"

/// Number of pictures in the animation of a closing curtain.
inline constexpr int CurtainFrames = 16;

/// Returns all pictures that a kitchen can show during play, so that they can be loaded before it opens.
std::vector<std::string> picturesOf(const KitchenTable& table);
