/*
 * Draws scenery into the box of a brush, with sizes mostly taken as shares of that box. The
 * functions build a path on the ink, fill or stroke it, and clear it, because cairo keeps one
 * current path and leftovers would join the next shape. Later shapes cover earlier ones, so the
 * order of the steps decides what lies in front. Where shapes vary, a Random started from the
 * "seed" value supplies the numbers in call order, so adding or moving a call changes what is
 * drawn after it.
 */
#include <algorithm>
#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

// Landscapes: sky, land, water and plants.

void drawSky(const Brush& brush) {
  const Color top = brush.color(0, "sky"), bottom = brush.color(1, "cream");
  cairo_pattern_t* pattern = cairo_pattern_create_linear(0, brush.box.y, 0, brush.box.bottom());
  addStop(pattern, 0, top);
  addStop(pattern, 1, bottom);
  cairo_rectangle(brush.ink, brush.box.x, brush.box.y, brush.box.width, brush.box.height);
  fillWith(brush.ink, pattern);
  clearPath(brush.ink);
}

void drawGlow(const Brush& brush) {
  // The values drop by 0.4, 0.36 and then only 0.14, so the glow thins out toward its rim instead
  // of ending abruptly.
  drawFadingOval(brush.ink, brush.box, brush.color(0, "yellow"), {{0, 0.9}, {0.35, 0.5}, {0.7, 0.14}, {1, 0}});
}

void drawRays(const Brush& brush) {
  const int count = brush.count(0, 12);
  const Color color = brush.color(0, "yellow");
  const double x = brush.box.middleX(), y = brush.box.middleY(),
               radius = std::max(brush.box.width, brush.box.height) / 2;
  cairo_pattern_t* pattern = cairo_pattern_create_radial(x, y, 0, x, y, radius);
  addStop(pattern, 0, color);
  addStop(pattern, 1, faded(color, 0));
  for (int i = 0; i < count; ++i) {
    // A ray is half as wide as its share of the circle. With 12 rays the step is 30 degrees and
    // half is 7.5, which gives rays of 15 degrees with gaps of 15 between them.
    const double angle = 2 * std::numbers::pi * i / count, half = std::numbers::pi / count * 0.5;
    cairo_move_to(brush.ink, x, y);
    cairo_line_to(brush.ink, x + std::cos(angle - half) * radius, y + std::sin(angle - half) * radius);
    cairo_line_to(brush.ink, x + std::cos(angle + half) * radius, y + std::sin(angle + half) * radius);
    cairo_close_path(brush.ink);
  }
  fillWith(brush.ink, pattern);
  clearPath(brush.ink);
}

void drawCloud(const Brush& brush) {
  const Box box = brush.box;
  const Color color = brush.color(0, "white");
  // The four ovals and the box share one path, so a single fill lights them as one cloud. The box
  // levels the underside.
  oval(brush.ink, box.part(0, 0.42, 0.4, 1));
  oval(brush.ink, box.part(0.18, 0.12, 0.62, 0.96));
  oval(brush.ink, box.part(0.44, 0, 0.84, 0.94));
  oval(brush.ink, box.part(0.62, 0.4, 1, 1));
  roundedBox(brush.ink, box.part(0.1, 0.62, 0.9, 1), box.height * 0.2);
  fillLit(brush.ink, color, 0.12);
  clearPath(brush.ink);
}

namespace {

/// Draws mountains with a lit side, a dark side, and snow in the second color.
void drawPeaks(const Brush& brush, Color color) {
  const Box box = brush.box;
  Random random(brush.value("seed", 1));
  const int count = brush.count(0, 4);
  const double step = box.width / count;
  // One peak more than count, since the first and last stand near the sides of the box and reach
  // beyond them. Neighbors are at most 1.4 steps apart and their half widths add up to at least
  // 1.4, so no gap opens at the foot.
  for (int i = 0; i <= count; ++i) {
    const Point top{box.x + (i + random.between(-0.2, 0.2)) * step, box.y + box.height * random.between(0, 0.35)};
    const double half = step * random.between(0.7, 0.95), height = box.bottom() - top.y;
    // Maps a share of the half width and a share of the height to a point: side(0, 0) is the top,
    // side(1, 1) the right foot.
    const auto side = [&](double share, double down) { return Point{top.x + half * share, top.y + height * down}; };
    polygon(brush.ink, {top, side(1, 1), side(-1, 1)});
    fillLit(brush.ink, color, 0.25);
    clearPath(brush.ink);
    polygon(brush.ink, {top, side(1, 1), side(0.25, 1), side(0.02, 0.5)});
    fillPlain(brush.ink, faded(darker(color, 0.4), 0.35));
    clearPath(brush.ink);
    // The flanks run straight from the top to the feet, so equal shares such as 0.26 and 0.26 lie
    // exactly on them. The points between make the jagged lower edge of the snow.
    polygon(brush.ink, {top, side(0.26, 0.26), side(0.1, 0.2), side(0, 0.32), side(-0.12, 0.2), side(-0.26, 0.26)});
    fillPlain(brush.ink, brush.color(1, "white"));
    clearPath(brush.ink);
  }
}

void drawPine(const Brush& brush, Color color) {
  const Box box = brush.box;
  roundedBox(brush.ink, box.part(0.43, 0.8, 0.57, 1), 3);
  fillLit(brush.ink, colorNamed("darkwood"), 0.2);
  clearPath(brush.ink);
  // From the lowest tier up, so that each tier overlaps the one below. The lowest ends at 0.42 +
  // 0.44 = 0.86 of the height and hides the top of the trunk, which starts at 0.8.
  for (int tier = 2; tier >= 0; --tier) {
    const Box part = box.part(0.16 - tier * 0.07, tier * 0.22, 0.84 + tier * 0.07, 0.42 + tier * 0.22);
    smoothCurve(brush.ink, {part.at(0.5, 0), part.at(1, 1), part.at(0.5, 0.88), part.at(0, 1)});
    fillLit(brush.ink, color, 0.3);
    strokeEdge(brush.ink, color, 1);
    clearPath(brush.ink);
  }
}

}  // namespace

void drawRain(const Brush& brush) {
  const Color color = brush.color(0, "white");
  Random random(brush.value("seed", 3));
  const int streaks = brush.count(0, 40);
  for (int i = 0; i < streaks; ++i) {
    // Streaks that are closer are longer, wider and clearer.
    const double closeness = random.between(0.35, 1), length = 46 * closeness;
    // Taking the length off the height lets a streak end inside a box that is taller than the
    // streak. A closeness of 0.5 gives a length of 23, a width of 1.2 and an opacity of 0.275.
    const double x = brush.box.x + random.next() * brush.box.width,
                 y = brush.box.y + random.next() * (brush.box.height - length);
    cairo_move_to(brush.ink, x, y);
    cairo_line_to(brush.ink, x - length * 0.2, y + length);
    strokePath(brush.ink, faded(color, 0.55 * closeness), 2.4 * closeness);
    clearPath(brush.ink);
  }
}

void drawHills(const Brush& brush) {
  const Color color = brush.color(0, "green");
  if (brush.is("peaks")) return drawPeaks(brush, color);
  const Box box = brush.box;
  Random random(brush.value("seed", 1));
  const int count = brush.count(0, 4);
  cairo_move_to(brush.ink, box.x, box.bottom());
  double y = box.y + box.height * random.between(0.2, 0.7);
  cairo_line_to(brush.ink, box.x, y);
  for (int i = 1; i <= count; ++i) {
    // y grows downward, so odd steps are crests in the top quarter and even steps are valleys.
    const double nextY = box.y + box.height * (i % 2 ? random.between(0, 0.25) : random.between(0.45, 0.75));
    const double step = box.width / count, x = box.x + i * step;
    // Both control points lie level with their own end of the curve, so it arrives and leaves
    // horizontally and the hills join without a kink. For a step from 0 to 100 they stand at 40
    // and 60.
    cairo_curve_to(brush.ink, x - step * 0.6, y, x - step * 0.4, nextY, x, nextY);
    y = nextY;
  }
  cairo_line_to(brush.ink, box.right(), box.bottom());
  cairo_close_path(brush.ink);
  fillLit(brush.ink, color, 0.25);
  clearPath(brush.ink);
}

void drawSea(const Brush& brush) {
  const Color color = brush.color(0, "blue");
  const Box box = brush.box;
  cairo_rectangle(brush.ink, box.x, box.y, box.width, box.height);
  fillLit(brush.ink, color, 0.3);
  clearPath(brush.ink);
  Random random(brush.value("seed", 2));
  // Rows move apart and waves get longer toward the bottom, which makes the lower water look
  // nearer. The first rows lie at 8, 14.96 and about 22.8 below the top.
  for (double y = box.y + 8; y < box.bottom(); y += 6 + (y - box.y) * 0.12) {
    // The bound is not rounded: a width of 400 gives 3.5 and so four waves in a row.
    for (int i = 0; i < box.width / 160 + 1; ++i) {
      const double x = box.x + random.next() * box.width, length = 14 + (y - box.y) * 0.18;
      cairo_move_to(brush.ink, x - length, y);
      cairo_curve_to(brush.ink, x - length / 2, y - length * 0.18, x + length / 2, y - length * 0.18, x + length, y);
      strokePath(brush.ink, {1, 1, 1, 0.35}, 2);
      clearPath(brush.ink);
    }
  }
}

void drawIsland(const Brush& brush) {
  const Box box = brush.box;
  // Draws one ring of the island. Random starts anew from the same seed in each call, so the three
  // rings share one wobble. With separate wobbles, a point of the second ring at 0.93 * 1 could
  // stick out of the first at 1 * 0.86.
  const auto coast = [&](double share, double up, Color color, double edge) {
    Random random(brush.value("seed", 3));
    std::vector<Point> points;
    for (int i = 0; i < 14; ++i) {
      const double angle = 2 * std::numbers::pi * i / 14, radius = share * random.between(0.86, 1);
      points.push_back(box.moved(0, -up * box.height).around(angle, radius));
    }
    smoothCurve(brush.ink, points);
    fillLit(brush.ink, color, 0.15);
    if (edge > 0) strokeEdge(brush.ink, color, edge);
    clearPath(brush.ink);
  };
  coast(1, 0, {1, 1, 1, 0.45}, 0);
  coast(0.93, 0, brush.color(1, "#ffe0a0"), 1.5);
  coast(0.8, 0.05, brush.color(0, "green"), 0);
}

void drawTree(const Brush& brush) {
  const Color color = brush.color(0, "green");
  if (brush.is("pine")) return drawPine(brush, color);
  const Box box = brush.box;
  roundedBox(brush.ink, box.part(0.44, 0.55, 0.56, 1), 4);
  fillLit(brush.ink, colorNamed("darkwood"), 0.2);
  clearPath(brush.ink);
  // The middle ball comes last, in front of the side ones, and its lower end at 0.62 covers the
  // top of the trunk at 0.55.
  for (const Box& part :
       {box.part(0.02, 0.28, 0.5, 0.7), box.part(0.5, 0.26, 0.98, 0.7), box.part(0.18, 0, 0.82, 0.62)}) {
    oval(brush.ink, part);
    fillBall(brush.ink, color, part);
    clearPath(brush.ink);
  }
}

void drawPalm(const Brush& brush) {
  const Color color = brush.color(0, "green");
  const Box box = brush.box;
  const Point top{box.x + box.width * 0.5, box.y + box.height * 0.26};
  cairo_move_to(brush.ink, box.x + box.width * 0.36, box.bottom());
  cairo_curve_to(brush.ink, box.x + box.width * 0.4, box.y + box.height * 0.7, top.x - 4, box.y + box.height * 0.5,
                 top.x, top.y);
  // Both strokes follow the same path. In a box 100 wide they measure 9 and 6, which leaves a dark
  // rim of 1.5 on either side.
  strokePath(brush.ink, colorNamed("darkwood"), box.width * 0.09);
  strokePath(brush.ink, colorNamed("wood"), box.width * 0.06);
  clearPath(brush.ink);
  for (int i = 0; i < 7; ++i) {
    // The angles run from 1.02 to 1.98 pi, a fan from left to right over the top. The outer tips
    // hang lowest: with a radius of 50 the middle one ends 10 above the crown, the outermost about
    // 26 below it.
    const double angle = std::numbers::pi * (1.02 + i * 0.16), radius = box.width * 0.5;
    const Point tip{top.x + std::cos(angle) * radius,
                    top.y + std::sin(angle) * radius * 0.4 + radius * (0.2 + 0.35 * std::abs(i - 3) / 3)};
    const Point bend{top.x + std::cos(angle) * radius * 0.6, top.y + std::sin(angle) * radius * 0.75};
    cairo_move_to(brush.ink, top.x, top.y);
    cairo_curve_to(brush.ink, bend.x, bend.y, bend.x, bend.y, tip.x, tip.y);
    // Returns to the crown along a lower bend, which gives the leaf its thickness.
    cairo_curve_to(brush.ink, bend.x, bend.y + radius * 0.3, bend.x, bend.y + radius * 0.3, top.x, top.y);
    fillLit(brush.ink, mix(color, darker(color, 0.25), i % 2), 0.25);
    clearPath(brush.ink);
  }
}
