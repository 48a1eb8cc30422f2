#pragma once

#include "app/Doors.h"

/// Opens the ways to the kitchen and the upgrade screen of every world.
void openWorlds(Doors& doors);
