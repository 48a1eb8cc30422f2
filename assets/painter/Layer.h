#pragma once

#include <cairo.h>

#include "Box.h"
#include "Color.h"

/// A transparent layer over a part of the picture. What is painted on it can be changed as a whole (outlined, blurred,
/// recolored) before it is added to the picture.
class Layer {
 public:
  /// Covers `box` and `margin` more on all sides, in the units of `under`.
  Layer(cairo_t* under, Box box, double margin);
  ~Layer();
  Layer(const Layer&) = delete;
  Layer& operator=(const Layer&) = delete;

  cairo_t* ink() { return ink_; }

  /// Outlines everything painted so far, like the edge of a sticker.
  void outline(Color color, double width);

  /// Puts a blurred silhouette behind everything painted so far, shifted down by `down`.
  void shadow(Color color, double softness, double down);

  void blur(double softness);

  /// Replaces the color of every visible pixel with what `change` returns for it.
  template <typename Change>
  void recolor(Change change);

  /// Paints the layer onto the picture under it.
  void mergeDown(double alpha = 1);

 private:
  unsigned char* pixels();
  double pixelsPerUnit() const;
  /// Returns a mask of everything painted so far, grown by `radius` pixels.
  cairo_surface_t* silhouette(double radius) const;
  void putBehind(cairo_surface_t* mask, Color color, double down);

  cairo_t* under_;
  cairo_surface_t* surface_;
  cairo_t* ink_;
  int left_ = 0, top_ = 0, width_ = 1, height_ = 1;
};

template <typename Change>
void Layer::recolor(Change change) {
  unsigned char* pixel = pixels();
  for (int i = 0; i < width_ * height_; ++i, pixel += 4) {
    if (!pixel[3]) continue;
    const double alpha = pixel[3];
    const Color color = change({pixel[2] / alpha, pixel[1] / alpha, pixel[0] / alpha, alpha / 255});
    const auto byte = [&color](double channel) {
      return static_cast<unsigned char>((channel < 0 ? 0 : channel > 1 ? 1 : channel) * color.alpha * 255 + 0.5);
    };
    pixel[0] = byte(color.blue);
    pixel[1] = byte(color.green);
    pixel[2] = byte(color.red);
    pixel[3] = byte(1);
  }
  cairo_surface_mark_dirty(surface_);
}
