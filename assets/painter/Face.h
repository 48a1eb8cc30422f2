#pragma once

#include "Box.h"
#include "Figure.h"

// The bare face, without hair. Places count from its middle, which lies a little above the eyes.

/// Head and ears.
void drawHead(cairo_t* ink, const Look& look, const Mood& mood);
/// Eyes, nose, mouth and cheeks.
void drawFeatures(cairo_t* ink, const Look& look, const Mood& mood);
/// The brows lie over the hair, so that a fringe hides no feeling.
void drawBrows(cairo_t* ink, const Look& look, const Mood& mood);

/// Both eyes; the skin is that of the lids.
void drawEyes(cairo_t* ink, const Look& look, const Eyes& eyes, Colour skin);

/// A spot of colour that fades towards its edge.
void drawGlow(cairo_t* ink, Box box, Colour colour);
