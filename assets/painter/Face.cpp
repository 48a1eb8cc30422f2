/*
 * Draws the face in three passes, so that the caller can put the front hair between features and
 * brows: `drawHead`, `drawFeatures`, then `drawBrows`. The first two derive the same reddened skin
 * from look and mood, which keeps nose and lids in tune with the head. Shapes are given around the
 * center of the face, with y growing downward.
 */
#include "Face.h"

#include "Ink.h"
#include "Layer.h"
#include "Part.h"

namespace {

constexpr double HalfWidth = 54;
constexpr Color Shadow{0.45, 0.1, 0.15};

// The jaw moves the control points beside the chin from 20 (pointed) to 36 (square); the chin
// itself stays at y = 53.
void headPath(cairo_t* ink, double jaw) {
  const double x = HalfWidth, chin = 20 + 16 * jaw;
  cairo_move_to(ink, 0, 53);
  cairo_curve_to(ink, -chin, 53, -x, 39, -x, 8);
  cairo_curve_to(ink, -x, -32, -34, -56, 0, -56);
  cairo_curve_to(ink, 34, -56, x, -32, x, 8);
  cairo_curve_to(ink, x, 39, chin, 53, 0, 53);
  cairo_close_path(ink);
}

/// Draws the sharp shadow that the hair casts on the forehead.
void drawHairShadow(cairo_t* ink, const Look& look) {
  cairo_save(ink);
  cairo_translate(ink, 0, 5);
  Layer hair(ink, {-100, -130, 200, 200}, 0);
  look.front(hair.ink(), look);
  // Keeps only the alpha of the hair, so that its colors don't tint the shadow.
  hair.recolor([](Color color) { return Color{Shadow.red, Shadow.green, Shadow.blue, color.alpha}; });
  hair.mergeDown(0.2);
  cairo_restore(ink);
}

// Even at full redness the share of red is 0.5, so the person's own skin color still shows.
Color flushed(const Look& look, const Mood& mood) { return mix(look.skin, {0.93, 0.2, 0.13}, mood.redness * 0.5); }

void mouthPath(cairo_t* ink, const Mouth& mouth) {
  // A curve with both ends at c and both control points at h passes through (c + 3h) / 4 in its
  // middle; `handle` solves this for h. For a corner of -3 and a middle of 4 it gives 19 / 3, and
  // (-3 + 19) / 4 is 4 again.
  const double w = mouth.halfWidth, corner = mouth.corners;
  // The height of the control points that puts the middle of a curve at `middle`.
  const auto handle = [corner](double middle) { return (4 * middle - corner) / 3; };
  cairo_move_to(ink, -w, corner);
  cairo_curve_to(ink, -w * 0.7, handle(mouth.upper), w * 0.7, handle(mouth.upper), w, corner);
  // A closed mouth is a single open curve, fit for a stroke but not for a fill.
  if (mouth.lower == mouth.upper) return;
  cairo_curve_to(ink, w * 0.85, handle(mouth.lower), -w * 0.85, handle(mouth.lower), -w, corner);
  cairo_close_path(ink);
}

// Paints everything within the current clip, so it must be called while the mouth is clipped. With
// a half width of 11, the gaps are about 3.2 units apart.
void drawClenchedTeeth(cairo_t* ink, const Mouth& mouth, Color line) {
  cairo_set_source_rgb(ink, 1, 0.99, 0.95);
  cairo_paint(ink);
  const Color gap = faded(line, 0.6);
  for (int tooth = -3; tooth <= 3; ++tooth) {
    const double x = tooth * mouth.halfWidth / 3.4;
    drawStroke(ink, gap, {x, -20}, {x, 20}, 1.3);
  }
  const double middle = (mouth.upper + mouth.lower) / 2;
  drawStroke(ink, gap, {-mouth.halfWidth, middle}, {mouth.halfWidth, middle}, 1.3);
}

// Both ovals reach beyond the lips and rely on the clip. For an opening of 10, the tongue starts
// 4.2 above the lower lip and is 8 high, so 3.8 of it is cut off; the teeth hang 2.4 below the
// upper lip.
void drawTongueAndTeeth(cairo_t* ink, const Mouth& mouth) {
  const double w = mouth.halfWidth, open = mouth.lower - mouth.upper;
  oval(ink, {-w * 0.62, mouth.lower - open * 0.42, w * 1.24, open * 0.8});
  fillPlain(ink, {0.97, 0.45, 0.45});
  clearPath(ink);
  oval(ink, {-w * 0.8, mouth.upper - 9, w * 1.6, 9 + open * 0.24});
  fillPlain(ink, {1, 0.99, 0.95});
  clearPath(ink);
}

void drawMouth(cairo_t* ink, const Mouth& mouth, Color line) {
  cairo_save(ink);
  cairo_translate(ink, 0, 32);
  if (mouth.lower != mouth.upper) {
    cairo_save(ink);
    mouthPath(ink, mouth);
    fillPlain(ink, {0.45, 0.1, 0.13});
    cairo_clip(ink);
    mouth.clenched ? drawClenchedTeeth(ink, mouth, line) : drawTongueAndTeeth(ink, mouth);
    cairo_restore(ink);
  }
  // `cairo_clip` has consumed the path, so it is traced again. Stroking after the restore shows
  // the full width of the line, not just its inner half.
  mouthPath(ink, mouth);
  strokePath(ink, line, mouth.lower == mouth.upper ? 3.6 : 2.8);
  clearPath(ink);
  cairo_restore(ink);
}

// Grows about its center at y = 21.5, so a larger nose stays in place.
void drawNose(cairo_t* ink, Color skin, double size) {
  oval(ink, {-5 * size, 21.5 - 3.5 * size, 10 * size, 7 * size});
  fillPlain(ink, darker(mix(skin, {0.95, 0.3, 0.25}, 0.28), 0.14));
  clearPath(ink);
  oval(ink, {-3 * size, 21.5 - 3 * size, 4 * size, 2.6 * size});
  highlight(ink, 0.55);
}

}  // namespace

void drawGlow(cairo_t* ink, Box box, Color color) { drawFadingOval(ink, box, color, {{0, 1}, {0.55, 0.7}, {1, 0}}); }

void drawHead(cairo_t* ink, const Look& look, const Mood& mood) {
  const Color skin = flushed(look, mood);
  onBothSides(ink, [&](int) {
    // The ears come before the face, which covers their inner 8 units: they start at x = 46, and
    // the head reaches 54.
    oval(ink, {HalfWidth - 8, -4, 19, 25});
    Part ear(ink, skin);
    oval(ink, {HalfWidth - 5, 2, 11, 14});
    shade(ink, 0.2);
  });
  headPath(ink, look.jaw);
  Part face(ink, skin);
  // Shade the jaw, away from the light: all of the head except an oval.
  headPath(ink, look.jaw);
  oval(ink, {-HalfWidth - 9, -66, 2 * HalfWidth + 6, 112});
  // Even-odd fills what lies in only one of the two shapes. The oval ends at x = 51 and y = 46,
  // the head at 54 and 53, which leaves a crescent at the right and the chin. The rule persists in
  // the context, hence the reset below.
  cairo_set_fill_rule(ink, CAIRO_FILL_RULE_EVEN_ODD);
  shade(ink, 0.13);
  cairo_set_fill_rule(ink, CAIRO_FILL_RULE_WINDING);
  if (look.front) drawHairShadow(ink, look);
  if (mood.redness > 0) drawGlow(ink, {-70, -95, 140, 110}, {0.85, 0.05, 0.05, 0.55 * mood.redness});
}

void drawFeatures(cairo_t* ink, const Look& look, const Mood& mood) {
  const Color skin = flushed(look, mood);
  onBothSides(ink, [&](int) { drawGlow(ink, {24, 20, 26, 17}, {0.98, 0.3, 0.3, mood.blush}); });
  if (look.skinMarks) look.skinMarks(ink, look);
  drawEyes(ink, look, mood.eyes, skin);
  drawMouth(ink, mood.mouth, outlineColor(look.skin));
  // Corners below 0 point up, so the sign is flipped to make a smile positive.
  if (look.mustache) look.mustache(ink, look, -mood.mouth.corners);
  // A mustache would hide a small nose.
  drawNose(ink, skin, look.mustache ? 1.5 : 1);
}

void drawBrows(cairo_t* ink, const Look& look, const Mood& mood) {
  // A slant of 1 without lift puts the inner end at -18 + 7 = -11 and the outer one at -18 + 2 - 7
  // = -23, an angry slope toward the nose.
  const double y = -18 - mood.brows.lift, fall = mood.brows.slant * 7;
  onBothSides(ink, [&](int) {
    cairo_move_to(ink, 13, y + fall);
    cairo_curve_to(ink, 20, y - 4 + fall * 0.4, 29, y - 4 - fall * 0.6, 36, y + 2 - fall);
    strokePath(ink, mix(darker(look.hair, 0.35), colorNamed("darkbrown"), 0.25), look.browWidth);
    clearPath(ink);
  });
}
