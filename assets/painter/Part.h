#pragma once

#include <cairo.h>

#include "Box.h"
#include "Color.h"

/// A painted part of a figure, such as the face or a tie. The constructor fills the current path and clips all further
/// painting to it; the destructor draws the outline, so that no shading ever runs over the edge.
class Part {
 public:
  Part(cairo_t* ink, Color color, double line = 2.4);
  ~Part();
  Part(const Part&) = delete;
  Part& operator=(const Part&) = delete;

 private:
  cairo_t* ink_;
  cairo_path_t* path_;
  Color color_;
  double line_;
};

/// Paints the current path as a part without any details.
inline void fillPart(cairo_t* ink, Color color, double line = 2.4) { Part part(ink, color, line); }

/// Returns the outline color for a part of this color: dark and warm, never black.
Color outlineColor(Color color);

/// Darkens the area inside the path.
void shade(cairo_t* ink, double strength = 0.16);

/// Brightens the area inside the path.
void highlight(cairo_t* ink, double strength = 0.3);

void drawStroke(cairo_t* ink, Color color, Point from, Point to, double width);

/// Draws a ribbon tied in a bow, centered on the origin. Each loop is slightly longer than `size`.
void drawBow(cairo_t* ink, Color color, double size);

/// Calls `draw(side)` for the right side of a figure, with 1, and then mirrored for the left side, with -1.
template <typename Draw>
void onBothSides(cairo_t* ink, const Draw& draw) {
  for (const int side : {1, -1}) {
    cairo_save(ink);
    cairo_scale(ink, side, 1);
    draw(side);
    cairo_restore(ink);
  }
}
