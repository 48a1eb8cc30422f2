#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Cooking over a fire: flames, stoves, grills and lids. Stoves and grills hold what the recipe has in braces.

void drawFlame(const Brush& brush) {
  const Colour colour = brush.colour(0, "orange");
  const int count = brush.count(0, 1);
  const double width = brush.box.width / count;
  for (int i = 0; i < count; ++i) {
    const double high = i % 2 ? 0.75 : 1;
    const Box box{brush.box.x + i * width, brush.box.bottom() - brush.box.height * high, width,
                  brush.box.height * high};
    for (const auto& [share, shade] : {std::pair{1.0, colour}, {0.55, lighter(colour, 0.65)}}) {
      const Box tongue{box.middleX() - box.width * share / 2, box.bottom() - box.height * share, box.width * share,
                       box.height * share};
      const double low = 1 + 1 / tongue.height;  // one unit below it
      moveTo(brush.ink, tongue.at(0.56, 0));
      curveTo(brush.ink, tongue.at(0.6, 0.4), tongue.at(1, 0.5), tongue.at(0.94, 0.74));
      curveTo(brush.ink, tongue.at(0.9, low), tongue.at(0.1, low), tongue.at(0.06, 0.74));
      curveTo(brush.ink, tongue.at(0, 0.5), tongue.at(0.3, 0.5), tongue.at(0.56, 0));
      lit(brush.ink, shade, -0.25);
      done(brush.ink);
    }
  }
}

void drawSteam(const Brush& brush) {
  const Colour colour = faded(brush.colour(0, "white"), 0.7);
  const int count = brush.count(0, 3);
  const Box box = brush.box;
  for (int i = 0; i < count; ++i) {
    const double x = box.x + box.width * (i + 0.5) / count, sway = box.width / count * 0.3;
    for (const double width : {0.5, 0.28}) {
      cairo_move_to(brush.ink, x, box.bottom());
      cairo_curve_to(brush.ink, x - sway, box.y + box.height * 0.7, x + sway, box.y + box.height * 0.35, x, box.y);
      lined(brush.ink, faded(colour, 0.6), sway * width * 2);
      done(brush.ink);
    }
  }
}

void drawBubbles(const Brush& brush) {
  const Colour colour = brush.colour(0, "white");
  const Box box = brush.box;
  const int count = brush.count(0, 12);
  Scatter scatter(brush.value("seed", 2));
  for (int i = 0; i < count; ++i) {
    // Each bubble grows, fades as it bursts, and starts again. Progress 1 looks the same as 0, so the animation loops.
    const double angle = scatter.next() * 2 * std::numbers::pi, reach = std::sqrt(scatter.next()) * 0.46;
    const double age = std::fmod(brush.number(1, 0.3) + scatter.next(), 1), size = box.width * (0.03 + 0.085 * age);
    const Box bubble{box.middleX() + std::cos(angle) * reach * box.width - size / 2,
                     box.middleY() + std::sin(angle) * reach * box.height - size * 0.4, size, size * 0.8};
    oval(brush.ink, bubble);
    plain(brush.ink, faded(colour, 0.75 * (1.1 - age)));
    done(brush.ink);
    shine(brush.ink, bubble.part(0.15, 0.1, 0.6, 0.5), 1 - age);
  }
}

void drawStove(const Brush& brush) {
  const Colour colour = brush.colour(0, "steel");
  const Box box = brush.box, body = box.part(0, 0.62, 1, 1);
  slab(brush.ink, body, darker(colour, 0.35), box.height * 0.08);
  slab(brush.ink, body.part(0, 0, 1, 0.86), colour, box.height * 0.08);
  for (const double x : {0.2, 0.8}) {
    const double side = body.height * 0.42;
    const Box knob{body.x + body.width * x - side / 2, body.y + body.height * 0.26, side, side};
    oval(brush.ink, knob);
    lit(brush.ink, colourNamed("red"), 0.3);
    edged(brush.ink, colourNamed("red"), 1);
    done(brush.ink);
  }
  if (!brush.is("off")) {
    Element flame{.name = "flame", .words = {brush.is("gas") ? "blue" : "orange"}, .numbers = {7}};
    drawFlame({brush.ink, flame, box.part(0.2, 0.44, 0.8, 0.68)});
  }
  slab(brush.ink, box.part(0.08, 0.56, 0.92, 0.66), colourNamed("iron"), 4);
  drawFitted(brush.ink, brush.inside(), {100, 60}, box.part(0.04, 0, 0.96, 0.62));
}

void drawGrill(const Brush& brush) {
  const Colour colour = brush.colour(0, "iron");
  const Box box = brush.box, top = box.part(0, 0, 1, 0.8);
  slab(brush.ink, box, darker(colour, 0.3), box.height * 0.1);
  slab(brush.ink, top, colour, box.height * 0.1);
  const Box pit = top.part(0.05, 0.09, 0.95, 0.91);
  slab(brush.ink, pit, brush.is("off") ? colourNamed("black") : colourNamed("#c8401c"), 5, -0.25);
  Scatter scatter(4);
  for (int i = 0; i < 16; ++i) {
    const double size = pit.height * scatter.between(0.14, 0.3);
    const Box coal{pit.x + scatter.next() * (pit.width - size), pit.y + scatter.next() * (pit.height - size), size,
                   size * 0.7};
    oval(brush.ink, coal);
    lit(brush.ink, brush.is("off") || i % 3 ? colourNamed("darkgrey") : colourNamed("orange"), 0.3);
    done(brush.ink);
  }
  const int bars = brush.count(0, 9);
  for (int i = 1; i < bars; ++i) {
    const double x = pit.x + pit.width * i / bars;
    cairo_move_to(brush.ink, x, pit.y);
    cairo_line_to(brush.ink, x, pit.bottom());
    lined(brush.ink, colourNamed("black"), 3.4);
    lined(brush.ink, colourNamed("steel"), 1.8);
    done(brush.ink);
  }
  drawFood(brush, top.part(0.08, -0.05, 0.92, 0.92));
}

void drawLid(const Brush& brush) {
  const Colour colour = brush.colour(0, "steel");
  const Box box = brush.box;
  slab(brush.ink, {box.middleX() - box.width * 0.07, box.y, box.width * 0.14, box.height * 0.3}, darker(colour, 0.3),
       4);
  moveTo(brush.ink, box.at(0, 0.84));
  curveTo(brush.ink, box.at(0.04, 0.02), box.at(0.96, 0.02), box.at(1, 0.84));
  curveTo(brush.ink, box.at(1, 1.03), box.at(0, 1.03), box.at(0, 0.84));
  lit(brush.ink, colour, 0.35);
  edged(brush.ink, colour, 1);
  done(brush.ink);
  shine(brush.ink, box.part(0.16, 0.3, 0.42, 0.56), 0.7);
}
