#pragma once

#include "app/Doors.h"

/// Opens the ways to the popups that the title screen and the world choosers show.
void openPopups(Doors& doors);
