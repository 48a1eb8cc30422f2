#pragma once

#include "Figure.h"

// Hair and hats, as a look names them. All are drawn on the head.

void tousledHair(cairo_t* ink, const Look& look);
void sidePart(cairo_t* ink, const Look& look);
void sweptFringe(cairo_t* ink, const Look& look);
void bowsAndFringe(cairo_t* ink, const Look& look);
void whiteTufts(cairo_t* ink, const Look& look);
void curls(cairo_t* ink, const Look& look);
void chefHat(cairo_t* ink, const Look& look);

// Hair that falls behind the shoulders.
void longHair(cairo_t* ink, const Look& look);
void pigtails(cairo_t* ink, const Look& look);

// Moustaches follow the mouth: `smile` says how far its corners point up.
void bushyMoustache(cairo_t* ink, const Look& look, double smile);
void curledMoustache(cairo_t* ink, const Look& look, double smile);
