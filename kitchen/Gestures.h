#pragma once

#include <string>

#include "engine/Node.h"

// The little movements with which things in a kitchen answer. Each ends at the size that the thing has at
// rest, however often it is asked for.

/// Something was taken, put down or served: a lively swell.
void pop(Node& node, float rest = 1);
/// Nothing can be done with it: a short shake.
void wobble(Node& node, float rest = 1);
/// A booster button gives way under the finger.
void squash(Node& node);

/// Puts a number into a picture's name, as in "PA_Hand_%d.png". A name without "%d" stays as it is.
std::string numbered(const std::string& pattern, int number);
std::string numbered(const std::string& pattern, int first, int second);
