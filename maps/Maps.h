#pragma once

#include "app/Doors.h"

/// Registers the world choosers, the level maps and the gift box, which other rooms open through `doors`.
void registerMaps(Doors& doors);
