#pragma once

#include <cairo.h>

#include "Box.h"
#include "Colour.h"

/// A transparent layer over a part of the picture. What is painted on it can be changed as a whole (outlined, blurred,
/// recolored) before it is added to the picture.
class Layer {
 public:
  /// Covers `box` and `spill` more on all sides, in the units of `under`.
  Layer(cairo_t* under, Box box, double spill);
  ~Layer();
  Layer(const Layer&) = delete;
  Layer& operator=(const Layer&) = delete;

  cairo_t* ink() { return ink_; }

  /// Outlines everything painted so far, like the edge of a sticker.
  void outline(Colour colour, double width);

  /// Puts a blurred silhouette behind everything painted so far, moved by `down`.
  void shadow(Colour colour, double softness, double down);

  void blur(double softness);

  /// Replaces the color of every visible pixel with what `change` returns for it.
  template <typename Change>
  void recolour(Change change);

  /// Paints the layer onto the picture under it.
  void lay(double alpha = 1);

 private:
  unsigned char* pixels();
  double pixelsPerUnit() const;
  /// Returns a mask of everything painted so far, grown by `reach` pixels.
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
