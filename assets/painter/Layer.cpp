#include "Layer.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace {

/// Three passes of a plain average come so close to a Gaussian that nobody sees the difference.
void averageLine(unsigned char* first, int count, int stride, int reach, std::vector<unsigned char>& copy) {
  copy.resize(static_cast<std::size_t>(count) * 4);
  for (int i = 0; i < count; ++i) std::copy_n(first + static_cast<std::ptrdiff_t>(i) * stride, 4, &copy[i * 4]);
  const int window = 2 * reach + 1;
  int sum[4] = {};
  const auto add = [&](int i, int sign) {
    if (i < 0 || i >= count) return;
    for (int part = 0; part < 4; ++part) sum[part] += sign * copy[i * 4 + part];
  };
  for (int i = -reach; i < reach; ++i) add(i, 1);
  for (int i = 0; i < count; ++i) {
    add(i + reach, 1);
    for (int part = 0; part < 4; ++part) {
      first[static_cast<std::ptrdiff_t>(i) * stride + part] = static_cast<unsigned char>((sum[part] + reach) / window);
    }
    add(i - reach, -1);
  }
}

void blurSurface(cairo_surface_t* surface, double pixels) {
  const int reach = std::max(1, static_cast<int>(std::lround(pixels * 0.6)));
  const int width = cairo_image_surface_get_width(surface), height = cairo_image_surface_get_height(surface);
  cairo_surface_flush(surface);
  unsigned char* data = cairo_image_surface_get_data(surface);
  std::vector<unsigned char> copy;
  for (int pass = 0; pass < 3; ++pass) {
    for (int y = 0; y < height; ++y) averageLine(data + static_cast<std::ptrdiff_t>(y) * width * 4, width, 4, reach, copy);
    for (int x = 0; x < width; ++x) averageLine(data + static_cast<std::ptrdiff_t>(x) * 4, height, width * 4, reach, copy);
  }
  cairo_surface_mark_dirty(surface);
}

}  // namespace

Layer::Layer(cairo_t* under, Box box, double spill) : under_(under) {
  // The sheet covers only what the box can touch, as most elements are small and some pictures are large.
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

cairo_surface_t* Layer::silhouette(Colour colour, double reach) const {
  cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width_, height_);
  cairo_surface_set_device_offset(surface, -left_, -top_);
  cairo_t* ink = cairo_create(surface);
  cairo_set_source_rgb(ink, colour.red, colour.green, colour.blue);
  const int steps = reach == 0 ? 1 : reach < 3 ? 16 : 32;
  for (int step = 0; step < steps; ++step) {
    const double angle = 2 * std::numbers::pi * step / steps;
    cairo_mask_surface(ink, sheet_, reach * std::cos(angle), reach * std::sin(angle));
  }
  cairo_destroy(ink);
  return surface;
}

void Layer::putBehind(cairo_surface_t* back, double down, double alpha) {
  cairo_save(ink_);
  cairo_identity_matrix(ink_);
  cairo_set_operator(ink_, CAIRO_OPERATOR_DEST_OVER);
  cairo_set_source_surface(ink_, back, 0, down);
  cairo_paint_with_alpha(ink_, alpha);
  cairo_restore(ink_);
  cairo_surface_destroy(back);
}

void Layer::outline(Colour colour, double width) {
  putBehind(silhouette(colour, width * pixelsPerUnit()), 0, colour.alpha);
}

void Layer::shadow(Colour colour, double softness, double down) {
  cairo_surface_t* back = silhouette(colour, 0);
  if (softness > 0) blurSurface(back, softness * pixelsPerUnit());
  putBehind(back, down * pixelsPerUnit(), colour.alpha);
}

void Layer::blur(double softness) { blurSurface(sheet_, softness * pixelsPerUnit()); }

void Layer::lay(double alpha) {
  cairo_save(under_);
  cairo_identity_matrix(under_);
  cairo_set_source_surface(under_, sheet_, 0, 0);
  cairo_paint_with_alpha(under_, alpha);
  cairo_restore(under_);
}
