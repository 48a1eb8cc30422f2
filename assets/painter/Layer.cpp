#include "Layer.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace {

/// A row or column of pixels in a surface.
struct Line {
  unsigned char* first;
  int count, step;
};

void average(Line line, int parts, int reach, std::vector<unsigned char>& copy) {
  copy.resize(static_cast<std::size_t>(line.count) * parts);
  const auto at = [&line](int i) { return line.first + static_cast<std::ptrdiff_t>(i) * line.step; };
  for (int i = 0; i < line.count; ++i) std::copy_n(at(i), parts, &copy[i * parts]);
  const int window = 2 * reach + 1;
  for (int part = 0; part < parts; ++part) {
    int sum = 0;
    for (int i = 0; i < std::min(reach, line.count); ++i) sum += copy[i * parts + part];
    for (int i = 0; i < line.count; ++i) {
      if (i + reach < line.count) sum += copy[(i + reach) * parts + part];
      at(i)[part] = static_cast<unsigned char>((sum + reach) / window);
      if (i >= reach) sum -= copy[(i - reach) * parts + part];
    }
  }
}

/// Approximates a Gaussian blur by three passes of a box blur. The difference is invisible.
void blurSurface(cairo_surface_t* surface, double pixels) {
  const int reach = std::max(1, static_cast<int>(std::lround(pixels * 0.6)));
  const int width = cairo_image_surface_get_width(surface), height = cairo_image_surface_get_height(surface);
  const int stride = cairo_image_surface_get_stride(surface);
  const int parts = cairo_image_surface_get_format(surface) == CAIRO_FORMAT_A8 ? 1 : 4;
  cairo_surface_flush(surface);
  unsigned char* data = cairo_image_surface_get_data(surface);
  std::vector<unsigned char> copy;
  for (int pass = 0; pass < 3; ++pass) {
    for (std::ptrdiff_t y = 0; y < height; ++y) average({data + y * stride, width, parts}, parts, reach, copy);
    for (std::ptrdiff_t x = 0; x < width; ++x) average({data + x * parts, height, stride}, parts, reach, copy);
  }
  cairo_surface_mark_dirty(surface);
}

/// Removes translucent pixels from a mask, so that smoke, light and glass get no outline.
void keepSolid(cairo_surface_t* mask) {
  constexpr int Solid = 160;
  cairo_surface_flush(mask);
  unsigned char* first = cairo_image_surface_get_data(mask);
  unsigned char* last =
      first + static_cast<std::ptrdiff_t>(cairo_image_surface_get_stride(mask)) * cairo_image_surface_get_height(mask);
  std::transform(first, last, first, [](int alpha) {
    return static_cast<unsigned char>(std::max(0, alpha - Solid) * 255 / (255 - Solid));
  });
  cairo_surface_mark_dirty(mask);
}

}  // namespace

Layer::Layer(cairo_t* under, Box box, double spill) : under_(under) {
  // The layer covers only what the box can touch, as most elements are small and some pictures are large.
  double left = 1e9, top = 1e9, right = -1e9, bottom = -1e9;
  for (const double x : {box.x - spill, box.right() + spill}) {
    for (const double y : {box.y - spill, box.bottom() + spill}) {
      double cornerX = x, cornerY = y;
      cairo_user_to_device(under, &cornerX, &cornerY);
      left = std::min(left, cornerX), right = std::max(right, cornerX);
      top = std::min(top, cornerY), bottom = std::max(bottom, cornerY);
    }
  }
  cairo_save(under);
  cairo_identity_matrix(under);
  double clipLeft, clipTop, clipRight, clipBottom;
  cairo_clip_extents(under, &clipLeft, &clipTop, &clipRight, &clipBottom);
  cairo_restore(under);
  left_ = static_cast<int>(std::floor(std::max(left, clipLeft)));
  top_ = static_cast<int>(std::floor(std::max(top, clipTop)));
  width_ = std::max(1, static_cast<int>(std::ceil(std::min(right, clipRight))) - left_);
  height_ = std::max(1, static_cast<int>(std::ceil(std::min(bottom, clipBottom))) - top_);

  sheet_ = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width_, height_);
  cairo_surface_set_device_offset(sheet_, -left_, -top_);
  ink_ = cairo_create(sheet_);
  cairo_matrix_t matrix;
  cairo_get_matrix(under, &matrix);
  cairo_set_matrix(ink_, &matrix);
}

Layer::~Layer() {
  cairo_destroy(ink_);
  cairo_surface_destroy(sheet_);
}

unsigned char* Layer::pixels() {
  cairo_surface_flush(sheet_);
  return cairo_image_surface_get_data(sheet_);
}

double Layer::pixelsPerUnit() const {
  cairo_matrix_t matrix;
  cairo_get_matrix(ink_, &matrix);
  return std::sqrt(std::abs(matrix.xx * matrix.yy - matrix.xy * matrix.yx));
}

cairo_surface_t* Layer::silhouette(double reach) const {
  const auto emptyMask = [this] {
    cairo_surface_t* mask = cairo_image_surface_create(CAIRO_FORMAT_A8, width_, height_);
    cairo_surface_set_device_offset(mask, -left_, -top_);
    return mask;
  };
  cairo_surface_t* shape = emptyMask();
  cairo_t* ink = cairo_create(shape);
  cairo_set_source_surface(ink, sheet_, 0, 0);
  cairo_paint(ink);
  cairo_destroy(ink);
  if (reach == 0) return shape;
  keepSolid(shape);
  // Stamp the shape repeatedly in a ring around itself. Whole-pixel offsets keep this fast.
  cairo_surface_t* grown = emptyMask();
  ink = cairo_create(grown);
  const int steps = reach < 3 ? 16 : 32;
  for (int step = 0; step < steps; ++step) {
    const double angle = 2 * std::numbers::pi * step / steps;
    cairo_mask_surface(ink, shape, std::round(reach * std::cos(angle)), std::round(reach * std::sin(angle)));
  }
  cairo_destroy(ink);
  cairo_surface_destroy(shape);
  return grown;
}

void Layer::putBehind(cairo_surface_t* mask, Colour colour, double down) {
  cairo_save(ink_);
  cairo_identity_matrix(ink_);
  cairo_set_operator(ink_, CAIRO_OPERATOR_DEST_OVER);
  cairo_set_source_rgba(ink_, colour.red, colour.green, colour.blue, colour.alpha);
  cairo_mask_surface(ink_, mask, 0, std::round(down));
  cairo_restore(ink_);
  cairo_surface_destroy(mask);
}

void Layer::outline(Colour colour, double width) { putBehind(silhouette(width * pixelsPerUnit()), colour, 0); }

void Layer::shadow(Colour colour, double softness, double down) {
  cairo_surface_t* mask = silhouette(0);
  if (softness > 0) blurSurface(mask, softness * pixelsPerUnit());
  putBehind(mask, colour, down * pixelsPerUnit());
}

void Layer::blur(double softness) { blurSurface(sheet_, softness * pixelsPerUnit()); }

void Layer::lay(double alpha) {
  cairo_save(under_);
  cairo_identity_matrix(under_);
  cairo_set_source_surface(under_, sheet_, 0, 0);
  cairo_paint_with_alpha(under_, alpha);
  cairo_restore(under_);
}
