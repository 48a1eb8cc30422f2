#pragma once

#include "app/Doors.h"

/// Registers every world's kitchen and upgrade screen, which other rooms open through `doors`.
void registerWorlds(Doors& doors);
