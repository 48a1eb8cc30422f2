/*
 * Draws the eyes in layers, with x growing outward from the nose on either side. An open eye is
 * built inside a clip of the white: iris, shadow of the lid, then the lid itself; rim and lashes
 * follow once the clip is gone. A closed eye is only a few strokes. Current paths outlive a fill
 * or stroke here, so they are cleared before the next shape begins.
 */
#include <algorithm>
#include <numbers>

#include "Face.h"
#include "Ink.h"
#include "Part.h"

namespace {

// Each eye is drawn around its own center, as the right one; the left one is mirrored.
constexpr Point Place{24, 7};
// Centered on the origin, which the scaled arc of the upper rim relies on.
constexpr Box White{-13, -16.5, 26, 33};

void drawIris(cairo_t* ink, const Look& look, Point middle) {
  const Box iris{middle.x - 11, middle.y - 14, 22, 28};
  oval(ink, iris);
  fillPlain(ink, darker(look.iris, 0.35));
  clearPath(ink);
  drawGlow(ink, {iris.x + 1, iris.y + 11, 20, 18}, lighter(look.iris, 0.35));
  oval(ink, {middle.x - 6, middle.y - 8.5, 12, 15.5});
  fillPlain(ink, {0.16, 0.08, 0.08});
  clearPath(ink);
  oval(ink, {middle.x - 8, middle.y - 11, 9, 10.5});
  highlight(ink, 1);
  oval(ink, {middle.x + 2.5, middle.y + 4, 4.6, 5.2});
  highlight(ink, 0.85);
}

/// Traces the area above the edge of the upper lid.
void lidPath(cairo_t* ink, double inner, double outer) {
  // The sides and top lie outside the white, so within the clip only the curved lower edge shows.
  cairo_move_to(ink, -15, -30);
  cairo_line_to(ink, -15, inner);
  cairo_curve_to(ink, -6, inner - 4, 6, outer - 4, 15, outer);
  cairo_line_to(ink, 15, -30);
  cairo_close_path(ink);
}

void drawLashes(cairo_t* ink, Color line, double y) {
  cairo_move_to(ink, 11, y + 2);
  cairo_curve_to(ink, 15, y + 1, 17, y - 1, 19, y - 4);
  cairo_move_to(ink, 12.5, y + 7);
  cairo_curve_to(ink, 16, y + 6, 17, y + 5, 19.5, y + 3);
  strokePath(ink, line, 2.8);
  clearPath(ink);
}

void drawOpenEye(cairo_t* ink, const Look& look, const Eyes& eyes, Color skin, int side) {
  const Color line = outlineColor(look.skin);
  // A droop of 0.5 puts the lid at -16.5 + 33 * 0.5 = 0, the middle of the eye. A slant of 0.5
  // then lowers the inner end to 3.5 and raises the outer one to -3.5.
  const double lid = White.y + White.height * eyes.droop, inner = lid + eyes.slant * 7, outer = lid - eyes.slant * 7;
  const bool wide = eyes.droop == 0 && eyes.slant == 0;
  cairo_save(ink);
  oval(ink, White);
  fillPlain(ink, {1, 0.995, 0.98});
  cairo_clip(ink);
  // Undo the mirroring of the left eye, so that both look the same way and catch the same light.
  cairo_save(ink);
  cairo_scale(ink, side, 1);
  // Without a gaze, both irises sit 1.5 units toward the nose. A gaze of 1 moves both 4.5 units to
  // the same side.
  drawIris(ink, look, {-1.5 * side + eyes.gaze.x * 4.5, eyes.gaze.y * 4});
  cairo_restore(ink);
  // The shadow is the lid's shape 5 units lower. The lid, painted next, covers all but a strip of
  // it.
  lidPath(ink, inner + 5, outer + 5);
  shade(ink, 0.2);
  lidPath(ink, inner, outer);
  fillPlain(ink, darker(skin, 0.1));
  if (!wide) strokePath(ink, line, 3.4);
  clearPath(ink);
  cairo_restore(ink);
  oval(ink, White);
  strokePath(ink, faded(line, 0.55), 1.4);
  clearPath(ink);
  if (wide) {
    // The heavy upper rim gives the eye its weight.
    cairo_save(ink);
    cairo_scale(ink, White.width / 2, White.height / 2);
    cairo_arc(ink, 0, 0, 1, -0.93 * std::numbers::pi, -0.05 * std::numbers::pi);
    // Restoring before the stroke keeps the line equally wide; only the path is stretched to an
    // ellipse.
    cairo_restore(ink);
    strokePath(ink, line, 3.4);
    clearPath(ink);
  }
  // On a wide eye, the lashes start 6 units below the top of the white.
  if (look.lashes) drawLashes(ink, line, std::max(outer, White.y + 6));
}

void drawClosedEye(cairo_t* ink, const Look& look, Lids lids) {
  const Color line = outlineColor(look.skin);
  if (lids == Lids::Squeezed) {
    cairo_move_to(ink, 12, -8);
    cairo_line_to(ink, -10, 1);
    cairo_line_to(ink, 12, 9);
    strokePath(ink, line, 4);
    clearPath(ink);
    return;
  }
  // The middle of the curve lies at (y + 3 * bend) / 4: -3.25 for an arched eye, which bows
  // upward, and 11.25 for a blink, which sags.
  const double y = lids == Lids::Arched ? 8 : 3, bend = lids == Lids::Arched ? -7 : 14;
  cairo_move_to(ink, -12, y);
  cairo_curve_to(ink, -8, bend, 8, bend, 12, y);
  strokePath(ink, line, 4);
  clearPath(ink);
  if (look.lashes) drawStroke(ink, line, {11, y - 1}, {17, y + (lids == Lids::Arched ? -5 : 3)}, 2.8);
}

}  // namespace

void drawEyes(cairo_t* ink, const Look& look, const Eyes& eyes, Color skin) {
  onBothSides(ink, [&](int side) {
    cairo_translate(ink, Place.x, Place.y);
    // Scaling after moving enlarges each eye about its own center and leaves the distance between
    // them alone.
    cairo_scale(ink, look.eyeSize, look.eyeSize);
    eyes.lids == Lids::Open ? drawOpenEye(ink, look, eyes, skin, side) : drawClosedEye(ink, look, eyes.lids);
  });
}
