#pragma once

#include <cairo.h>

#include <initializer_list>
#include <numbers>
#include <utility>
#include <vector>

#include "Box.h"
#include "Colour.h"

constexpr double Degree = std::numbers::pi / 180;
/// Things that turn by this from one to the next spread evenly, as the seeds of a sunflower do.
constexpr double GoldenAngle = 2.39996;

// Paths, and the few ways in which everything in the game is filled, so that all pictures look alike. The functions
// that fill keep the path, so that it can be filled, edged and shone upon in turn; `done` drops it.

inline void moveTo(cairo_t* ink, Point to) { cairo_move_to(ink, to.x, to.y); }
inline void lineTo(cairo_t* ink, Point to) { cairo_line_to(ink, to.x, to.y); }
inline void curveTo(cairo_t* ink, Point first, Point second, Point to) {
  cairo_curve_to(ink, first.x, first.y, second.x, second.y, to.x, to.y);
}
void oval(cairo_t* ink, Box box);
void rounded(cairo_t* ink, Box box, double radius);
/// A closed, soft line through the points. A point that stands there twice is a corner.
void soft(cairo_t* ink, const std::vector<Point>& points);
void polygon(cairo_t* ink, const std::vector<Point>& points);
inline void done(cairo_t* ink) { cairo_new_path(ink); }

void setColour(cairo_t* ink, Colour colour);
/// One colour.
void plain(cairo_t* ink, Colour colour);
/// Lighter at the top, darker at the bottom.
void lit(cairo_t* ink, Colour colour, double depth = 0.22);
/// Lighter at the upper left, as a ball is.
void ball(cairo_t* ink, Colour colour, Box box);
/// A line along the path in a darker shade of the colour.
void edged(cairo_t* ink, Colour colour, double width);
/// A line along the path in the colour itself.
void lined(cairo_t* ink, Colour colour, double width);
/// A solid piece with rounded corners, such as a board or the front of an oven; fills no path.
void slab(cairo_t* ink, Box box, Colour colour, double round = 2, double depth = 0.2);
/// A box that stands on the counter: its top runs away from the cook, its front begins at this height.
/// What stands at the side of the counter leans to its middle: its top's far edge is moved by as much, within the box.
void cabinet(cairo_t* ink, Box box, double front, Colour colour, double lean = 0);
/// A round button or the like around its middle.
void knob(cairo_t* ink, double x, double y, double side, Colour colour);
/// A soft white spot of light; fills no path.
void shine(cairo_t* ink, Box box, double strength = 0.5);
/// A spot of colour, as strong as these shares of the way from its middle to its edge say; fills no path.
void fadingOval(cairo_t* ink, Box box, Colour colour, std::initializer_list<std::pair<double, double>> strengths);

// For all other gradients.
void addStop(cairo_pattern_t* pattern, double at, Colour colour);
/// Uses the pattern up.
void fillWith(cairo_t* ink, cairo_pattern_t* pattern);

/// Numbers from 0 to 1 that look random and are the same at each painting.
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
