#pragma once

#include "Figure.h"

// What makes a face its own, and what people carry, as a look or a mood names it.

// On the face.
void freckles(cairo_t* ink, const Look& look);
void wrinkles(cairo_t* ink, const Look& look);
void roundGlasses(cairo_t* ink, const Look& look);
void pearlEarrings(cairo_t* ink, const Look& look);
void flowerAndEarrings(cairo_t* ink, const Look& look);

// At the hand, which points down the y axis.
void watch(cairo_t* ink, const Look& look);
void closedFan(cairo_t* ink, const Look& look);
void openFan(cairo_t* ink, const Look& look);
