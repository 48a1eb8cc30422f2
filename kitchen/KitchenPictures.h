#pragma once

#include "kitchen/KitchenTable.h"

/// In so many pictures a curtain closes.
inline constexpr int CurtainFrames = 16;

/// All pictures that a kitchen can show while it is played, for whoever wants to read them before it opens.
std::vector<std::string> picturesOf(const KitchenTable& table);
