#pragma once

#include "engine/Node.h"

// The little movements with which things in a kitchen answer. Each ends at the size that the thing has at
// rest, however often it is asked for.

/// Something was taken, put down or served: a lively swell.
void pop(Node& node, float rest = 1);
/// Nothing can be done with it: a short shake.
void wobble(Node& node, float rest = 1);
/// A booster button gives way under the finger.
void squash(Node& node);
