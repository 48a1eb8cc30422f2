/*
 * Draws the visible share of a picture by cutting it off, not by squeezing it. Bars and columns
 * are a single rectangle, whereas a ring is built from triangles around the center.
 */
#include "engine/Progress.h"

#include <SDL.h>

#include <algorithm>
#include <array>

#include "engine/Canvas.h"

void Progress::setPercent(float percent) { percent_ = std::clamp(percent, 0.0f, 100.0f); }

void Progress::draw(Canvas& canvas) {
  if (percent_ <= 0) return;
  if (kind_ == Kind::Ring) {
    drawRing(canvas);
    return;
  }
  const float width = kind_ == Kind::Bar ? percent_ / 100 : 1;
  const float height = kind_ == Kind::Column ? percent_ / 100 : 1;
  // The picture's y runs down, so a column at 25 percent takes the part from y = 0.75 to 1 and
  // stands on the bottom edge.
  canvas.image(*picture(), {0, 0, width * size.width, height * size.height}, {0, 1 - height, width, height}, mirrored);
}

void Progress::drawRing(Canvas& canvas) const {
  SDL_Texture* texture = picture()->texture();
  if (!texture) return;
  // A triangle fan around the center, with a vertex at each corner of the picture.
  const float end = percent_ / 100;
  const auto onEdge = [&](float part) {
    const float angle = -part * 360 * Degree;
    const Vec2 direction{std::sin(angle), std::cos(angle)};
    const float reach = 0.5f / std::max(std::abs(direction.x), std::abs(direction.y));
    return Vec2{0.5f, 0.5f} + direction * reach;
  };
  const auto vertex = [&](Vec2 p) { return canvas.vertex({p.x * size.width, p.y * size.height}, {p.x, 1 - p.y}); };
  std::array<SDL_Vertex, 15> fan;
  size_t count = 0;
  float from = 0;
  // The first four bends are the corners, where a triangle has to end or it would cut the corner
  // off. At 50 percent there are three triangles, ending at 0.125, 0.375 and 0.5.
  for (float bend : {0.125f, 0.375f, 0.625f, 0.875f, 1.0f}) {
    const float to = std::min(bend, end);
    if (to <= from) break;
    fan[count++] = vertex({0.5f, 0.5f});
    fan[count++] = vertex(onEdge(from));
    fan[count++] = vertex(onEdge(to));
    from = to;
  }
  canvas.triangles(texture, {fan.data(), count});
}
