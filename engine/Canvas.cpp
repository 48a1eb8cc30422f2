/*
 * Turns drawing in node coordinates, whose y runs upward, into SDL calls in window pixels, whose y
 * runs downward. A frame starts with beginFrame(), which returns the transform from stage to
 * window, and ends with endFrame(). In between, setState() fixes the transform, color and opacity
 * that later calls to image() and fill() use. Upright images are copied as rectangles, with extra
 * cropping and rounding for the software renderer, while turned ones become two triangles. Clips
 * form a stack, of which the innermost applies.
 */
#include "engine/Canvas.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>

#include "engine/Picture.h"
#include "engine/Stage.h"

namespace {

/// Returns the rectangle in pixels that `box` covers under a transform without rotation.
SDL_FRect covered(const Transform& transform, const Rect& box) {
  const Vec2 one = transform({box.x, box.y});
  const Vec2 other = transform({box.x + box.width, box.y + box.height});
  // The transform may flip either axis, so either corner can be the upper left one. The flip
  // itself is lost here, and image() has to restore it.
  return {std::min(one.x, other.x), std::min(one.y, other.y), std::abs(other.x - one.x), std::abs(other.y - one.y)};
}

/// Crops a texture and its target to the window along one axis, in whole pixels of the texture. Otherwise the software
/// renderer would scale a veil many times larger than the window in full in every frame.
void cut(int& from, int& length, float& to, float& extent, int window) {
  if (extent <= window) return;
  const float unit = extent / length;
  // Keeps a margin of a texture pixel on both sides against truncation. With 100 texture pixels
  // drawn 1000 wide from -400 in a window of 500, `first` is 39 and `last` is 92, so 53 pixels are
  // drawn from -10 to 520.
  const int first = std::clamp(static_cast<int>(-to / unit) - 1, 0, length);
  const int last = std::clamp(static_cast<int>((window - to) / unit) + 2, first, length);
  from += first;
  length = last - first;
  to += first * unit;
  extent = length * unit;
}

/// The software renderer truncates positions and sizes to whole pixels. Rounding the edges first avoids gaps between
/// the pieces of a large picture.
SDL_FRect rounded(const SDL_FRect& box) {
  const float x = std::round(box.x);
  const float y = std::round(box.y);
  // Derives the size from the rounded edges. A box at 10.6 of width 5.6 becomes 11 to 16, and its
  // neighbor at 16.2 starts at 16. Truncation would end the first at 15 and leave a gap.
  return {x, y, std::round(box.x + box.w) - x, std::round(box.y + box.h) - y};
}

// Limits the opacity first, since a value outside 0 to 1 would wrap around or overflow in a byte.
Uint8 byteOf(float opacity) { return static_cast<Uint8>(std::clamp(opacity, 0.0f, 1.0f) * 255 + 0.5f); }

}  // namespace

Canvas::Canvas(SDL_Renderer* renderer) : renderer_(renderer) {
  SDL_RendererInfo info{};
  // If the renderer can't be queried, it is treated as not being a software renderer.
  inSoftware_ = SDL_GetRendererInfo(renderer, &info) == 0 && (info.flags & SDL_RENDERER_SOFTWARE);
}

Transform Canvas::beginFrame() {
  int width = 0;
  int height = 0;
  SDL_GetRendererOutputSize(renderer_, &width, &height);
  SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
  SDL_RenderClear(renderer_);
  postponed_.clear();
  // Stretches the stage over the whole window and flips y: stage height 0 lands on the bottom
  // edge, the full height on pixel row 0.
  return {width / Stage::Width, 0, 0, -height / Stage::Height, {0, static_cast<float>(height)}};
}

void Canvas::endFrame() { SDL_RenderPresent(renderer_); }

void Canvas::setState(const Transform& transform, Color color, float opacity) {
  transform_ = transform;
  color_ = color;
  opacity_ = opacity;
}

void Canvas::image(const Picture& picture, const Rect& box, const Rect& part, bool mirrored) {
  // Units of the box per unit of the picture, for each axis.
  const Vec2 unit{box.width / part.width, box.height / part.height};
  for (const auto& [texture, held] : picture.pieces()) {
    // Draw only where this piece overlaps `part`.
    const float left = std::max(part.x, held.x);
    const float right = std::min(part.x + part.width, held.x + held.width);
    const float top = std::max(part.y, held.y);
    const float bottom = std::min(part.y + part.height, held.y + held.height);
    // Skips pieces that lie outside `part` or merely touch its edge.
    if (right <= left || bottom <= top) continue;
    // The distance from the left edge of the box. In a part from 0 to 100, a piece covering 60 to
    // 100 starts at 60, or at 0 when mirrored, since the right end comes first then.
    const float before = mirrored ? part.x + part.width - right : left - part.x;
    // Picture rows count downward but the box counts upward, so the offset is measured from the
    // lower edge: in a part 80 high, a piece ending at 50 sits 30 above the bottom.
    const float below = part.y + part.height - bottom;
    // The target is in node coordinates, while the source is a fraction of this piece, from 0 to
    // 1.
    image(texture,
          {box.x + before * unit.x, box.y + below * unit.y, (right - left) * unit.x, (bottom - top) * unit.y},
          {(left - held.x) / held.width, (top - held.y) / held.height,
           (right - left) / held.width, (bottom - top) / held.height},
          mirrored);
  }
}

void Canvas::image(SDL_Texture* texture, const Rect& box, const Rect& part, bool mirrored) {
  // There is no texture if upload() failed; the image is left out then.
  if (!texture) return;
  // A rectangle copy places an upright box, so a turned image gets its four corners transformed
  // one by one.
  if (transform_.turned()) {
    // Swapping the texture's left and right edges mirrors the image while its corners stay in
    // place.
    const float left = mirrored ? part.x + part.width : part.x;
    const float right = mirrored ? part.x : part.x + part.width;
    const SDL_Vertex lowLeft = vertex({box.x, box.y}, {left, part.y + part.height});
    const SDL_Vertex lowRight = vertex({box.x + box.width, box.y}, {right, part.y + part.height});
    const SDL_Vertex highRight = vertex({box.x + box.width, box.y + box.height}, {right, part.y});
    const SDL_Vertex highLeft = vertex({box.x, box.y + box.height}, {left, part.y});
    // Two triangles that share the diagonal from the low left to the high right corner.
    SDL_Vertex vertices[] = {lowLeft, lowRight, highRight, lowLeft, highRight, highLeft};
    triangles(texture, vertices);
    return;
  }
  int width = 0;
  int height = 0;
  SDL_QueryTexture(texture, nullptr, nullptr, &width, &height);
  // Adding a half rounds to the nearest texture pixel, because the fractions seldom hit one
  // exactly.
  SDL_Rect source{static_cast<int>(part.x * width + 0.5f), static_cast<int>(part.y * height + 0.5f),
                  static_cast<int>(part.width * width + 0.5f), static_cast<int>(part.height * height + 0.5f)};
  SDL_FRect target = covered(transform_, box);
  SDL_SetTextureColorMod(texture, color_.r, color_.g, color_.b);
  SDL_SetTextureAlphaMod(texture, byteOf(opacity_));
  // The window's y runs downward, so an upright node has a negative d.
  const int flip = (mirrored != (transform_.a < 0) ? SDL_FLIP_HORIZONTAL : 0) |
                   (transform_.d > 0 ? SDL_FLIP_VERTICAL : 0);
  if (inSoftware_) {
    // cut() assumes that the start of the texture lies at the start of the target, which a flip
    // would reverse.
    if (flip == SDL_FLIP_NONE) {
      SDL_Rect window;
      SDL_RenderGetViewport(renderer_, &window);
      cut(source.x, source.w, target.x, target.w, window.w);
      cut(source.y, source.h, target.y, target.h, window.h);
    }
    target = rounded(target);
  }
  SDL_RenderCopyExF(renderer_, texture, &source, &target, 0, nullptr, static_cast<SDL_RendererFlip>(flip));
}

void Canvas::fill(const Rect& box) {
  const SDL_FRect target = covered(transform_, box);
  // Without blending, SDL would ignore the opacity and paint a solid box.
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
  SDL_SetRenderDrawColor(renderer_, color_.r, color_.g, color_.b, byteOf(opacity_));
  SDL_RenderFillRectF(renderer_, &target);
}

SDL_Vertex Canvas::vertex(Vec2 place, Vec2 onTexture) const {
  const Vec2 pixel = transform_(place);
  return {{pixel.x, pixel.y}, {color_.r, color_.g, color_.b, byteOf(opacity_)}, {onTexture.x, onTexture.y}};
}

void Canvas::triangles(SDL_Texture* texture, std::span<SDL_Vertex> vertices, bool glowing) {
  // Clears the color and opacity that an earlier image() call may have left on this texture. The
  // vertices carry their own, and SDL would multiply the two.
  SDL_SetTextureColorMod(texture, 255, 255, 255);
  SDL_SetTextureAlphaMod(texture, 255);
  if (glowing) SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_ADD);
  // Without an index list, each three vertices in a row form a triangle.
  SDL_RenderGeometry(renderer_, texture, vertices.data(), static_cast<int>(vertices.size()), nullptr, 0);
  // Returns to the blend mode that upload() set, since the texture is shared with later images.
  if (glowing) SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);
}

// Each call needs a matching popClip(), which must not be called on an empty stack.
void Canvas::pushClip(const Transform& transform, Size size) {
  const SDL_FRect box = covered(transform, {0, 0, size.width, size.height});
  Rect clip{box.x, box.y, box.w, box.h};
  if (!clips_.empty()) {
    const Rect& outer = clips_.back();
    // Both far edges must be computed before the position changes below. An outer clip from 0 to
    // 100 and a new one from 80 to 150 give 80 with width 20.
    const float right = std::min(clip.x + clip.width, outer.x + outer.width);
    const float bottom = std::min(clip.y + clip.height, outer.y + outer.height);
    clip.x = std::max(clip.x, outer.x);
    clip.y = std::max(clip.y, outer.y);
    // Clips that don't overlap leave an empty area instead of a negative size.
    clip.width = std::max(0.0f, right - clip.x);
    clip.height = std::max(0.0f, bottom - clip.y);
  }
  clips_.push_back(clip);
  applyClip();
}

void Canvas::popClip() {
  clips_.pop_back();
  applyClip();
}

void Canvas::applyClip() {
  if (clips_.empty()) {
    // Null switches clipping off, so that the whole window can be drawn on again.
    SDL_RenderSetClipRect(renderer_, nullptr);
    return;
  }
  const Rect& clip = clips_.back();
  // Rounds outward, so that pixels partly inside the clip are kept: 10.3 to 20.2 becomes 10 to 21.
  const int left = static_cast<int>(std::floor(clip.x));
  const int top = static_cast<int>(std::floor(clip.y));
  const SDL_Rect box{left, top, static_cast<int>(std::ceil(clip.x + clip.width)) - left,
                     static_cast<int>(std::ceil(clip.y + clip.height)) - top};
  SDL_RenderSetClipRect(renderer_, &box);
}

SDL_Texture* Canvas::upload(const SDL_Surface& pixels, const SDL_Rect& part) const {
  SDL_Texture* texture = SDL_CreateTexture(renderer_, pixels.format->format, SDL_TEXTUREACCESS_STATIC, part.w, part.h);
  if (!texture) return nullptr;
  // The byte offset of the part's first pixel. With a pitch of 400 and 4 bytes per pixel, a part
  // at x 2 and y 3 starts at 1208.
  const int start = part.y * pixels.pitch + part.x * pixels.format->BytesPerPixel;
  // Passes the pitch of the whole surface, so that each row of the part is found below the
  // previous one.
  SDL_UpdateTexture(texture, nullptr, static_cast<const Uint8*>(pixels.pixels) + start, pixels.pitch);
  SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
  SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);  // so that opaque pictures can fade, too
  return texture;
}
