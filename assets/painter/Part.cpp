/*
 * Fills, clips and outlines the shapes that figures are made of. Part keeps a copy of the path
 * because cairo_clip empties it and the destructor needs it again for the outline.
 */
#include "Part.h"

#include "Ink.h"

Part::Part(cairo_t* ink, Color color, double line)
    : ink_(ink), path_(cairo_copy_path(ink)), color_(color), line_(line) {
  fillLit(ink, color, 0.16);
  cairo_save(ink);
  cairo_clip(ink);
}

Part::~Part() {
  // Restoring first lifts the clip, which would cut off the outer half of the outline, and brings
  // back the transform in which the path was copied. Nested parts must therefore end in reverse
  // order.
  cairo_restore(ink_);
  cairo_new_path(ink_);
  cairo_append_path(ink_, path_);
  cairo_path_destroy(path_);
  if (line_ > 0) strokePath(ink_, outlineColor(color_), line_);
  clearPath(ink_);
}

Color outlineColor(Color color) { return mix(darker(color, 0.6), colorNamed("darkbrown"), 0.6); }

void shade(cairo_t* ink, double strength) {
  fillPlain(ink, {0.45, 0.1, 0.15, strength});
  clearPath(ink);
}

void highlight(cairo_t* ink, double strength) {
  fillPlain(ink, {1, 1, 0.92, strength});
  clearPath(ink);
}

void drawStroke(cairo_t* ink, Color color, Point from, Point to, double width) {
  moveTo(ink, from);
  lineTo(ink, to);
  strokePath(ink, color, width);
  clearPath(ink);
}

void drawBow(cairo_t* ink, Color color, double size) {
  const double s = size;
  onBothSides(ink, [&](int) {
    smoothCurve(ink, {{0, 0}, {s * 0.6, -s * 0.55}, {s * 1.1, -s * 0.4}, {s * 1.1, s * 0.4}, {s * 0.6, s * 0.55}});
    fillPart(ink, color);
  });
  oval(ink, {-s * 0.3, -s * 0.32, s * 0.6, s * 0.64});
  fillPart(ink, color);
}
