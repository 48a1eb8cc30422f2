#pragma once

#include <cairo.h>

#include "Box.h"
#include "Colour.h"

/// A clear sheet over a part of the picture. What is painted on it can be changed as a whole (outlined, blurred,
/// recoloured) before it is laid down.
class Layer {
 public:
  /// Covers the box and `spill` more on all sides, in the units of the ink under it.
  Layer(cairo_t* under, Box box, double spill);
  ~Layer();
  Layer(const Layer&) = delete;
  Layer& operator=(const Layer&) = delete;

  cairo_t* ink() { return ink_; }

  /// Puts a line of this width around all that was painted, as on a sticker.
  void outline(Colour colour, double width);

  /// Puts a soft copy in one colour behind all that was painted.
  void shadow(Colour colour, double softness, double down);

  void blur(double softness);

  /// Runs every pixel's colour through a function.
  template <typename Change>
  void recolour(Change change);

  /// Lays the sheet down on what is under it.
  void lay(double alpha = 1);

 private:
  unsigned char* pixels();
  double pixelsPerUnit() const;
  /// A mask of all that was painted, grown by `reach` pixels.
  cairo_surface_t* silhouette(double reach) const;
  void putBehind(cairo_surface_t* mask, Colour colour, double down);

  cairo_t* under_;
  cairo_surface_t* sheet_;
  cairo_t* ink_;
  int left_ = 0, top_ = 0, width_ = 1, height_ = 1;
};

template <typename Change>
void Layer::recolour(Change change) {
  unsigned char* pixel = pixels();
  for (int i = 0; i < width_ * height_; ++i, pixel += 4) {
    if (!pixel[3]) continue;
    const double alpha = pixel[3];
    const Colour colour = change({pixel[2] / alpha, pixel[1] / alpha, pixel[0] / alpha, alpha / 255});
    const auto byte = [&colour](double part) {
      return static_cast<unsigned char>((part < 0 ? 0 : part > 1 ? 1 : part) * colour.alpha * 255 + 0.5);
    };
    pixel[0] = byte(colour.blue);
    pixel[1] = byte(colour.green);
    pixel[2] = byte(colour.red);
    pixel[3] = byte(1);
  }
  cairo_surface_mark_dirty(sheet_);
}
