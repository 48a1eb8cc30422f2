#pragma once

#include <cairo.h>

#include "Box.h"
#include "Colour.h"

/// One painted part of a figure, such as the face or a sleeve. It fills the path that was just laid; as long as it
/// lives, all painting stays inside of it; at last it draws its line, so that no shading ever runs over the edge.
class Part {
 public:
  Part(cairo_t* ink, Colour colour, double line = 2.4);
  ~Part();
  Part(const Part&) = delete;
  Part& operator=(const Part&) = delete;

 private:
  cairo_t* ink_;
  cairo_path_t* path_;
  Colour colour_;
  double line_;
};

/// Fills the path with a part that has nothing else on it.
inline void fillPart(cairo_t* ink, Colour colour, double line = 2.4) { Part part(ink, colour, line); }

/// The colour of the line around a part of this colour: dark and warm, never black.
Colour lineColour(Colour colour);

/// Fills the path with the second, darker tone of a part.
void shade(cairo_t* ink, double strength = 0.16);

/// Fills the path with light.
void light(cairo_t* ink, double strength = 0.3);

/// A single straight line.
void drawStroke(cairo_t* ink, Colour colour, Point from, Point to, double width);

/// A ribbon tied to a bow around the origin; each wing is a little longer than the size.
void drawBow(cairo_t* ink, Colour colour, double size);

/// Draws for both sides of a figure what is described for its right one. The side is 1, then -1.
template <typename Draw>
void onBothSides(cairo_t* ink, const Draw& draw) {
  for (const int side : {1, -1}) {
    cairo_save(ink);
    cairo_scale(ink, side, 1);
    draw(side);
    cairo_restore(ink);
  }
}
