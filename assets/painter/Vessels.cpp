#include <algorithm>

#include "Elements.h"
#include "Ink.h"

// Vessels, seen from the front and slightly above. The modifiers "back" and "front" draw only that half of a bowl, so
// that other things can be placed between the two.

namespace {

bool hasBack(const Brush& brush) { return !brush.is("front"); }
bool hasFront(const Brush& brush) { return !brush.is("back"); }

void filled(cairo_t* ink, Colour colour, double edge, double depth = 0.2) {
  lit(ink, colour, depth);
  if (edge > 0) edged(ink, colour, edge);
  done(ink);
}

/// Traces the outside of a round vessel, from the middle of its opening down to its foot.
void belly(cairo_t* ink, Box mouth, double bottom, double foot, double roundness) {
  const double middle = mouth.middleY(), half = mouth.width / 2, x = mouth.middleX();
  cairo_move_to(ink, mouth.x, middle);
  cairo_curve_to(ink, mouth.x + half * 0.02, middle + (bottom - middle) * roundness, x - half * foot - half * 0.2,
                 bottom, x - half * foot, bottom);
  cairo_line_to(ink, x + half * foot, bottom);
  cairo_curve_to(ink, x + half * foot + half * 0.2, bottom, mouth.right() - half * 0.02,
                 middle + (bottom - middle) * roundness, mouth.right(), middle);
  cairo_curve_to(ink, mouth.right(), mouth.bottom() + mouth.height * 0.16, mouth.x,
                 mouth.bottom() + mouth.height * 0.16, mouth.x, middle);
  cairo_close_path(ink);
}

/// Draws the contents of a vessel: liquid, if the recipe gives a second color, and on it what the recipe has in braces.
void fillMouth(const Brush& brush, Box mouth, Colour vessel, const char* content) {
  const bool full = brush.colours() > 1;
  oval(brush.ink, mouth);
  filled(brush.ink, full ? brush.colour(1, content) : darker(vessel, 0.32), 0, full ? 0.18 : -0.1);
  if (full) shine(brush.ink, mouth.part(0.14, 0.16, 0.42, 0.4), 0.45);
  // Food may rise above the rim, up to the top of the picture.
  const double bottom = mouth.bottom() - mouth.height * 0.06;
  drawFood(brush, {mouth.x + mouth.width * 0.04, brush.box.y, mouth.width * 0.92, bottom - brush.box.y});
}

}  // namespace

void drawPlate(const Brush& brush) {
  const Colour colour = brush.colour(0, "white"), band = brush.colour(1, "sky");
  const Box box = brush.box;
  const double thick = box.height * 0.1;
  const Box top{box.x, box.y, box.width, box.height - thick};
  oval(brush.ink, top.moved(0, thick));
  filled(brush.ink, darker(colour, 0.25), 0);
  oval(brush.ink, top);
  filled(brush.ink, colour, 0, 0.1);
  oval(brush.ink, top.part(0.05, 0.05, 0.95, 0.95));
  lined(brush.ink, brush.colours() > 1 ? band : darker(colour, 0.18), box.height * 0.035);
  done(brush.ink);
  oval(brush.ink, top.part(0.14, 0.14, 0.86, 0.86));
  filled(brush.ink, darker(colour, 0.07), 0, -0.12);
  drawFood(brush, top.part(0.03, -0.4, 0.97, 0.9));
}

void drawBowl(const Brush& brush) {
  const Colour colour = brush.colour(0, "white");
  const Box box = brush.box;
  const Box mouth = box.part(0, 0.2, 1, 0.2 + std::min(0.44, 0.34 * box.width / box.height));
  const double wall = box.width * 0.045;
  if (hasBack(brush)) {
    oval(brush.ink, mouth);
    filled(brush.ink, colour, 0);
    fillMouth(brush, mouth.smaller(wall), colour, "ketchup");
  }
  if (!hasFront(brush)) return;
  // The front wall starts at the lower half of the rim, so that the food is behind it.
  cairo_save(brush.ink);
  cairo_rectangle(brush.ink, box.x - 5, box.y - 5, box.width + 10, box.height + 10);
  oval(brush.ink, {mouth.x + wall, mouth.y - mouth.height * 0.5, mouth.width - 2 * wall, mouth.height * 1.5 - wall});
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_EVEN_ODD);
  cairo_clip(brush.ink);
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_WINDING);
  belly(brush.ink, mouth, box.bottom(), 0.36, 0.8);
  filled(brush.ink, colour, 0, 0.24);
  cairo_restore(brush.ink);
  shine(brush.ink, box.part(0.12, 0.56, 0.24, 0.8), 0.5);
}

void drawPan(const Brush& brush) {
  const Colour colour = brush.colour(0, "iron");
  const Box box = brush.box;
  const double handle = brush.is("left") || brush.is("right") ? box.width * 0.26 : 0;
  const double ear = brush.is("ears") ? box.width * 0.07 : 0, towards = brush.is("towards") ? box.height * 0.32 : 0;
  const Box body{box.x + (brush.is("left") ? handle : 0) + ear, box.y, box.width - handle - 2 * ear,
                 box.height - towards};
  if (ear > 0) {
    for (const double x : {body.x, body.right()}) {
      oval(brush.ink, {x - ear * 0.8, body.y + body.height * 0.3, ear * 1.6, body.height * 0.24});
      edged(brush.ink, colour, ear * 0.6);
      lined(brush.ink, lighter(colour, 0.15), ear * 0.4);
      done(brush.ink);
    }
  }
  if (handle > 0) {
    const double x = brush.is("left") ? box.x : body.right() - body.width * 0.06;
    rounded(brush.ink, {x, body.y + body.height * 0.36, handle + body.width * 0.06, body.height * 0.16}, 20);
    filled(brush.ink, colourNamed("darkwood"), 1);
  }
  const double deep = body.height * 0.2;
  const Box top{body.x, body.y, body.width, body.height - deep};
  oval(brush.ink, top.moved(0, deep));
  filled(brush.ink, darker(colour, 0.4), 0);
  if (towards > 0) {
    const double from = top.bottom() + deep * 0.3, thin = body.width * 0.055, x = body.middleX();
    polygon(
        brush.ink,
        {{x - thin, from}, {x + thin, from}, {x + thin * 1.5, box.bottom() - 3}, {x - thin * 1.5, box.bottom() - 3}});
    lined(brush.ink, colourNamed("darkwood"), 5);
    filled(brush.ink, colourNamed("darkwood"), 0, 0.3);
  }
  oval(brush.ink, top);
  filled(brush.ink, lighter(colour, 0.22), 0);
  oval(brush.ink, top.part(0.045, 0.05, 0.955, 0.95));
  filled(brush.ink, darker(colour, 0.3), 0, -0.15);
  if (brush.colours() > 1) {
    oval(brush.ink, top.part(0.08, 0.12, 0.92, 0.94));
    filled(brush.ink, brush.colour(1, "honey"), 0, 0.3);
    shine(brush.ink, top.part(0.18, 0.2, 0.46, 0.38), 0.6);
  }
  drawFood(brush, top.part(0.12, -0.1, 0.88, 0.88));
}

void drawPot(const Brush& brush) {
  const Colour colour = brush.colour(0, "steel");
  const Box box = brush.box;
  const Box body = box.part(0.08, 0.04, 0.92, 1);
  const Box mouth = body.part(0, 0.12, 1, 0.46);
  for (const double x : {box.x, box.right() - box.width * 0.16}) {
    rounded(brush.ink, {x, box.y + box.height * 0.3, box.width * 0.16, box.height * 0.16}, 6);
    filled(brush.ink, darker(colour, 0.3), 0);
  }
  belly(brush.ink, mouth, box.bottom(), 0.74, 0.92);
  filled(brush.ink, colour, 0, 0.24);
  oval(brush.ink, mouth);
  filled(brush.ink, lighter(colour, 0.28), 0);
  fillMouth(brush, mouth.part(0.06, 0.08, 0.94, 0.92), colour, "curry");
  shine(brush.ink, body.part(0.1, 0.5, 0.2, 0.84), 0.5);
}

void drawTray(const Brush& brush) {
  const Colour colour = brush.colour(0, "steel");
  const Box box = brush.box;
  const double lean = box.width * 0.07, lip = box.height * 0.14;
  const auto face = [&](double in, double down) {
    polygon(brush.ink, {{box.x + lean + in, box.y + in + down},
                        {box.right() - lean - in, box.y + in + down},
                        {box.right() - in * 1.2, box.bottom() - lip - in + down},
                        {box.x + in * 1.2, box.bottom() - lip - in + down}});
  };
  face(3, lip);
  lined(brush.ink, darker(colour, 0.35), 6);
  filled(brush.ink, darker(colour, 0.35), 0);
  face(3, 0);
  lined(brush.ink, lighter(colour, 0.2), 6);
  filled(brush.ink, lighter(colour, 0.2), 0);
  face(box.width * 0.045, 0);
  filled(brush.ink, darker(colour, 0.16), 0, -0.1);
  drawFood(brush, box.part(0.1, -0.14, 0.9, 0.8));
}

void drawBasket(const Brush& brush) {
  const Colour colour = brush.colour(0, "palewood");
  const Box box = brush.box;
  const Box mouth = box.part(0, 0.16, 1, 0.58);
  fillMouth(brush, mouth, colour, "brown");
  cairo_save(brush.ink);
  cairo_rectangle(brush.ink, box.x - 5, mouth.middleY(), box.width + 10, box.height);
  oval(brush.ink, mouth.part(0.03, -0.5, 0.97, 0.94));
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_EVEN_ODD);
  cairo_clip(brush.ink);
  cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_WINDING);
  belly(brush.ink, mouth, box.bottom(), 0.62, 0.9);
  lit(brush.ink, colour, 0.2);
  cairo_clip(brush.ink);
  const double step = box.width / 11;
  for (int row = 0; row < 5; ++row) {
    for (int column = -1; column < 12; ++column) {
      const double x = box.x + (column + (row % 2) * 0.5) * step, y = mouth.middleY() + (row + 0.6) * box.height * 0.15;
      rounded(brush.ink, {x, y, step * 0.92, box.height * 0.13}, 3);
      lit(brush.ink, colour, 0.25);
      edged(brush.ink, colour, 0.8);
      done(brush.ink);
    }
  }
  cairo_restore(brush.ink);
}
