#pragma once

#include "app/Doors.h"

/// Opens the ways to the world choosers, the level maps and the gift box.
void openMaps(Doors& doors);
