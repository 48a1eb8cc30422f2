#pragma once

#include "Box.h"
#include "Figure.h"

// The face without its hair. Places are relative to its center, which is slightly above the middle of the eyes.

/// Draws head and ears.
void drawHead(cairo_t* ink, const Look& look, const Mood& mood);
/// Draws eyes, nose, mouth and cheeks.
void drawFeatures(cairo_t* ink, const Look& look, const Mood& mood);
/// Draws the eyebrows. They go over the hair, so that bangs don't hide the mood.
void drawBrows(cairo_t* ink, const Look& look, const Mood& mood);

/// Draws both eyes. `skin` is the color of the lids.
void drawEyes(cairo_t* ink, const Look& look, const Eyes& eyes, Color skin);

/// Draws a spot of color that fades toward its edge.
void drawGlow(cairo_t* ink, Box box, Color color);
