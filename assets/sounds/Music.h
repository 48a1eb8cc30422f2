#pragma once

#include "Score.h"

/// The music that plays all through the game.
Score music();
