/*
 * Draws plain shapes and the elements that hold others. Most shapes only lay a path on the ink and
 * leave the painting to finish, which reads color and style from the brush and clears the path.
 * Group, crop and drawing pass their contents on to drawElements or drawFitted. Lines, rings and
 * holes paint themselves, since a fill does not suit them.
 */
#include <cmath>
#include <numbers>

#include "ElementParser.h"
#include "Elements.h"
#include "Ink.h"

namespace {

/// Paints the path of a plain shape: lit, flat or hollow, as the recipe says, and with an edge if it asks for one.
void finish(const Brush& brush) {
  const Color color = brush.color(0, "white");
  // A hollow shape ignores "flat" and "edge".
  if (brush.is("hollow")) {
    strokePath(brush.ink, color, brush.value("width", 3));
  } else {
    brush.is("flat") ? fillPlain(brush.ink, color) : fillLit(brush.ink, color);
    if (const double edge = brush.value("edge", 0); edge > 0) strokeEdge(brush.ink, color, edge);
  }
  clearPath(brush.ink);
}

std::vector<Point> placesOn(const Brush& brush) {
  std::vector<Point> places = brush.element.places;
  // Places count from the corner of the element's box: 40,30 in a box at 100,50 becomes 140,80.
  for (Point& place : places) place = {place.x + brush.box.x, place.y + brush.box.y};
  return places;
}

}  // namespace

void drawNothing(const Brush&) {}

void drawGroup(const Brush& brush) { drawElements(brush.ink, brush.inside(), brush.box); }

void drawCrop(const Brush& brush) {
  roundedBox(brush.ink, brush.box, brush.value("round", 0));
  // cairo_clip also clears the path, so the contents start with an empty one. The clip stays in
  // force until the state of the ink is restored.
  cairo_clip(brush.ink);
  drawElements(brush.ink, brush.inside(), brush.box);
}

void drawDrawing(const Brush& brush) {
  Size canvas;
  readSize(brush.word("canvas", "100x100"), canvas);
  drawFitted(brush.ink, brush.inside(), canvas, brush.box);
}

void drawOval(const Brush& brush) {
  oval(brush.ink, brush.box);
  finish(brush);
}

void drawBox(const Brush& brush) {
  roundedBox(brush.ink, brush.box, brush.value("round", 6));
  finish(brush);
}

void drawShape(const Brush& brush) {
  brush.is("soft") ? smoothCurve(brush.ink, placesOn(brush)) : polygon(brush.ink, placesOn(brush));
  finish(brush);
}

void drawLine(const Brush& brush) {
  const std::vector<Point> places = placesOn(brush);
  // The cast comes before the subtraction, so an empty list gives -1 and not a huge unsigned
  // number.
  const int last = static_cast<int>(places.size()) - 1;
  if (last < 1) return;
  cairo_move_to(brush.ink, places[0].x, places[0].y);
  for (int i = 0; i < last; ++i) {
    const Point before = places[std::max(i - 1, 0)], from = places[i], to = places[i + 1];
    const Point after = places[std::min(i + 2, last)];
    // With 1/6 the curve passes through all places and turns smoothly at them; with 0 the control
    // points fall on the ends and the piece is straight. For 0,0 then 60,0 then 120,60 the first
    // soft piece has its control points at 10,0 and 40,-10.
    const double bend = brush.is("soft") ? 1.0 / 6 : 0;
    cairo_curve_to(brush.ink, from.x + (to.x - before.x) * bend, from.y + (to.y - before.y) * bend,
                   to.x - (after.x - from.x) * bend, to.y - (after.y - from.y) * bend, to.x, to.y);
  }
  const double width = brush.value("width", 3), edge = brush.value("edge", 0);
  // The edge goes beneath the line and shows on both sides: width 3 and edge 1 make a stroke of 5
  // under one of 3.
  if (edge > 0) strokeEdge(brush.ink, brush.color(0, "darkbrown"), width + 2 * edge);
  strokePath(brush.ink, brush.color(0, "darkbrown"), width);
  clearPath(brush.ink);
}

void drawStar(const Brush& brush) {
  const int points = static_cast<int>(brush.value("points", 5));
  const double waist = brush.value("waist", 0.52);
  std::vector<Point> corners;
  for (int i = 0; i < 2 * points; ++i) {
    // Tips and inner corners alternate. At i = 0 the angle is -90 degrees, so the first tip points
    // up, and five points give steps of 36 degrees.
    const double angle = std::numbers::pi * (i / static_cast<double>(points) - 0.5), radius = i % 2 ? waist : 1;
    corners.push_back(brush.box.around(angle, radius));
  }
  polygon(brush.ink, corners);
  // A stroke in the same color rounds off the corners.
  strokePath(brush.ink, brush.color(0, "gold"), brush.value("round", brush.box.width * 0.08));
  finish(brush);
}

void drawHeart(const Brush& brush) {
  const Box box = brush.box;
  // Starts at the notch and runs down the left side to the tip, then back up the right. The two
  // sides mirror each other, so a change to one needs its counterpart.
  moveTo(brush.ink, box.at(0.5, 0.24));
  curveTo(brush.ink, box.at(0.4, -0.06), box.at(0, -0.02), box.at(0, 0.34));
  curveTo(brush.ink, box.at(0, 0.6), box.at(0.32, 0.8), box.at(0.5, 1));
  curveTo(brush.ink, box.at(0.68, 0.8), box.at(1, 0.6), box.at(1, 0.34));
  curveTo(brush.ink, box.at(1, -0.02), box.at(0.6, -0.06), box.at(0.5, 0.24));
  finish(brush);
  drawShine(brush.ink, box.part(0.14, 0.12, 0.4, 0.36), 0.6);
}

void drawDrop(const Brush& brush) {
  const Box box = brush.box;
  moveTo(brush.ink, box.at(0.5, 0));
  curveTo(brush.ink, box.at(0.7, 0.35), box.at(1, 0.5), box.at(1, 0.68));
  // The control points lie below the box, but the curve itself only reaches 0.995 of the height.
  curveTo(brush.ink, box.at(1, 1.1), box.at(0, 1.1), box.at(0, 0.68));
  curveTo(brush.ink, box.at(0, 0.5), box.at(0.3, 0.35), box.at(0.5, 0));
  finish(brush);
}

void drawRing(const Brush& brush) {
  // Half the stroke lies outside the radius, so the width is taken off first: a box of 40 with
  // width 6 gives a radius of 17 and an outer edge at 20.
  const double width = brush.value("width", 6), radius = (std::min(brush.box.width, brush.box.height) - width) / 2;
  cairo_new_sub_path(brush.ink);
  // Angles count clockwise from the top, hence the 90 degrees. cairo_arc raises an end that lies
  // before the start by full turns, so from=270 to=90 runs over the top.
  cairo_arc(brush.ink, brush.box.middleX(), brush.box.middleY(), radius, (brush.value("from", 0) - 90) * Degree,
            (brush.value("to", 360) - 90) * Degree);
  strokePath(brush.ink, brush.color(0, "white"), width);
  clearPath(brush.ink);
}

void drawWedge(const Brush& brush) {
  cairo_save(brush.ink);
  cairo_translate(brush.ink, brush.box.middleX(), brush.box.middleY());
  cairo_scale(brush.ink, brush.box.width / 2, brush.box.height / 2);
  cairo_move_to(brush.ink, 0, 0);
  cairo_arc(brush.ink, 0, 0, 1, (brush.value("from", 0) - 90) * Degree, (brush.value("to", 90) - 90) * Degree);
  cairo_close_path(brush.ink);
  // The path keeps its stretched form after the restore, while an edge drawn by finish is no
  // longer distorted by the scale.
  cairo_restore(brush.ink);
  finish(brush);
}

void drawHole(const Brush& brush) {
  cairo_save(brush.ink);
  // This operator removes what is already drawn, as far as the oval is opaque, so the color is
  // irrelevant. The restore brings back normal drawing for later elements.
  cairo_set_operator(brush.ink, CAIRO_OPERATOR_DEST_OUT);
  drawFadingOval(brush.ink, brush.box, {}, {{0.92, 1}, {1, 0}});
  cairo_restore(brush.ink);
}
