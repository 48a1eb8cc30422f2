/*
 * Paints kitchen machines from a brush, which supplies the context, the box to fill and the words,
 * colors and numbers of the element. Positions are mostly fractions of that box, so a machine
 * adapts to its size. Each painter works from back to front, usually the body, then the cooking
 * surface, then the food, since later paint covers earlier paint. For ovens and drinks machines
 * the word "front" leaves out what belongs behind the contents, so that these can be placed
 * between two paintings. Helpers that clip do so between save and restore, so that the clip does
 * not affect later parts.
 */
#include <algorithm>
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Ovens, hot plates, steamers and drinks machines. They stand on the counter, so their tops can be seen.

namespace {

/// Draws heat that glows from below.
void drawHeat(const Brush& brush, Box box) {
  // The glow gets an element of its own, so that the words and colors of the machine do not
  // influence it.
  Element glow{.name = "glow", .words = {"orange"}};
  drawGlow({brush.ink, glow, box});
}

/// Draws the inside of an oven: its floor, its glow and the rack on which the food lies.
void drawOvenInterior(const Brush& brush, Box interior) {
  const bool cold = brush.is("cold");
  cairo_save(brush.ink);
  roundedBox(brush.ink, interior, 4);
  fillLit(brush.ink, colorNamed(cold ? "#4a4644" : "#8a3312"), -0.3);
  // Keeps the floor, the glow and the rack within the rounded opening. Clipping also uses up the
  // path, so it need not be cleared.
  cairo_clip(brush.ink);
  const double taper = interior.width * 0.1, floor = interior.y + interior.height * 0.62;
  polygon(brush.ink, {{interior.x + taper, floor},
                      {interior.right() - taper, floor},
                      {interior.right(), interior.bottom()},
                      {interior.x, interior.bottom()}});
  fillLit(brush.ink, colorNamed(cold ? "#6a6562" : "#d8641c"), cold ? 0.1 : 0.35);
  clearPath(brush.ink);
  // The glow is larger than the interior and centered low, at 0.85 of its height. The clip cuts
  // off the rest, so the heat seems to come from below.
  if (!cold) drawHeat(brush, interior.part(-0.1, 0.2, 1.1, 1.5));
  for (const double down : {0.66, 0.78, 0.92}) {
    // Makes the bars end at the slanted sides of the floor, which runs from 0.62 of the height,
    // with the full taper, to 1, with none. At 0.78 the inset is 1 - 0.16 / 0.38, or about 0.58 of
    // the taper.
    const double inset = taper * (1 - (down - 0.62) / 0.38);
    cairo_move_to(brush.ink, interior.x + inset, interior.y + interior.height * down);
    cairo_line_to(brush.ink, interior.right() - inset, interior.y + interior.height * down);
    strokePath(brush.ink, colorNamed(cold ? "#8e8a86" : "#5e2412"), 1.6);
    clearPath(brush.ink);
  }
  cairo_restore(brush.ink);
}

/// Draws the open door, which hangs down toward the cook and shows its inside.
void drawOpenDoor(const Brush& brush, Color color) {
  // The flap takes up the lowest fifth of the oven and so hides the knobs, which `drawOven` has
  // already drawn there.
  const Box flap = brush.box.part(0.03, 0.8, 0.97, 1);
  const double taper = brush.box.width * 0.055;
  // The door is narrower at the top, where it is farther from the viewer. The inset shrinks the
  // same shape for the inner panel, less at the top than at the other sides: on a flap 20 high,
  // 4.4 at the bottom but 2.64 at the top.
  const auto face = [&](double inset) {
    polygon(brush.ink, {{flap.x + taper + inset, flap.y + inset * 0.6},
                        {flap.right() - taper - inset, flap.y + inset * 0.6},
                        {flap.right() - inset, flap.bottom() - inset},
                        {flap.x + inset, flap.bottom() - inset}});
  };
  face(0);
  fillLit(brush.ink, lighter(color, 0.1), 0.2);
  strokeEdge(brush.ink, color, 1.4);
  clearPath(brush.ink);
  face(flap.height * 0.22);
  fillLit(brush.ink, colorNamed(brush.is("cold") ? "#8d989f" : "#e9a06a"), 0.35);
  strokeEdge(brush.ink, colorNamed("steel"), 1);
  clearPath(brush.ink);
}

void drawClosedDoor(const Brush& brush, Box window) {
  roundedBox(brush.ink, window, 4);
  // In the "front" picture nothing has been painted behind the window, so the tint itself must
  // suggest the dark or glowing inside, thinly enough to show the food. Otherwise the interior is
  // already there, and a faint layer of glass is enough.
  brush.is("front") ? fillLit(brush.ink, faded(colorNamed(brush.is("cold") ? "#4a4644" : "#a8481c"), 0.38), -0.3)
                    : fillPlain(brush.ink, {0.75, 0.9, 1, 0.14});
  clearPath(brush.ink);
  // Two slanted reflections, given as start and width in fractions of the window. On a window 200
  // wide they start at 20 and 60 and are 28 and 10 wide.
  for (const auto& [from, width] : {std::pair{0.1, 0.14}, {0.3, 0.05}}) {
    const double slant = window.height * 0.4, x = window.x + window.width * from, stripeWidth = window.width * width;
    polygon(brush.ink, {{x, window.bottom()},
                        {x + slant, window.y},
                        {x + slant + stripeWidth, window.y},
                        {x + stripeWidth, window.bottom()}});
    fillPlain(brush.ink, {1, 1, 1, 0.2});
    clearPath(brush.ink);
  }
  // The handle is 0.07 of the height but at most 9 units thick: 7 units on an oven 100 high, 9 on
  // one 300 high.
  const Box handle = brush.box.part(0.2, 0.185, 0.8, 0.185 + std::min(0.07, 9 / brush.box.height));
  drawSlab(brush.ink, handle, colorNamed("steel"), handle.height / 2, 0.5);
}

/// Draws a drinks machine without its tap. `place` is the recess for the glass.
void drawMachineBody(const Brush& brush, Box place) {
  const Color color = brush.color(0, "red"), steel = colorNamed("steel"), dark = darker(color, 0.5);
  const Box box = brush.box;
  drawCabinet(brush.ink, box.part(0.02, 0, 0.98, 0.97), box.y + box.height * 0.08, color, brush.value("lean", 0));
  // Negative depth puts the dark end of the gradient at the top, which makes the place for the
  // glass look hollow.
  drawSlab(brush.ink, place, dark, 7, -0.25);
  drawSlab(brush.ink, place.part(0.12, 0, 0.88, 1), lighter(dark, 0.12), 5, -0.2);
  drawSlab(brush.ink, box.part(0.05, 0.12, 0.95, 0.38), lighter(color, 0.16), 9, 0.3);
  drawShine(brush.ink, box.part(0.09, 0.135, 0.5, 0.2), 0.5);
  // If the glass is on one side, the buttons are on the other.
  if (brush.is("right") || brush.is("left")) {
    // In a machine 100 wide with the glass on the right, the buttons are 12 wide and centered on
    // 22, clear of the recess, which starts at 40. Each is 16.2 below the one before.
    const double column = box.x + box.width * (brush.is("right") ? 0.22 : 0.8), side = box.width * 0.12;
    drawKnob(brush.ink, column, box.y + box.height * 0.5, side, colorNamed("green"));
    drawKnob(brush.ink, column, box.y + box.height * 0.5 + side * 1.35, side, colorNamed("gold"));
    drawKnob(brush.ink, column, box.y + box.height * 0.5 + side * 2.7, side, steel);
  }
  const Box tray = box.part(0, 0.87, 1, 1);
  drawSlab(brush.ink, tray, steel, 6, 0.3);
  // The dark oval lies on the tray right below the recess, so it must be drawn after the tray.
  oval(brush.ink, {place.x, tray.y + tray.height * 0.08, place.width, tray.height * 0.55});
  fillPlain(brush.ink, darker(steel, 0.5));
  clearPath(brush.ink);
  // The picture on the front is a square centered on 0.25 of the height, the middle of the light
  // panel. At most 0.22 of the height, it fits within the panel, which is 0.26 high.
  const double side = std::min(box.width * 0.7, box.height * 0.22);
  drawFitted(brush.ink, brush.inside(), {100, 100},
             {box.middleX() - side / 2, box.y + box.height * 0.25 - side / 2, side, side});
}

void drawRoundGriddle(const Brush& brush, Color color) {
  const Box box = brush.box;
  const double depth = std::min(box.height * 0.09, 7.0);
  const Box top{box.x, box.y, box.width, box.height - depth};
  // The side of the plate is the same oval in a darker color, moved down by the thickness. The
  // plate itself is drawn over it, so a dark crescent remains at the bottom. As `top` is shorter
  // by that thickness, the crescent ends at the bottom of the box.
  oval(brush.ink, top.moved(0, depth));
  fillLit(brush.ink, darker(color, 0.45));
  clearPath(brush.ink);
  oval(brush.ink, top);
  fillLit(brush.ink, lighter(color, 0.25));
  clearPath(brush.ink);
  oval(brush.ink, top.part(0.03, 0.035, 0.97, 0.965));
  fillLit(brush.ink, color, -0.12);
  clearPath(brush.ink);
  drawShine(brush.ink, top.part(0.14, 0.12, 0.6, 0.42), 0.16);
  drawFood(brush, top.part(0.1, -0.06, 0.9, 0.88));
}

}  // namespace

void drawOven(const Brush& brush) {
  const Color color = brush.color(0, "red"), steel = colorNamed("steel");
  const Box box = brush.box, interior = box.part(0.09, 0.25, 0.91, 0.79), door = box.part(0.045, 0.19, 0.955, 0.84);
  const bool open = brush.is("open"), front = brush.is("front");
  cairo_save(brush.ink);
  if (front) {
    // Leave out the window, which is only tinted later, so that the game can put food behind it.
    cairo_rectangle(brush.ink, box.x - 9, box.y - 9, box.width + 18, box.height + 18);
    roundedBox(brush.ink, interior, 4);
    // With the even-odd rule, a point in the window lies within both shapes and is therefore
    // outside the clip. The rectangle is 9 units larger than the box, so that edges are not cut
    // off.
    cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_EVEN_ODD);
    cairo_clip(brush.ink);
    // The clip is already made, and the fills that follow need the usual rule again.
    cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_WINDING);
  }
  drawCabinet(brush.ink, box, box.y + box.height * 0.15, color, brush.value("lean", 0));
  drawSlab(brush.ink, door, open ? darker(color, 0.35) : lighter(color, 0.2), 6, 0.25);
  // The negative inset makes this slab 2.5 units larger than the interior on each side. What
  // remains visible around the interior is the frame of the window.
  drawSlab(brush.ink, interior.inset(-2.5), darker(steel, open ? 0.35 : 0.1), 5);
  const double side = box.height * 0.1;
  for (const double x : {0.14, 0.27, 0.86})
    drawKnob(brush.ink, box.x + box.width * x, box.y + box.height * 0.915, side, steel);
  // Lifts the clip before the door is drawn, as its tint belongs exactly where the window was left
  // out.
  cairo_restore(brush.ink);
  if (!front) {
    drawOvenInterior(brush, interior);
    drawFood(brush, interior.part(0.05, -0.1, 0.95, 0.94));
  }
  if (open) {
    drawOpenDoor(brush, color);
  } else {
    drawClosedDoor(brush, interior);
  }
}

void drawMachine(const Brush& brush) {
  const Color steel = colorNamed("steel");
  const Box box = brush.box;
  // The recess for the glass. The tap is centered on it, and the body gets the same box, so that
  // the two fit together even when they are painted separately.
  const Box place = brush.is("right")  ? box.part(0.4, 0.42, 0.93, 0.9)
                    : brush.is("left") ? box.part(0.07, 0.42, 0.6, 0.9)
                                       : box.part(0.17, 0.42, 0.83, 0.9);
  const double x = place.middleX(), tap = box.width * 0.07;
  // With "front", only the tap is painted, so it can cover a glass that was placed on the body.
  if (!brush.is("front")) drawMachineBody(brush, place);
  // The wide bar crosses the upper edge of the recess, and the narrower nozzle hangs from it into
  // the recess. On a machine 100 wide they are 23.8 and 9.8 wide.
  drawSlab(brush.ink, {x - tap * 1.7, place.y - box.height * 0.05, tap * 3.4, box.height * 0.075}, steel, 4, 0.4);
  drawSlab(brush.ink, {x - tap * 0.7, place.y + box.height * 0.02, tap * 1.4, box.height * 0.075}, darker(steel, 0.15),
           3, 0.4);
  // The knob needs a second color; with one color the tap stays plain.
  if (brush.colorCount() > 1) drawKnob(brush.ink, x, place.y - box.height * 0.012, tap * 1.5, brush.color(1, "cola"));
}

void drawGriddle(const Brush& brush) {
  const Color color = brush.color(0, "iron"), steel = colorNamed("steel");
  const Box box = brush.box;
  // A round griddle has neither knobs nor a lean, so it shares nothing with the code below.
  if (brush.is("round")) {
    drawRoundGriddle(brush, color);
    return;
  }
  const Box front = box.part(0, 0.8, 1, 1);
  // Limits the lean to the taper, so that the back edge stays in the box. At width 100, a lean of
  // 20 becomes 8, and the far right corner lands on the right side.
  const double taper = box.width * 0.08, lean = std::clamp(brush.value("lean", 0), -taper, taper);
  // The steel frame and the hot plate are the same shape with different insets, so they keep the
  // same perspective.
  const auto face = [&](double inset) {
    polygon(brush.ink, {{box.x + taper + lean + inset, box.y + inset * 0.7},
                        {box.right() - taper + lean - inset, box.y + inset * 0.7},
                        {box.right() - inset, front.y - inset * 0.7},
                        {box.x + inset, front.y - inset * 0.7}});
  };
  // The front starts 3 units higher than its share, under the frame, which is drawn over it. Its
  // rounded upper corners thus leave no gap.
  drawSlab(brush.ink, {front.x, front.y - 3, front.width, front.height + 3}, darker(steel, 0.12), 4);
  face(0);
  fillLit(brush.ink, steel, 0.2);
  strokeEdge(brush.ink, steel, 1);
  clearPath(brush.ink);
  face(box.height * 0.07);
  fillLit(brush.ink, color, -0.15);
  strokeEdge(brush.ink, color, 1.4);
  cairo_save(brush.ink);
  // Clips to the plate, whose path is still there after the stroke, so that the shine cannot spill
  // onto the frame. This also uses up the path.
  cairo_clip(brush.ink);
  drawShine(brush.ink, box.part(0.1, 0.04, 0.62, 0.46), 0.17);
  cairo_restore(brush.ink);
  for (const double x : {0.16, 0.5, 0.84})
    drawKnob(brush.ink, box.x + box.width * x, front.middleY(), front.height * 0.7, colorNamed("red"));
  drawFood(brush, box.part(0.1, -0.05, 0.9, 0.76));
}

void drawHollows(const Brush& brush) {
  const Color color = brush.color(0, "iron");
  const Element bare;
  // The plate is drawn with an empty element, as `drawRoundGriddle` would otherwise put the food
  // of this element on the whole plate. It is drawn in each hollow below instead.
  drawRoundGriddle({brush.ink, bare, brush.box}, color);
  // One hollow in the middle, the others around it; those at the back are drawn first.
  const int ring = brush.count(0, 7) - 1;
  // Up to six hollows around the middle have the full size of 0.28; nine shrink to 0.21. The ring
  // is about 2 units long, so 1.9 divided by their number leaves narrow gaps. The lower limit of 5
  // keeps the divisor positive when there is only the middle one.
  const double size = std::min(0.28, 1.9 / std::max(ring, 5));
  std::vector<Point> middles{{0.5, 0.46}};
  for (int i = 0; i < ring; ++i) {
    const double angle = 2 * std::numbers::pi * i / ring;
    middles.push_back({0.5 + std::cos(angle) * 0.325, 0.46 + std::sin(angle) * 0.315});
  }
  // Food rises above its hollow, so a hollow nearer to the viewer must be painted after those
  // behind it.
  std::ranges::sort(middles, {}, &Point::y);
  for (const Point middle : middles) {
    const Box hollow =
        brush.box.part(middle.x - size / 2, middle.y - size / 2, middle.x + size / 2, middle.y + size / 2);
    oval(brush.ink, hollow);
    fillPlain(brush.ink, lighter(color, 0.3));
    clearPath(brush.ink);
    oval(brush.ink, hollow.part(0.04, 0.1, 0.96, 0.98));
    // With a second color the hollow looks filled and is lit from above. Without one it is a dark
    // dent, shaded the other way around.
    fillLit(brush.ink, brush.colorCount() > 1 ? brush.color(1, "cream") : darker(color, 0.5),
            brush.colorCount() > 1 ? 0.2 : -0.25);
    clearPath(brush.ink);
    drawFood(brush, hollow.part(0.02, -0.3, 0.98, 0.94));
  }
}

void drawTandoor(const Brush& brush) {
  const Color color = brush.color(0, "clay");
  const Box box = brush.box, mouth = box.part(0.04, 0.04, 0.96, 0.74);
  // The wall grows wider toward the counter.
  cairo_move_to(brush.ink, mouth.x, mouth.middleY());
  // The outline goes down the left side, along the bottom and up the right side. The middle curve
  // starts and ends 3 units above the bottom, with control points 1 unit below it, so its lowest
  // point just touches the bottom of the box.
  cairo_curve_to(brush.ink, box.x, mouth.bottom(), box.x, box.bottom() - 6, box.x + box.width * 0.08, box.bottom() - 3);
  cairo_curve_to(brush.ink, box.x + box.width * 0.3, box.bottom() + 1, box.right() - box.width * 0.3, box.bottom() + 1,
                 box.right() - box.width * 0.08, box.bottom() - 3);
  cairo_curve_to(brush.ink, box.right(), box.bottom() - 6, box.right(), mouth.bottom(), mouth.right(), mouth.middleY());
  // Closes the outline straight across the mouth. The oval of the mouth hides this line, so it
  // must be drawn later.
  cairo_close_path(brush.ink);
  fillLit(brush.ink, darker(color, 0.18), 0.25);
  strokeEdge(brush.ink, color, 1.2);
  clearPath(brush.ink);
  oval(brush.ink, mouth);
  fillLit(brush.ink, lighter(color, 0.22), 0.2);
  strokeEdge(brush.ink, color, 1.2);
  clearPath(brush.ink);
  const Box hole = mouth.part(0.11, 0.12, 0.89, 0.88);
  cairo_save(brush.ink);
  oval(brush.ink, hole);
  fillLit(brush.ink, colorNamed("#7c2810"), -0.35);
  strokeEdge(brush.ink, color, 2);
  // The path of the hole survives its fill and stroke and now becomes the clip for the glow and
  // the coals, some of which reach beyond the rim.
  cairo_clip(brush.ink);
  drawHeat(brush, hole.part(-0.1, 0.1, 1.1, 1.6));
  // The fixed seed gives the same coals in each painting, so they do not flicker. Another order or
  // number of calls to `random` moves them.
  Random random(5);
  for (int i = 0; i < 16; ++i) {
    const double size = hole.width * random.between(0.1, 0.17);
    // Subtracting the size keeps a coal between the left and right ends of the hole: in a hole 80
    // wide, a coal 10 wide starts at most 70 from the left.
    const Box coal{hole.x + random.next() * (hole.width - size), hole.y + hole.height * random.between(0.52, 0.9), size,
                   size * 0.62};
    oval(brush.ink, coal);
    // Each third coal glows, starting with the first: 6 of the 16.
    fillLit(brush.ink, colorNamed(i % 3 ? "#5a2a1c" : "orange"), 0.3);
    clearPath(brush.ink);
  }
  // The clip must end before the food is drawn, which may rise above the mouth.
  cairo_restore(brush.ink);
  drawFood(brush, mouth.part(0.1, -0.05, 0.9, 0.86));
}

void drawSteamer(const Brush& brush) {
  const Color color = brush.color(0, "palewood");
  const Box box = brush.box;
  const int baskets = brush.count(0, 2);
  // In a box of 100 by 100 the rim is 34 high. With two baskets each adds 30, so their rims start
  // at 6 and 36.
  const double rimHeight = std::min(box.height * 0.36, box.width * 0.34),
               height = (box.height * 0.94 - rimHeight) / baskets;
  const auto ringAt = [&](double y, double inset) { return Box{box.x + inset, y, box.width - 2 * inset, rimHeight}; };
  const double top = box.y + box.height * 0.06;
  // Starts with the lowest basket, so that each one covers the rim of the basket below it.
  for (int i = baskets - 1; i >= 0; --i) {
    const Box upper = ringAt(top + i * height, 0), lower = upper.moved(0, height * 0.94);
    cairo_new_sub_path(brush.ink);
    cairo_move_to(brush.ink, upper.x, upper.middleY());
    cairo_line_to(brush.ink, lower.x, lower.middleY());
    // The control points lie 0.16 of the rim's height below the lower oval. The curve itself then
    // reaches almost exactly to the bottom of that oval, so the basket looks round.
    cairo_curve_to(brush.ink, lower.x, lower.bottom() + rimHeight * 0.16, lower.right(),
                   lower.bottom() + rimHeight * 0.16, lower.right(), lower.middleY());
    cairo_line_to(brush.ink, upper.right(), upper.middleY());
    cairo_close_path(brush.ink);
    fillLit(brush.ink, color, 0.3);
    strokeEdge(brush.ink, color, 1.2);
    clearPath(brush.ink);
    for (const double down : {0.24, 0.78}) {
      const double y = upper.middleY() + height * 0.94 * down;
      cairo_move_to(brush.ink, box.x, y);
      // The bands sag by 0.75 * 0.66, about half the rim's height, which makes them parallel to
      // the lower edge of the basket.
      cairo_curve_to(brush.ink, box.x, y + rimHeight * 0.66, box.right(), y + rimHeight * 0.66, box.right(), y);
      strokePath(brush.ink, darker(color, 0.3), 1.6);
      clearPath(brush.ink);
    }
    oval(brush.ink, upper);
    fillLit(brush.ink, lighter(color, 0.25), 0.1);
    strokeEdge(brush.ink, color, 1.2);
    clearPath(brush.ink);
  }
  const Box mouth = ringAt(top, 0);
  if (brush.is("closed")) {
    // The lid rises 0.16 of the rim's height above the mouth. As the rim is at most 0.36 of the
    // box, this is less than the 0.06 left free at the top.
    oval(brush.ink, mouth.part(0.01, -0.16, 0.99, 0.9));
    fillLit(brush.ink, color, 0.3);
    strokeEdge(brush.ink, color, 1.2);
    clearPath(brush.ink);
    for (const double inset : {0.14, 0.3}) {
      oval(brush.ink, mouth.part(inset, inset - 0.16, 1 - inset, 0.88 - inset));
      strokePath(brush.ink, darker(color, 0.25), 1.4);
      clearPath(brush.ink);
    }
    drawSlab(brush.ink,
             {mouth.middleX() - box.width * 0.08, mouth.y + rimHeight * 0.14, box.width * 0.16, rimHeight * 0.26},
             darker(color, 0.25), 5, 0.3);
    // The lid hides the inside, so neither the opening nor the food is drawn.
    return;
  }
  oval(brush.ink, mouth.part(0.05, 0.08, 0.95, 0.94));
  fillLit(brush.ink, darker(color, 0.3), -0.2);
  clearPath(brush.ink);
  // Food may rise above the rim, up to the top of the box.
  drawFood(brush, {mouth.x + mouth.width * 0.08, box.y, mouth.width * 0.84, mouth.bottom() - rimHeight * 0.12 - box.y});
}
