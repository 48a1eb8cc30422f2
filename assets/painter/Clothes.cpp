/*
 * Paints clothes on the front of a figure, in the colors of its `Look`. All shapes share the
 * figure's coordinates, with x = 0 down the middle and y growing downwards, and the neckline
 * starts near y = 138. Each outfit builds on the helpers for neck, shirt, flaps, beads and bow
 * tie, and its order of calls is its layering: what is drawn later lies on top.
 */
#include "Clothes.h"

#include "Ink.h"
#include "Part.h"

namespace {

/// Draws the skin of the neck and neckline, down to a point on the chest.
void drawNeck(cairo_t* ink, const Look& look, double width, double depth) {
  // For a width of 17 and a depth of 18, the sides pass through 12.75 at y = 148.8 and the lowest
  // point is at 156.
  const double x = width * 0.75, y = 138 + depth * 0.6;
  smoothCurve(ink, {{-width, 138}, {width, 138}, {x, y}, {0, 138 + depth}, {-x, y}});
  fillPart(ink, look.skin);
}

/// Draws the shirt that shows between the open sides of a jacket.
void drawShirt(cairo_t* ink, const Look& look, double width, double depth) {
  // The tip is at 130 + `depth`. Outfits start their front seam or put a button there, so a new
  // depth means moving those too.
  polygon(ink, {{-width, 130}, {width, 130}, {0, 130 + depth}});
  fillPart(ink, look.shirt);
}

/// Draws the lapels or a collar, given the outline of the right half.
void drawFlaps(cairo_t* ink, Color color, const std::vector<Point>& right) {
  // Only the right half is given, with positive x; the left one is its mirror image.
  onBothSides(ink, [&](int) {
    polygon(ink, right);
    fillPart(ink, color);
  });
}

/// Draws buttons, beads or pearls.
void drawBeads(cairo_t* ink, Color color, double size, const std::vector<Point>& places) {
  for (const Point place : places) {
    oval(ink, {place.x - size / 2, place.y - size / 2, size, size});
    fillPart(ink, color, 1.4);
  }
}

// `drawBow` takes no position, so the origin is moved to the knot and put back afterwards.
void drawBowTie(cairo_t* ink, const Look& look, double y, double size) {
  cairo_save(ink);
  cairo_translate(ink, 0, y);
  drawBow(ink, look.extra, size);
  cairo_restore(ink);
}

}  // namespace

void openJacket(cairo_t* ink, const Look& look) {
  polygon(ink, {{-20, 130}, {20, 130}, {22, 265}, {-22, 265}});
  fillPart(ink, look.shirt);
  drawNeck(ink, look, 17, 18);
  drawFlaps(ink, darker(look.top, 0.12), {{14, 136}, {34, 140}, {30, 166}, {17, 182}});
  onBothSides(ink, [&](int) { drawStroke(ink, look.extra, {9, 164}, {10, 190}, 3); });
}

void dottedBlouse(cairo_t* ink, const Look& look) {
  for (int dot = 0; dot < 24; ++dot) {
    // Five dots make a row and odd rows shift by 10. Dot 7 is in row 1, column 2, so its center is
    // at x = 10, y = 178. The last row has only four.
    const int row = dot / 5;
    oval(ink, {dot % 5 * 20 - 42.6 + row % 2 * 10, 157.4 + row * 18, 5.2, 5.2});
  }
  // All dots form one path and are filled at once. The neck is drawn after them and covers those
  // in the neckline.
  fillPlain(ink, faded(look.shirt, 0.75));
  clearPath(ink);
  drawNeck(ink, look, 30, 34);
  drawBeads(ink, look.extra, 6.8, {{-16, 156}, {-8, 163.5}, {0, 166}, {8, 163.5}, {16, 156}});
}

void cardigan(cairo_t* ink, const Look& look) {
  drawShirt(ink, look, 30, 84);
  // The seam starts 2 above the shirt's tip at 214, so that the two join.
  drawStroke(ink, outlineColor(look.top), {0, 212}, {0, 265}, 2.4);
  drawFlaps(ink, look.shirt, {{2, 152}, {14, 138}, {30, 146}, {18, 164}});
  drawBowTie(ink, look, 160, 14);
  drawBeads(ink, look.extra, 6.4, {{7, 222}, {7, 240}});
}

// Here the colors swap roles: `look.shirt` paints the bib and skirt, and `look.top` the pieces
// beside the bib and the collar.
void pinafore(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    polygon(ink, {{29, 130}, {44, 130}, {60, 186}, {31, 186}});
    fillPart(ink, look.top);
  });
  polygon(ink, {{-60, 186}, {-31, 186}, {-30, 120}, {30, 120}, {31, 186}, {60, 186}, {60, 280}, {-60, 280}});
  fillPart(ink, look.shirt);
  drawNeck(ink, look, 15, 16);
  onBothSides(ink, [&](int) {
    smoothCurve(ink, {{1, 157}, {12, 142}, {30, 144}, {31, 162}, {16, 170}});
    fillPart(ink, look.top);
  });
  drawBowTie(ink, look, 166, 15);
  drawBeads(ink, colorNamed("gold"), 6.4, {{-30, 192}, {30, 192}});
}

void suitAndTie(cairo_t* ink, const Look& look) {
  drawShirt(ink, look, 26, 92);
  polygon(ink, {{-7, 160}, {7, 160}, {10, 200}, {0, 216}, {-10, 200}});
  {
    // The braces end `tie` after its stripes, before the outline of the knot is traced.
    Part tie(ink, look.extra);
    for (const double y : {176.0, 190.0, 204.0}) drawStroke(ink, {1, 1, 1, 0.45}, {-12, y + 6}, {12, y - 6}, 3);
  }
  polygon(ink, {{-8, 152}, {8, 152}, {6, 164}, {-6, 164}});
  fillPart(ink, look.extra);
  drawFlaps(ink, look.shirt, {{1, 155}, {15, 138}, {24, 146}, {13, 166}});
  // The lapels meet at 222, right at the shirt's tip (130 + 92), and hide its slanted sides. The
  // button sits just below.
  drawFlaps(ink, lighter(look.top, 0.12), {{20, 138}, {36, 146}, {38, 168}, {30, 172}, {33, 180}, {0, 222}});
  drawBeads(ink, look.extra, 6.4, {{0, 234}});
}

void shawl(cairo_t* ink, const Look& look) {
  drawShirt(ink, look, 30, 70);
  drawNeck(ink, look, 17, 18);
  drawBeads(ink, colorNamed("white"), 8, {{-19, 151}, {-12.5, 158}, {-4.5, 162}, {4.5, 162}, {12.5, 158}, {19, 151}});
  drawStroke(ink, outlineColor(look.top), {0, 198}, {14, 265}, 2.4);
  // This bead spans 190 to 204 and covers the spot where the shirt's tip at 200 meets the seam.
  drawBeads(ink, look.extra, 14, {{0, 197}});
}

void chefJacket(cairo_t* ink, const Look& look) {
  // The seam is left of the middle, and the two columns of buttons are centered on x = 5, as the
  // front overlaps to one side. The neckerchief, drawn later, hides the seam's upper end.
  drawStroke(ink, faded(outlineColor(look.top), 0.7), {-16, 160}, {-14, 265}, 2.4);
  drawBeads(ink, look.extra, 6.4, {{-5, 186}, {15, 186}, {-5, 206}, {15, 206}, {-5, 226}, {15, 226}});
  smoothCurve(ink, {{-34, 142}, {34, 142}, {26, 160}, {0, 168}, {-26, 160}});
  fillPart(ink, look.extra);
  drawBowTie(ink, look, 166, 11);
}
