/*
 * Paints each vessel from back to front, with food and liquid between its far and near parts or on
 * top of it. The first color is the vessel's own; a second one, where colorCount finds it, is a
 * band or a filling. Bowl, pot and basket share vesselPath for their outline and drawContents for
 * what is in them; plate, pan and tray are built from flat faces and call drawFood themselves.
 * Food boxes with a negative upper fraction let food stand higher than the vessel.
 */
#include <algorithm>

#include "Elements.h"
#include "Ink.h"

// Vessels, seen from the front and slightly above. The modifiers "back" and "front" draw only that half of a bowl, so
// that other things can be placed between the two.

namespace {

// Without a modifier both are true and the whole bowl is drawn; "front" turns off the back and
// "back" the front.
bool hasBack(const Brush& brush) { return !brush.is("front"); }
bool hasFront(const Brush& brush) { return !brush.is("back"); }

// Works on the path that is already traced and clears it at the end, so a caller that needs the
// path for more has to stroke or clip before this. An edge of 0 leaves the edge out.
void paintPath(cairo_t* ink, Color color, double edge, double depth = 0.2) {
  fillLit(ink, color, depth);
  if (edge > 0) strokeEdge(ink, color, edge);
  clearPath(ink);
}

/// Traces the outside of a round vessel, from the middle of its opening down to its foot.
void vesselPath(cairo_t* ink, Box mouth, double bottom, double foot, double roundness) {
  // foot is a share of the mouth's width: a mouth from 0 to 100 with 0.36 gets a foot from 32 to
  // 68. roundness says how far down the control points next to the rim lie, so values near 1 give
  // steep, full sides.
  const double middle = mouth.middleY(), half = mouth.width / 2, x = mouth.middleX();
  cairo_move_to(ink, mouth.x, middle);
  cairo_curve_to(ink, mouth.x + half * 0.02, middle + (bottom - middle) * roundness, x - half * foot - half * 0.2,
                 bottom, x - half * foot, bottom);
  cairo_line_to(ink, x + half * foot, bottom);
  cairo_curve_to(ink, x + half * foot + half * 0.2, bottom, mouth.right() - half * 0.02,
                 middle + (bottom - middle) * roundness, mouth.right(), middle);
  // Returns along the near half of the opening. The curve's lowest point is 0.75 * 0.66 = 0.495 of
  // the mouth's height below its middle, almost exactly on the oval's lower edge.
  cairo_curve_to(ink, mouth.right(), mouth.bottom() + mouth.height * 0.16, mouth.x,
                 mouth.bottom() + mouth.height * 0.16, mouth.x, middle);
  cairo_close_path(ink);
}

/// Draws the contents of a vessel: liquid, if the recipe gives a second color, and on it what the recipe has in braces.
void drawContents(const Brush& brush, Box mouth, Color vessel, const char* content) {
  const bool full = brush.colorCount() > 1;
  oval(brush.ink, mouth);
  paintPath(brush.ink, full ? brush.color(1, content) : darker(vessel, 0.32), 0, full ? 0.18 : -0.1);
  if (full) drawShine(brush.ink, mouth.part(0.14, 0.16, 0.42, 0.4), 0.45);
  // Food may rise above the rim, up to the top of the box.
  const double bottom = mouth.bottom() - mouth.height * 0.06;
  drawFood(brush, {mouth.x + mouth.width * 0.04, brush.box.y, mouth.width * 0.92, bottom - brush.box.y});
}

}  // namespace

void drawPlate(const Brush& brush) {
  const Color color = brush.color(0, "white"), band = brush.color(1, "sky");
  const Box box = brush.box;
  const double thickness = box.height * 0.1;
  const Box top{box.x, box.y, box.width, box.height - thickness};
  oval(brush.ink, top.moved(0, thickness));
  paintPath(brush.ink, darker(color, 0.25), 0);
  oval(brush.ink, top);
  paintPath(brush.ink, color, 0, 0.1);
  oval(brush.ink, top.part(0.05, 0.05, 0.95, 0.95));
  strokePath(brush.ink, brush.colorCount() > 1 ? band : darker(color, 0.18), box.height * 0.035);
  clearPath(brush.ink);
  oval(brush.ink, top.part(0.14, 0.14, 0.86, 0.86));
  paintPath(brush.ink, darker(color, 0.07), 0, -0.12);
  drawFood(brush, top.part(0.03, -0.4, 0.97, 0.9));
}

void drawBowl(const Brush& brush) {
  const Color color = brush.color(0, "white");
  const Box box = brush.box;
  // The opening is 0.34 times as high as the bowl is wide, but at most 0.44 of its height: 100 by
  // 100 gives 34, and 100 by 60 gives 26.4 instead of 34.
  const Box mouth = box.part(0, 0.2, 1, 0.2 + std::min(0.44, 0.34 * box.width / box.height));
  const double wall = box.width * 0.045;
  if (hasBack(brush)) {
    oval(brush.ink, mouth);
    paintPath(brush.ink, color, 0);
    drawContents(brush, mouth.inset(wall), color, "ketchup");
  }
  if (!hasFront(brush)) return;
  // The front wall starts at the lower half of the rim, so that the food is behind it.
  cairo_save(brush.ink);
  // Under the even-odd rule, rectangle and oval together leave the rectangle without the oval,
  // whose lower edge is the mouth's bottom less the wall. The front wall is painted only there and
  // can't cover the food seen through the opening. The winding rule is set again for the fills
  // that follow.
  cairo_rectangle(brush.ink, box.x - 5, box.y - 5, box.width + 10, box.height + 10);
  oval(brush.ink, {mouth.x + wall, mouth.y - mouth.height * 0.5, mouth.width - 2 * wall, mouth.height * 1.5 - wall});
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_EVEN_ODD);
  cairo_clip(brush.ink);
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_WINDING);
  vesselPath(brush.ink, mouth, box.bottom(), 0.36, 0.8);
  paintPath(brush.ink, color, 0, 0.24);
  cairo_restore(brush.ink);
  drawShine(brush.ink, box.part(0.12, 0.56, 0.24, 0.8), 0.5);
}

void drawPan(const Brush& brush) {
  const Color color = brush.color(0, "iron");
  const Box box = brush.box;
  const double handle = brush.is("left") || brush.is("right") ? box.width * 0.26 : 0;
  const double ear = brush.is("ears") ? box.width * 0.07 : 0, frontHandle = brush.is("toward") ? box.height * 0.32 : 0;
  // Handles and ears are taken out of the box, so the body shrinks: with "left" and a width of
  // 200, the handle gets 52 and the body starts there, 148 wide.
  const Box body{box.x + (brush.is("left") ? handle : 0) + ear, box.y, box.width - handle - 2 * ear,
                 box.height - frontHandle};
  if (ear > 0) {
    for (const double x : {body.x, body.right()}) {
      oval(brush.ink, {x - ear * 0.8, body.y + body.height * 0.3, ear * 1.6, body.height * 0.24});
      strokeEdge(brush.ink, color, ear * 0.6);
      strokePath(brush.ink, lighter(color, 0.15), ear * 0.4);
      clearPath(brush.ink);
    }
  }
  if (handle > 0) {
    const double x = brush.is("left") ? box.x : body.right() - body.width * 0.06;
    roundedBox(brush.ink, {x, body.y + body.height * 0.36, handle + body.width * 0.06, body.height * 0.16}, 20);
    paintPath(brush.ink, colorNamed("darkwood"), 1);
  }
  const double depth = body.height * 0.2;
  const Box top{body.x, body.y, body.width, body.height - depth};
  oval(brush.ink, top.moved(0, depth));
  paintPath(brush.ink, darker(color, 0.4), 0);
  if (frontHandle > 0) {
    const double from = top.bottom() + depth * 0.3, halfWidth = body.width * 0.055, x = body.middleX();
    polygon(brush.ink, {{x - halfWidth, from},
                        {x + halfWidth, from},
                        {x + halfWidth * 1.5, box.bottom() - 3},
                        {x - halfWidth * 1.5, box.bottom() - 3}});
    strokePath(brush.ink, colorNamed("darkwood"), 5);
    paintPath(brush.ink, colorNamed("darkwood"), 0, 0.3);
  }
  oval(brush.ink, top);
  paintPath(brush.ink, lighter(color, 0.22), 0);
  oval(brush.ink, top.part(0.045, 0.05, 0.955, 0.95));
  paintPath(brush.ink, darker(color, 0.3), 0, -0.15);
  if (brush.colorCount() > 1) {
    oval(brush.ink, top.part(0.08, 0.12, 0.92, 0.94));
    paintPath(brush.ink, brush.color(1, "honey"), 0, 0.3);
    drawShine(brush.ink, top.part(0.18, 0.2, 0.46, 0.38), 0.6);
  }
  drawFood(brush, top.part(0.12, -0.1, 0.88, 0.88));
}

void drawPot(const Brush& brush) {
  const Color color = brush.color(0, "steel");
  const Box box = brush.box;
  const Box body = box.part(0.08, 0.04, 0.92, 1);
  const Box mouth = body.part(0, 0.12, 1, 0.46);
  for (const double x : {box.x, box.right() - box.width * 0.16}) {
    roundedBox(brush.ink, {x, box.y + box.height * 0.3, box.width * 0.16, box.height * 0.16}, 6);
    paintPath(brush.ink, darker(color, 0.3), 0);
  }
  // The wall comes before the opening here. The food's box ends a little above the mouth's lower
  // edge, so no front wall has to be painted over it.
  vesselPath(brush.ink, mouth, box.bottom(), 0.74, 0.92);
  paintPath(brush.ink, color, 0, 0.24);
  oval(brush.ink, mouth);
  paintPath(brush.ink, lighter(color, 0.28), 0);
  drawContents(brush, mouth.part(0.06, 0.08, 0.94, 0.92), color, "curry");
  drawShine(brush.ink, body.part(0.1, 0.5, 0.2, 0.84), 0.5);
}

void drawTray(const Brush& brush) {
  const Color color = brush.color(0, "steel");
  const Box box = brush.box;
  const double taper = box.width * 0.07, lip = box.height * 0.14;
  const auto face = [&](double inset, double down) {
    polygon(brush.ink, {{box.x + taper + inset, box.y + inset + down},
                        {box.right() - taper - inset, box.y + inset + down},
                        {box.right() - inset * 1.2, box.bottom() - lip - inset + down},
                        {box.x + inset * 1.2, box.bottom() - lip - inset + down}});
  };
  // The inset of 3 is half the line's width of 6, and the faces leave lip free at the bottom, so
  // this lower face ends exactly at the bottom of the box.
  face(3, lip);
  strokePath(brush.ink, darker(color, 0.35), 6);
  paintPath(brush.ink, darker(color, 0.35), 0);
  face(3, 0);
  strokePath(brush.ink, lighter(color, 0.2), 6);
  paintPath(brush.ink, lighter(color, 0.2), 0);
  face(box.width * 0.045, 0);
  paintPath(brush.ink, darker(color, 0.16), 0, -0.1);
  drawFood(brush, box.part(0.1, -0.14, 0.9, 0.8));
}

void drawBasket(const Brush& brush) {
  const Color color = brush.color(0, "palewood");
  const Box box = brush.box;
  const Box mouth = box.part(0, 0.16, 1, 0.58);
  drawContents(brush, mouth, color, "brown");
  cairo_save(brush.ink);
  cairo_rectangle(brush.ink, box.x - 5, mouth.middleY(), box.width + 10, box.height);
  oval(brush.ink, mouth.part(0.03, -0.5, 0.97, 0.94));
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_EVEN_ODD);
  cairo_clip(brush.ink);
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_WINDING);
  vesselPath(brush.ink, mouth, box.bottom(), 0.62, 0.9);
  fillLit(brush.ink, color, 0.2);
  // This second clip adds to the first, so the weave shows only inside the outline and below the
  // opening.
  cairo_clip(brush.ink);
  const double step = box.width / 11;
  for (int row = 0; row < 5; ++row) {
    // Starts one column early and ends one late, so the half step of odd rows leaves no gap at
    // either side.
    for (int column = -1; column < 12; ++column) {
      const double x = box.x + (column + (row % 2) * 0.5) * step, y = mouth.middleY() + (row + 0.6) * box.height * 0.15;
      roundedBox(brush.ink, {x, y, step * 0.92, box.height * 0.13}, 3);
      fillLit(brush.ink, color, 0.25);
      strokeEdge(brush.ink, color, 0.8);
      clearPath(brush.ink);
    }
  }
  cairo_restore(brush.ink);
}
