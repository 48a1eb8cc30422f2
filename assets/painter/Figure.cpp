#include "Figure.h"

#include <cmath>

#include "Body.h"
#include "Face.h"
#include "Ink.h"
#include "Layer.h"

namespace {

constexpr Point Neck{0, 142}, FaceMiddle{0, 91};

/// Calls `draw` in the coordinates of the head, which turns about the neck.
template <typename Draw>
void onHead(cairo_t* ink, const Mood& mood, const Draw& draw) {
  cairo_save(ink);
  cairo_translate(ink, Neck.x, Neck.y + mood.sink);
  cairo_rotate(ink, mood.tilt * Degree);
  cairo_translate(ink, FaceMiddle.x - Neck.x, FaceMiddle.y - Neck.y);
  draw();
  cairo_restore(ink);
}

}  // namespace

void drawFigure(cairo_t* ink, const Look& look, const Mood& mood) {
  Layer sheet(ink, {0, 0, 200, 260}, 0);
  cairo_t* figure = sheet.ink();
  cairo_translate(figure, 100, 260 * (1 - look.size));
  cairo_scale(figure, look.size, look.size);
  const auto part = [&](DrawPart draw) {
    if (draw) onHead(figure, mood, [&] { draw(figure, look); });
  };
  // The shoulders drop half as far as the head.
  const auto onBody = [&](auto draw) {
    cairo_translate(figure, 0, mood.sink / 2);
    draw();
    cairo_translate(figure, 0, -mood.sink / 2);
  };
  const auto arms = [&](bool front) {
    if (isInFront(mood.left) == front) drawArm(figure, look, mood.left, -1);
    if (isInFront(mood.right) == front) drawArm(figure, look, mood.right, 1);
  };
  part(look.back);
  onBody([&] {
    arms(false);
    drawBody(figure, look);
  });
  onHead(figure, mood, [&] {
    drawHead(figure, look, mood);
    drawFeatures(figure, look, mood);
  });
  part(look.front);
  onHead(figure, mood, [&] { drawBrows(figure, look, mood); });
  part(look.accessories);
  onBody([&] { arms(true); });
  // A heavier line around the whole figure makes it stand out from the street behind it.
  sheet.outline(colorNamed("darkbrown"), 1.8);
  sheet.mergeDown();
  for (const Mark& mark : mood.marks) {
    cairo_save(ink);
    cairo_translate(ink, 100 + mark.place.x * look.size, 260 - (260 - mark.place.y) * look.size);
    cairo_rotate(ink, mark.turn * Degree);
    cairo_scale(ink, mark.size, std::abs(mark.size));
    mark.draw(ink);
    cairo_restore(ink);
  }
}
