/*
 * Collects paint on an image of its own and adds it to the picture in one step. The image shares
 * the picture's coordinates through a copied matrix and a device offset, so code can paint on
 * either context alike. Outline and shadow take an alpha mask from `silhouette` and hand it to
 * `putBehind`, which places it under the existing paint and frees it. Effects apply to what has
 * been painted up to then, so a shadow made after an outline includes the outline. Nothing reaches
 * the picture before `mergeDown`.
 */
#include "Layer.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace {

/// A row or column of pixels in a surface.
struct Line {
  unsigned char* first;
  // The step is the distance in bytes from one pixel to the next: the pixel size along a row, the
  // stride along a column.
  int count, step;
};

// The pixels are overwritten while later ones still need the old values, so sums are taken from
// `copy`. The caller passes the same buffer again and again to save allocations.
void blurLine(Line line, int channels, int radius, std::vector<unsigned char>& copy) {
  copy.resize(static_cast<std::size_t>(line.count) * channels);
  const auto at = [&line](int i) { return line.first + static_cast<std::ptrdiff_t>(i) * line.step; };
  for (int i = 0; i < line.count; ++i) std::copy_n(at(i), channels, &copy[i * channels]);
  const int window = 2 * radius + 1;
  for (int channel = 0; channel < channels; ++channel) {
    int sum = 0;
    // Starts the running sum with the pixels ahead of the first one; the loop adds one pixel at
    // the front and removes one at the back. With radius 1, the values 0, 90, 0 become 30, 30, 30.
    for (int i = 0; i < std::min(radius, line.count); ++i) sum += copy[i * channels + channel];
    for (int i = 0; i < line.count; ++i) {
      if (i + radius < line.count) sum += copy[(i + radius) * channels + channel];
      // The divisor stays the full window even near the ends, so pixels beyond the image count as
      // transparent and the blur fades out there. Adding the radius, half the window, rounds to
      // the nearest number.
      at(i)[channel] = static_cast<unsigned char>((sum + radius) / window);
      if (i >= radius) sum -= copy[(i - radius) * channels + channel];
    }
  }
}

/// Approximates a Gaussian blur by three passes of a box blur. The difference is invisible.
void blurSurface(cairo_surface_t* surface, double pixels) {
  const int radius = std::max(1, static_cast<int>(std::lround(pixels * 0.6)));
  const int width = cairo_image_surface_get_width(surface), height = cairo_image_surface_get_height(surface);
  const int stride = cairo_image_surface_get_stride(surface);
  // The four channels can be averaged separately because ARGB32 stores colors multiplied by alpha,
  // so transparent pixels add no color.
  const int channels = cairo_image_surface_get_format(surface) == CAIRO_FORMAT_A8 ? 1 : 4;
  cairo_surface_flush(surface);
  unsigned char* data = cairo_image_surface_get_data(surface);
  std::vector<unsigned char> copy;
  for (int pass = 0; pass < 3; ++pass) {
    for (std::ptrdiff_t y = 0; y < height; ++y) blurLine({data + y * stride, width, channels}, channels, radius, copy);
    for (std::ptrdiff_t x = 0; x < width; ++x) blurLine({data + x * channels, height, stride}, channels, radius, copy);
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
  // Alpha up to 160 becomes 0 and the rest is stretched to the full range: 200 becomes 107, and
  // 255 stays 255. This keeps the edges smooth.
  std::transform(first, last, first, [](int alpha) {
    return static_cast<unsigned char>(std::max(0, alpha - Solid) * 255 / (255 - Solid));
  });
  cairo_surface_mark_dirty(mask);
}

}  // namespace

Layer::Layer(cairo_t* under, Box box, double margin) : under_(under) {
  // The layer covers only what the box can touch, as most elements are small and some pictures are large.
  double left = 1e9, top = 1e9, right = -1e9, bottom = -1e9;
  // Under a rotated matrix any corner can be the outermost, so all four are converted to pixels.
  for (const double x : {box.x - margin, box.right() + margin}) {
    for (const double y : {box.y - margin, box.bottom() + margin}) {
      double cornerX = x, cornerY = y;
      cairo_user_to_device(under, &cornerX, &cornerY);
      left = std::min(left, cornerX), right = std::max(right, cornerX);
      top = std::min(top, cornerY), bottom = std::max(bottom, cornerY);
    }
  }
  cairo_save(under);
  // Clip extents are given in user units. With the identity matrix they are pixels, like the
  // corners above.
  cairo_identity_matrix(under);
  double clipLeft, clipTop, clipRight, clipBottom;
  cairo_clip_extents(under, &clipLeft, &clipTop, &clipRight, &clipBottom);
  cairo_restore(under);
  left_ = static_cast<int>(std::floor(std::max(left, clipLeft)));
  top_ = static_cast<int>(std::floor(std::max(top, clipTop)));
  // A box outside the clip would give a size of zero or less, so one pixel is kept and the surface
  // stays valid.
  width_ = std::max(1, static_cast<int>(std::ceil(std::min(right, clipRight))) - left_);
  height_ = std::max(1, static_cast<int>(std::ceil(std::min(bottom, clipBottom))) - top_);

  surface_ = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width_, height_);
  // Moves pixel (`left_`, `top_`) of the picture to the first pixel of the layer. With this, the
  // matrix of `under` can be copied unchanged.
  cairo_surface_set_device_offset(surface_, -left_, -top_);
  ink_ = cairo_create(surface_);
  cairo_matrix_t matrix;
  cairo_get_matrix(under, &matrix);
  cairo_set_matrix(ink_, &matrix);
}

Layer::~Layer() {
  cairo_destroy(ink_);
  cairo_surface_destroy(surface_);
}

unsigned char* Layer::pixels() {
  cairo_surface_flush(surface_);
  return cairo_image_surface_get_data(surface_);
}

double Layer::pixelsPerUnit() const {
  cairo_matrix_t matrix;
  cairo_get_matrix(ink_, &matrix);
  // The determinant is the factor by which areas grow, so its root is the scale of lengths,
  // whatever the rotation or mirroring. It is read from the layer's current matrix, so a scale
  // left on `ink()` changes the size of the effects.
  return std::sqrt(std::abs(matrix.xx * matrix.yy - matrix.xy * matrix.yx));
}

// The caller owns the returned mask; here `putBehind` destroys it.
cairo_surface_t* Layer::silhouette(double radius) const {
  const auto emptyMask = [this] {
    cairo_surface_t* mask = cairo_image_surface_create(CAIRO_FORMAT_A8, width_, height_);
    cairo_surface_set_device_offset(mask, -left_, -top_);
    return mask;
  };
  cairo_surface_t* shape = emptyMask();
  cairo_t* ink = cairo_create(shape);
  cairo_set_source_surface(ink, surface_, 0, 0);
  cairo_paint(ink);
  cairo_destroy(ink);
  // Without growth, translucent paint stays in the mask, so it casts a correspondingly weaker
  // shadow.
  if (radius == 0) return shape;
  keepSolid(shape);
  // Stamp the shape repeatedly in a ring around itself. Whole-pixel offsets keep this fast.
  cairo_surface_t* grown = emptyMask();
  ink = cairo_create(grown);
  // A wider ring needs more stamps to stay smooth: at radius 3, 32 steps are about 0.6 pixels
  // apart.
  const int steps = radius < 3 ? 16 : 32;
  for (int step = 0; step < steps; ++step) {
    const double angle = 2 * std::numbers::pi * step / steps;
    cairo_mask_surface(ink, shape, std::round(radius * std::cos(angle)), std::round(radius * std::sin(angle)));
  }
  cairo_destroy(ink);
  cairo_surface_destroy(shape);
  return grown;
}

void Layer::putBehind(cairo_surface_t* mask, Color color, double down) {
  cairo_save(ink_);
  // Mask and shift are in pixels, so the matrix must not apply to them.
  cairo_identity_matrix(ink_);
  cairo_set_operator(ink_, CAIRO_OPERATOR_DEST_OVER);
  cairo_set_source_rgba(ink_, color.red, color.green, color.blue, color.alpha);
  cairo_mask_surface(ink_, mask, 0, std::round(down));
  cairo_restore(ink_);
  cairo_surface_destroy(mask);
}

void Layer::outline(Color color, double width) { putBehind(silhouette(width * pixelsPerUnit()), color, 0); }

void Layer::shadow(Color color, double softness, double down) {
  cairo_surface_t* mask = silhouette(0);
  if (softness > 0) blurSurface(mask, softness * pixelsPerUnit());
  putBehind(mask, color, down * pixelsPerUnit());
}

void Layer::blur(double softness) { blurSurface(surface_, softness * pixelsPerUnit()); }

void Layer::mergeDown(double alpha) {
  cairo_save(under_);
  cairo_identity_matrix(under_);
  cairo_set_source_surface(under_, surface_, 0, 0);
  cairo_paint_with_alpha(under_, alpha);
  cairo_restore(under_);
}
