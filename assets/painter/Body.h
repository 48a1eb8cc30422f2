#pragma once

#include "Figure.h"

/// Neck, torso and clothes. Places count from the middle of the sheet's top edge.
void drawBody(cairo_t* ink, const Look& look);
/// An arm beside the body belongs behind it; one that reaches across the chest or holds something, before it.
bool isInFront(const Arm& arm);

/// One arm with its sleeve and hand; `side` is -1 for the player's left, 1 for the right.
void drawArm(cairo_t* ink, const Look& look, const Arm& arm, int side);
