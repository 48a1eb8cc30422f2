/*
 * Draws small symbols around the origin of the current Cairo coordinates. Tear, heart and sparkle
 * go through Part, which adds their outline at the end of its scope, after the highlight; clouds
 * and the anger mark make their own rims.
 */
#include "Marks.h"

#include <cmath>
#include <numbers>

#include "Ink.h"
#include "Part.h"

namespace {

// Paints the rims of all puffs before the first fill, so that the fills cover the rims where puffs
// overlap and one outline remains around the whole cloud.
void drawCloud(cairo_t* ink, Color color, std::initializer_list<Box> puffs) {
  for (const bool rim : {true, false}) {
    for (const Box& puff : puffs) {
      oval(ink, rim ? puff.inset(-2) : puff);
      fillPlain(ink, rim ? outlineColor(color) : color);
      clearPath(ink);
    }
  }
}

}  // namespace

void drawTear(cairo_t* ink) {
  cairo_move_to(ink, 0, -11);
  cairo_curve_to(ink, 3, -5, 7, -1, 7, 4);
  cairo_curve_to(ink, 7, 12, -7, 12, -7, 4);
  cairo_curve_to(ink, -7, -1, -3, -5, 0, -11);
  cairo_close_path(ink);
  Part tear(ink, colorNamed("sky"), 2);
  oval(ink, {-4, -1, 4, 6});
  highlight(ink, 0.8);
}

void drawBreath(cairo_t* ink) {
  drawCloud(ink, colorNamed("white"), {{-14, -4, 13, 12}, {-4, -9, 16, 17}, {8, -3, 10, 10}});
}

void drawSteam(cairo_t* ink) {
  drawCloud(ink, colorNamed("white"), {{-6, -5, 11, 11}, {2, -13, 17, 17}, {14, -22, 22, 21}});
}

void drawAngerMark(cairo_t* ink) {
  for (int quarter = 0; quarter < 4; ++quarter) {
    cairo_save(ink);
    cairo_rotate(ink, quarter * std::numbers::pi / 2);
    cairo_move_to(ink, 4, -13);
    cairo_curve_to(ink, 4, -6, 6, -4, 13, -4);
    cairo_restore(ink);
  }
  // Cairo's path isn't undone by cairo_restore, so all four rotated curves are stroked together
  // here. Maroon shows (7.4 - 4) / 2 = 1.7 units on either side of the red.
  strokePath(ink, colorNamed("maroon"), 7.4);
  strokePath(ink, colorNamed("red"), 4);
  clearPath(ink);
}

void drawHeartMark(cairo_t* ink) {
  cairo_move_to(ink, 0, -5);
  cairo_curve_to(ink, -4, -13, -14, -10, -12, -1);
  cairo_curve_to(ink, -11, 5, -4, 8, 0, 13);
  cairo_curve_to(ink, 4, 8, 11, 5, 12, -1);
  cairo_curve_to(ink, 14, -10, 4, -13, 0, -5);
  cairo_close_path(ink);
  Part heart(ink, colorNamed("rose"));
  oval(ink, {-8, -7, 6, 5});
  highlight(ink, 0.7);
}

void drawSparkle(cairo_t* ink) {
  cairo_move_to(ink, 0, -13);
  for (int quarter = 1; quarter <= 4; ++quarter) {
    // The first pass runs from -90 to 0 degrees: control points (0, -4) and (4, 0), end (13, 0).
    const double from = (quarter - 2) * std::numbers::pi / 2, to = (quarter - 1) * std::numbers::pi / 2;
    cairo_curve_to(ink, std::cos(from) * 4, std::sin(from) * 4, std::cos(to) * 4, std::sin(to) * 4, std::cos(to) * 13,
                   std::sin(to) * 13);
  }
  cairo_close_path(ink);
  Part sparkle(ink, colorNamed("yellow"), 2);
}
