#pragma once

#include "app/Doors.h"

/// Opens the ways to all popups of the shop and the daily rewards.
void openShop(Doors& doors);
