#pragma once

#include "Figure.h"

// What people wear on their bodies, as a look names it. Clothes are drawn inside of the torso.

void openJacket(cairo_t* ink, const Look& look);
void dottedBlouse(cairo_t* ink, const Look& look);
void cardigan(cairo_t* ink, const Look& look);
void pinafore(cairo_t* ink, const Look& look);
void suitAndTie(cairo_t* ink, const Look& look);
void shawl(cairo_t* ink, const Look& look);
void chefJacket(cairo_t* ink, const Look& look);
