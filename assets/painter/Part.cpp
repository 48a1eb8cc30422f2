#include "Part.h"

#include "Ink.h"

Part::Part(cairo_t* ink, Colour colour, double line)
    : ink_(ink), path_(cairo_copy_path(ink)), colour_(colour), line_(line) {
  lit(ink, colour, 0.16);
  cairo_save(ink);
  cairo_clip(ink);
}

Part::~Part() {
  cairo_restore(ink_);
  cairo_new_path(ink_);
  cairo_append_path(ink_, path_);
  cairo_path_destroy(path_);
  if (line_ > 0) lined(ink_, lineColour(colour_), line_);
  done(ink_);
}

Colour lineColour(Colour colour) { return mix(darker(colour, 0.6), colourNamed("darkbrown"), 0.6); }

void shade(cairo_t* ink, double strength) {
  plain(ink, {0.45, 0.1, 0.15, strength});
  done(ink);
}

void light(cairo_t* ink, double strength) {
  plain(ink, {1, 1, 0.92, strength});
  done(ink);
}

void drawStroke(cairo_t* ink, Colour colour, Point from, Point to, double width) {
  moveTo(ink, from);
  lineTo(ink, to);
  lined(ink, colour, width);
  done(ink);
}

void drawBow(cairo_t* ink, Colour colour, double size) {
  const double s = size;
  onBothSides(ink, [&](int) {
    soft(ink, {{0, 0}, {s * 0.6, -s * 0.55}, {s * 1.1, -s * 0.4}, {s * 1.1, s * 0.4}, {s * 0.6, s * 0.55}});
    fillPart(ink, colour);
  });
  oval(ink, {-s * 0.3, -s * 0.32, s * 0.6, s * 0.64});
  fillPart(ink, colour);
}
