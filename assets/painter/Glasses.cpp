/*
 * Paints vessels by stacking shapes from back to front. A whole glass is its back wall, then
 * straw, drink, ice and foam, then the front wall and its shine; the words `back`, `drink` and
 * `front` pick out one layer, so that other things can be put between them. One tapered outline
 * serves the glass, the edge of the drink and the foam, at different heights and insets. Jug,
 * bottle and jar are layered in the same way, and all four vessels also draw the elements nested
 * in them.
 */
#include <algorithm>
#include <tuple>

#include "Elements.h"
#include "Ink.h"

// Vessels for liquids, seen from the side: glasses, jugs, bottles and jars.

namespace {

void glassPath(cairo_t* ink, Box glass, double top, double inset) {
  const double lean = glass.width * 0.13, foot = std::min(6.0, glass.width * 0.12);
  // The walls lean inward by 13% of the width from rim to foot, and this finds the wall at the
  // height `top`. For a glass 100 wide and 200 high with an inset of 7, halfway down gives 7 + 6.5
  // = 13.5 from the left, and the right side mirrors it. A `top` above the rim works too and
  // continues the slope outward.
  const double left = glass.x + inset + lean * (top - glass.y) / glass.height, right = glass.right() - (left - glass.x);
  const double leftFoot = glass.x + lean + inset, rightFoot = glass.right() - lean - inset,
               bottom = glass.bottom() - inset * 0.6;
  cairo_new_sub_path(ink);
  cairo_move_to(ink, left, top);
  cairo_line_to(ink, leftFoot, bottom - foot);
  cairo_curve_to(ink, leftFoot, bottom + 1, rightFoot, bottom + 1, rightFoot, bottom - foot);
  cairo_line_to(ink, right, top);
  cairo_close_path(ink);
}

/// Draws the drink. Its colors blend into each other, with the first at the top.
void drawDrink(const Brush& brush, Box glass, double top) {
  // At least one layer, which avoids a division by zero and lets a drink with a level but no color
  // show as tea.
  const int layers = std::max(brush.colorCount(), 1);
  const double wall = glass.width * 0.07;
  const Box surface{glass.x + wall + 1, top - glass.width * 0.06, glass.width - 2 * wall - 2, glass.width * 0.12};
  cairo_save(brush.ink);
  glassPath(brush.ink, glass, top, wall);
  // Clipping uses up the path and holds until the restore, so the plain rectangles below get the
  // slanted walls and the round foot.
  cairo_clip(brush.ink);
  const double height = (glass.bottom() - top) / layers;
  for (int i = 0; i < layers; ++i) {
    // The extra 1 reaches into the next layer, so no gap shows between them.
    cairo_rectangle(brush.ink, glass.x, top + i * height, glass.width, height + 1);
    fillLit(brush.ink, brush.color(i, "tea"), layers > 1 ? 0.14 : 0.25);
    clearPath(brush.ink);
    if (i == 0) continue;
    cairo_rectangle(brush.ink, glass.x, top + i * height - 2, glass.width, 4);
    fillPlain(brush.ink, faded(mix(brush.color(i - 1, "tea"), brush.color(i, "tea"), 0.5), 0.8));
    clearPath(brush.ink);
  }
  cairo_restore(brush.ink);
  // The surface is centered on `top`, so its upper half would be cut off if the clip were still
  // active.
  oval(brush.ink, surface);
  fillPlain(brush.ink, lighter(brush.color(0, "tea"), 0.35));
  clearPath(brush.ink);
}

void drawIce(const Brush& brush, Box glass, double top) {
  const double side = glass.width * 0.3;
  // The centers, with x in glass widths and y in cube sides below the surface, and the turn in
  // radians. The second cube is just 0.1 sides down, so it pokes out of the drink, while the
  // third, at 1.15, is fully below the surface.
  for (const auto& [x, y, turn] : {std::tuple{0.3, 0.25, -0.3}, {0.64, 0.1, 0.25}, {0.5, 1.15, 0.5}}) {
    cairo_save(brush.ink);
    cairo_translate(brush.ink, glass.x + glass.width * x, top + side * y);
    cairo_rotate(brush.ink, turn);
    roundedBox(brush.ink, {-side / 2, -side / 2, side, side}, side * 0.2);
    fillPlain(brush.ink, {0.93, 0.98, 1, 0.62});
    strokePath(brush.ink, {1, 1, 1, 0.85}, 1.3);
    clearPath(brush.ink);
    cairo_restore(brush.ink);
  }
}

void drawFoam(const Brush& brush, Box glass, double top) {
  const Color color = colorNamed("cream");
  cairo_save(brush.ink);
  // The inset of 5% is smaller than the 7% of the drink, so the foam covers the drink right up to
  // its edges.
  glassPath(brush.ink, glass, glass.y - glass.width * 0.2, glass.width * 0.05);
  cairo_clip(brush.ink);
  cairo_rectangle(brush.ink, glass.x, glass.y + 1, glass.width, top - glass.y + glass.width * 0.1);
  fillLit(brush.ink, color, 0.12);
  clearPath(brush.ink);
  cairo_restore(brush.ink);
  // The outer bubbles come first and the bigger inner ones overlap them. They bulge over the rim,
  // so they are drawn without the clip.
  for (const auto& [x, size] : {std::pair{0.2, 0.3}, {0.8, 0.3}, {0.38, 0.36}, {0.64, 0.36}}) {
    const double side = glass.width * size;
    const Box bubble{glass.x + glass.width * x - side / 2, glass.y - side * 0.42, side, side * 0.8};
    oval(brush.ink, bubble);
    fillLit(brush.ink, color, 0.2);
    clearPath(brush.ink);
  }
}

/// Draws a swirl of cream from inside the rim up to the top of the box.
void drawWhippedCream(const Brush& brush, Box glass) {
  const double height = glass.y - brush.box.y + glass.width * 0.14;
  for (int i = 0; i < 4; ++i) {
    const double width = glass.width * (0.84 - i * 0.2), thickness = height * 0.52;
    // These numbers belong together: the rings are 0.52 of the height thick and rise by 0.16 each,
    // and 0.52 + 3 * 0.16 = 1 puts the fourth exactly at the top of the box. Another number of
    // rings needs other shares.
    const Box ring{glass.middleX() - width / 2, brush.box.y + height - thickness - i * height * 0.16, width, thickness};
    oval(brush.ink, ring);
    fillLit(brush.ink, colorNamed("white"), 0.16);
    strokePath(brush.ink, colorNamed("#d9c6a6"), 1);
    clearPath(brush.ink);
  }
}

void drawStraw(const Brush& brush, Box glass) {
  for (const auto& [color, width] : {std::pair{"white", 0.1}, {"red", 0.05}}) {
    cairo_move_to(brush.ink, glass.x + glass.width * 0.5, glass.bottom() - glass.height * 0.3);
    cairo_line_to(brush.ink, glass.x + glass.width * 0.74, brush.box.y + 2);
    strokePath(brush.ink, colorNamed(color), glass.width * width);
    clearPath(brush.ink);
  }
}

}  // namespace

void drawGlass(const Brush& brush) {
  const Box box = brush.box, glass = box.part(0, 0.13, 1, 1);
  const Box rim{glass.x + 1, glass.y - glass.width * 0.07, glass.width - 2, glass.width * 0.14};
  const bool whole = !brush.is("back") && !brush.is("front") && !brush.is("drink");
  // A recipe without a level gets 0.84 if it names a color, and an empty glass otherwise. In a
  // glass 200 high, 0.84 puts the top of the drink 168 above the bottom.
  const double full = brush.number(0, brush.colorCount() ? 0.84 : 0), top = glass.bottom() - glass.height * full;
  if (whole || brush.is("back")) {
    glassPath(brush.ink, glass, glass.y, 0);
    fillPlain(brush.ink, {0.9, 0.97, 1, 0.5});
    clearPath(brush.ink);
    oval(brush.ink, rim);
    fillPlain(brush.ink, {0.95, 0.99, 1, 0.7});
    strokePath(brush.ink, {1, 1, 1, 0.95}, glass.width * 0.04);
    clearPath(brush.ink);
  }
  // Comes before the drink, which then covers the lower part of the straw.
  if (whole && brush.is("straw")) drawStraw(brush, glass);
  if (full > 0 && !brush.is("back") && !brush.is("front")) {
    drawDrink(brush, glass, top);
    if (brush.is("ice")) drawIce(brush, glass, top);
    if (brush.is("foam")) drawFoam(brush, glass, top);
  }
  if (whole || brush.is("front")) {
    glassPath(brush.ink, glass, glass.y, 0);
    strokePath(brush.ink, {1, 1, 1, 0.8}, glass.width * 0.04);
    clearPath(brush.ink);
    drawShine(brush.ink, glass.part(0.19, 0.14, 0.3, 0.84), 0.7);
    drawShine(brush.ink, glass.part(0.72, 0.14, 0.77, 0.8), 0.4);
  }
  if (brush.is("whipped")) drawWhippedCream(brush, glass);
  drawFitted(brush.ink, brush.inside(), {100, 100}, {box.x, box.y, box.width, box.width * 0.75});
}

void drawJug(const Brush& brush) {
  const Color color = brush.color(0, "steel"), content = brush.color(1, "cream");
  const bool pours = brush.is("pour");
  const Box box = brush.box;
  const double width = std::min(box.width, box.height) * (pours ? 0.72 : 1), height = pours ? width : box.height;
  // The jug is laid out around the origin, so the rotation further down turns it about its own
  // middle.
  const Box jug{-width / 2, -height / 2, width, height}, mouth = jug.part(0.14, 0.05, 0.8, 0.27);
  const Point middle =
      pours ? Point{box.right() - width * 0.62, box.y + width * 0.62} : Point{box.middleX(), box.middleY()};
  if (pours) {
    // The stream falls straight down from the spout, as far as the recipe says.
    const double x = middle.x - width * 0.57, y = middle.y - width * 0.08;
    const double end = y + (box.bottom() - y) * brush.number(0, 1);
    if (end > y + 1) {
      cairo_move_to(brush.ink, x + width * 0.1, y - width * 0.02);
      cairo_curve_to(brush.ink, x, y, x, y + width * 0.06, x, end - 3);
      strokeEdge(brush.ink, content, width * 0.12);
      strokePath(brush.ink, content, width * 0.1);
      strokePath(brush.ink, lighter(content, 0.5), width * 0.025);
      clearPath(brush.ink);
    }
  }
  cairo_save(brush.ink);
  cairo_translate(brush.ink, middle.x, middle.y);
  if (pours) cairo_rotate(brush.ink, -0.85);
  cairo_new_sub_path(brush.ink);
  // Drawn before the belly, which hides both ends of the handle. Center, radius and half the edge
  // add up to 0.78 + 0.17 + 0.05 = 1, the right side of the jug.
  cairo_arc(brush.ink, jug.x + width * 0.78, jug.y + height * 0.5, width * 0.17, -1.5, 1.5);
  strokeEdge(brush.ink, color, width * 0.1);
  strokePath(brush.ink, color, width * 0.075);
  clearPath(brush.ink);
  // The belly, and the rim with its spout on the left.
  cairo_move_to(brush.ink, mouth.x, mouth.middleY());
  cairo_curve_to(brush.ink, jug.x + width * 0.16, jug.y + height * 0.42, jug.x + width * 0.06, jug.y + height * 0.5,
                 jug.x + width * 0.08, jug.y + height * 0.76);
  cairo_curve_to(brush.ink, jug.x + width * 0.1, jug.bottom() + height * 0.02, jug.x + width * 0.84,
                 jug.bottom() + height * 0.02, jug.x + width * 0.86, jug.y + height * 0.76);
  cairo_curve_to(brush.ink, jug.x + width * 0.88, jug.y + height * 0.5, jug.x + width * 0.78, jug.y + height * 0.42,
                 mouth.right(), mouth.middleY());
  cairo_close_path(brush.ink);
  fillLit(brush.ink, color, 0.28);
  strokeEdge(brush.ink, color, 1.2);
  clearPath(brush.ink);
  polygon(brush.ink, {{mouth.x + mouth.width * 0.2, mouth.y + 1},
                      {jug.x, mouth.y + mouth.height * 0.3},
                      {mouth.x + mouth.width * 0.2, mouth.bottom() - 1}});
  fillLit(brush.ink, lighter(color, 0.2));
  strokePath(brush.ink, lighter(color, 0.2), 2);
  clearPath(brush.ink);
  // Covers the straight line that closes the belly, and joins the spout to the rim.
  oval(brush.ink, mouth);
  fillLit(brush.ink, lighter(color, 0.3));
  strokeEdge(brush.ink, color, 1);
  clearPath(brush.ink);
  oval(brush.ink, mouth.part(0.07, 0.12, 0.93, 0.9));
  fillLit(brush.ink, content, 0.15);
  strokeEdge(brush.ink, content, 1);
  clearPath(brush.ink);
  drawShine(brush.ink, jug.part(0.18, 0.42, 0.28, 0.82), 0.6);
  // Still inside the rotation, so the picture on the belly tilts with the jug.
  drawFitted(brush.ink, brush.inside(), {100, 100}, jug.part(0.24, 0.42, 0.7, 0.88));
  cairo_restore(brush.ink);
}

void drawBottle(const Brush& brush) {
  const Color content = brush.color(0, "red"), cap = brush.color(1, "white");
  const Box box = brush.box;
  const double shoulder = box.y + box.height * 0.42, neck = box.width * 0.17, x = box.middleX();
  drawSlab(brush.ink, {x - neck * 0.45, box.y, neck * 0.9, box.height * 0.16}, cap, 3, 0.3);
  const auto outline = [&] {
    cairo_new_sub_path(brush.ink);
    cairo_move_to(brush.ink, x - neck, box.y + box.height * 0.2);
    cairo_curve_to(brush.ink, x - neck, box.y + box.height * 0.32, box.x, box.y + box.height * 0.3, box.x, shoulder);
    cairo_line_to(brush.ink, box.x, box.bottom() - 6);
    cairo_curve_to(brush.ink, box.x, box.bottom() + 1, box.right(), box.bottom() + 1, box.right(), box.bottom() - 6);
    cairo_line_to(brush.ink, box.right(), shoulder);
    cairo_curve_to(brush.ink, box.right(), box.y + box.height * 0.3, x + neck, box.y + box.height * 0.32, x + neck,
                   box.y + box.height * 0.2);
    cairo_close_path(brush.ink);
  };
  outline();
  fillLit(brush.ink, content, 0.3);
  strokeEdge(brush.ink, content, 1.2);
  clearPath(brush.ink);
  // This collar spans 0.13 to 0.23 of the height. It lies over the lower end of the nozzle at 0.16
  // and the top of the neck at 0.2, so neither join shows.
  drawSlab(brush.ink, {x - neck * 1.3, box.y + box.height * 0.13, neck * 2.6, box.height * 0.1}, cap, 3, 0.25);
  const Box label = box.part(0, 0.54, 1, 0.84);
  drawSlab(brush.ink, label, colorNamed("cream"), 1, 0.1);
  drawFitted(brush.ink, brush.inside(), {100, 100}, label.part(0.05, 0.04, 0.95, 0.96));
  drawShine(brush.ink, box.part(0.12, 0.36, 0.25, 0.94), 0.6);
}

void drawJar(const Brush& brush) {
  const Color content = brush.color(0, "honey"), lid = brush.color(1, "red");
  const Box box = brush.box;
  const Box body = box.part(0.04, 0.2, 0.96, 1);
  roundedBox(brush.ink, body, box.width * 0.2);
  fillLit(brush.ink, content, 0.25);
  clearPath(brush.ink);
  roundedBox(brush.ink, body, box.width * 0.2);
  strokePath(brush.ink, {1, 1, 1, 0.6}, box.width * 0.05);
  clearPath(brush.ink);
  roundedBox(brush.ink, box.part(0.12, 0.02, 0.88, 0.25), box.width * 0.07);
  fillLit(brush.ink, lid, 0.35);
  clearPath(brush.ink);
  // The label appears only if there is something to put on it.
  if (!brush.inside().empty()) {
    roundedBox(brush.ink, body.part(0.14, 0.26, 0.86, 0.82), 5);
    fillLit(brush.ink, colorNamed("cream"), 0.1);
    clearPath(brush.ink);
    drawFitted(brush.ink, brush.inside(), {100, 100}, body.part(0.2, 0.28, 0.8, 0.8));
  }
  drawShine(brush.ink, body.part(0.08, 0.1, 0.18, 0.8), 0.6);
}
