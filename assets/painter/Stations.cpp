/*
 * Paints things that cook or give off heat, each scaled to the box of its brush. The functions
 * read colors and numbers by position, with a default for what the recipe leaves out, and paint
 * from back to front, so the order of the calls decides what hides what. A path stays in place
 * after a fill or stroke, which lets one path be painted twice; it has to be cleared before the
 * next one starts. drawStove reuses drawFlame through an element it makes up itself.
 */
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Cooking over a fire: flames, stoves, grills and lids. Stoves and grills hold what the recipe has in braces.

void drawFlame(const Brush& brush) {
  const Color color = brush.color(0, "orange");
  const int count = brush.count(0, 1);
  const double width = brush.box.width / count;
  for (int i = 0; i < count; ++i) {
    // Every second flame is three quarters as high, but all stand on the bottom: a box 40 high
    // gives 40, 30, 40.
    const double height = brush.box.height * (i % 2 ? 0.75 : 1);
    const Box box{brush.box.x + i * width, brush.box.bottom() - height, width, height};
    for (const auto& [share, shade] : {std::pair{1.0, color}, {0.55, lighter(color, 0.65)}}) {
      const Box tongue{box.middleX() - box.width * share / 2, box.bottom() - box.height * share, box.width * share,
                       box.height * share};
      // at() takes fractions of the tongue, so a height of 20 gives 1.05. The curve itself only
      // comes down to 0.25 * 0.74 + 0.75 * 1.05 = 0.97 of the height.
      const double bottom = 1 + 1 / tongue.height;  // one unit below it
      moveTo(brush.ink, tongue.at(0.56, 0));
      curveTo(brush.ink, tongue.at(0.6, 0.4), tongue.at(1, 0.5), tongue.at(0.94, 0.74));
      curveTo(brush.ink, tongue.at(0.9, bottom), tongue.at(0.1, bottom), tongue.at(0.06, 0.74));
      curveTo(brush.ink, tongue.at(0, 0.5), tongue.at(0.3, 0.5), tongue.at(0.56, 0));
      fillLit(brush.ink, shade, -0.25);
      clearPath(brush.ink);
    }
  }
}

void drawSteam(const Brush& brush) {
  const Color color = faded(brush.color(0, "white"), 0.7);
  const int count = brush.count(0, 3);
  const Box box = brush.box;
  for (int i = 0; i < count; ++i) {
    const double x = box.x + box.width * (i + 0.5) / count, sway = box.width / count * 0.3;
    for (const double width : {0.5, 0.28}) {
      cairo_move_to(brush.ink, x, box.bottom());
      cairo_curve_to(brush.ink, x - sway, box.y + box.height * 0.7, x + sway, box.y + box.height * 0.35, x, box.y);
      strokePath(brush.ink, faded(color, 0.6), sway * width * 2);
      clearPath(brush.ink);
    }
  }
}

void drawBubbles(const Brush& brush) {
  const Color color = brush.color(0, "white");
  const Box box = brush.box;
  const int count = brush.count(0, 12);
  // The seed stays the same, so bubbles keep their places and phases while the progress changes
  // between frames. Each takes three random numbers, and one more would move all bubbles after it.
  // The square root in the radius spreads them evenly over the area instead of crowding the
  // middle.
  Random random(brush.value("seed", 2));
  for (int i = 0; i < count; ++i) {
    // Each bubble grows, fades as it bursts, and starts again. Progress 1 looks the same as 0, so the animation loops.
    const double angle = random.next() * 2 * std::numbers::pi, radius = std::sqrt(random.next()) * 0.46;
    // With progress 0.3, a bubble that drew 0.9 has wrapped around to age 0.2.
    const double age = std::fmod(brush.number(1, 0.3) + random.next(), 1), size = box.width * (0.03 + 0.085 * age);
    const Box bubble{box.middleX() + std::cos(angle) * radius * box.width - size / 2,
                     box.middleY() + std::sin(angle) * radius * box.height - size * 0.4, size, size * 0.8};
    oval(brush.ink, bubble);
    fillPlain(brush.ink, faded(color, 0.75 * (1.1 - age)));
    clearPath(brush.ink);
    drawShine(brush.ink, bubble.part(0.15, 0.1, 0.6, 0.5), 1 - age);
  }
}

void drawStove(const Brush& brush) {
  const Color color = brush.color(0, "steel");
  const Box box = brush.box, body = box.part(0, 0.62, 1, 1);
  drawSlab(brush.ink, body, darker(color, 0.35), box.height * 0.08);
  drawSlab(brush.ink, body.part(0, 0, 1, 0.86), color, box.height * 0.08);
  for (const double x : {0.2, 0.8}) {
    const double side = body.height * 0.42;
    const Box knob{body.x + body.width * x - side / 2, body.y + body.height * 0.26, side, side};
    oval(brush.ink, knob);
    fillLit(brush.ink, colorNamed("red"), 0.3);
    strokeEdge(brush.ink, colorNamed("red"), 1);
    clearPath(brush.ink);
  }
  // The 7 is the count of flames, and without a color word they get drawFlame's default.
  const Element flame{.name = "flame", .numbers = {7}};
  drawFlame({brush.ink, flame, box.part(0.2, 0.44, 0.8, 0.68)});
  drawSlab(brush.ink, box.part(0.08, 0.56, 0.92, 0.66), colorNamed("iron"), 4);
  drawFitted(brush.ink, brush.inside(), {100, 60}, box.part(0.04, 0, 0.96, 0.62));
}

void drawGrill(const Brush& brush) {
  const Color color = brush.color(0, "iron");
  const Box box = brush.box, top = box.part(0, 0, 1, 0.8);
  drawSlab(brush.ink, box, darker(color, 0.3), box.height * 0.1);
  drawSlab(brush.ink, top, color, box.height * 0.1);
  const Box pit = top.part(0.05, 0.09, 0.95, 0.91);
  drawSlab(brush.ink, pit, colorNamed("#c8401c"), 5, -0.25);
  Random random(4);
  for (int i = 0; i < 16; ++i) {
    const double size = pit.height * random.between(0.14, 0.3);
    const Box coal{pit.x + random.next() * (pit.width - size), pit.y + random.next() * (pit.height - size), size,
                   size * 0.7};
    oval(brush.ink, coal);
    fillLit(brush.ink, colorNamed(i % 3 ? "darkgray" : "orange"), 0.3);
    clearPath(brush.ink);
  }
  const int bars = brush.count(0, 9);
  // The bars divide the pit into equal gaps: 9 gives 8 bars, at 1/9 to 8/9, and none on the pit's
  // edges.
  for (int i = 1; i < bars; ++i) {
    const double x = pit.x + pit.width * i / bars;
    cairo_move_to(brush.ink, x, pit.y);
    cairo_line_to(brush.ink, x, pit.bottom());
    strokePath(brush.ink, colorNamed("black"), 3.4);
    strokePath(brush.ink, colorNamed("steel"), 1.8);
    clearPath(brush.ink);
  }
  drawFood(brush, top.part(0.08, -0.05, 0.92, 0.92));
}

void drawLid(const Brush& brush) {
  const Color color = brush.color(0, "steel");
  const Box box = brush.box;
  // Painted before the dome, which peaks at 0.25 * 0.84 + 0.75 * 0.02 = 0.225 of the height and
  // hides the handle below that.
  drawSlab(brush.ink, {box.middleX() - box.width * 0.07, box.y, box.width * 0.14, box.height * 0.3}, darker(color, 0.3),
           4);
  moveTo(brush.ink, box.at(0, 0.84));
  curveTo(brush.ink, box.at(0.04, 0.02), box.at(0.96, 0.02), box.at(1, 0.84));
  curveTo(brush.ink, box.at(1, 1.03), box.at(0, 1.03), box.at(0, 0.84));
  fillLit(brush.ink, color, 0.35);
  strokeEdge(brush.ink, color, 1);
  clearPath(brush.ink);
  drawShine(brush.ink, box.part(0.16, 0.3, 0.42, 0.56), 0.7);
}
