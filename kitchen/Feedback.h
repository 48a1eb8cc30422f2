#pragma once

#include "engine/Node.h"

// Small animations that give feedback in a kitchen. Each ends at the node's normal `scale`, even if it is restarted
// halfway through.

/// Makes a node swell briefly to show that something was taken, put down or served.
void pulse(Node& node, float scale = 1);
/// Makes a node wobble briefly to show that nothing can be done with it.
void wobble(Node& node, float scale = 1);
/// Squashes a booster button briefly under the finger.
void squash(Node& node);
