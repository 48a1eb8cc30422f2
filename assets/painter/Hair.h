#pragma once

#include "Figure.h"

// Hair and hats for `Look::front`.

void tousledHair(cairo_t* ink, const Look& look);
void sidePart(cairo_t* ink, const Look& look);
void sweptBangs(cairo_t* ink, const Look& look);
void bowsAndBangs(cairo_t* ink, const Look& look);
void whiteTufts(cairo_t* ink, const Look& look);
void curls(cairo_t* ink, const Look& look);
void chefHat(cairo_t* ink, const Look& look);

// Hair that falls behind the shoulders, for `Look::back`.
void longHair(cairo_t* ink, const Look& look);
void pigtails(cairo_t* ink, const Look& look);

// Mustaches follow the mouth: `smile` is how far its corners point up.
void bushyMustache(cairo_t* ink, const Look& look, double smile);
void curledMustache(cairo_t* ink, const Look& look, double smile);
