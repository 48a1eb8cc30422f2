/*
 * Draws buttons, panels, ribbons and bars by stacking filled shapes from back to front, mostly
 * with measures taken as shares of the box, so that they scale with it. Buttons and panels start
 * from the same raised body, and `drawLabel` puts icon and text on rectangular buttons and
 * ribbons. Colors and sizes come from the recipe, with a default for each. The path is cleared
 * after each shape, since filling and stroking keep it.
 */
#include <algorithm>

#include "Elements.h"
#include "Ink.h"

namespace {

/// Draws a rounded body that looks slightly raised: a dark lower lip, a lit face and a bright rim.
void drawCushion(cairo_t* ink, Box box, double radius, Color color) {
  // The lip grows with the height but stops at 7: a height of 50 gives 6, and from about 58 on it
  // stays the same.
  const double lip = std::min(box.height * 0.12, 7.0);
  roundedBox(ink, box, radius);
  fillPlain(ink, darker(color, 0.38));
  clearPath(ink);
  // The face is shorter than the dark body by the lip, so just a strip at the bottom of that body
  // remains visible.
  const Box face{box.x, box.y, box.width, box.height - lip};
  roundedBox(ink, face, radius);
  fillLit(ink, color, 0.3);
  clearPath(ink);
  // The inset exceeds half the stroke's width of 1.6, which keeps the rim inside the face.
  roundedBox(ink, face.inset(1.4), radius - 1.4);
  strokePath(ink, faded(lighter(color, 0.6), 0.7), 1.6);
  clearPath(ink);
}

void drawGloss(cairo_t* ink, Box box, double radius) {
  roundedBox(ink, box, radius);
  fillPlain(ink, {1, 1, 1, 0.2});
  clearPath(ink);
}

/// Draws the text of a button or ribbon, and to its left the icon that the recipe may have in braces.
void drawLabel(const Brush& brush, Box box) {
  if (!brush.inside().empty()) {
    const double side = box.height * brush.value("icon", 0.72);
    // An icon without text goes to the middle. With text, it moves to the left and the text gets
    // the rest: in a box 50 high, the icon is 36 wide and the text area starts 39.6 from the left.
    if (brush.text().empty()) {
      drawFitted(brush.ink, brush.inside(), {100, 100},
                 {box.middleX() - side / 2, box.middleY() - side / 2, side, side});
      return;
    }
    drawFitted(brush.ink, brush.inside(), {100, 100}, {box.x + side * 0.15, box.middleY() - side / 2, side, side});
    box = {box.x + side * 1.1, box.y, box.width - side * 1.1, box.height};
  }
  if (brush.text().empty()) return;
  // The label becomes a text element of its own that takes over just the texts. `drawText` is
  // called directly, so modifiers of the button, such as a turn or a shadow, aren't applied to the
  // label a second time. The rim is converted to a string because elements store named values that
  // way.
  Element text{.name = "text", .texts = brush.element.texts};
  text.numbers = {brush.number(0, box.height * 0.56)};
  text.values["rim"] = std::to_string(box.height * 0.1);
  drawText({brush.ink, text, box});
}

}  // namespace

void drawButton(const Brush& brush) {
  const Color color = brush.color(0, "green");
  const double radius = brush.value("round", brush.box.height * 0.34);
  drawCushion(brush.ink, brush.box, radius, color);
  drawGloss(brush.ink, brush.box.part(0.03, 0.07, 0.97, 0.42), radius * 0.8);
  drawLabel(brush, brush.box.part(0.06, 0.04, 0.94, 0.88));
}

void drawRoundButton(const Brush& brush) {
  const Color color = brush.color(0, "orange");
  // The shorter side sets the diameter, so the button stays a circle in the middle of any box.
  const double side = std::min(brush.box.width, brush.box.height);
  const Box box{brush.box.middleX() - side / 2, brush.box.middleY() - side / 2, side, side};
  drawCushion(brush.ink, box, side / 2, color);
  oval(brush.ink, box.part(0.14, 0.06, 0.86, 0.5));
  fillPlain(brush.ink, {1, 1, 1, 0.2});
  clearPath(brush.ink);
  const double icon = side * brush.value("icon", 0.6);
  // The icon sits 3% above the middle, because the lip takes up space at the bottom.
  drawFitted(brush.ink, brush.inside(), {100, 100},
             {box.middleX() - icon / 2, box.middleY() - icon / 2 - side * 0.03, icon, icon});
}

void drawPanel(const Brush& brush) {
  const Color frame = brush.color(0, "orange"), paper = brush.color(1, "cream");
  const double radius = brush.value("round", 30), width = brush.value("frame", 13);
  drawCushion(brush.ink, brush.box, radius, frame);
  // The extra 5 at the bottom makes room for the lip. With a frame of 13, a panel of 200 by 100
  // gets a sheet of 174 by 69.
  const Box sheet{brush.box.x + width, brush.box.y + width, brush.box.width - 2 * width,
                  brush.box.height - 2 * width - 5};
  roundedBox(brush.ink, sheet, radius - width * 0.6);
  fillPlain(brush.ink, darker(frame, 0.35));
  clearPath(brush.ink);
  // The paper starts 2.5 lower than the dark shape beneath it, which leaves a thin shadow along
  // the top edge.
  roundedBox(brush.ink, {sheet.x, sheet.y + 2.5, sheet.width, sheet.height - 2.5}, radius - width * 0.6);
  fillLit(brush.ink, paper, 0.12);
  clearPath(brush.ink);
  // The contents aren't scaled to fit as on buttons: their places count from the panel's top left
  // corner, frame included, in the units of the surrounding picture.
  drawElements(brush.ink, brush.inside(), brush.box);
}

void drawRibbon(const Brush& brush) {
  const Color color = brush.color(0, "red");
  const Box box = brush.box;
  const double tail = box.height * 0.62, drop = box.height * 0.2;
  for (const int side : {-1, 1}) {
    // `inward` is positive for the left tail and negative for the right one, so the same points
    // produce mirrored tails. The last point of the tail cuts the notch into its outer end.
    const double outer = side < 0 ? box.x : box.right(), inward = -side * tail;
    polygon(brush.ink, {{outer, box.y + drop},
                        {outer + inward * 1.5, box.y + drop},
                        {outer + inward * 1.5, box.bottom()},
                        {outer, box.bottom()},
                        {outer + inward * 0.45, (box.y + drop + box.bottom()) / 2}});
    fillLit(brush.ink, darker(color, 0.2), 0.2);
    clearPath(brush.ink);
    // This dark triangle hangs between the face's lower edge and the tail's lower edge, like the
    // back of the folded ribbon. The face starts at the same 0.9 of the tail and is drawn later,
    // to cover the tails' inner ends.
    polygon(brush.ink, {{outer + inward * 0.9, box.bottom() - drop},
                        {outer + inward * 1.5, box.bottom() - drop},
                        {outer + inward * 1.5, box.bottom()}});
    fillPlain(brush.ink, darker(color, 0.55));
    clearPath(brush.ink);
  }
  const Box face{box.x + tail * 0.9, box.y, box.width - tail * 1.8, box.height - drop};
  roundedBox(brush.ink, face, 5);
  fillLit(brush.ink, color, 0.3);
  clearPath(brush.ink);
  for (const double y : {face.y + 4, face.bottom() - 4}) {
    cairo_move_to(brush.ink, face.x + 4, y);
    cairo_line_to(brush.ink, face.right() - 4, y);
    strokePath(brush.ink, faded(lighter(color, 0.7), 0.5), 1.6);
    clearPath(brush.ink);
  }
  drawLabel(brush, face.part(0.04, 0.04, 0.96, 0.96));
}

void drawBar(const Brush& brush) {
  const Color frame = brush.color(0, "white"), well = brush.color(1, "darkbrown");
  // By default, the frame takes 28% of the radius: a bar 40 high has a radius of 20 and a frame of
  // 5.6.
  const double radius = std::min(brush.box.width, brush.box.height) / 2, width = brush.value("frame", radius * 0.28);
  roundedBox(brush.ink, brush.box, radius);
  fillLit(brush.ink, frame, 0.2);
  clearPath(brush.ink);
  roundedBox(brush.ink, brush.box.inset(width), radius);
  fillLit(brush.ink, well, -0.15);
  clearPath(brush.ink);
}

void drawBarFill(const Brush& brush) {
  const Color color = brush.color(0, "green");
  const Box box = brush.box;
  const double radius = std::min(box.width, box.height) / 2;
  roundedBox(brush.ink, box, radius);
  fillLit(brush.ink, color, 0.35);
  clearPath(brush.ink);
  // The highlight follows the longer side: near the top of a horizontal bar, near the left of a
  // vertical one. A square counts as vertical.
  const Box light = box.width > box.height ? box.part(0.015, 0.14, 0.985, 0.42) : box.part(0.16, 0.02, 0.42, 0.98);
  roundedBox(brush.ink, light, radius);
  fillPlain(brush.ink, {1, 1, 1, 0.38});
  clearPath(brush.ink);
}
