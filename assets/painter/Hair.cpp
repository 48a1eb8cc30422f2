/*
 * Draws hairstyles, a chef's hat and mustaches from fixed points around a middle line at x = 0,
 * with y growing downward. The styles with a fringe are one closed outline that runs from one side
 * over the crown to the other and back along the forehead; curly ones pile up ovals instead. A
 * shape is traced first and then handed to a `Part`, and gloss or creases follow while that part
 * is in scope. Several paired pieces give just their right half and leave the other to
 * `onBothSides`.
 */
#include "Hair.h"

#include "Ink.h"
#include "Part.h"

namespace {

using Points = std::vector<Point>;

/// Draws a smooth shape of hair and the gloss on it. A point that is listed twice is the tip of a lock.
void drawHair(cairo_t* ink, Color color, const Points& points, const Points& gloss = {}) {
  smoothCurve(ink, points);
  // The part goes with the outline that was just traced, so the gloss may only be traced after
  // this line.
  Part hair(ink, color);
  if (gloss.empty()) return;
  smoothCurve(ink, gloss);
  highlight(ink, 0.28);
}

struct Strand {
  Point from, bend, to;
};

void drawStrands(cairo_t* ink, Color color, const std::vector<Strand>& strands) {
  for (const auto& [from, bend, to] : strands) {
    cairo_move_to(ink, from.x, from.y);
    // The bend serves as both control points, which pulls the line close to it: from (12, -66) by
    // way of (28, -60) to (32, -46), the halfway point is (26.5, -59).
    cairo_curve_to(ink, bend.x, bend.y, bend.x, bend.y, to.x, to.y);
  }
  // A single stroke for all strands keeps the half-transparent color even where lines meet.
  strokePath(ink, faded(outlineColor(color), 0.5), 2);
  clearPath(ink);
}

/// Draws round locks, from back to front.
void drawCurls(cairo_t* ink, Color color, const std::vector<Box>& places) {
  for (const Box& place : places) {
    oval(ink, place);
    Part curl(ink, color);
    oval(ink, place.part(0.15, 0.1, 0.6, 0.45));
    highlight(ink);
  }
}

/// Draws a mustache from its right half. `smile` lifts its ends.
void drawMustache(cairo_t* ink, Color color, Points right, double smile) {
  // The lift grows with the distance from the middle, so the halves still meet at x = 0. With a
  // smile of 9, a point at x = 36 rises by 7.2. `right` is a copy, so the caller's points stay as
  // they are.
  for (Point& point : right) point.y -= point.x * smile / 45;
  onBothSides(ink, [&](int) { drawHair(ink, color, right); });
}

}  // namespace

void tousledHair(cairo_t* ink, const Look& look) {
  drawHair(ink, look.hair,
           {{-57, 8}, {-57, 8}, {-63, -16}, {-60, -40}, {-67, -54}, {-67, -54}, {-52, -58}, {-42, -73}, {-42, -73},
            {-22, -71}, {0, -81}, {0, -81}, {18, -73}, {41, -75}, {41, -75}, {48, -61}, {65, -53}, {65, -53},
            {61, -34}, {62, -14}, {57, 8}, {57, 8}, {50, -8}, {47, -27}, {33, -40}, {26, -25}, {26, -25}, {8, -34},
            {0, -42}, {-9, -24}, {-9, -24}, {-25, -32}, {-31, -40}, {-39, -22}, {-39, -22}, {-48, -14}},
           {{-46, -46}, {-30, -59}, {-4, -64}, {20, -60}, {2, -57}, {-24, -50}, {-44, -37}});
  drawStrands(ink, look.hair, {{{12, -66}, {28, -60}, {32, -46}}, {{-14, -60}, {-2, -54}, {0, -46}}});
}

void sidePart(cairo_t* ink, const Look& look) {
  drawHair(ink, look.hair,
           {{-56, 0}, {-56, 0}, {-60, -24}, {-56, -50}, {-38, -68}, {-26, -70}, {-10, -84}, {24, -86}, {50, -72},
            {62, -46}, {60, -20}, {56, 0}, {56, 0}, {50, -12}, {47, -30}, {36, -38}, {10, -38}, {-16, -46},
            {-28, -58}, {-32, -44}, {-45, -34}, {-50, -12}},
           {{-12, -66}, {6, -76}, {30, -74}, {44, -62}, {20, -66}});
  drawStrands(ink, look.hair, {{{-28, -58}, {-26, -66}, {-20, -72}}, {{0, -56}, {28, -60}, {46, -44}}});
}

void sweptBangs(cairo_t* ink, const Look& look) {
  drawHair(ink, look.hair,
           {{-58, 30}, {-58, 30}, {-64, 0}, {-62, -36}, {-44, -64}, {-14, -76}, {20, -75}, {48, -62}, {63, -34},
            {64, 0}, {58, 30}, {58, 30}, {51, 6}, {49, -14}, {34, -30}, {8, -44}, {-14, -52}, {-18, -38}, {-34, -20},
            {-48, -8}, {-52, 8}},
           {{-50, -34}, {-36, -54}, {-16, -63}, {-26, -48}, {-42, -30}});
  drawStrands(ink, look.hair, {{{-14, -52}, {-10, -62}, {-2, -68}}, {{2, -50}, {34, -46}, {52, -20}}});
}

void bowsAndBangs(cairo_t* ink, const Look& look) {
  drawHair(ink, look.hair,
           {{-57, 14}, {-57, 14}, {-63, -10}, {-60, -42}, {-40, -68}, {0, -78}, {40, -68}, {60, -42}, {63, -10},
            {57, 14}, {57, 14}, {50, -2}, {46, -24}, {46, -24}, {34, -28}, {20, -27}, {20, -27}, {14, -36}, {14, -36},
            {4, -29}, {-10, -27}, {-10, -27}, {-15, -36}, {-15, -36}, {-28, -28}, {-46, -24}, {-46, -24}, {-50, -2}},
           {{-44, -42}, {-26, -59}, {4, -64}, {30, -58}, {4, -56}, {-24, -48}, {-42, -33}});
  onBothSides(ink, [&](int) {
    // Moving comes before turning. The other way round, the bow would swing around the head
    // instead of tilting in place.
    cairo_translate(ink, 59, -36);
    cairo_rotate(ink, 0.5);
    drawBow(ink, look.extra, 18);
  });
}

void whiteTufts(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    drawCurls(ink, look.hair, {{46, -22, 24, 26}, {50, -6, 24, 26}, {46, 10, 20, 20}});
    // One of the last two hairs on the head.
    cairo_move_to(ink, 2.5, -55);
    cairo_curve_to(ink, 2.5, -68, 6, -74, 15, -68);
    strokePath(ink, outlineColor(look.hair), 7);
    strokePath(ink, look.hair, 3);
    clearPath(ink);
  });
}

void curls(cairo_t* ink, const Look& look) {
  // The pairs are mirrored by hand, and a box's x is its left side: the one at -73 is 28 wide and
  // ends at -45, so its twin starts at 45. The order matters too, as the last curl lies on top, in
  // the middle.
  drawCurls(ink, look.hair,
            {{-73, -4, 28, 28}, {45, -4, 28, 28}, {-74, -30, 32, 32}, {42, -30, 32, 32}, {-66, -56, 36, 34},
             {30, -56, 36, 34}, {-46, -72, 40, 36}, {6, -72, 40, 36}, {-21, -78, 42, 40}});
}

void chefHat(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    drawHair(ink, look.hair, {{44, -40}, {59, -30}, {60, -8}, {56, 8}, {56, 8}, {50, -8}, {46, -24}});
  });
  const Color white = colorNamed("white");
  drawCurls(ink, white, {{-68, -108, 58, 54}, {10, -108, 58, 54}, {-40, -122, 80, 70}});
  cairo_move_to(ink, -48, -76);
  cairo_curve_to(ink, -20, -70, 20, -70, 48, -76);
  cairo_line_to(ink, 52, -35);
  cairo_curve_to(ink, 25, -26, -25, -26, -52, -35);
  cairo_close_path(ink);
  // The band comes after the puffs and the side hair, so it hides the puffs' lower ends at -54 and
  // -52. It stays in scope while the creases are drawn on it.
  Part band(ink, white);
  for (const double x : {-30.0, -10.0, 10.0, 30.0}) {
    drawStroke(ink, faded(outlineColor(white), 0.25), {x, -68}, {x * 1.04, -46}, 2);
  }
}

void longHair(cairo_t* ink, const Look& look) {
  // Darker than the hair in front, which sets it back. The list goes from the crown down the right
  // side and up the left, so a change to one half needs the same change, with x negated, in the
  // other.
  drawHair(ink, darker(look.hair, 0.15),
           {{0, -74}, {42, -64}, {64, -30}, {66, 10}, {72, 44}, {66, 74}, {72, 96}, {72, 96}, {48, 100}, {24, 90},
            {-24, 90}, {-48, 100}, {-72, 96}, {-72, 96}, {-66, 74}, {-72, 44}, {-66, 10}, {-64, -30}, {-42, -64}});
}

void pigtails(cairo_t* ink, const Look& look) {
  onBothSides(ink, [&](int) {
    drawHair(ink, look.hair, {{54, -30}, {76, -34}, {90, -8}, {88, 26}, {78, 52}, {78, 52}, {66, 36}, {60, 8}},
             {{70, -22}, {80, -14}, {82, 10}, {76, -2}});
  });
}

void bushyMustache(cairo_t* ink, const Look& look, double smile) {
  drawMustache(ink, look.hair, {{0, 25}, {14, 24}, {27, 30}, {36, 31}, {30, 40}, {14, 41}, {2, 35}}, smile);
}

void curledMustache(cairo_t* ink, const Look& look, double smile) {
  // Unlike the bushy one, its outer end goes up to y = 23 even without a smile.
  drawMustache(ink, look.hair, {{0, 26}, {12, 25}, {23, 31}, {33, 23}, {36, 25}, {31, 38}, {16, 40}, {2, 35}}, smile);
}
