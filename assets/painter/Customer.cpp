/*
 * Fits a 200 x 260 figure into an element's box and picks whose look and which mood it gets.
 */
#include <algorithm>

#include "Elements.h"
#include "Looks.h"
#include "Moods.h"
#include "engine/Fail.h"

namespace {

/// Draws a person scaled to fit into the element's box, standing on its bottom edge.
void drawPerson(const Brush& brush, const Look& look, const Mood& mood) {
  // The smaller ratio keeps the proportions: a box of 100 x 260 gives min(0.5, 1) = 0.5, so the
  // figure becomes 100 x 130, centered.
  const double scale = std::min(brush.box.width / 200, brush.box.height / 260);
  cairo_save(brush.ink);
  cairo_translate(brush.ink, brush.box.middleX() - 100 * scale, brush.box.bottom() - 260 * scale);
  cairo_scale(brush.ink, scale, scale);
  drawFigure(brush.ink, look, mood);
  cairo_restore(brush.ink);
}

}  // namespace

void drawCustomer(const Brush& brush) try {
  const int who = brush.count(0, 1);
  drawPerson(brush, lookOfCustomer(who), moodNamed(brush.text(), who));
} catch (const Failure& failure) {
  // Adds the element's place in the recipe to the message.
  fail(brush.element.origin + ": " + failure.what());
}

void drawCook(const Brush& brush) {
  const char* pose = brush.is("cheer") ? "cheer" : brush.is("sad") ? "sad" : "point";
  drawPerson(brush, lookOfCook(), moodNamed(pose));
}
