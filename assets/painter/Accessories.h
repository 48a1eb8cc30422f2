#pragma once

#include "Figure.h"

// Facial details, and things that people wear or carry, for looks and moods.

// On the face.
void freckles(cairo_t* ink, const Look& look);
void wrinkles(cairo_t* ink, const Look& look);
void roundGlasses(cairo_t* ink, const Look& look);
void pearlEarrings(cairo_t* ink, const Look& look);
void flowerAndEarrings(cairo_t* ink, const Look& look);

// On the wrist or in the hand, with the forearm along the y axis.
void watch(cairo_t* ink, const Look& look);
void closedFan(cairo_t* ink, const Look& look);
void openFan(cairo_t* ink, const Look& look);
