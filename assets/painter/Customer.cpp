#include "Customer.h"

#include <algorithm>

#include "Brush.h"
#include "Elements.h"
#include "Looks.h"
#include "Moods.h"

namespace {

/// Moves and scales the ink so that a person's sheet stands on the bottom of the element's box.
void stand(const Brush& brush) {
  const double scale = std::min(brush.box.width / 200, brush.box.height / 260);
  cairo_translate(brush.ink, brush.box.middleX() - 100 * scale, brush.box.bottom() - 260 * scale);
  cairo_scale(brush.ink, scale, scale);
}

}  // namespace

void drawCustomer(cairo_t* ink, int who, std::string_view frame) {
  drawFigure(ink, lookOfCustomer(who), moodNamed(frame, who));
}

void drawCook(cairo_t* ink, std::string_view pose) { drawFigure(ink, lookOfCook(), moodNamed(pose)); }

void drawCustomer(const Brush& brush) {
  cairo_save(brush.ink);
  stand(brush);
  drawCustomer(brush.ink, static_cast<int>(brush.number(0, 1)), brush.text());
  cairo_restore(brush.ink);
}

void drawCook(const Brush& brush) {
  const char* pose = "wave";
  for (const char* other : {"point", "cheer", "sad"}) {
    if (brush.is(other)) pose = other;
  }
  cairo_save(brush.ink);
  stand(brush);
  drawCook(brush.ink, pose);
  cairo_restore(brush.ink);
}
