#include <cmath>
#include <numbers>

#include "Elements.h"
#include "Ink.h"

namespace {

/// Traces an uneven oval, as food is never perfectly round.
void uneven(cairo_t* ink, Box box, double unevenness, Scatter& scatter, int corners = 9) {
  std::vector<Point> points;
  for (int i = 0; i < corners; ++i) {
    const double angle = 2 * std::numbers::pi * i / corners, reach = 1 - scatter.between(0, unevenness);
    points.push_back(box.around(angle, reach));
  }
  soft(ink, points);
}

/// Returns a random point, evenly distributed over the oval that fills `box`.
Point somewhereIn(Box box, Scatter& scatter) {
  const double angle = scatter.between(0, 2 * std::numbers::pi), reach = std::sqrt(scatter.next());
  return box.around(angle, reach);
}

/// Returns the nth of `count` points spread evenly over an oval. Random ones would clump, which can look like a face.
Point strewn(Box box, int nth, int count, Scatter& scatter) {
  const double angle = nth * GoldenAngle + scatter.between(0, 0.5);
  const double reach = std::sqrt((nth + scatter.between(0.2, 0.8)) / count);
  return box.around(angle, reach);
}

}  // namespace

void drawDrizzle(const Brush& brush) {
  const Colour colour = brush.colour(0, "ketchup");
  const Box box = brush.box.part(0.1, 0.14, 0.9, 0.7);
  const int turns = brush.count(0, 4);
  const double width = brush.value("width", brush.box.width * 0.075);
  for (const auto& [shade, share] : {std::pair{darker(colour, 0.35), 1.3}, {colour, 1.0}}) {
    cairo_move_to(brush.ink, box.x, box.middleY());
    for (int i = 0; i < turns; ++i) {
      const double step = box.width / turns, x = box.x + i * step;
      cairo_curve_to(brush.ink, x + step * 0.1, box.y, x + step * 0.45, box.y, x + step * 0.5, box.middleY());
      cairo_curve_to(brush.ink, x + step * 0.55, box.bottom(), x + step * 0.9, box.bottom(), x + step, box.middleY());
    }
    lined(brush.ink, shade, width * share);
    done(brush.ink);
  }
}

void drawBlob(const Brush& brush) {
  const Colour colour = brush.colour(0, "white");
  Scatter scatter(brush.value("seed", 3));
  uneven(brush.ink, brush.box, brush.value("uneven", 0.18), scatter);
  ball(brush.ink, colour, brush.box);
  edged(brush.ink, colour, std::min(brush.box.width, brush.box.height) * 0.04);
  done(brush.ink);
  shine(brush.ink, brush.box.part(0.2, 0.14, 0.5, 0.36), 0.6);
}

void drawSprinkle(const Brush& brush) {
  Scatter scatter(brush.value("seed", 5));
  const int count = brush.count(0, 18);
  const double size = brush.value("bit", brush.box.width * 0.07);
  for (int i = 0; i < count; ++i) {
    const Point at = strewn(brush.box.part(0.1, 0.22, 0.9, 0.92), i, count, scatter);
    const Colour colour = brush.colour(brush.colours() > 1 ? i % 2 : 0, "onion");
    const double length = brush.is("round") ? size : size * 1.9;
    cairo_save(brush.ink);
    cairo_translate(brush.ink, at.x, at.y);
    cairo_rotate(brush.ink, scatter.between(0, std::numbers::pi));
    const Box bit{-length / 2, -size / 2, length, size};
    rounded(brush.ink, bit, size * 0.45);
    lit(brush.ink, colour, 0.25);
    edged(brush.ink, colour, size * 0.14);
    done(brush.ink);
    cairo_restore(brush.ink);
  }
}

void drawNoodles(const Brush& brush) {
  const Colour colour = brush.colour(0, "butter");
  Scatter scatter(brush.value("seed", 8));
  const int count = brush.count(0, 26);
  const double width = brush.value("width", brush.box.width * 0.045);
  for (int i = 0; i < count; ++i) {
    const Point at = somewhereIn(brush.box.part(0.18, 0.16, 0.82, 0.8), scatter);
    const double reach = brush.box.width * scatter.between(0.1, 0.24), flat = 0.62;
    const double from = scatter.between(0, 360 * Degree), length = scatter.between(2.2, 4.4);
    const Colour shade = mix(colour, darker(colour, 0.3), scatter.between(0, 0.5));
    for (const auto& [tone, share] : {std::pair{darker(shade, 0.4), 1.5}, {shade, 1.0}}) {
      cairo_save(brush.ink);
      cairo_translate(brush.ink, at.x, at.y);
      cairo_scale(brush.ink, 1, flat);
      cairo_new_sub_path(brush.ink);
      cairo_arc(brush.ink, 0, 0, reach, from, from + length);
      cairo_restore(brush.ink);
      lined(brush.ink, tone, width * share);
      done(brush.ink);
    }
  }
}

void drawBall(const Brush& brush) {
  const Colour colour = brush.colour(0, "golden");
  oval(brush.ink, brush.box);
  ball(brush.ink, colour, brush.box);
  edged(brush.ink, colour, brush.box.width * 0.03);
  done(brush.ink);
  if (!brush.is("matt")) shine(brush.ink, brush.box.part(0.2, 0.12, 0.5, 0.34), 0.55);
}

void drawDisc(const Brush& brush) {
  const Colour colour = brush.colour(0, "golden");
  const double thick = brush.value("thick", brush.box.height * 0.16);
  const Box face{brush.box.x, brush.box.y, brush.box.width, brush.box.height - thick};
  oval(brush.ink, face.moved(0, thick));
  plain(brush.ink, darker(colour, 0.22));
  edged(brush.ink, colour, brush.box.width * 0.02);
  done(brush.ink);
  Scatter scatter(brush.value("seed", 2));
  uneven(brush.ink, face, 0.04, scatter, 12);
  lit(brush.ink, colour, 0.25);
  edged(brush.ink, colour, brush.box.width * 0.02);
  done(brush.ink);
  const int spots = brush.count(0, 7);
  const Colour spot = brush.colours() > 1 ? brush.colour(1, "white") : darker(colour, 0.3);
  for (int i = 0; i < spots; ++i) {
    const Point at = strewn(face.part(0.14, 0.16, 0.86, 0.84), i, spots, scatter);
    const double size = brush.box.width * scatter.between(0.05, 0.12);
    oval(brush.ink, {at.x - size / 2, at.y - size * 0.3, size, size * 0.6});
    plain(brush.ink, faded(spot, 0.75));
    done(brush.ink);
  }
}

void drawBun(const Brush& brush) {
  const Colour colour = brush.colour(0, "golden");
  const Box box = brush.box;
  moveTo(brush.ink, box.at(0, 0.8));
  curveTo(brush.ink, box.at(0, -0.12), box.at(1, -0.12), box.at(1, 0.8));
  curveTo(brush.ink, box.at(1, 1), box.at(0, 1), box.at(0, 0.8));
  lit(brush.ink, colour, 0.35);
  edged(brush.ink, colour, box.width * 0.025);
  done(brush.ink);
  shine(brush.ink, box.part(0.18, 0.12, 0.5, 0.36), 0.5);
}

void drawSpiral(const Brush& brush) {
  const Colour colour = brush.colour(0, "orange");
  const double turns = brush.number(0, 3), width = brush.value("width", brush.box.width * 0.1);
  const Box box = brush.box.smaller(width / 2);
  for (const auto& [shade, share] :
       {std::pair{darker(colour, 0.45), 1.35}, {colour, 1.0}, {lighter(colour, 0.55), 0.3}}) {
    for (double way = 0; way <= 1; way += 0.01) {
      const double angle = way * turns * 2 * std::numbers::pi, reach = 0.12 + 0.88 * way;
      lineTo(brush.ink, box.around(angle, reach));
    }
    lined(brush.ink, shade, width * share);
    done(brush.ink);
  }
}
