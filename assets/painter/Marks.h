#pragma once

#include <cairo.h>

// Symbols beside a head that show a feeling at a glance. Each is drawn around the origin, 20 to 40 units large.

/// Draws a tear, or a drop of sweat on a forehead.
void drawTear(cairo_t* ink);
void drawBreath(cairo_t* ink);
void drawSteam(cairo_t* ink);
void drawAngerMark(cairo_t* ink);
void drawHeartMark(cairo_t* ink);
void drawSparkle(cairo_t* ink);
