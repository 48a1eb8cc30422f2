#pragma once

#include "Figure.h"

/// Draws neck, torso and clothes.
void drawBody(cairo_t* ink, const Look& look);
/// Returns whether an arm reaches across the chest or holds something, so that it is drawn in front of the body.
bool isInFront(const Arm& arm);

/// Draws an arm with its sleeve and hand. `side` is -1 for the arm at the player's left, 1 for the other.
void drawArm(cairo_t* ink, const Look& look, const Arm& arm, int side);
