/*
 * Draws icons from a few stacked shapes, often a darker or paler one first and a smaller one on
 * top, which leaves a rim. Positions are fractions of a box, so the icons scale with it; some
 * first cut the box to a centered square, while the gem, cap, shield and cloche stretch to the
 * full box. Simple signs such as tick, arrow and bolt are just lists of points for two shared
 * helpers, which take the color from the brush or a fallback.
 */
#include <algorithm>
#include <cmath>

#include "Elements.h"
#include "Ink.h"

// Icons. Most are square, and drawn in the largest square that fits into their box.

namespace {

Box square(Box box) {
  const double side = std::min(box.width, box.height);
  return {box.middleX() - side / 2, box.middleY() - side / 2, side, side};
}

void drawLines(const Brush& brush, std::initializer_list<Point> shares, double width, const char* fallback) {
  const Box box = square(brush.box);
  // The first point starts the path, as cairo's line-to does when there is no current point, so
  // the path must be empty here. All points of one call are joined.
  for (const Point share : shares) lineTo(brush.ink, box.at(share.x, share.y));
  strokePath(brush.ink, brush.color(0, fallback), box.width * width);
  clearPath(brush.ink);
}

/// Draws a shape with slightly rounded corners. Its points are fractions of the square.
void drawSolidShape(const Brush& brush, std::initializer_list<Point> shares, const char* fallback) {
  const Box box = square(brush.box);
  for (const Point share : shares) lineTo(brush.ink, box.at(share.x, share.y));
  cairo_close_path(brush.ink);
  const Color color = brush.color(0, fallback);
  // The stroke makes the shape grow by 3% of the square on each side, and the fill then covers its
  // inner half. A point at 0.94 thus ends at about 0.97.
  strokePath(brush.ink, color, box.width * 0.06);
  fillLit(brush.ink, color, 0.3);
  clearPath(brush.ink);
}

}  // namespace

void drawCoin(const Brush& brush) {
  const Color gold = brush.color(0, "gold");
  const Box box = square(brush.box);
  oval(brush.ink, box);
  fillLit(brush.ink, darker(gold, 0.18), 0.2);
  clearPath(brush.ink);
  oval(brush.ink, box.part(0.02, 0, 0.98, 0.95));
  fillLit(brush.ink, gold, 0.35);
  clearPath(brush.ink);
  oval(brush.ink, box.part(0.15, 0.12, 0.85, 0.82));
  fillLit(brush.ink, darker(gold, 0.12), -0.2);
  clearPath(brush.ink);
  Element star{.name = "star", .words = {"yellow"}};
  // The coin borrows the star by handing it a brush made here, with its own element and the middle
  // of the coin as its box.
  drawStar({brush.ink, star, box.part(0.26, 0.2, 0.74, 0.7)});
  drawShine(brush.ink, box.part(0.1, 0.06, 0.42, 0.3), 0.7);
}

void drawGem(const Brush& brush) {
  const Color color = brush.color(0, "blue");
  const Box box = brush.box;
  const auto facet = [&](std::initializer_list<Point> shares, Color shade) {
    std::vector<Point> corners;
    for (const Point share : shares) corners.push_back(box.at(share.x, share.y));
    polygon(brush.ink, corners);
    setColor(brush.ink, shade);
    // Filling uses up the path, so the next facet starts with an empty one.
    cairo_fill(brush.ink);
  };
  // The whole outline comes first. The facets after it leave out the triangle (0.36, 0.36), (0.64,
  // 0.36), (0.5, 0.98) in the middle of the lower half, which keeps this plain color.
  facet({{0.22, 0.04}, {0.78, 0.04}, {1, 0.36}, {0.5, 0.98}, {0, 0.36}}, color);
  facet({{0.22, 0.04}, {0.36, 0.36}, {0, 0.36}}, lighter(color, 0.45));
  facet({{0.22, 0.04}, {0.5, 0.04}, {0.36, 0.36}}, lighter(color, 0.7));
  facet({{0.5, 0.04}, {0.64, 0.36}, {0.36, 0.36}}, lighter(color, 0.3));
  facet({{0.5, 0.04}, {0.78, 0.04}, {0.64, 0.36}}, lighter(color, 0.55));
  facet({{0.78, 0.04}, {1, 0.36}, {0.64, 0.36}}, lighter(color, 0.12));
  facet({{0, 0.36}, {0.36, 0.36}, {0.5, 0.98}}, lighter(color, 0.2));
  facet({{0.64, 0.36}, {1, 0.36}, {0.5, 0.98}}, darker(color, 0.22));
  drawShine(brush.ink, box.part(0.16, 0.1, 0.34, 0.26), 0.8);
}

void drawLock(const Brush& brush) {
  const Color color = brush.color(0, "gold");
  const Box box = square(brush.box);
  const Box ring = box.part(0.27, 0.04, 0.73, 0.5);
  cairo_move_to(brush.ink, ring.x, box.y + box.height * 0.5);
  cairo_line_to(brush.ink, ring.x, ring.middleY());
  // Cairo raises the end angle by a full turn to get past the start, so this sweeps from 180 to
  // 360 degrees, which is over the top, as y grows downward.
  cairo_arc(brush.ink, ring.middleX(), ring.middleY(), ring.width / 2, 180 * Degree, 0);
  cairo_line_to(brush.ink, ring.right(), box.y + box.height * 0.5);
  strokePath(brush.ink, colorNamed("darkgray"), box.width * 0.15);
  strokePath(brush.ink, colorNamed("steel"), box.width * 0.1);
  clearPath(brush.ink);
  const Box body = box.part(0.12, 0.42, 0.88, 1);
  roundedBox(brush.ink, body, box.width * 0.14);
  fillPlain(brush.ink, darker(color, 0.35));
  clearPath(brush.ink);
  roundedBox(brush.ink, body.part(0, 0, 1, 0.92), box.width * 0.14);
  fillLit(brush.ink, color, 0.35);
  clearPath(brush.ink);
  oval(brush.ink, body.part(0.39, 0.24, 0.61, 0.52));
  // Joins the oval in one path, so both are filled together as one keyhole.
  roundedBox(brush.ink, body.part(0.45, 0.4, 0.55, 0.74), 3);
  fillPlain(brush.ink, colorNamed("darkbrown"));
  clearPath(brush.ink);
  drawShine(brush.ink, body.part(0.08, 0.08, 0.3, 0.3), 0.6);
}

void drawClock(const Brush& brush) {
  const Color color = brush.color(0, "red");
  const Box box = square(brush.box);
  oval(brush.ink, box);
  fillLit(brush.ink, color, 0.35);
  clearPath(brush.ink);
  oval(brush.ink, box.part(0.13, 0.13, 0.87, 0.87));
  fillLit(brush.ink, colorNamed("white"), 0.1);
  clearPath(brush.ink);
  const double x = box.middleX(), y = box.middleY(), radius = box.width / 2;
  for (int hour = 0; hour < 12; hour += 3) {
    const double angle = hour * 30 * Degree;
    // Sine and cosine give the center of the dot, and half its size is taken off to get the corner
    // of its box. Hour 3 gives 1 and 0, a dot 0.6 radii to the right of the middle.
    oval(brush.ink, {x + std::sin(angle) * radius * 0.6 - radius * 0.05,
                     y + std::cos(angle) * radius * 0.6 - radius * 0.05, radius * 0.1, radius * 0.1});
    fillPlain(brush.ink, colorNamed("brown"));
    clearPath(brush.ink);
  }
  cairo_move_to(brush.ink, x, y - radius * 0.5);
  cairo_line_to(brush.ink, x, y);
  cairo_line_to(brush.ink, x + radius * 0.34, y + radius * 0.12);
  strokePath(brush.ink, colorNamed("darkbrown"), radius * 0.13);
  clearPath(brush.ink);
}

void drawCap(const Brush& brush) {
  const Color color = brush.color(0, "white");
  const Box box = brush.box;
  const auto puff = [&](double x, double y, double size) {
    oval(brush.ink, {box.x + box.width * (x - size / 2), box.y + box.height * (y - size * 0.55), box.width * size,
                     box.height * size * 1.1});
  };
  roundedBox(brush.ink, box.part(0.2, 0.4, 0.8, 0.98), box.width * 0.06);
  // The puffs only add to the path, so the single fill below shades them and the block under them
  // as one shape.
  puff(0.24, 0.36, 0.46), puff(0.5, 0.29, 0.54), puff(0.76, 0.36, 0.46);
  fillLit(brush.ink, color, 0.14);
  clearPath(brush.ink);
  for (const double x : {0.38, 0.5, 0.62}) {
    cairo_move_to(brush.ink, box.x + box.width * x, box.y + box.height * 0.5);
    cairo_line_to(brush.ink, box.x + box.width * x, box.y + box.height * 0.7);
    strokePath(brush.ink, darker(color, 0.2), box.width * 0.03);
    clearPath(brush.ink);
  }
  roundedBox(brush.ink, box.part(0.19, 0.76, 0.81, 0.98), box.width * 0.05);
  fillLit(brush.ink, brush.color(1, "red"), 0.3);
  clearPath(brush.ink);
}

void drawTick(const Brush& brush) { drawLines(brush, {{0.14, 0.54}, {0.4, 0.8}, {0.88, 0.24}}, 0.2, "white"); }

void drawCross(const Brush& brush) {
  // Two calls, because a single one would join the end of the first bar to the start of the
  // second.
  drawLines(brush, {{0.2, 0.2}, {0.8, 0.8}}, 0.2, "white");
  drawLines(brush, {{0.8, 0.2}, {0.2, 0.8}}, 0.2, "white");
}

void drawPlus(const Brush& brush) {
  drawLines(brush, {{0.5, 0.14}, {0.5, 0.86}}, 0.24, "white");
  drawLines(brush, {{0.14, 0.5}, {0.86, 0.5}}, 0.24, "white");
}

void drawArrow(const Brush& brush) {
  drawSolidShape(brush, {{0.06, 0.36}, {0.5, 0.36}, {0.5, 0.12}, {0.94, 0.5}, {0.5, 0.88}, {0.5, 0.64}, {0.06, 0.64}},
                 "white");
}

void drawBolt(const Brush& brush) {
  drawSolidShape(brush, {{0.58, 0.02}, {0.18, 0.56}, {0.46, 0.56}, {0.36, 0.98}, {0.82, 0.4}, {0.54, 0.4}, {0.7, 0.02}},
                 "yellow");
}

void drawShield(const Brush& brush) {
  const Color color = brush.color(0, "blue");
  const auto outline = [&](Box box) {
    moveTo(brush.ink, box.at(0.5, 0));
    curveTo(brush.ink, box.at(0.66, 0.1), box.at(1, 0.12), box.at(1, 0.12));
    curveTo(brush.ink, box.at(1.02, 0.6), box.at(0.8, 0.86), box.at(0.5, 1));
    curveTo(brush.ink, box.at(0.2, 0.86), box.at(-0.02, 0.6), box.at(0, 0.12));
    curveTo(brush.ink, box.at(0, 0.12), box.at(0.34, 0.1), box.at(0.5, 0));
  };
  outline(brush.box);
  fillLit(brush.ink, lighter(color, 0.7), 0.2);
  clearPath(brush.ink);
  // The same outline again, but smaller, which leaves a pale border of 9% of the width at the
  // sides.
  outline(brush.box.part(0.09, 0.08, 0.91, 0.91));
  fillLit(brush.ink, color, 0.3);
  clearPath(brush.ink);
  drawFitted(brush.ink, brush.inside(), {100, 100}, brush.box.part(0.14, 0.14, 0.86, 0.84));
}

void drawCloche(const Brush& brush) {
  const Color color = brush.color(0, "gold");
  const Box box = brush.box;
  oval(brush.ink, {box.middleX() - box.width * 0.07, box.y, box.width * 0.14, box.width * 0.14});
  fillLit(brush.ink, darker(color, 0.2), 0.3);
  clearPath(brush.ink);
  const Box dome = box.part(0.08, 0.12, 0.92, 0.82);
  moveTo(brush.ink, dome.at(0, 1));
  // The control points lie far above the dome because the curve goes only part of the way to them:
  // its top ends at 0.01 of the dome's height, just inside the box.
  curveTo(brush.ink, dome.at(0, -0.32), dome.at(1, -0.32), dome.at(1, 1));
  cairo_close_path(brush.ink);
  fillLit(brush.ink, color, 0.4);
  clearPath(brush.ink);
  // Begins at 0.8 of the height, above the dome's lower edge at 0.82, so no gap shows between
  // them.
  roundedBox(brush.ink, box.part(0, 0.8, 1, 0.97), box.height * 0.08);
  fillLit(brush.ink, darker(color, 0.15), 0.4);
  clearPath(brush.ink);
  drawShine(brush.ink, dome.part(0.16, 0.14, 0.36, 0.6), 0.75);
}
