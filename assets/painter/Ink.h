#pragma once

#include <cairo.h>

#include <initializer_list>
#include <numbers>
#include <utility>
#include <vector>

#include "Box.h"
#include "Colour.h"

constexpr double Degree = std::numbers::pi / 180;
/// Points at multiples of this angle, in radians, spread evenly, like the seeds of a sunflower.
constexpr double GoldenAngle = 2.39996;

// Paths, and the few fill styles that all pictures of the game share, so that they look alike. Fills and strokes keep
// the path, so that it can first be filled and then edged; `done` clears it.

inline void moveTo(cairo_t* ink, Point to) { cairo_move_to(ink, to.x, to.y); }
inline void lineTo(cairo_t* ink, Point to) { cairo_line_to(ink, to.x, to.y); }
inline void curveTo(cairo_t* ink, Point first, Point second, Point to) {
  cairo_curve_to(ink, first.x, first.y, second.x, second.y, to.x, to.y);
}
void oval(cairo_t* ink, Box box);
void rounded(cairo_t* ink, Box box, double radius);
/// Adds a closed, smooth curve through the points. A point that is listed twice becomes a corner.
void soft(cairo_t* ink, const std::vector<Point>& points);
void polygon(cairo_t* ink, const std::vector<Point>& points);
inline void done(cairo_t* ink) { cairo_new_path(ink); }

void setColour(cairo_t* ink, Colour colour);
/// Fills the path with a single color.
void plain(cairo_t* ink, Colour colour);
/// Fills the path with a gradient, lighter at the top and darker at the bottom. A negative `depth` reverses it.
void lit(cairo_t* ink, Colour colour, double depth = 0.22);
/// Fills the path like a ball in `box` that is lit from the upper left.
void ball(cairo_t* ink, Colour colour, Box box);
/// Strokes the path in a darker shade of the color.
void edged(cairo_t* ink, Colour colour, double width);
/// Strokes the path in the color itself.
void lined(cairo_t* ink, Colour colour, double width);
/// Draws a solid piece with rounded corners, such as a board or the front of an oven; needs no path.
void slab(cairo_t* ink, Box box, Colour colour, double round = 2, double depth = 0.2);
/// Draws a box that stands on the counter. Its top runs away from the cook; its front starts at y = `front`. `lean`
/// shifts the far edge of the top within the box, to turn boxes at the sides of the counter towards its middle.
void cabinet(cairo_t* ink, Box box, double front, Colour colour, double lean = 0);
/// Draws a round button of diameter `side`, centered on x and y.
void knob(cairo_t* ink, double x, double y, double side, Colour colour);
/// Draws a soft white highlight; needs no path.
void shine(cairo_t* ink, Box box, double strength = 0.5);
/// Draws an oval of varying opacity; needs no path. Each of the `strengths` is a distance from the center, 1 being the
/// edge, and the opacity there.
void fadingOval(cairo_t* ink, Box box, Colour colour, std::initializer_list<std::pair<double, double>> strengths);

// For all other gradients.
void addStop(cairo_pattern_t* pattern, double at, Colour colour);
/// Fills the path with the pattern, and destroys the pattern.
void fillWith(cairo_t* ink, cairo_pattern_t* pattern);

/// Pseudorandom numbers from 0 to 1, the same each time a picture is painted.
class Scatter {
 public:
  explicit Scatter(double seed) : state_(static_cast<unsigned>(seed * 7919) * 2654435761u + 12345u) {}
  double next() {
    state_ = state_ * 1664525u + 1013904223u;
    return (state_ >> 8) / 16777216.0;
  }
  double between(double from, double to) { return from + (to - from) * next(); }

 private:
  unsigned state_;
};
