/*
 * Turns boxes and points into cairo paths, and paints those paths in a few shared styles. The path
 * functions append to the context's current path, and the fill and stroke functions leave it in
 * place, so a shape is built once, filled, edged and then dropped with `clearPath`. A path that is
 * not cleared becomes part of the next shape. The slab, the cabinet and the knob are made of these
 * steps and clear the path themselves. Gradients pass through `fillWith`, which ends their life.
 */
#include "Ink.h"

#include <algorithm>
#include <numbers>

void oval(cairo_t* ink, Box box) {
  cairo_save(ink);
  cairo_translate(ink, box.middleX(), box.middleY());
  // Scaling by 0 would make the matrix singular and put the context into an error state, so flat
  // boxes get a minimum size. The matrix is restored before anything is stroked, so a line around
  // the oval is equally thick on all sides.
  cairo_scale(ink, std::max(box.width, 0.01) / 2, std::max(box.height, 0.01) / 2);
  cairo_new_sub_path(ink);
  cairo_arc(ink, 0, 0, 1, 0, 2 * std::numbers::pi);
  cairo_close_path(ink);
  cairo_restore(ink);
}

void roundedBox(cairo_t* ink, Box box, double radius) {
  // The radius is at most half the shorter side, so that the corners never overlap. A box of 40 by
  // 10 with radius 8 gets r = 5, and its short sides become half circles.
  const double r = std::min({radius, box.width / 2, box.height / 2});
  const double quarter = std::numbers::pi / 2;
  cairo_new_sub_path(ink);
  // `cairo_arc` adds a straight line from the current point to the start of each arc, so the four
  // corners, clockwise from the upper right, also produce the sides.
  cairo_arc(ink, box.right() - r, box.y + r, r, -quarter, 0);
  cairo_arc(ink, box.right() - r, box.bottom() - r, r, 0, quarter);
  cairo_arc(ink, box.x + r, box.bottom() - r, r, quarter, 2 * quarter);
  cairo_arc(ink, box.x + r, box.y + r, r, 2 * quarter, 3 * quarter);
  cairo_close_path(ink);
}

void smoothCurve(cairo_t* ink, const std::vector<Point>& points) {
  const int count = static_cast<int>(points.size());
  // Wraps around the ends of the list: with 5 points, -1 gives the last point and 6 the second.
  // The list must not be empty, as the index is taken modulo its size.
  const auto at = [&](int i) { return points[(i + count) % count]; };
  cairo_new_sub_path(ink);
  cairo_move_to(ink, at(0).x, at(0).y);
  for (int i = 0; i < count; ++i) {
    const Point before = at(i - 1), from = at(i), to = at(i + 1), after = at(i + 2);
    // No curve is needed between two equal points. Their neighbors still see the double point: the
    // curve into it and the curve out of it each aim along their own chord, which makes the
    // corner.
    if (from.x == to.x && from.y == to.y) continue;
    // Catmull-Rom spline as Bezier curves: the direction at a point follows the chord between its
    // two neighbors. With before (0, 0), from (6, 0) and to (12, 6), the first control point is
    // (8, 1).
    cairo_curve_to(ink, from.x + (to.x - before.x) / 6, from.y + (to.y - before.y) / 6, to.x - (after.x - from.x) / 6,
                   to.y - (after.y - from.y) / 6, to.x, to.y);
  }
  cairo_close_path(ink);
}

void polygon(cairo_t* ink, const std::vector<Point>& points) {
  cairo_new_sub_path(ink);
  for (const Point point : points) cairo_line_to(ink, point.x, point.y);
  cairo_close_path(ink);
}

void setColor(cairo_t* ink, Color color) {
  cairo_set_source_rgba(ink, color.red, color.green, color.blue, color.alpha);
}

void fillPlain(cairo_t* ink, Color color) {
  setColor(ink, color);
  cairo_fill_preserve(ink);
}

void addStop(cairo_pattern_t* pattern, double at, Color color) {
  cairo_pattern_add_color_stop_rgba(pattern, at, color.red, color.green, color.blue, color.alpha);
}

void fillWith(cairo_t* ink, cairo_pattern_t* pattern) {
  // The context keeps its own reference to the pattern, so the caller's can be released here. The
  // caller must not use the pattern afterwards.
  cairo_set_source(ink, pattern);
  cairo_fill_preserve(ink);
  cairo_pattern_destroy(pattern);
}

void fillLit(cairo_t* ink, Color color, double depth) {
  double left, top, right, bottom;
  // The gradient spans the height of the path itself, so a small and a large shape get the same
  // contrast.
  cairo_path_extents(ink, &left, &top, &right, &bottom);
  cairo_pattern_t* pattern = cairo_pattern_create_linear(0, top, 0, bottom);
  addStop(pattern, 0, lighter(color, depth));
  addStop(pattern, 0.5, color);
  addStop(pattern, 1, darker(color, depth * 0.8));
  fillWith(ink, pattern);
}

void fillBall(cairo_t* ink, Color color, Box box) {
  // In a box of 100 by 100 the light is centered on (36, 28) and ends at radius 75. The lower
  // right rim of the ball is about 76 away, so the darkest shade falls there.
  const double radius = std::max(box.width, box.height) * 0.75;
  const double x = box.x + box.width * 0.36, y = box.y + box.height * 0.28;
  cairo_pattern_t* pattern = cairo_pattern_create_radial(x, y, radius * 0.05, x, y, radius);
  addStop(pattern, 0, lighter(color, 0.38));
  addStop(pattern, 0.45, color);
  addStop(pattern, 1, darker(color, 0.32));
  fillWith(ink, pattern);
}

void strokeEdge(cairo_t* ink, Color color, double width) { strokePath(ink, darker(color, 0.4), width); }

void strokePath(cairo_t* ink, Color color, double width) {
  setColor(ink, color);
  cairo_set_line_width(ink, width);
  cairo_set_line_join(ink, CAIRO_LINE_JOIN_ROUND);
  cairo_set_line_cap(ink, CAIRO_LINE_CAP_ROUND);
  cairo_stroke_preserve(ink);
}

void drawSlab(cairo_t* ink, Box box, Color color, double round, double depth) {
  roundedBox(ink, box, round);
  fillLit(ink, color, depth);
  strokeEdge(ink, color, 1);
  clearPath(ink);
}

void drawCabinet(cairo_t* ink, Box box, double front, Color color, double lean) {
  // The lean cannot exceed the taper, which keeps the far edge within the box. At width 100 the
  // taper is 7; with a lean of 7 the far right corner is exactly at the right side.
  const double taper = std::min(box.width * 0.07, 12.0), shift = std::clamp(lean, -taper, taper);
  // The top reaches 4 units below the start of the front, so that no gap shows behind the rounded
  // corners of the slab, which is drawn over it.
  polygon(ink, {{box.x + taper + shift, box.y},
                {box.right() - taper + shift, box.y},
                {box.right(), front + 4},
                {box.x, front + 4}});
  fillLit(ink, lighter(color, 0.35), 0.15);
  strokeEdge(ink, color, 1);
  clearPath(ink);
  drawSlab(ink, {box.x, front, box.width, box.bottom() - front}, color, 5);
}

void drawKnob(cairo_t* ink, double x, double y, double diameter, Color color) {
  const Box box{x - diameter / 2, y - diameter / 2, diameter, diameter};
  oval(ink, box);
  fillBall(ink, color, box);
  strokeEdge(ink, color, 1);
  clearPath(ink);
}

void drawShine(cairo_t* ink, Box box, double strength) {
  cairo_save(ink);
  // `cairo_save` does not cover the path, so a path left by the caller has to be dropped here, or
  // it would be filled too.
  cairo_new_path(ink);
  oval(ink, box);
  cairo_pattern_t* pattern = cairo_pattern_create_linear(0, box.y, 0, box.bottom());
  addStop(pattern, 0, {1, 1, 1, strength});
  addStop(pattern, 1, {1, 1, 1, strength * 0.1});
  fillWith(ink, pattern);
  cairo_new_path(ink);
  cairo_restore(ink);
}

void drawFadingOval(cairo_t* ink, Box box, Color color, std::initializer_list<std::pair<double, double>> strengths) {
  cairo_pattern_t* pattern = cairo_pattern_create_radial(0, 0, 0, 0, 0, 1);
  for (const auto& [distance, strength] : strengths) addStop(pattern, distance, faded(color, strength));
  cairo_save(ink);
  cairo_translate(ink, box.middleX(), box.middleY());
  cairo_scale(ink, box.width / 2, box.height / 2);
  cairo_arc(ink, 0, 0, 1, 0, 2 * std::numbers::pi);
  // The pattern is a unit circle and is tied to the matrix in force when it becomes the source.
  // The fill must therefore happen before the matrix is restored.
  fillWith(ink, pattern);
  cairo_restore(ink);
  clearPath(ink);
}
