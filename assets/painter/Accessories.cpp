#include "Accessories.h"

#include <cmath>
#include <numbers>

#include "Ink.h"
#include "Part.h"

void freckles(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    for (const Point place : {Point{32, 28}, {39, 25}, {38, 32}}) oval(ink, {place.x - 1.4, place.y - 1.4, 2.8, 2.8});
    plain(ink, faded(darker(look.skin, 0.5), 0.6));
    done(ink);
  });
}

void wrinkles(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    cairo_move_to(ink, 14, 27);
    cairo_curve_to(ink, 20, 28, 23, 32, 23, 37);
    lined(ink, faded(lineColour(look.skin), 0.45), 1.8);
    done(ink);
  });
}

void roundGlasses(cairo_t* ink, const Look&) {
  const Colour rim = colourNamed("copper");
  onBothSides(ink, [&](int) {
    oval(ink, {5, -13, 38, 39});
    plain(ink, {1, 1, 1, 0.14});
    lined(ink, lineColour(rim), 4.6);
    lined(ink, rim, 2.4);
    done(ink);
    drawStroke(ink, lineColour(rim), {43, 2}, {52, -1}, 3.6);
  });
  drawStroke(ink, lineColour(rim), {-5, 4}, {5, 4}, 3.6);
}

void pearlEarrings(cairo_t* ink, const Look&) {
  onBothSides(ink, [&](int) {
    oval(ink, {53, 18, 10, 10});
    fillPart(ink, colourNamed("white"), 1.8);
  });
}

void flowerAndEarrings(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    oval(ink, {54, 20, 12, 14});
    lined(ink, lineColour(look.skin), 5.4);
    lined(ink, colourNamed("gold"), 2.6);
    done(ink);
  });
  for (int petal = 0; petal < 5; ++petal) {
    const double angle = (petal * 0.4 - 0.5) * std::numbers::pi;
    oval(ink, {36 + std::cos(angle) * 9, -56 + std::sin(angle) * 9, 16, 16});
    fillPart(ink, look.extra, 2);
  }
  oval(ink, {38.5, -53.5, 11, 11});
  fillPart(ink, colourNamed("orange"), 1.6);
}

void watch(cairo_t* ink, const Look& look) {
  rounded(ink, {-11, -23, 22, 11}, 3);
  fillPart(ink, look.extra, 2);
  oval(ink, {-10, -27.5, 20, 20});
  fillPart(ink, colourNamed("gold"), 2);
  oval(ink, {-7, -24.5, 14, 14});
  fillPart(ink, colourNamed("white"), 1.2);
  drawStroke(ink, colourNamed("red"), {0, -17.5}, {0, -22}, 2);
  drawStroke(ink, colourNamed("darkbrown"), {0, -17.5}, {3.5, -16.5}, 2);
}

void closedFan(cairo_t* ink, const Look&) {
  rounded(ink, {-5, -8, 10, 44}, 4);
  fillPart(ink, colourNamed("rose"));
}

void openFan(cairo_t* ink, const Look&) {
  constexpr double From = std::numbers::pi * 0.16, To = std::numbers::pi * 0.84, Reach = 44;
  const auto leaf = [&](double reach) {
    cairo_move_to(ink, 0, 0);
    cairo_arc(ink, 0, 0, reach, From, To);
    cairo_close_path(ink);
  };
  leaf(Reach);
  Part paper(ink, colourNamed("rose"));
  leaf(Reach * 0.5);
  plain(ink, colourNamed("palewood"));
  done(ink);
  cairo_arc(ink, 0, 0, Reach - 5, From, To);
  lined(ink, colourNamed("gold"), 4);
  done(ink);
  for (int fold = 1; fold < 7; ++fold) {
    const double angle = From + (To - From) * fold / 7;
    const Point end{std::cos(angle) * Reach, std::sin(angle) * Reach};
    drawStroke(ink, faded(colourNamed("maroon"), 0.5), {0, 0}, end, 1.8);
  }
}
