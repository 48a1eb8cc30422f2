#pragma once

#include <cairo.h>

#include "Box.h"
#include "Color.h"
#include "Recipe.h"

/// What a drawing function gets: the Cairo context, the element from the recipe, and the box to draw it in.
struct Brush {
  cairo_t* ink;
  const Element& element;
  Box box;

  /// Returns whether the recipe gives this modifier, such as "left".
  bool is(const std::string& modifier) const;
  /// Returns the recipe's nth color, counting from 0, or `fallback` if it gives fewer.
  Color color(int nth, const char* fallback) const;
  /// Returns the number of colors that the recipe gives.
  int colorCount() const;
  /// Returns the recipe's nth plain number, or `fallback`.
  double number(int nth, double fallback) const;
  int count(int nth, double fallback) const { return static_cast<int>(number(nth, fallback)); }
  /// Returns the number after "key=", or `fallback`.
  double value(const char* key, double fallback) const;
  /// Returns the word after "key=", or `fallback`.
  std::string word(const char* key, const char* fallback) const;
  /// Returns the recipe's nth quoted string, or an empty one.
  std::string text(int nth = 0) const;
  const std::vector<Element>& inside() const { return element.inside; }
};

/// Draws elements on `canvas`. Their places are relative to its upper left corner.
void drawElements(cairo_t* ink, const std::vector<Element>& elements, Box canvas);

/// Draws elements that were made for a canvas of this size, scaled to fit into `box` and standing on its bottom edge.
void drawFitted(cairo_t* ink, const std::vector<Element>& elements, Size canvas, Box box);

/// Draws the contents of a vessel, made for a canvas 100 wide and 50 high, with a thin outline to make them stand out.
void drawFood(const Brush& brush, Box box);
