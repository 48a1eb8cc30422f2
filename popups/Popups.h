#pragma once

#include "app/Doors.h"

/// Registers the popups of this room that other rooms open through `doors`.
void registerPopups(Doors& doors);
