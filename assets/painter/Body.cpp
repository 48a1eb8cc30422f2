#include "Body.h"

#include <cmath>
#include <numbers>

#include "Ink.h"
#include "Part.h"

namespace {

constexpr double ArmWidth = 23, TorsoTop = 130;

/// Sets the gradient of a garment. Sleeves and torso share it, so that no seam shows where they meet.
void setCloth(cairo_t* ink, Color color) {
  cairo_pattern_t* pattern = cairo_pattern_create_linear(0, 150, 0, 260);
  addStop(pattern, 0, lighter(color, 0.1));
  addStop(pattern, 1, darker(color, 0.16));
  cairo_set_source(ink, pattern);
  cairo_pattern_destroy(pattern);
}

struct Stroke {
  Point from, to;
  double width;
};

/// The hands point down, with the thumb toward the body.
const std::vector<Stroke>& strokesOf(Hand shape) {
  static const std::vector<Stroke> Loose{{{0, 0}, {0, 3}, 17}, {{-6, -2}, {-8, 6}, 6.5}};
  static const std::vector<Stroke> Fist{{{-1, 1}, {1, 1}, 19}, {{-7, 0}, {-5, 5}, 6.5}};
  static const std::vector<Stroke> Open{{{0, -1}, {0, 2}, 16},    {{-6, -2}, {-14, 4}, 6}, {{-5, 4}, {-8, 14}, 5.8},
                                        {{-1, 5}, {-2, 17}, 5.8}, {{3, 5}, {5, 16}, 5.8},  {{6, 3}, {11, 12}, 5.8}};
  static const std::vector<Stroke> Pointing{{{0, 0}, {0, 1}, 18}, {{-4, 5}, {-5, 20}, 6.8}, {{-6, -3}, {-11, 3}, 6.5}};
  switch (shape) {
    case Hand::Loose: return Loose;
    case Hand::Fist: return Fist;
    case Hand::Open: return Open;
    case Hand::Pointing: return Pointing;
  }
  return Loose;
}

void drawHand(cairo_t* ink, const Look& look, Hand shape) {
  const Color line = outlineColor(look.skin);
  // Outline all strokes before filling any, so that no line runs between palm and fingers.
  for (const bool rim : {true, false}) {
    for (const Stroke& stroke : strokesOf(shape)) {
      cairo_move_to(ink, stroke.from.x, stroke.from.y);
      cairo_line_to(ink, stroke.to.x, stroke.to.y);
      strokePath(ink, rim ? line : look.skin, stroke.width + (rim ? 4.6 : 0));
      clearPath(ink);
    }
  }
  if (shape != Hand::Fist && shape != Hand::Pointing) return;
  for (const double x : {-1.5, 3.0}) {
    cairo_move_to(ink, x, 5);
    cairo_line_to(ink, x, 9);
  }
  strokePath(ink, faded(line, 0.7), 1.8);
  clearPath(ink);
}

/// Returns where an arm starts: lower if it is in front of the body, so that it doesn't cover collars and scarves.
Point shoulderOf(const Arm& arm) { return isInFront(arm) ? Point{35, 178} : Point{30, 166}; }

void armPath(cairo_t* ink, const Arm& arm) {
  const Point s = shoulderOf(arm), e = arm.elbow, h = arm.hand;
  cairo_move_to(ink, s.x, s.y);
  cairo_curve_to(ink, s.x + (e.x - s.x) * 0.8, s.y + (e.y - s.y) * 0.8,
                 h.x + (e.x - h.x) * 0.7, h.y + (e.y - h.y) * 0.7, h.x, h.y);
}

double lengthOf(const Arm& arm) {
  const auto distance = [](Point a, Point b) { return std::hypot(a.x - b.x, a.y - b.y); };
  const Point shoulder = shoulderOf(arm);
  return 0.5 * distance(shoulder, arm.hand) + 0.5 * (distance(shoulder, arm.elbow) + distance(arm.elbow, arm.hand));
}

/// Strokes the arm between two distances from the shoulder. Both ends are cut straight, so that no line separates the
/// shoulder from the torso.
void strokeArm(cairo_t* ink, const Arm& arm, double width, double from, double to) {
  const double dashes[] = {0, from, to - from, 1000};
  cairo_save(ink);
  cairo_set_line_cap(ink, CAIRO_LINE_CAP_BUTT);
  cairo_set_dash(ink, dashes, 4, 0);
  cairo_set_line_width(ink, width);
  armPath(ink, arm);
  cairo_stroke(ink);
  cairo_restore(ink);
}

/// Moves the origin to the hand, with the y axis along the forearm.
void followHand(cairo_t* ink, const Arm& arm) {
  cairo_translate(ink, arm.hand.x, arm.hand.y);
  cairo_rotate(ink, std::atan2(arm.hand.y - arm.elbow.y, arm.hand.x - arm.elbow.x) - std::numbers::pi / 2);
}

}  // namespace

bool isInFront(const Arm& arm) { return arm.hand.x < 45 || arm.heldItem; }

void drawBody(cairo_t* ink, const Look& look) {
  cairo_move_to(ink, 0, TorsoTop);
  cairo_curve_to(ink, 20, TorsoTop, 40, 142, 43, 168);
  cairo_curve_to(ink, 44, 192, 39, 216, 44, 264);
  cairo_line_to(ink, -44, 264);
  cairo_curve_to(ink, -39, 216, -44, 192, -43, 168);
  cairo_curve_to(ink, -40, 142, -20, TorsoTop, 0, TorsoTop);
  cairo_close_path(ink);
  Part torso(ink, look.top);
  setCloth(ink, look.top);
  cairo_paint(ink);
  if (look.clothes) look.clothes(ink, look);
  // The head casts a shadow on neck and chest.
  oval(ink, {-44, 110, 88, 46});
  shade(ink, 0.22);
}

void drawArm(cairo_t* ink, const Look& look, const Arm& arm, int side) {
  const double length = lengthOf(arm), sleeve = length * look.sleeve;
  cairo_save(ink);
  cairo_scale(ink, side, 1);
  setColor(ink, outlineColor(look.skin));
  strokeArm(ink, arm, ArmWidth - 2, 1, length);
  setColor(ink, look.skin);
  strokeArm(ink, arm, ArmWidth - 6.8, 0, length);
  cairo_save(ink);
  followHand(ink, arm);
  if (arm.heldItem) arm.heldItem(ink, look);
  // A raised hand shows its palm, so that its thumb still points to the head.
  if (arm.hand.y < arm.elbow.y) cairo_scale(ink, -1, 1);
  drawHand(ink, look, arm.shape);
  cairo_restore(ink);
  setColor(ink, outlineColor(look.top));
  strokeArm(ink, arm, ArmWidth + 2.4, 1, sleeve + 1.6);
  setCloth(ink, look.top);
  strokeArm(ink, arm, ArmWidth - 2.4, 0, sleeve - 0.8);
  if (look.wrist && side < 0) {
    followHand(ink, arm);
    look.wrist(ink, look);
  }
  cairo_restore(ink);
}
