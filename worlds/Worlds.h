#pragma once

#include "app/Doors.h"

/// Opens the ways to the kitchen and the upgrade screen of every world that is built.
void openWorlds(Doors& doors);
