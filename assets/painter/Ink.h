#pragma once

#include <cairo.h>

#include <initializer_list>
#include <numbers>
#include <utility>
#include <vector>

#include "Box.h"
#include "Color.h"

constexpr double Degree = std::numbers::pi / 180;
/// Points at multiples of this angle, in radians, spread evenly, like the seeds of a sunflower.
constexpr double GoldenAngle = 2.39996;

// Paths, and the few fill styles that all pictures of the game share, so that they look alike. Fills and strokes keep
// the path, so that it can first be filled and then edged; `clearPath` clears it. The functions that start with "draw"
// need no path.

inline void moveTo(cairo_t* ink, Point to) { cairo_move_to(ink, to.x, to.y); }
inline void lineTo(cairo_t* ink, Point to) { cairo_line_to(ink, to.x, to.y); }
inline void curveTo(cairo_t* ink, Point first, Point second, Point to) {
  cairo_curve_to(ink, first.x, first.y, second.x, second.y, to.x, to.y);
}
void oval(cairo_t* ink, Box box);
void roundedBox(cairo_t* ink, Box box, double radius);
/// Adds a closed, smooth curve through the points. A point that is listed twice becomes a corner.
void smoothCurve(cairo_t* ink, const std::vector<Point>& points);
void polygon(cairo_t* ink, const std::vector<Point>& points);
inline void clearPath(cairo_t* ink) { cairo_new_path(ink); }

void setColor(cairo_t* ink, Color color);
/// Fills the path with a single color.
void fillPlain(cairo_t* ink, Color color);
/// Fills the path with a gradient, lighter at the top and darker at the bottom. A negative `depth` reverses it.
void fillLit(cairo_t* ink, Color color, double depth = 0.22);
/// Fills the path like a ball in `box` that is lit from the upper left.
void fillBall(cairo_t* ink, Color color, Box box);
/// Strokes the path in a darker shade of the color.
void strokeEdge(cairo_t* ink, Color color, double width);
/// Strokes the path in the color itself.
void strokePath(cairo_t* ink, Color color, double width);
/// Draws a solid piece with rounded corners, such as a board or the front of an oven.
void drawSlab(cairo_t* ink, Box box, Color color, double round = 2, double depth = 0.2);
/// Draws a box that stands on the counter. Its top runs away from the cook; its front starts at y = `front`. `lean`
/// shifts the far edge of the top within the box, to turn boxes at the sides of the counter toward its middle.
void drawCabinet(cairo_t* ink, Box box, double front, Color color, double lean = 0);
/// Draws a round button of this diameter, centered on x and y.
void drawKnob(cairo_t* ink, double x, double y, double diameter, Color color);
/// Draws a soft white highlight.
void drawShine(cairo_t* ink, Box box, double strength = 0.5);
/// Draws an oval of varying opacity. Each of the `strengths` is a distance from the center, 1 being the edge, and the
/// opacity there.
void drawFadingOval(cairo_t* ink, Box box, Color color, std::initializer_list<std::pair<double, double>> strengths);

// For all other gradients.
void addStop(cairo_pattern_t* pattern, double at, Color color);
/// Fills the path with the pattern, and destroys the pattern.
void fillWith(cairo_t* ink, cairo_pattern_t* pattern);

/// Pseudorandom numbers from 0 to 1, the same each time a picture is painted.
class Random {
 public:
  explicit Random(double seed) : state_(static_cast<unsigned>(seed * 7919) * 2654435761u + 12345u) {}
  double next() {
    state_ = state_ * 1664525u + 1013904223u;
    return (state_ >> 8) / 16777216.0;
  }
  double between(double from, double to) { return from + (to - from) * next(); }

 private:
  unsigned state_;
};
