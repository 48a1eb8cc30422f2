#pragma once

#include "engine/Geometry.h"

// The colours of texts on the shop's boards.
constexpr Color Orange{231, 112, 63};
constexpr Color Red{203, 34, 59};
