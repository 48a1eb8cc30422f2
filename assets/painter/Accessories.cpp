/*
 * Draws small details from cairo shapes, layering them from back to front. Those on the face pass
 * the drawing of one side to `onBothSides`, and those on the arm are laid out around the origin. A
 * path survives `fillPlain` and `strokePath`, so that one shape can be filled and stroked in turn,
 * and `clearPath` must then drop it before the next shape begins.
 */
#include "Accessories.h"

#include <cmath>
#include <numbers>

#include "Ink.h"
#include "Part.h"

void freckles(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    // The points are centers, while `oval` takes a box, so half of the size of 2.8 is subtracted.
    for (const Point place : {Point{32, 28}, {39, 25}, {38, 32}}) oval(ink, {place.x - 1.4, place.y - 1.4, 2.8, 2.8});
    fillPlain(ink, faded(darker(look.skin, 0.5), 0.6));
    clearPath(ink);
  });
}

void wrinkles(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    cairo_move_to(ink, 14, 27);
    cairo_curve_to(ink, 20, 28, 23, 32, 23, 37);
    strokePath(ink, faded(outlineColor(look.skin), 0.45), 1.8);
    clearPath(ink);
  });
}

void roundGlasses(cairo_t* ink, const Look&) {
  const Color rim = colorNamed("copper");
  onBothSides(ink, [&](int) {
    oval(ink, {5, -13, 38, 39});
    fillPlain(ink, {1, 1, 1, 0.14});
    // The narrower stroke covers the middle of the wider one, which leaves a dark line of (4.6 -
    // 2.4) / 2 = 1.1 on either side of the rim.
    strokePath(ink, outlineColor(rim), 4.6);
    strokePath(ink, rim, 2.4);
    clearPath(ink);
    drawStroke(ink, outlineColor(rim), {43, 2}, {52, -1}, 3.6);
  });
  // The bridge crosses the middle from one lens edge to the other, so it is drawn once, outside
  // the mirrored part.
  drawStroke(ink, outlineColor(rim), {-5, 4}, {5, 4}, 3.6);
}

void pearlEarrings(cairo_t* ink, const Look&) {
  onBothSides(ink, [&](int) {
    oval(ink, {53, 18, 10, 10});
    fillPart(ink, colorNamed("white"), 1.8);
  });
}

void flowerAndEarrings(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    oval(ink, {54, 20, 12, 14});
    strokePath(ink, outlineColor(look.skin), 5.4);
    strokePath(ink, colorNamed("gold"), 2.6);
    clearPath(ink);
  });
  for (int petal = 0; petal < 5; ++petal) {
    // Five steps of 0.4 pi make a full turn, and -0.5 pi puts the first petal at the top, because
    // y runs down. The petals circle around (44, -48), which is also the middle of the orange
    // disc.
    const double angle = (petal * 0.4 - 0.5) * std::numbers::pi;
    oval(ink, {36 + std::cos(angle) * 9, -56 + std::sin(angle) * 9, 16, 16});
    fillPart(ink, look.extra, 2);
  }
  oval(ink, {38.5, -53.5, 11, 11});
  fillPart(ink, colorNamed("orange"), 1.6);
}

void watch(cairo_t* ink, const Look& look) {
  roundedBox(ink, {-11, -23, 22, 11}, 3);
  fillPart(ink, look.extra, 2);
  oval(ink, {-10, -27.5, 20, 20});
  fillPart(ink, colorNamed("gold"), 2);
  oval(ink, {-7, -24.5, 14, 14});
  fillPart(ink, colorNamed("white"), 1.2);
  drawStroke(ink, colorNamed("red"), {0, -17.5}, {0, -22}, 2);
  drawStroke(ink, colorNamed("darkbrown"), {0, -17.5}, {3.5, -16.5}, 2);
}

void closedFan(cairo_t* ink, const Look&) {
  roundedBox(ink, {-5, -8, 10, 44}, 4);
  fillPart(ink, colorNamed("rose"));
}

void openFan(cairo_t* ink, const Look&) {
  // With y running down, these angles open the fan toward positive y, evenly to both sides of the
  // y axis.
  constexpr double From = std::numbers::pi * 0.16, To = std::numbers::pi * 0.84, Reach = 44;
  const auto leaf = [&](double radius) {
    cairo_move_to(ink, 0, 0);
    cairo_arc(ink, 0, 0, radius, From, To);
    cairo_close_path(ink);
  };
  leaf(Reach);
  Part paper(ink, colorNamed("rose"));
  leaf(Reach * 0.5);
  fillPlain(ink, colorNamed("palewood"));
  clearPath(ink);
  cairo_arc(ink, 0, 0, Reach - 5, From, To);
  strokePath(ink, colorNamed("gold"), 4);
  clearPath(ink);
  // Six folds divide the fan into seven equal parts. Folds 0 and 7 would lie on its edges.
  for (int fold = 1; fold < 7; ++fold) {
    const double angle = From + (To - From) * fold / 7;
    const Point end{std::cos(angle) * Reach, std::sin(angle) * Reach};
    drawStroke(ink, faded(colorNamed("maroon"), 0.5), {0, 0}, end, 1.8);
  }
}
