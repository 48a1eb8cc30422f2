/*
 * Paints machines from a Brush, which supplies the box, the colors and the numbers that say how
 * far the work has got. Positions are mostly fractions of the box, and pieces are painted from
 * back to front, so the order of calls decides what covers what. The fill and stroke helpers leave
 * the path in place, so one shape can be filled, edged and clipped in turn before the path is
 * dropped. No state is kept from one picture to the next, and random details start from fixed
 * seeds, so movement comes from the numbers alone.
 */
#include <algorithm>
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Machines that are shown at work. Their first number is their progress, so that a series of pictures can be animated.

namespace {

constexpr double FullTurn = 2 * std::numbers::pi;

/// Draws soft ice cream as it comes out of a nozzle: a stack of rings that get smaller toward the top.
void drawSwirl(cairo_t* ink, Box box, Color color, int rings) {
  // Rings are one step apart but 1.35 steps high, so each covers the top of the one below. With 4
  // rings in a box 46 high, a step is 10 and the top ring starts 43 above the bottom, just inside
  // the box.
  const double step = box.height / (rings + 0.6);
  for (int i = 0; i < rings; ++i) {
    // With 4 rings, the widths are 100, 82, 64 and 46 percent of the box.
    const double width = box.width * (1 - 0.72 * i / rings);
    oval(ink, {box.middleX() - width / 2, box.bottom() - step * (i + 1.3), width, step * 1.35});
    fillLit(ink, color, 0.2);
    strokeEdge(ink, color, 0.8);
    clearPath(ink);
  }
}

// Draws a waffle cone that tapers to a tip 4 units wide, with two sets of slanted lines that cross
// to form the pattern.
void drawCone(cairo_t* ink, Box box) {
  const Color waffle = colorNamed("tan");
  polygon(ink,
          {{box.x, box.y}, {box.right(), box.y}, {box.middleX() + 2, box.bottom()}, {box.middleX() - 2, box.bottom()}});
  fillLit(ink, waffle, 0.25);
  strokeEdge(ink, waffle, 1);
  cairo_save(ink);
  // Clipping uses the outline that is still the current path and empties it, so the lines start
  // with a fresh path. Without the clip they would run past the slanted sides.
  cairo_clip(ink);
  for (const double lean : {-0.7, 0.7}) {
    // The lines start between 0.6 widths left of the box and 0.2 widths right of it, so that
    // slanted ones also reach the corners.
    for (int i = -2; i < 5; ++i) {
      const double x = box.x + box.width * i * 0.3;
      cairo_move_to(ink, x, box.y);
      cairo_line_to(ink, x + lean * box.height * 0.5, box.bottom());
      strokePath(ink, darker(waffle, 0.25), 1);
      clearPath(ink);
    }
  }
  cairo_restore(ink);
}

/// Draws shaved ice as a loose, glittering heap.
void drawShavedIce(cairo_t* ink, Box box, Color color) {
  cairo_new_sub_path(ink);
  cairo_move_to(ink, box.x, box.bottom());
  // The control points lie above the box, but the curve only gets a quarter of its height from its
  // ends and three quarters from them: its peak is 0.25 - 0.75 * 0.3 = 0.025 heights below the top
  // of the box.
  cairo_curve_to(ink, box.x + box.width * 0.08, box.y - box.height * 0.3, box.right() - box.width * 0.08,
                 box.y - box.height * 0.3, box.right(), box.bottom());
  cairo_close_path(ink);
  fillLit(ink, color, 0.12);
  strokeEdge(ink, mix(color, colorNamed("sky"), 0.5), 1);
  cairo_save(ink);
  cairo_clip(ink);
  // The same seed in each picture keeps the flakes at the same places relative to the heap, so
  // they don't flicker in an animation.
  Random random(6);
  for (int i = 0; i < 26; ++i) {
    const double side = box.width * random.between(0.03, 0.07);
    // Values in braces are evaluated from left to right, so the first random number always goes to
    // x and the second to y.
    roundedBox(ink, {box.x + random.next() * box.width, box.y + random.next() * box.height, side, side * 0.7}, 1);
    fillPlain(ink, i % 2 ? Color{1, 1, 1, 0.9} : mix(color, colorNamed("sky"), 0.6));
    clearPath(ink);
  }
  cairo_restore(ink);
}

/// Draws the wheel that turns the shaver, with its handle.
void drawCrank(const Brush& brush, double turned) {
  // `turned` counts whole turns. The handle sits on the first spoke: at 0 it is on the right, at
  // 0.25 at the bottom, as y grows downward, so the wheel turns clockwise.
  const Box box = brush.box;
  const Color steel = colorNamed("steel");
  const double radius = box.height * 0.14, wheelX = box.right() - radius * 1.05, wheelY = box.y + box.height * 0.2;
  const Box wheel{wheelX - radius, wheelY - radius, radius * 2, radius * 2};
  // The rim is stroked 3 units inside the wheel's box, and the spokes and the handle end at the
  // same `radius - 3`.
  oval(brush.ink, wheel.inset(3));
  strokeEdge(brush.ink, colorNamed("red"), 7);
  strokePath(brush.ink, colorNamed("red"), 5);
  clearPath(brush.ink);
  for (int i = 0; i < 3; ++i) {
    const double angle = (turned + i / 3.0) * FullTurn;
    cairo_move_to(brush.ink, wheelX, wheelY);
    cairo_line_to(brush.ink, wheelX + std::cos(angle) * (radius - 3), wheelY + std::sin(angle) * (radius - 3));
    strokePath(brush.ink, darker(steel, 0.2), 3.4);
    clearPath(brush.ink);
  }
  drawKnob(brush.ink, wheelX, wheelY, radius * 0.5, steel);
  drawKnob(brush.ink, wheelX + std::cos(turned * FullTurn) * (radius - 3),
           wheelY + std::sin(turned * FullTurn) * (radius - 3), radius * 0.55, colorNamed("darkwood"));
}

/// Draws the block of ice. A highlight moves across it as it turns.
void drawIceBlock(const Brush& brush, double turned) {
  const Box block = brush.box.part(0.31, 0.33, 0.69, 0.54);
  roundedBox(brush.ink, block, 5);
  fillLit(brush.ink, colorNamed("#c4ecfb"), 0.4);
  strokeEdge(brush.ink, colorNamed("sky"), 1.2);
  clearPath(brush.ink);
  // The sine brings the highlight back to the middle at 0, 0.5 and 1 turns, so the movement
  // repeats without a jump. At 0.25 it is 0.34 block widths to the right.
  const double shift = block.width * 0.34 * std::sin(turned * FullTurn);
  polygon(brush.ink, {{block.middleX() + shift - 5, block.y + 3},
                      {block.middleX() + shift + 5, block.y + 3},
                      {block.middleX() + shift - 4, block.bottom() - 3},
                      {block.middleX() + shift - 12, block.bottom() - 3}});
  fillPlain(brush.ink, {1, 1, 1, 0.75});
  clearPath(brush.ink);
}

// Draws four glowing bars, at 0.14, 0.38, 0.62 and 0.86 of the height. Each line is stroked twice,
// wide in red and then narrow in orange, which leaves a red rim around a bright core.
void drawHeater(cairo_t* ink, Box fire) {
  drawSlab(ink, fire, colorNamed("#6e2412"), 5, -0.2);
  for (int i = 0; i < 4; ++i) {
    const double y = fire.y + fire.height * (0.14 + 0.24 * i);
    cairo_move_to(ink, fire.x + 7, y);
    cairo_line_to(ink, fire.right() - 7, y);
    strokePath(ink, colorNamed("#e8501c"), fire.height * 0.09);
    strokePath(ink, colorNamed("#ffb03c"), fire.height * 0.035);
    clearPath(ink);
  }
}

/// Draws thin layers of meat, widest at the top. The roasted spots move as it turns.
void drawRoast(cairo_t* ink, Box meat, Color color, double turned) {
  constexpr int Layers = 10;
  const double x = meat.middleX();
  Random random(8);
  // Goes from the bottom layer to the top one, so that each layer overlaps the one below it.
  // Before the random variation, the width shrinks from the full box at the top to 1 - 0.052 * 9 =
  // 0.532 of it at the bottom.
  for (int i = Layers - 1; i >= 0; --i) {
    const double width = meat.width * (1 - 0.052 * i) * random.between(0.95, 1.03), height = meat.height / Layers;
    const Box layer{x - width / 2, meat.y + i * height - height * 0.2, width, height * 1.5};
    const Color shade = mix(color, i % 2 ? colorNamed("toast") : colorNamed("golden"), 0.35);
    roundedBox(ink, layer, height * 0.75);
    fillLit(ink, shade, 0.3);
    strokeEdge(ink, shade, 0.9);
    clearPath(ink);
    for (int spot = 0; spot < 3; ++spot) {
      // The random number is drawn before a spot can be skipped. If hidden spots didn't use one
      // up, the later spots and layer widths would change as the meat turns.
      const double angle = (turned + random.next()) * FullTurn;
      // The cosine tells how far a spot faces the viewer. Spots at the back or right at the edge
      // are left out; the others get narrower toward the sides, where the sine moves them.
      if (std::cos(angle) < 0.1) continue;
      const double side = width * 0.14 * std::cos(angle);
      oval(ink, {x + std::sin(angle) * width * 0.42 - side / 2, layer.y + height * 0.45, side, height * 0.55});
      fillPlain(ink, faded(spot ? darker(color, 0.5) : colorNamed("honey"), 0.75));
      clearPath(ink);
    }
  }
}

/// Draws the whisk of a churn, and the rope that turns it back and forth.
void drawWhisk(const Brush& brush, double bottom, double swing) {
  const Box box = brush.box;
  const Color wood = colorNamed("darkwood");
  const double x = box.middleX() + swing * box.width * 0.05;
  const double rod = box.width * 0.075;
  drawSlab(brush.ink, {x - rod / 2, box.y, rod, bottom - box.y + 2}, wood, 3, 0.35);
  drawSlab(brush.ink, {x - rod * 1.3, box.y, rod * 2.6, rod * 1.3}, wood, 4, 0.35);
  for (int i = 0; i < 3; ++i) {
    const double y = box.y + box.height * (0.17 + 0.026 * i);
    cairo_move_to(brush.ink, x - rod * 0.7, y);
    cairo_line_to(brush.ink, x + rod * 0.7, y + 2);
    strokePath(brush.ink, colorNamed("palewood"), 3);
    clearPath(brush.ink);
  }
  for (const int hand : {-1, 1}) {
    // As `hand` is multiplied in twice, `swing` moves both ends the same way. At 1, the left one
    // is 0.34 widths from the middle and the right one 0.46, so one side of the rope gets shorter
    // while the other gets longer.
    const double endX = box.middleX() + hand * box.width * (0.4 + 0.06 * swing * hand),
                 endY = box.y + box.height * 0.26;
    cairo_move_to(brush.ink, x + hand * rod * 0.6, box.y + box.height * 0.2);
    cairo_line_to(brush.ink, endX, endY);
    strokeEdge(brush.ink, colorNamed("palewood"), 4);
    strokePath(brush.ink, colorNamed("palewood"), 2.6);
    clearPath(brush.ink);
    drawSlab(brush.ink, {endX - 3, endY - 6, 6, 13}, colorNamed("red"), 3, 0.3);
  }
}

}  // namespace

// The first number is how full the cone is. Below 0, the fallback, there is no cone; at 0 the cone
// is empty; between 0 and 1 the machine pours; from 1 on the ice cream is finished and the lever
// is up again.
void drawSoftServe(const Brush& brush) {
  const Color color = brush.color(0, "pink"), iceCream = brush.color(1, "cream"), steel = colorNamed("steel");
  const Box box = brush.box, place = box.part(0.22, 0.47, 0.78, 0.92);
  const double x = box.middleX(), full = brush.number(0, -1);
  drawCabinet(brush.ink, box.part(0.07, 0, 0.93, 0.97), box.y + box.height * 0.06, color);
  drawSlab(brush.ink, box.part(0.12, 0.1, 0.88, 0.4), lighter(color, 0.45), 9, 0.15);
  const double side = std::min(box.width * 0.5, box.height * 0.27);
  drawFitted(brush.ink, brush.inside(), {100, 100}, {x - side / 2, box.y + box.height * 0.25 - side / 2, side, side});
  drawSlab(brush.ink, place, darker(color, 0.5), 8, -0.2);
  drawSlab(brush.ink, box.part(0, 0.9, 1, 1), steel, 6, 0.3);
  drawSlab(brush.ink, box.part(0.34, 0.415, 0.66, 0.49), steel, 6, 0.4);
  drawSlab(brush.ink, box.part(0.435, 0.48, 0.565, 0.54), darker(steel, 0.15), 3, 0.4);
  // The lever is down while the machine pours.
  const bool pours = full > 0 && full < 1;
  const double grip = box.y + box.height * (pours ? 0.54 : 0.4);
  cairo_move_to(brush.ink, box.x + box.width * 0.65, box.y + box.height * 0.455);
  cairo_line_to(brush.ink, box.x + box.width * 0.86, grip);
  strokeEdge(brush.ink, steel, 6);
  strokePath(brush.ink, steel, 4);
  clearPath(brush.ink);
  drawKnob(brush.ink, box.x + box.width * 0.87, grip, box.width * 0.09, colorNamed("red"));
  if (full < 0) return;
  const Box waffle = box.part(0.415, 0.745, 0.585, 0.955);
  drawCone(brush.ink, waffle);
  if (full <= 0) return;
  // Ice cream grows upward from just below the rim of the cone. Half full, it is 0.1225 box
  // heights high with 1 + 1 = 2 rings; full, it is 0.195 high with 4 rings and its top, at 0.58,
  // stays below the nozzle, which ends at 0.54.
  const double height = box.height * (0.05 + 0.145 * full), width = box.width * 0.21;
  drawSwirl(brush.ink, {x - width / 2, waffle.y + box.height * 0.03 - height, width, height}, iceCream,
            1 + static_cast<int>(full * 3));
  if (!pours) return;
  const double top = box.y + box.height * 0.53;
  // The stream starts inside the nozzle and ends 0.01 box heights below the top of the swirl, so
  // no gap shows at either end. It gets shorter as the swirl grows.
  drawSlab(brush.ink, {x - width * 0.17, top, width * 0.34, waffle.y + box.height * 0.04 - height - top}, iceCream, 3,
           0.1);
}

// Takes two numbers: the turns of the crank, which also move the screw and the highlight on the
// ice, and how full the bowl is. The two are independent, so the caller has to raise them
// together.
void drawShaver(const Brush& brush) {
  const Color color = brush.color(0, "teal"), ice = brush.color(1, "white"), steel = colorNamed("steel");
  const Box box = brush.box;
  const double turned = brush.number(0, 0), full = brush.number(1, 0), x = box.middleX();
  drawCabinet(brush.ink, box.part(0.12, 0.82, 0.88, 1), box.y + box.height * 0.88, color);
  for (const double pillar : {0.17, 0.75})
    drawSlab(brush.ink, box.part(pillar, 0.16, pillar + 0.08, 0.88), lighter(color, 0.1), 4, 0.25);
  // The screw presses the block of ice onto the blade under it.
  drawSlab(brush.ink, box.part(0.47, 0.02, 0.53, 0.34), steel, 2, 0.4);
  for (int i = 0; i < 5; ++i) {
    // The threads slide down by one spacing, 0.055 box heights, in each half turn and then start
    // over. At 0.25 turns they are half a spacing lower. The lowest position, 0.325, is later
    // covered by the steel plate.
    const double y = box.y + box.height * (0.05 + 0.055 * (i + std::fmod(turned * 2, 1)));
    cairo_move_to(brush.ink, x - box.width * 0.03, y);
    cairo_line_to(brush.ink, x + box.width * 0.03, y + 3);
    strokePath(brush.ink, darker(steel, 0.4), 1.4);
    clearPath(brush.ink);
  }
  drawSlab(brush.ink, box.part(0.13, 0.12, 0.87, 0.24), color, 8, 0.3);
  drawIceBlock(brush, turned);
  drawSlab(brush.ink, box.part(0.27, 0.29, 0.73, 0.345), steel, 4, 0.35);
  drawSlab(brush.ink, box.part(0.21, 0.53, 0.79, 0.6), steel, 3, 0.35);
  // The bowl, and the ice that has fallen into it.
  const Box bowl = box.part(0.27, 0.72, 0.73, 0.92);
  // The heap grows upward while its lower edge stays 4 units below the rim. It is painted before
  // the bowl, whose front then covers that edge.
  if (full > 0)
    drawShavedIce(brush.ink,
                  {bowl.x + 3, bowl.y + 4 - box.height * 0.13 * full, bowl.width - 6, box.height * 0.13 * full}, ice);
  cairo_move_to(brush.ink, bowl.x, bowl.y);
  cairo_curve_to(brush.ink, bowl.x + 3, bowl.bottom() + 3, bowl.right() - 3, bowl.bottom() + 3, bowl.right(), bowl.y);
  cairo_close_path(brush.ink);
  fillLit(brush.ink, colorNamed("glass"), 0.3);
  strokeEdge(brush.ink, colorNamed("sky"), 1.2);
  clearPath(brush.ink);
  drawCrank(brush, turned);
}

// Draws meat on a turning spit in front of a heater. The spindle is painted before the meat, so it
// only shows above and below it.
void drawSpit(const Brush& brush) {
  const Color color = brush.color(0, "meat"), steel = colorNamed("steel");
  const Box box = brush.box;
  const double turned = brush.number(0, 0), x = box.middleX();
  drawCabinet(brush.ink, box.part(0.04, 0, 0.96, 0.9), box.y + box.height * 0.07, steel);
  drawHeater(brush.ink, box.part(0.1, 0.12, 0.9, 0.84));
  drawSlab(brush.ink, box.part(0, 0.87, 1, 1), steel, 7, 0.3);
  oval(brush.ink, box.part(0.12, 0.865, 0.88, 0.965));
  fillLit(brush.ink, darker(steel, 0.3), -0.2);
  clearPath(brush.ink);
  drawSlab(brush.ink, {x - 2.5, box.y + box.height * 0.03, 5, box.height * 0.89}, darker(steel, 0.2), 2, 0.4);
  const Box meat = box.part(0.24, 0.17, 0.76, 0.87);
  drawRoast(brush.ink, meat, color, turned);
  drawSlab(brush.ink, {x - meat.width * 0.2, meat.y - box.height * 0.055, meat.width * 0.4, box.height * 0.055},
           colorNamed("tomato"), 6, 0.3);
  // Slices fall only once the spit has started to turn, so a picture at 0 shows the machine at
  // rest.
  if (turned <= 0) return;
  for (int i = 0; i < 5; ++i) {
    // Each slice falls twice per turn, and the offsets of 0.23 spread the five over the fall. At
    // 0.25 turns, slice 1 is at 0.5 + 0.23 = 0.73 of its way, which is about 0.78 of the box
    // height.
    const double progress = std::fmod(turned * 2 + i * 0.23, 1), side = box.width * 0.1;
    const double fallX = box.x + box.width * (0.74 - 0.09 * (i % 3)),
                 fallY = box.y + box.height * (0.45 + 0.45 * progress);
    roundedBox(brush.ink, {fallX, fallY, side, side * 0.36}, 2);
    fillLit(brush.ink, color, 0.3);
    strokeEdge(brush.ink, color, 0.8);
    clearPath(brush.ink);
  }
}

void drawChurn(const Brush& brush) {
  const Color color = brush.color(0, "clay"), content = brush.color(1, "white");
  const Box box = brush.box, mouth = box.part(0.2, 0.4, 0.8, 0.52);
  // One unit of progress is one full swing to the right, to the left and back to the middle.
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
  // Closing the path draws a straight line across the middle of the mouth. The two ovals painted
  // later hide it.
  cairo_close_path(brush.ink);
  fillLit(brush.ink, color, 0.3);
  strokeEdge(brush.ink, color, 1.2);
  cairo_save(brush.ink);
  cairo_clip(brush.ink);
  for (const double down : {0.66, 0.72}) {
    cairo_move_to(brush.ink, box.x, box.y + box.height * down);
    cairo_curve_to(brush.ink, box.x + box.width * 0.3, box.y + box.height * (down + 0.06),
                   box.right() - box.width * 0.3, box.y + box.height * (down + 0.06), box.right(),
                   box.y + box.height * down);
    strokePath(brush.ink, colorNamed("cream"), 2.4);
    clearPath(brush.ink);
  }
  // The clip has to end here: the body's path starts at the middle of the mouth, so the upper half
  // of the ovals would be cut off.
  cairo_restore(brush.ink);
  oval(brush.ink, mouth.part(-0.05, -0.1, 1.05, 1.1));
  fillLit(brush.ink, lighter(color, 0.2), 0.2);
  strokeEdge(brush.ink, color, 1);
  clearPath(brush.ink);
  oval(brush.ink, mouth.part(0.05, 0.08, 0.95, 0.95));
  fillLit(brush.ink, content, 0.1);
  strokeEdge(brush.ink, content, 1);
  clearPath(brush.ink);
  // The whisk comes after the content, so its rod stands in front of the far rim and seems to dip
  // into the middle.
  drawWhisk(brush, mouth.middleY(), swing);
  drawShine(brush.ink, box.part(0.12, 0.6, 0.24, 0.86), 0.4);
}
