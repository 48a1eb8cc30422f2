#include <algorithm>
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Machines that are shown at work. Their first number is their progress, so that a series of pictures can be animated.

namespace {

constexpr double FullTurn = 2 * std::numbers::pi;

/// Draws soft ice cream as it comes out of a nozzle: a stack of rings that get smaller towards the top.
void swirl(cairo_t* ink, Box box, Colour colour, int rings) {
  const double step = box.height / (rings + 0.6);
  for (int i = 0; i < rings; ++i) {
    const double width = box.width * (1 - 0.72 * i / rings);
    oval(ink, {box.middleX() - width / 2, box.bottom() - step * (i + 1.3), width, step * 1.35});
    lit(ink, colour, 0.2);
    edged(ink, colour, 0.8);
    done(ink);
  }
}

void cone(cairo_t* ink, Box box) {
  const Colour waffle = colourNamed("tan");
  polygon(ink,
          {{box.x, box.y}, {box.right(), box.y}, {box.middleX() + 2, box.bottom()}, {box.middleX() - 2, box.bottom()}});
  lit(ink, waffle, 0.25);
  edged(ink, waffle, 1);
  cairo_save(ink);
  cairo_clip(ink);
  for (const double lean : {-0.7, 0.7}) {
    for (int i = -2; i < 5; ++i) {
      const double x = box.x + box.width * i * 0.3;
      cairo_move_to(ink, x, box.y);
      cairo_line_to(ink, x + lean * box.height * 0.5, box.bottom());
      lined(ink, darker(waffle, 0.25), 1);
      done(ink);
    }
  }
  cairo_restore(ink);
}

/// Draws shaved ice as a loose, glittering heap.
void iceHill(cairo_t* ink, Box box, Colour colour) {
  cairo_new_sub_path(ink);
  cairo_move_to(ink, box.x, box.bottom());
  cairo_curve_to(ink, box.x + box.width * 0.08, box.y - box.height * 0.3, box.right() - box.width * 0.08,
                 box.y - box.height * 0.3, box.right(), box.bottom());
  cairo_close_path(ink);
  lit(ink, colour, 0.12);
  edged(ink, mix(colour, colourNamed("sky"), 0.5), 1);
  cairo_save(ink);
  cairo_clip(ink);
  Scatter scatter(6);
  for (int i = 0; i < 26; ++i) {
    const double side = box.width * scatter.between(0.03, 0.07);
    rounded(ink, {box.x + scatter.next() * box.width, box.y + scatter.next() * box.height, side, side * 0.7}, 1);
    plain(ink, i % 2 ? Colour{1, 1, 1, 0.9} : mix(colour, colourNamed("sky"), 0.6));
    done(ink);
  }
  cairo_restore(ink);
}

/// Draws the wheel that turns the shaver, with its handle.
void crank(const Brush& brush, double turned) {
  const Box box = brush.box;
  const Colour steel = colourNamed("steel");
  const double radius = box.height * 0.14, wheelX = box.right() - radius * 1.05, wheelY = box.y + box.height * 0.2;
  const Box wheel{wheelX - radius, wheelY - radius, radius * 2, radius * 2};
  oval(brush.ink, wheel.smaller(3));
  edged(brush.ink, colourNamed("red"), 7);
  lined(brush.ink, colourNamed("red"), 5);
  done(brush.ink);
  for (int i = 0; i < 3; ++i) {
    const double angle = (turned + i / 3.0) * FullTurn;
    cairo_move_to(brush.ink, wheelX, wheelY);
    cairo_line_to(brush.ink, wheelX + std::cos(angle) * (radius - 3), wheelY + std::sin(angle) * (radius - 3));
    lined(brush.ink, darker(steel, 0.2), 3.4);
    done(brush.ink);
  }
  knob(brush.ink, wheelX, wheelY, radius * 0.5, steel);
  knob(brush.ink, wheelX + std::cos(turned * FullTurn) * (radius - 3),
       wheelY + std::sin(turned * FullTurn) * (radius - 3), radius * 0.55, colourNamed("darkwood"));
}

/// Draws the block of ice. A highlight moves across it as it turns.
void iceBlock(const Brush& brush, double turned) {
  const Box block = brush.box.part(0.31, 0.33, 0.69, 0.54);
  rounded(brush.ink, block, 5);
  lit(brush.ink, colourNamed("#c4ecfb"), 0.4);
  edged(brush.ink, colourNamed("sky"), 1.2);
  done(brush.ink);
  const double shift = block.width * 0.34 * std::sin(turned * FullTurn);
  polygon(brush.ink, {{block.middleX() + shift - 5, block.y + 3},
                      {block.middleX() + shift + 5, block.y + 3},
                      {block.middleX() + shift - 4, block.bottom() - 3},
                      {block.middleX() + shift - 12, block.bottom() - 3}});
  plain(brush.ink, {1, 1, 1, 0.75});
  done(brush.ink);
}

void heater(cairo_t* ink, Box fire) {
  slab(ink, fire, colourNamed("#6e2412"), 5, -0.2);
  for (int i = 0; i < 4; ++i) {
    const double y = fire.y + fire.height * (0.14 + 0.24 * i);
    cairo_move_to(ink, fire.x + 7, y);
    cairo_line_to(ink, fire.right() - 7, y);
    lined(ink, colourNamed("#e8501c"), fire.height * 0.09);
    lined(ink, colourNamed("#ffb03c"), fire.height * 0.035);
    done(ink);
  }
}

/// Draws thin layers of meat, widest at the top. The roasted spots move as it turns.
void roast(cairo_t* ink, Box meat, Colour colour, double turned) {
  constexpr int Layers = 10;
  const double x = meat.middleX();
  Scatter scatter(8);
  for (int i = Layers - 1; i >= 0; --i) {
    const double width = meat.width * (1 - 0.052 * i) * scatter.between(0.95, 1.03), high = meat.height / Layers;
    const Box layer{x - width / 2, meat.y + i * high - high * 0.2, width, high * 1.5};
    const Colour shade = mix(colour, i % 2 ? colourNamed("toast") : colourNamed("golden"), 0.35);
    rounded(ink, layer, high * 0.75);
    lit(ink, shade, 0.3);
    edged(ink, shade, 0.9);
    done(ink);
    for (int spot = 0; spot < 3; ++spot) {
      const double angle = (turned + scatter.next()) * FullTurn;
      if (std::cos(angle) < 0.1) continue;
      const double side = width * 0.14 * std::cos(angle);
      oval(ink, {x + std::sin(angle) * width * 0.42 - side / 2, layer.y + high * 0.45, side, high * 0.55});
      plain(ink, faded(spot ? darker(colour, 0.5) : colourNamed("honey"), 0.75));
      done(ink);
    }
  }
}

/// Draws the whisk of a churn, and the rope that turns it back and forth.
void whisk(const Brush& brush, double bottom, double swing) {
  const Box box = brush.box;
  const Colour wood = colourNamed("darkwood");
  const double x = box.middleX() + swing * box.width * 0.05;
  const double rod = box.width * 0.075;
  slab(brush.ink, {x - rod / 2, box.y, rod, bottom - box.y + 2}, wood, 3, 0.35);
  slab(brush.ink, {x - rod * 1.3, box.y, rod * 2.6, rod * 1.3}, wood, 4, 0.35);
  for (int i = 0; i < 3; ++i) {
    const double y = box.y + box.height * (0.17 + 0.026 * i);
    cairo_move_to(brush.ink, x - rod * 0.7, y);
    cairo_line_to(brush.ink, x + rod * 0.7, y + 2);
    lined(brush.ink, colourNamed("palewood"), 3);
    done(brush.ink);
  }
  for (const int hand : {-1, 1}) {
    const double endX = box.middleX() + hand * box.width * (0.4 + 0.06 * swing * hand),
                 endY = box.y + box.height * 0.26;
    cairo_move_to(brush.ink, x + hand * rod * 0.6, box.y + box.height * 0.2);
    cairo_line_to(brush.ink, endX, endY);
    edged(brush.ink, colourNamed("palewood"), 4);
    lined(brush.ink, colourNamed("palewood"), 2.6);
    done(brush.ink);
    slab(brush.ink, {endX - 3, endY - 6, 6, 13}, colourNamed("red"), 3, 0.3);
  }
}

}  // namespace

void drawSoftServe(const Brush& brush) {
  const Colour colour = brush.colour(0, "pink"), ice = brush.colour(1, "cream"), steel = colourNamed("steel");
  const Box box = brush.box, place = box.part(0.22, 0.47, 0.78, 0.92);
  const double x = box.middleX(), full = brush.number(0, -1);
  cabinet(brush.ink, box.part(0.07, 0, 0.93, 0.97), box.y + box.height * 0.06, colour);
  slab(brush.ink, box.part(0.12, 0.1, 0.88, 0.4), lighter(colour, 0.45), 9, 0.15);
  const double side = std::min(box.width * 0.5, box.height * 0.27);
  drawFitted(brush.ink, brush.inside(), {100, 100}, {x - side / 2, box.y + box.height * 0.25 - side / 2, side, side});
  slab(brush.ink, place, darker(colour, 0.5), 8, -0.2);
  slab(brush.ink, box.part(0, 0.9, 1, 1), steel, 6, 0.3);
  slab(brush.ink, box.part(0.34, 0.415, 0.66, 0.49), steel, 6, 0.4);
  slab(brush.ink, box.part(0.435, 0.48, 0.565, 0.54), darker(steel, 0.15), 3, 0.4);
  // The lever is down while the machine pours.
  const bool pours = full > 0 && full < 1;
  const double grip = box.y + box.height * (pours ? 0.54 : 0.4);
  cairo_move_to(brush.ink, box.x + box.width * 0.65, box.y + box.height * 0.455);
  cairo_line_to(brush.ink, box.x + box.width * 0.86, grip);
  edged(brush.ink, steel, 6);
  lined(brush.ink, steel, 4);
  done(brush.ink);
  knob(brush.ink, box.x + box.width * 0.87, grip, box.width * 0.09, colourNamed("red"));
  if (full < 0) return;
  const Box waffle = box.part(0.415, 0.745, 0.585, 0.955);
  cone(brush.ink, waffle);
  if (full <= 0) return;
  const double high = box.height * (0.05 + 0.145 * full), wide = box.width * 0.21;
  swirl(brush.ink, {x - wide / 2, waffle.y + box.height * 0.03 - high, wide, high}, ice,
        1 + static_cast<int>(full * 3));
  if (!pours) return;
  const double top = box.y + box.height * 0.53;
  slab(brush.ink, {x - wide * 0.17, top, wide * 0.34, waffle.y + box.height * 0.04 - high - top}, ice, 3, 0.1);
}

void drawShaver(const Brush& brush) {
  const Colour colour = brush.colour(0, "teal"), ice = brush.colour(1, "white"), steel = colourNamed("steel");
  const Box box = brush.box;
  const double turned = brush.number(0, 0), full = brush.number(1, 0), x = box.middleX();
  cabinet(brush.ink, box.part(0.12, 0.82, 0.88, 1), box.y + box.height * 0.88, colour);
  for (const double pillar : {0.17, 0.75})
    slab(brush.ink, box.part(pillar, 0.16, pillar + 0.08, 0.88), lighter(colour, 0.1), 4, 0.25);
  // The screw presses the block of ice onto the blade under it.
  slab(brush.ink, box.part(0.47, 0.02, 0.53, 0.34), steel, 2, 0.4);
  for (int i = 0; i < 5; ++i) {
    const double y = box.y + box.height * (0.05 + 0.055 * (i + std::fmod(turned * 2, 1)));
    cairo_move_to(brush.ink, x - box.width * 0.03, y);
    cairo_line_to(brush.ink, x + box.width * 0.03, y + 3);
    lined(brush.ink, darker(steel, 0.4), 1.4);
    done(brush.ink);
  }
  slab(brush.ink, box.part(0.13, 0.12, 0.87, 0.24), colour, 8, 0.3);
  iceBlock(brush, turned);
  slab(brush.ink, box.part(0.27, 0.29, 0.73, 0.345), steel, 4, 0.35);
  slab(brush.ink, box.part(0.21, 0.53, 0.79, 0.6), steel, 3, 0.35);
  // The bowl, and the ice that has fallen into it.
  const Box bowl = box.part(0.27, 0.72, 0.73, 0.92);
  if (full > 0)
    iceHill(brush.ink, {bowl.x + 3, bowl.y + 4 - box.height * 0.13 * full, bowl.width - 6, box.height * 0.13 * full},
            ice);
  cairo_move_to(brush.ink, bowl.x, bowl.y);
  cairo_curve_to(brush.ink, bowl.x + 3, bowl.bottom() + 3, bowl.right() - 3, bowl.bottom() + 3, bowl.right(), bowl.y);
  cairo_close_path(brush.ink);
  lit(brush.ink, colourNamed("glass"), 0.3);
  edged(brush.ink, colourNamed("sky"), 1.2);
  done(brush.ink);
  crank(brush, turned);
}

void drawSpit(const Brush& brush) {
  const Colour colour = brush.colour(0, "meat"), steel = colourNamed("steel");
  const Box box = brush.box;
  const double turned = brush.number(0, 0), x = box.middleX();
  cabinet(brush.ink, box.part(0.04, 0, 0.96, 0.9), box.y + box.height * 0.07, steel);
  heater(brush.ink, box.part(0.1, 0.12, 0.9, 0.84));
  slab(brush.ink, box.part(0, 0.87, 1, 1), steel, 7, 0.3);
  oval(brush.ink, box.part(0.12, 0.865, 0.88, 0.965));
  lit(brush.ink, darker(steel, 0.3), -0.2);
  done(brush.ink);
  slab(brush.ink, {x - 2.5, box.y + box.height * 0.03, 5, box.height * 0.89}, darker(steel, 0.2), 2, 0.4);
  const Box meat = box.part(0.24, 0.17, 0.76, 0.87);
  roast(brush.ink, meat, colour, turned);
  slab(brush.ink, {x - meat.width * 0.2, meat.y - box.height * 0.055, meat.width * 0.4, box.height * 0.055},
       colourNamed("tomato"), 6, 0.3);
  if (turned <= 0) return;
  for (int i = 0; i < 5; ++i) {
    const double way = std::fmod(turned * 2 + i * 0.23, 1), side = box.width * 0.1;
    const double fallX = box.x + box.width * (0.74 - 0.09 * (i % 3)), fallY = box.y + box.height * (0.45 + 0.45 * way);
    rounded(brush.ink, {fallX, fallY, side, side * 0.36}, 2);
    lit(brush.ink, colour, 0.3);
    edged(brush.ink, colour, 0.8);
    done(brush.ink);
  }
}

void drawChurn(const Brush& brush) {
  const Colour colour = brush.colour(0, "clay"), content = brush.colour(1, "white");
  const Box box = brush.box, mouth = box.part(0.2, 0.4, 0.8, 0.52);
  const double swing = std::sin(brush.number(0, 0) * FullTurn);
  cairo_move_to(brush.ink, mouth.x, mouth.middleY());
  cairo_curve_to(brush.ink, mouth.x + 5, mouth.bottom(), box.x, box.y + box.height * 0.56, box.x + 1,
                 box.y + box.height * 0.74);
  cairo_curve_to(brush.ink, box.x + 2, box.y + box.height * 0.92, box.x + box.width * 0.16, box.bottom(),
                 box.x + box.width * 0.3, box.bottom());
  cairo_line_to(brush.ink, box.right() - box.width * 0.3, box.bottom());
  cairo_curve_to(brush.ink, box.right() - box.width * 0.16, box.bottom(), box.right() - 2, box.y + box.height * 0.92,
                 box.right() - 1, box.y + box.height * 0.74);
  cairo_curve_to(brush.ink, box.right(), box.y + box.height * 0.56, mouth.right() - 5, mouth.bottom(), mouth.right(),
                 mouth.middleY());
  cairo_close_path(brush.ink);
  lit(brush.ink, colour, 0.3);
  edged(brush.ink, colour, 1.2);
  cairo_save(brush.ink);
  cairo_clip(brush.ink);
  for (const double down : {0.66, 0.72}) {
    cairo_move_to(brush.ink, box.x, box.y + box.height * down);
    cairo_curve_to(brush.ink, box.x + box.width * 0.3, box.y + box.height * (down + 0.06),
                   box.right() - box.width * 0.3, box.y + box.height * (down + 0.06), box.right(),
                   box.y + box.height * down);
    lined(brush.ink, colourNamed("cream"), 2.4);
    done(brush.ink);
  }
  cairo_restore(brush.ink);
  oval(brush.ink, mouth.part(-0.05, -0.1, 1.05, 1.1));
  lit(brush.ink, lighter(colour, 0.2), 0.2);
  edged(brush.ink, colour, 1);
  done(brush.ink);
  oval(brush.ink, mouth.part(0.05, 0.08, 0.95, 0.95));
  lit(brush.ink, content, 0.1);
  edged(brush.ink, content, 1);
  done(brush.ink);
  whisk(brush, mouth.middleY(), swing);
  shine(brush.ink, box.part(0.12, 0.6, 0.24, 0.86), 0.4);
}
