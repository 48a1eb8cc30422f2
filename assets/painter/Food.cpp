/*
 * Paints food and toppings with cairo, each function working from the brush it gets: the box to
 * fill, the colors, and the numbers and words of the recipe. The usual cycle is to trace a path,
 * fill it, stroke its edge and then clear it; fills and strokes leave the path in place, so the
 * clearing must come before the next shape. Scattered parts take their positions from a generator
 * seeded by the recipe, so the order of the random draws shapes the picture.
 */
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

namespace {

/// Traces an uneven oval, as food is never perfectly round.
void unevenOval(cairo_t* ink, Box box, double unevenness, Random& random, int corners = 9) {
  std::vector<Point> points;
  for (int i = 0; i < corners; ++i) {
    const double angle = 2 * std::numbers::pi * i / corners, radius = 1 - random.between(0, unevenness);
    points.push_back(box.around(angle, radius));
  }
  smoothCurve(ink, points);
}

/// Returns a random point, evenly distributed over the oval that fills `box`.
Point randomPointIn(Box box, Random& random) {
  // The square root keeps points from crowding in the middle, because area grows with the square
  // of the radius: a draw of 0.25 gives radius 0.5, and that inner oval holds a quarter of the
  // area.
  const double angle = random.between(0, 2 * std::numbers::pi), radius = std::sqrt(random.next());
  return box.around(angle, radius);
}

/// Returns the nth of `count` points spread evenly over an oval. Random ones would clump, which can look like a face.
Point evenlySpacedPoint(Box box, int nth, int count, Random& random) {
  const double angle = nth * GoldenAngle + random.between(0, 0.5);
  // Each point gets its own ring of equal area, and the jitter keeps it off the ring's borders.
  // With 18 points, the first lies at a radius of about 0.11 to 0.21, the last at 0.98 to 0.99.
  // `count` must not be zero, which the callers' loops ensure.
  const double radius = std::sqrt((nth + random.between(0.2, 0.8)) / count);
  return box.around(angle, radius);
}

}  // namespace

void drawDrizzle(const Brush& brush) {
  const Color color = brush.color(0, "ketchup");
  const Box box = brush.box.part(0.1, 0.14, 0.9, 0.7);
  const int turns = brush.count(0, 4);
  const double width = brush.value("width", brush.box.width * 0.075);
  for (const auto& [shade, share] : {std::pair{darker(color, 0.35), 1.3}, {color, 1.0}}) {
    cairo_move_to(brush.ink, box.x, box.middleY());
    for (int i = 0; i < turns; ++i) {
      const double step = box.width / turns, x = box.x + i * step;
      // A turn is one hump above the middle line and one below it. The control points at 0.45 and
      // 0.55 are in line with the crossing at 0.5, so the wave has no kink there.
      cairo_curve_to(brush.ink, x + step * 0.1, box.y, x + step * 0.45, box.y, x + step * 0.5, box.middleY());
      cairo_curve_to(brush.ink, x + step * 0.55, box.bottom(), x + step * 0.9, box.bottom(), x + step, box.middleY());
    }
    strokePath(brush.ink, shade, width * share);
    clearPath(brush.ink);
  }
}

void drawBlob(const Brush& brush) {
  const Color color = brush.color(0, "white");
  Random random(brush.value("seed", 3));
  unevenOval(brush.ink, brush.box, brush.value("uneven", 0.18), random);
  fillBall(brush.ink, color, brush.box);
  strokeEdge(brush.ink, color, std::min(brush.box.width, brush.box.height) * 0.04);
  clearPath(brush.ink);
  drawShine(brush.ink, brush.box.part(0.2, 0.14, 0.5, 0.36), 0.6);
}

void drawSprinkle(const Brush& brush) {
  Random random(brush.value("seed", 5));
  const int count = brush.count(0, 18);
  const double size = brush.value("bit", brush.box.width * 0.07);
  for (int i = 0; i < count; ++i) {
    const Point at = evenlySpacedPoint(brush.box.part(0.1, 0.22, 0.9, 0.92), i, count, random);
    const Color color = brush.color(brush.colorCount() > 1 ? i % 2 : 0, "onion");
    const double length = brush.is("round") ? size : size * 1.9;
    cairo_save(brush.ink);
    cairo_translate(brush.ink, at.x, at.y);
    cairo_rotate(brush.ink, random.between(0, std::numbers::pi));
    const Box bit{-length / 2, -size / 2, length, size};
    roundedBox(brush.ink, bit, size * 0.45);
    fillLit(brush.ink, color, 0.25);
    strokeEdge(brush.ink, color, size * 0.14);
    clearPath(brush.ink);
    cairo_restore(brush.ink);
  }
}

void drawNoodles(const Brush& brush) {
  const Color color = brush.color(0, "butter");
  Random random(brush.value("seed", 8));
  const int count = brush.count(0, 26);
  const double width = brush.value("width", brush.box.width * 0.045);
  for (int i = 0; i < count; ++i) {
    const Point at = randomPointIn(brush.box.part(0.18, 0.16, 0.82, 0.8), random);
    const double radius = brush.box.width * random.between(0.1, 0.24), flatness = 0.62;
    const double from = random.between(0, 360 * Degree), length = random.between(2.2, 4.4);
    const Color shade = mix(color, darker(color, 0.3), random.between(0, 0.5));
    // Each noodle gets its dark edge right before its color, so it stands out against those
    // already drawn. Painting all the edges first would merge the noodles.
    for (const auto& [tone, share] : {std::pair{darker(shade, 0.4), 1.5}, {shade, 1.0}}) {
      cairo_save(brush.ink);
      cairo_translate(brush.ink, at.x, at.y);
      cairo_scale(brush.ink, 1, flatness);
      cairo_new_sub_path(brush.ink);
      cairo_arc(brush.ink, 0, 0, radius, from, from + length);
      // Cairo keeps the path across a restore. Stroking after it means that the arc is flattened
      // but the pen isn't, so the line is equally wide all along.
      cairo_restore(brush.ink);
      strokePath(brush.ink, tone, width * share);
      clearPath(brush.ink);
    }
  }
}

void drawBall(const Brush& brush) {
  const Color color = brush.color(0, "golden");
  oval(brush.ink, brush.box);
  fillBall(brush.ink, color, brush.box);
  strokeEdge(brush.ink, color, brush.box.width * 0.03);
  clearPath(brush.ink);
  if (!brush.is("matte")) drawShine(brush.ink, brush.box.part(0.2, 0.12, 0.5, 0.34), 0.55);
}

void drawDisc(const Brush& brush) {
  const Color color = brush.color(0, "golden");
  const double thickness = brush.value("thick", brush.box.height * 0.16);
  // The face gives up the thickness at the bottom, and an oval of the same size moved down by it
  // becomes the side. At a height of 100, the face spans 0 to 84 and the side 16 to 100.
  const Box face{brush.box.x, brush.box.y, brush.box.width, brush.box.height - thickness};
  oval(brush.ink, face.moved(0, thickness));
  fillPlain(brush.ink, darker(color, 0.22));
  strokeEdge(brush.ink, color, brush.box.width * 0.02);
  clearPath(brush.ink);
  Random random(brush.value("seed", 2));
  unevenOval(brush.ink, face, 0.04, random, 12);
  fillLit(brush.ink, color, 0.25);
  strokeEdge(brush.ink, color, brush.box.width * 0.02);
  clearPath(brush.ink);
  const int spots = brush.count(0, 7);
  const Color spot = brush.colorCount() > 1 ? brush.color(1, "white") : darker(color, 0.3);
  for (int i = 0; i < spots; ++i) {
    const Point at = evenlySpacedPoint(face.part(0.14, 0.16, 0.86, 0.84), i, spots, random);
    const double size = brush.box.width * random.between(0.05, 0.12);
    oval(brush.ink, {at.x - size / 2, at.y - size * 0.3, size, size * 0.6});
    fillPlain(brush.ink, faded(spot, 0.75));
    clearPath(brush.ink);
  }
}

void drawBun(const Brush& brush) {
  const Color color = brush.color(0, "golden");
  const Box box = brush.box;
  moveTo(brush.ink, box.at(0, 0.8));
  // Curves stay short of their control points: the top of the bun peaks at 0.11 of the height, not
  // at -0.12, and its underside ends at 0.95.
  curveTo(brush.ink, box.at(0, -0.12), box.at(1, -0.12), box.at(1, 0.8));
  curveTo(brush.ink, box.at(1, 1), box.at(0, 1), box.at(0, 0.8));
  fillLit(brush.ink, color, 0.35);
  strokeEdge(brush.ink, color, box.width * 0.025);
  clearPath(brush.ink);
  drawShine(brush.ink, box.part(0.18, 0.12, 0.5, 0.36), 0.5);
}

void drawSpiral(const Brush& brush) {
  const Color color = brush.color(0, "orange");
  const double turns = brush.number(0, 3), width = brush.value("width", brush.box.width * 0.1);
  const Box box = brush.box.inset(width / 2);
  for (const auto& [shade, share] : {std::pair{darker(color, 0.45), 1.35}, {color, 1.0}, {lighter(color, 0.55), 0.3}}) {
    // The number of steps is fixed, so more turns mean fewer lines for each: three turns get about
    // 33 apiece.
    for (double progress = 0; progress <= 1; progress += 0.01) {
      const double angle = progress * turns * 2 * std::numbers::pi, radius = 0.12 + 0.88 * progress;
      lineTo(brush.ink, box.around(angle, radius));
    }
    strokePath(brush.ink, shade, width * share);
    clearPath(brush.ink);
  }
}
