#pragma once

#include "Figure.h"

// Clothes for `Look::clothes`, which are clipped to the torso.

void openJacket(cairo_t* ink, const Look& look);
void dottedBlouse(cairo_t* ink, const Look& look);
void cardigan(cairo_t* ink, const Look& look);
void pinafore(cairo_t* ink, const Look& look);
void suitAndTie(cairo_t* ink, const Look& look);
void shawl(cairo_t* ink, const Look& look);
void chefJacket(cairo_t* ink, const Look& look);
