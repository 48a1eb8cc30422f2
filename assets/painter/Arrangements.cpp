/*
 * Repeats the elements that a recipe has in braces, as a heap, rows, a stack or a ring within the
 * brush's box. Each arrangement takes its counts from the recipe's plain numbers and computes a
 * box for each copy, and `drawFitted` scales the contents into it. All but the stack go through
 * `drawCopy`, which can also turn a copy. Copies overlap in drawing order, so the loops decide
 * which one is in front.
 */
#include <algorithm>
#include <cmath>
#include <vector>

#include "Elements.h"
#include "Ink.h"

namespace {

/// Draws one copy of what the recipe has in braces.
void drawCopy(const Brush& brush, Box box, double degrees) {
  // Moving the origin to the middle of the box makes the copy turn around its own center.
  // Restoring keeps the turn from adding up over the copies.
  cairo_save(brush.ink);
  cairo_translate(brush.ink, box.middleX(), box.middleY());
  cairo_rotate(brush.ink, degrees * Degree);
  drawFitted(brush.ink, brush.inside(), {100, 100}, {-box.width / 2, -box.height / 2, box.width, box.height});
  cairo_restore(brush.ink);
}

}  // namespace

void drawHeap(const Brush& brush) {
  Random random(brush.value("seed", 4));
  const int count = brush.count(0, 9);
  const double size = brush.value("each", brush.box.width * 1.3 / std::sqrt(count + 2.0));
  const double turn = brush.value("tumble", 25);
  // Spread the copies evenly over an oval and draw them from back to front, lifted in the middle like a pile.
  std::vector<Point> spots;
  for (int i = 0; i < count; ++i) {
    // The square root gives each copy the same share of the area, where a plain fraction would
    // crowd the middle. For 9 copies, the radius runs from 0.24 to 0.97.
    const double angle = i * GoldenAngle, radius = std::sqrt((i + 0.5) / count);
    spots.push_back({std::cos(angle) * radius, std::sin(angle) * radius});
  }
  std::ranges::sort(spots, {}, &Point::y);
  // The spans leave out the size of a copy, so that the outermost ones still end at the sides of
  // the box. In a box too flat for that, the vertical span becomes 0 instead of negative.
  const double spanX = (brush.box.width - size) / 2, spanY = std::max(0.0, brush.box.height - size * 0.8) / 2;
  for (const Point spot : spots) {
    const double lift = (1 - spot.x * spot.x) * brush.value("high", 0.12) * brush.box.height;
    const double x = brush.box.middleX() + spot.x * spanX, y = brush.box.middleY() + spot.y * spanY - lift;
    drawCopy(brush, {x - size / 2, y - size / 2, size, size}, random.between(-turn, turn));
  }
}

void drawRows(const Brush& brush) {
  const int across = brush.count(0, 3), down = brush.count(1, 2);
  const double width = brush.box.width / across, height = brush.box.height / down;
  // In a box of 300 by 100 with 3 by 2 copies, cells are 100 by 50, so the height limits the size
  // to 75 * 1.04 = 78.
  const double size = brush.value("each", std::min(width, height * 1.5) * 1.04);
  for (int row = 0; row < down; ++row) {
    for (int column = 0; column < across; ++column) {
      const double x = brush.box.x + (column + 0.5) * width, y = brush.box.y + (row + 0.5) * height;
      drawCopy(brush, {x - size / 2, y - size / 2, size, size}, 0);
    }
  }
}

void drawStack(const Brush& brush) {
  const int count = brush.count(0, 4);
  const double step = brush.value("step", brush.box.height * 0.5 / count);
  // What the steps leave is the height of one copy, so the stack fills the box exactly: with 4
  // copies in a height of 80, steps of 10 leave 50.
  const double height = brush.box.height - step * (count - 1);
  Random random(brush.value("seed", 6));
  for (int i = 0; i < count; ++i) {
    const double shift = random.between(-1, 1) * brush.box.width * 0.02;
    drawFitted(brush.ink, brush.inside(), {100, 100 * height / brush.box.width},
               {brush.box.x + shift, brush.box.bottom() - height - i * step, brush.box.width, height});
  }
}

void drawAround(const Brush& brush) {
  const int count = brush.count(0, 8);
  const double size = brush.value("each", brush.box.width * 2.2 / count);
  for (int i = 0; i < count; ++i) {
    // Sine for x and negative cosine for y start the ring at the top and run clockwise. Unless
    // "upright" is set, each copy turns by the same angle, so its top points outward.
    const double angle = 360 * Degree * i / count, radiusX = (brush.box.width - size) / 2,
                 radiusY = (brush.box.height - size) / 2;
    const double x = brush.box.middleX() + std::sin(angle) * radiusX,
                 y = brush.box.middleY() - std::cos(angle) * radiusY;
    drawCopy(brush, {x - size / 2, y - size / 2, size, size}, brush.is("upright") ? 0 : angle / Degree);
  }
}
