#include <algorithm>
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Ovens, hot plates, steamers and drinks machines. They stand on the counter, so their tops can be seen.

namespace {

/// Draws heat that glows from below.
void embers(const Brush& brush, Box box) {
  Element glow{.name = "glow", .words = {"orange"}};
  drawGlow({brush.ink, glow, box});
}

/// Draws the inside of an oven: its floor, its glow and the rack on which the food lies.
void ovenRoom(const Brush& brush, Box room) {
  const bool cold = brush.is("cold");
  cairo_save(brush.ink);
  rounded(brush.ink, room, 4);
  lit(brush.ink, colourNamed(cold ? "#4a4644" : "#8a3312"), -0.3);
  cairo_clip(brush.ink);
  const double in = room.width * 0.1, floor = room.y + room.height * 0.62;
  polygon(brush.ink,
          {{room.x + in, floor}, {room.right() - in, floor}, {room.right(), room.bottom()}, {room.x, room.bottom()}});
  lit(brush.ink, colourNamed(cold ? "#6a6562" : "#d8641c"), cold ? 0.1 : 0.35);
  done(brush.ink);
  if (!cold) embers(brush, room.part(-0.1, 0.2, 1.1, 1.5));
  for (const double down : {0.66, 0.78, 0.92}) {
    const double inset = in * (1 - (down - 0.62) / 0.38);
    cairo_move_to(brush.ink, room.x + inset, room.y + room.height * down);
    cairo_line_to(brush.ink, room.right() - inset, room.y + room.height * down);
    lined(brush.ink, colourNamed(cold ? "#8e8a86" : "#5e2412"), 1.6);
    done(brush.ink);
  }
  cairo_restore(brush.ink);
}

/// Draws the open door, which hangs down towards the cook and shows its inside.
void openDoor(const Brush& brush, Colour colour) {
  const Box flap = brush.box.part(0.03, 0.8, 0.97, 1);
  const double in = brush.box.width * 0.055;
  const auto face = [&](double smaller) {
    polygon(brush.ink, {{flap.x + in + smaller, flap.y + smaller * 0.6},
                        {flap.right() - in - smaller, flap.y + smaller * 0.6},
                        {flap.right() - smaller, flap.bottom() - smaller},
                        {flap.x + smaller, flap.bottom() - smaller}});
  };
  face(0);
  lit(brush.ink, lighter(colour, 0.1), 0.2);
  edged(brush.ink, colour, 1.4);
  done(brush.ink);
  face(flap.height * 0.22);
  lit(brush.ink, colourNamed(brush.is("cold") ? "#8d989f" : "#e9a06a"), 0.35);
  edged(brush.ink, colourNamed("steel"), 1);
  done(brush.ink);
}

void closedDoor(const Brush& brush, Box room) {
  rounded(brush.ink, room, 4);
  brush.is("front") ? lit(brush.ink, faded(colourNamed(brush.is("cold") ? "#4a4644" : "#a8481c"), 0.38), -0.3)
                    : plain(brush.ink, {0.75, 0.9, 1, 0.14});
  done(brush.ink);
  for (const auto& [from, width] : {std::pair{0.1, 0.14}, {0.3, 0.05}}) {
    const double slant = room.height * 0.4, x = room.x + room.width * from, wide = room.width * width;
    polygon(brush.ink,
            {{x, room.bottom()}, {x + slant, room.y}, {x + slant + wide, room.y}, {x + wide, room.bottom()}});
    plain(brush.ink, {1, 1, 1, 0.2});
    done(brush.ink);
  }
  const Box handle = brush.box.part(0.2, 0.185, 0.8, 0.185 + std::min(0.07, 9 / brush.box.height));
  slab(brush.ink, handle, colourNamed("steel"), handle.height / 2, 0.5);
}

/// Draws a drinks machine without its tap. `place` is the recess for the glass.
void machineBody(const Brush& brush, Box place) {
  const Colour colour = brush.colour(0, "red"), steel = colourNamed("steel"), dark = darker(colour, 0.5);
  const Box box = brush.box;
  cabinet(brush.ink, box.part(0.02, 0, 0.98, 0.97), box.y + box.height * 0.08, colour, brush.value("lean", 0));
  slab(brush.ink, place, dark, 7, -0.25);
  slab(brush.ink, place.part(0.12, 0, 0.88, 1), lighter(dark, 0.12), 5, -0.2);
  slab(brush.ink, box.part(0.05, 0.12, 0.95, 0.38), lighter(colour, 0.16), 9, 0.3);
  shine(brush.ink, box.part(0.09, 0.135, 0.5, 0.2), 0.5);
  // If the glass is on one side, the buttons are on the other.
  if (brush.is("right") || brush.is("left")) {
    const double column = box.x + box.width * (brush.is("right") ? 0.22 : 0.8), side = box.width * 0.12;
    knob(brush.ink, column, box.y + box.height * 0.5, side, colourNamed("green"));
    knob(brush.ink, column, box.y + box.height * 0.5 + side * 1.35, side, colourNamed("gold"));
    knob(brush.ink, column, box.y + box.height * 0.5 + side * 2.7, side, steel);
  }
  const Box tray = box.part(0, 0.87, 1, 1);
  slab(brush.ink, tray, steel, 6, 0.3);
  oval(brush.ink, {place.x, tray.y + tray.height * 0.08, place.width, tray.height * 0.55});
  plain(brush.ink, darker(steel, 0.5));
  done(brush.ink);
  const double side = std::min(box.width * 0.7, box.height * 0.22);
  drawFitted(brush.ink, brush.inside(), {100, 100},
             {box.middleX() - side / 2, box.y + box.height * 0.25 - side / 2, side, side});
}

void roundGriddle(const Brush& brush, Colour colour) {
  const Box box = brush.box;
  const double deep = std::min(box.height * 0.09, 7.0);
  const Box top{box.x, box.y, box.width, box.height - deep};
  oval(brush.ink, top.moved(0, deep));
  lit(brush.ink, darker(colour, 0.45));
  done(brush.ink);
  oval(brush.ink, top);
  lit(brush.ink, lighter(colour, 0.25));
  done(brush.ink);
  oval(brush.ink, top.part(0.03, 0.035, 0.97, 0.965));
  lit(brush.ink, colour, -0.12);
  done(brush.ink);
  shine(brush.ink, top.part(0.14, 0.12, 0.6, 0.42), 0.16);
  drawFood(brush, top.part(0.1, -0.06, 0.9, 0.88));
}

}  // namespace

void drawOven(const Brush& brush) {
  const Colour colour = brush.colour(0, "red"), steel = colourNamed("steel");
  const Box box = brush.box, room = box.part(0.09, 0.25, 0.91, 0.79), door = box.part(0.045, 0.19, 0.955, 0.84);
  const bool open = brush.is("open"), front = brush.is("front");
  cairo_save(brush.ink);
  if (front) {
    // Leave out the window, which is only tinted later, so that the game can put food behind it.
    cairo_rectangle(brush.ink, box.x - 9, box.y - 9, box.width + 18, box.height + 18);
    rounded(brush.ink, room, 4);
    cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_EVEN_ODD);
    cairo_clip(brush.ink);
    cairo_set_fill_rule(brush.ink, CAIRO_FILL_RULE_WINDING);
  }
  cabinet(brush.ink, box, box.y + box.height * 0.15, colour, brush.value("lean", 0));
  slab(brush.ink, door, open ? darker(colour, 0.35) : lighter(colour, 0.2), 6, 0.25);
  slab(brush.ink, room.smaller(-2.5), darker(steel, open ? 0.35 : 0.1), 5);
  const double side = box.height * 0.1;
  for (const double x : {0.14, 0.27, 0.86})
    knob(brush.ink, box.x + box.width * x, box.y + box.height * 0.915, side, steel);
  cairo_restore(brush.ink);
  if (!front) {
    ovenRoom(brush, room);
    drawFood(brush, room.part(0.05, -0.1, 0.95, 0.94));
  }
  if (open) {
    openDoor(brush, colour);
  } else {
    closedDoor(brush, room);
  }
}

void drawMachine(const Brush& brush) {
  const Colour steel = colourNamed("steel");
  const Box box = brush.box;
  const Box place = brush.is("right")  ? box.part(0.4, 0.42, 0.93, 0.9)
                    : brush.is("left") ? box.part(0.07, 0.42, 0.6, 0.9)
                                       : box.part(0.17, 0.42, 0.83, 0.9);
  const double x = place.middleX(), tap = box.width * 0.07;
  if (!brush.is("front")) machineBody(brush, place);
  slab(brush.ink, {x - tap * 1.7, place.y - box.height * 0.05, tap * 3.4, box.height * 0.075}, steel, 4, 0.4);
  slab(brush.ink, {x - tap * 0.7, place.y + box.height * 0.02, tap * 1.4, box.height * 0.075}, darker(steel, 0.15), 3,
       0.4);
  if (brush.colours() > 1) knob(brush.ink, x, place.y - box.height * 0.012, tap * 1.5, brush.colour(1, "cola"));
}

void drawGriddle(const Brush& brush) {
  const Colour colour = brush.colour(0, "iron"), steel = colourNamed("steel");
  const Box box = brush.box;
  if (brush.is("round")) {
    roundGriddle(brush, colour);
    return;
  }
  const Box front = box.part(0, 0.8, 1, 1);
  const double in = box.width * 0.08, lean = std::clamp(brush.value("lean", 0), -in, in);
  const auto face = [&](double smaller) {
    polygon(brush.ink, {{box.x + in + lean + smaller, box.y + smaller * 0.7},
                        {box.right() - in + lean - smaller, box.y + smaller * 0.7},
                        {box.right() - smaller, front.y - smaller * 0.7},
                        {box.x + smaller, front.y - smaller * 0.7}});
  };
  slab(brush.ink, {front.x, front.y - 3, front.width, front.height + 3}, darker(steel, 0.12), 4);
  face(0);
  lit(brush.ink, steel, 0.2);
  edged(brush.ink, steel, 1);
  done(brush.ink);
  face(box.height * 0.07);
  lit(brush.ink, colour, -0.15);
  edged(brush.ink, colour, 1.4);
  cairo_save(brush.ink);
  cairo_clip(brush.ink);
  shine(brush.ink, box.part(0.1, 0.04, 0.62, 0.46), 0.17);
  cairo_restore(brush.ink);
  for (const double x : {0.16, 0.5, 0.84})
    knob(brush.ink, box.x + box.width * x, front.middleY(), front.height * 0.7, colourNamed("red"));
  drawFood(brush, box.part(0.1, -0.05, 0.9, 0.76));
}

void drawHollows(const Brush& brush) {
  const Colour colour = brush.colour(0, "iron");
  const Element bare;
  roundGriddle({brush.ink, bare, brush.box}, colour);
  // One hollow in the middle, the others around it; those at the back are drawn first.
  const int ring = brush.count(0, 7) - 1;
  const double size = std::min(0.28, 1.9 / std::max(ring, 5));
  std::vector<Point> middles{{0.5, 0.46}};
  for (int i = 0; i < ring; ++i) {
    const double angle = 2 * std::numbers::pi * i / ring;
    middles.push_back({0.5 + std::cos(angle) * 0.325, 0.46 + std::sin(angle) * 0.315});
  }
  std::ranges::sort(middles, {}, &Point::y);
  for (const Point middle : middles) {
    const Box hollow =
        brush.box.part(middle.x - size / 2, middle.y - size / 2, middle.x + size / 2, middle.y + size / 2);
    oval(brush.ink, hollow);
    plain(brush.ink, lighter(colour, 0.3));
    done(brush.ink);
    oval(brush.ink, hollow.part(0.04, 0.1, 0.96, 0.98));
    lit(brush.ink, brush.colours() > 1 ? brush.colour(1, "cream") : darker(colour, 0.5),
        brush.colours() > 1 ? 0.2 : -0.25);
    done(brush.ink);
    drawFood(brush, hollow.part(0.02, -0.3, 0.98, 0.94));
  }
}

void drawTandoor(const Brush& brush) {
  const Colour colour = brush.colour(0, "clay");
  const Box box = brush.box, mouth = box.part(0.04, 0.04, 0.96, 0.74);
  // The wall grows wider towards the counter.
  cairo_move_to(brush.ink, mouth.x, mouth.middleY());
  cairo_curve_to(brush.ink, box.x, mouth.bottom(), box.x, box.bottom() - 6, box.x + box.width * 0.08, box.bottom() - 3);
  cairo_curve_to(brush.ink, box.x + box.width * 0.3, box.bottom() + 1, box.right() - box.width * 0.3, box.bottom() + 1,
                 box.right() - box.width * 0.08, box.bottom() - 3);
  cairo_curve_to(brush.ink, box.right(), box.bottom() - 6, box.right(), mouth.bottom(), mouth.right(), mouth.middleY());
  cairo_close_path(brush.ink);
  lit(brush.ink, darker(colour, 0.18), 0.25);
  edged(brush.ink, colour, 1.2);
  done(brush.ink);
  oval(brush.ink, mouth);
  lit(brush.ink, lighter(colour, 0.22), 0.2);
  edged(brush.ink, colour, 1.2);
  done(brush.ink);
  const Box hole = mouth.part(0.11, 0.12, 0.89, 0.88);
  cairo_save(brush.ink);
  oval(brush.ink, hole);
  lit(brush.ink, colourNamed(brush.is("cold") ? "#4a2c22" : "#7c2810"), -0.35);
  edged(brush.ink, colour, 2);
  cairo_clip(brush.ink);
  if (!brush.is("cold")) {
    embers(brush, hole.part(-0.1, 0.1, 1.1, 1.6));
    Scatter scatter(5);
    for (int i = 0; i < 16; ++i) {
      const double size = hole.width * scatter.between(0.1, 0.17);
      const Box coal{hole.x + scatter.next() * (hole.width - size), hole.y + hole.height * scatter.between(0.52, 0.9),
                     size, size * 0.62};
      oval(brush.ink, coal);
      lit(brush.ink, colourNamed(i % 3 ? "#5a2a1c" : "orange"), 0.3);
      done(brush.ink);
    }
  }
  cairo_restore(brush.ink);
  drawFood(brush, mouth.part(0.1, -0.05, 0.9, 0.86));
}

void drawSteamer(const Brush& brush) {
  const Colour colour = brush.colour(0, "palewood");
  const Box box = brush.box;
  const int baskets = brush.count(0, 2);
  const double flat = std::min(box.height * 0.36, box.width * 0.34), high = (box.height * 0.94 - flat) / baskets;
  const auto ringAt = [&](double y, double in) { return Box{box.x + in, y, box.width - 2 * in, flat}; };
  const double top = box.y + box.height * 0.06;
  for (int i = baskets - 1; i >= 0; --i) {
    const Box upper = ringAt(top + i * high, 0), lower = upper.moved(0, high * 0.94);
    cairo_new_sub_path(brush.ink);
    cairo_move_to(brush.ink, upper.x, upper.middleY());
    cairo_line_to(brush.ink, lower.x, lower.middleY());
    cairo_curve_to(brush.ink, lower.x, lower.bottom() + flat * 0.16, lower.right(), lower.bottom() + flat * 0.16,
                   lower.right(), lower.middleY());
    cairo_line_to(brush.ink, upper.right(), upper.middleY());
    cairo_close_path(brush.ink);
    lit(brush.ink, colour, 0.3);
    edged(brush.ink, colour, 1.2);
    done(brush.ink);
    for (const double down : {0.24, 0.78}) {
      const double y = upper.middleY() + high * 0.94 * down;
      cairo_move_to(brush.ink, box.x, y);
      cairo_curve_to(brush.ink, box.x, y + flat * 0.66, box.right(), y + flat * 0.66, box.right(), y);
      lined(brush.ink, darker(colour, 0.3), 1.6);
      done(brush.ink);
    }
    oval(brush.ink, upper);
    lit(brush.ink, lighter(colour, 0.25), 0.1);
    edged(brush.ink, colour, 1.2);
    done(brush.ink);
  }
  const Box mouth = ringAt(top, 0);
  if (brush.is("closed")) {
    oval(brush.ink, mouth.part(0.01, -0.16, 0.99, 0.9));
    lit(brush.ink, colour, 0.3);
    edged(brush.ink, colour, 1.2);
    done(brush.ink);
    for (const double in : {0.14, 0.3}) {
      oval(brush.ink, mouth.part(in, in - 0.16, 1 - in, 0.88 - in));
      lined(brush.ink, darker(colour, 0.25), 1.4);
      done(brush.ink);
    }
    slab(brush.ink, {mouth.middleX() - box.width * 0.08, mouth.y + flat * 0.14, box.width * 0.16, flat * 0.26},
         darker(colour, 0.25), 5, 0.3);
    return;
  }
  oval(brush.ink, mouth.part(0.05, 0.08, 0.95, 0.94));
  lit(brush.ink, darker(colour, 0.3), -0.2);
  done(brush.ink);
  // Food may rise above the rim, up to the top of the picture.
  drawFood(brush, {mouth.x + mouth.width * 0.08, box.y, mouth.width * 0.84, mouth.bottom() - flat * 0.12 - box.y});
}
