#include <algorithm>
#include <cmath>

#include "Elements.h"
#include "Ink.h"

// Walls, floors and counters: one piece repeated over the whole box, each a little different in shade.

namespace {

struct Piece {
  double width, height, gap, shift;  // shift: how far every second row is moved, in pieces
  double round;
};

void cover(const Brush& brush, Piece piece, Colour colour, double variety) {
  const Box box = brush.box;
  Scatter scatter(brush.value("seed", 9));
  cairo_save(brush.ink);
  cairo_rectangle(brush.ink, box.x, box.y, box.width, box.height);
  cairo_clip(brush.ink);
  setColour(brush.ink, darker(colour, 0.22));
  cairo_paint(brush.ink);
  int row = 0;
  for (double y = box.y; y < box.bottom(); y += piece.height, ++row) {
    for (double x = box.x - (row % 2) * piece.shift * piece.width; x < box.right(); x += piece.width) {
      const Colour shade = mix(colour, darker(colour, 0.2), scatter.between(0, variety));
      rounded(brush.ink, {x, y, piece.width - piece.gap, piece.height - piece.gap}, piece.round);
      lit(brush.ink, shade, 0.08);
      done(brush.ink);
    }
  }
  cairo_restore(brush.ink);
}

}  // namespace

void drawTiles(const Brush& brush) {
  const double size = brush.number(0, 40);
  cover(brush, {size, size, 2, 0, 3}, brush.colour(0, "cream"), 0.35);
}

void drawBricks(const Brush& brush) {
  const double size = brush.number(0, 56);
  cover(brush, {size, size * 0.44, 3, 0.5, 3}, brush.colour(0, "brick"), 0.8);
}

void drawPlanks(const Brush& brush) {
  const double size = brush.number(0, 44);
  const bool upright = brush.is("upright");
  cover(brush, {upright ? size : size * 7, upright ? brush.box.height * 2 : size, 2.5, 0.4, 2}, brush.colour(0, "wood"), 0.7);
}

void drawCounter(const Brush& brush) {
  const Colour front = brush.colour(0, "wood"), top = brush.colour(1, "palewood");
  const Box box = brush.box;
  const double deep = brush.number(0, box.height * 0.55), edge = 14;
  // The top is seen from above, so it gets lighter to the front; the front stands in its shadow.
  cairo_rectangle(brush.ink, box.x, box.y, box.width, deep);
  lit(brush.ink, top, -0.14);
  done(brush.ink);
  rounded(brush.ink, {box.x - 8, box.y + deep - edge * 0.4, box.width + 16, edge}, 5);
  lit(brush.ink, lighter(top, 0.25), 0.3);
  done(brush.ink);
  const Box face{box.x, box.y + deep + edge * 0.6, box.width, box.height - deep - edge * 0.6};
  cairo_save(brush.ink);
  cairo_rectangle(brush.ink, face.x, face.y, face.width, face.height);
  cairo_clip(brush.ink);
  Element planks{.name = "planks"};
  planks.words = {brush.colours() ? brush.element.words[0] : "wood", "upright"};
  planks.numbers = {brush.value("board", 66)};
  drawPlanks({brush.ink, planks, face});
  cairo_rectangle(brush.ink, face.x, face.y, face.width, 12);
  plain(brush.ink, faded(darker(front, 0.6), 0.35));
  done(brush.ink);
  cairo_restore(brush.ink);
  drawElements(brush.ink, brush.inside(), box);
}
