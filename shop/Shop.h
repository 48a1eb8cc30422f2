#pragma once

#include "app/Doors.h"

/// Registers the popups of the shop and the daily rewards.
void registerShop(Doors& doors);
