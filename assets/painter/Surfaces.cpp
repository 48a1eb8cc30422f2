/*
 * Paints flat surfaces in two ways. Tiles, bricks and planks each describe one piece and leave the
 * repeating to cover, which clips to the box and paints the joints as a dark ground beneath the
 * pieces. The counter and the mat send their corners through onCounter, whose vanishing point is
 * fixed and not relative to a box, so they match only when both are painted in the same
 * coordinates.
 */
#include "Elements.h"
#include "Ink.h"

// Walls, floors and counters. Most repeat one piece over the whole box, each in a slightly different shade.

namespace {

// width and height are the distance from one piece to the next; the painted piece is smaller by
// gap.
struct Piece {
  double width, height, gap, shift;  // shift: offset of every second row, as a fraction of the width
  double round;
};

void cover(const Brush& brush, Piece piece, Color color, double variation) {
  const Box box = brush.box;
  Random random(brush.value("seed", 9));
  cairo_save(brush.ink);
  cairo_rectangle(brush.ink, box.x, box.y, box.width, box.height);
  cairo_clip(brush.ink);
  setColor(brush.ink, darker(color, 0.22));
  cairo_paint(brush.ink);
  int row = 0;
  // Width and height of a piece are the steps of these loops, so both must be above zero.
  for (double y = box.y; y < box.bottom(); y += piece.height, ++row) {
    // Odd rows start outside the box, so the shift leaves no hole at the left: a brick 56 wide
    // starts 28 before it.
    for (double x = box.x - (row % 2) * piece.shift * piece.width; x < box.right(); x += piece.width) {
      const Color shade = mix(color, darker(color, 0.2), random.between(0, variation));
      roundedBox(brush.ink, {x, y, piece.width - piece.gap, piece.height - piece.gap}, piece.round);
      fillLit(brush.ink, shade, 0.08);
      clearPath(brush.ink);
    }
  }
  cairo_restore(brush.ink);
}

/// Moves a point of the counter to another `y` along its line of perspective. All such lines run away from the cook and
/// meet far behind the counter, like the rows of plates and pans in every kitchen.
Point onCounter(Point from, double y) {
  // The point (860, 263) moved to y = 513 is 750 instead of 500 below the vanishing point, so its
  // distance to the side grows from 200 to 300 and x becomes 960. from.y must not be -237, which
  // would divide by zero.
  constexpr Point VanishingPoint{660, -237};
  return {VanishingPoint.x + (from.x - VanishingPoint.x) * (y - VanishingPoint.y) / (from.y - VanishingPoint.y), y};
}

}  // namespace

void drawTiles(const Brush& brush) {
  const double size = brush.number(0, 40);
  cover(brush, {size, size, 2, 0, 3}, brush.color(0, "cream"), 0.35);
}

void drawBricks(const Brush& brush) {
  const double size = brush.number(0, 56);
  cover(brush, {size, size * 0.44, 3, 0.5, 3}, brush.color(0, "brick"), 0.8);
}

void drawPlanks(const Brush& brush) {
  const double size = brush.number(0, 44);
  const bool upright = brush.is("upright");
  // Upright planks are twice as high as the box, so row 0 covers it, the loop ends there and the
  // shift has no effect.
  cover(brush, {upright ? size : size * 7, upright ? brush.box.height * 2 : size, 2.5, 0.4, 2}, brush.color(0, "wood"),
        0.7);
}

void drawCounter(const Brush& brush) {
  const Color top = brush.color(0, "wood"), rim = brush.color(1, "darkwood");
  const Box box = brush.box;
  const int boards = brush.count(0, 18);
  const auto at = [&](double across, double down) {
    return onCounter({box.x + across * box.width, box.y}, box.y + down * box.height);
  };
  Random random(brush.value("seed", 9));
  for (int i = 0; i < boards; ++i) {
    const double left = static_cast<double>(i) / boards, right = static_cast<double>(i + 1) / boards;
    polygon(brush.ink, {at(left, 0), at(right, 0), at(right, 1), at(left, 1)});
    fillLit(brush.ink, mix(top, darker(top, 0.2), random.between(0, 0.5)), -0.12);
    strokePath(brush.ink, darker(top, 0.28), 1.6);
    clearPath(brush.ink);
    for (int grain = 0; grain < 3; ++grain) {
      const double across = random.between(left, right), down = random.between(0, 0.8);
      const Point from = at(across, down), to = at(across, down + random.between(0.08, 0.3));
      cairo_move_to(brush.ink, from.x, from.y);
      cairo_line_to(brush.ink, to.x, to.y);
      strokePath(brush.ink, faded(darker(top, 0.3), 0.35), 1.6);
      clearPath(brush.ink);
    }
  }
  const double edge = box.height * 0.03;
  roundedBox(brush.ink, {box.x - 8, box.y + edge * 0.5, box.width + 16, edge}, 3);
  fillPlain(brush.ink, faded(darker(top, 0.6), 0.3));
  clearPath(brush.ink);
  drawSlab(brush.ink, {box.x - 8, box.y, box.width + 16, edge}, rim, 4, 0.3);
}

void drawMat(const Brush& brush) {
  const Color border = brush.color(0, "red"), middle = brush.color(1, "cream");
  const auto face = [&brush](Box box) {
    // The box's width holds at its middle height. With that 500 below the vanishing point and a
    // box 100 high, the far side is 0.9 and the near side 1.1 times as wide.
    const double y = box.middleY();
    polygon(brush.ink, {onCounter({box.x, y}, box.y), onCounter({box.right(), y}, box.y),
                        onCounter({box.right(), y}, box.bottom()), onCounter({box.x, y}, box.bottom())});
  };
  face(brush.box.moved(0, brush.value("thick", 2)));
  fillPlain(brush.ink, darker(border, 0.4));
  strokePath(brush.ink, darker(border, 0.4), 2);
  clearPath(brush.ink);
  face(brush.box);
  fillLit(brush.ink, border, 0.1);
  strokePath(brush.ink, border, 2);
  clearPath(brush.ink);
  const Box inner = brush.box.inset(brush.value("width", 8));
  cairo_save(brush.ink);
  face(inner);
  fillLit(brush.ink, middle, -0.06);
  strokeEdge(brush.ink, middle, 1.2);
  // The path of the inner face is still there after the fill and edge. The clip uses it up and
  // keeps the contents and bars inside until the restore.
  cairo_clip(brush.ink);
  drawElements(brush.ink, brush.inside(), inner);
  const int bars = brush.count(0, 0);
  for (int i = 1; i <= bars; ++i) {
    const double x = inner.x + inner.width * i / (bars + 1);
    const Point far = onCounter({x, inner.middleY()}, inner.y), near = onCounter({x, inner.middleY()}, inner.bottom());
    cairo_move_to(brush.ink, far.x, far.y);
    cairo_line_to(brush.ink, near.x, near.y);
    strokePath(brush.ink, colorNamed("black"), 5);
    strokePath(brush.ink, colorNamed("gray"), 2.2);
    clearPath(brush.ink);
  }
  cairo_restore(brush.ink);
}
