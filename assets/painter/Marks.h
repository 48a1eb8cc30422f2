#pragma once

#include <cairo.h>

// Signs beside a head that show a feeling from across the room, each about 20 units large around its origin.

/// A tear, or a drop of sweat on a forehead.
void drawTear(cairo_t* ink);
void drawBreath(cairo_t* ink);
void drawSteam(cairo_t* ink);
void drawAngerMark(cairo_t* ink);
void drawHeartMark(cairo_t* ink);
void drawSparkle(cairo_t* ink);
