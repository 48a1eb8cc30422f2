#pragma once

#include <cairo.h>

#include "Box.h"
#include "Colour.h"
#include "Recipe.h"

/// What a drawing function gets: the Cairo context, the element from the recipe, and the box to draw it in.
struct Brush {
  cairo_t* ink;
  const Element& element;
  Box box;

  /// Returns whether the recipe gives this modifier, such as "left".
  bool is(const std::string& manner) const;
  /// Returns the recipe's nth color, counting from 0, or `otherwise` if it gives fewer.
  Colour colour(int nth, const char* otherwise) const;
  /// Returns the number of colors that the recipe gives.
  int colours() const;
  /// Returns the recipe's nth plain number, or `otherwise`.
  double number(int nth, double otherwise) const;
  int count(int nth, double otherwise) const { return static_cast<int>(number(nth, otherwise)); }
  /// Returns the number after "key=", or `otherwise`.
  double value(const char* key, double otherwise) const;
  /// Returns the word after "key=", or `otherwise`.
  std::string word(const char* key, const char* otherwise) const;
  /// Returns the recipe's nth quoted string, or an empty one.
  std::string text(int nth = 0) const;
  const std::vector<Element>& inside() const { return element.inside; }
};

/// Draws elements on `ground`. Their places are relative to its upper left corner.
void drawElements(cairo_t* ink, const std::vector<Element>& elements, Box ground);

/// Draws elements that were made for a canvas of this size, scaled to fit into `box` and standing on its bottom edge.
void drawFitted(cairo_t* ink, const std::vector<Element>& elements, Size canvas, Box box);

/// Draws the contents of a vessel, made for a canvas 100 wide and 50 high, with a thin outline to make them stand out.
void drawFood(const Brush& brush, Box box);
