#pragma once

#include <cairo.h>

#include "Box.h"
#include "Colour.h"
#include "Recipe.h"

/// What the drawing function of an element gets: the ink, what the recipe says of the element, and its place.
struct Brush {
  cairo_t* ink;
  const Element& element;
  Box box;

  /// Whether the recipe gives this manner, such as "left".
  bool is(const std::string& manner) const;
  /// The recipe's nth colour.
  Colour colour(int nth, const char* otherwise) const;
  /// How many colours the recipe gives.
  int colours() const;
  /// The recipe's nth plain number.
  double number(int nth, double otherwise) const;
  int count(int nth, double otherwise) const { return static_cast<int>(number(nth, otherwise)); }
  /// The number behind "key=".
  double value(const char* key, double otherwise) const;
  /// The word behind "key=".
  std::string word(const char* key, const char* otherwise) const;
  /// The recipe's nth text in quotation marks.
  std::string text(int nth = 0) const;
  const std::vector<Element>& inside() const { return element.inside; }
};

/// Draws elements onto a ground; their places count from its upper left corner.
void drawElements(cairo_t* ink, const std::vector<Element>& elements, Box ground);

/// Draws elements that were made for a canvas of this size as large as they fit into a box, standing on its bottom.
void drawFitted(cairo_t* ink, const std::vector<Element>& elements, Size canvas, Box box);

/// Draws what lies in or on a vessel: on a canvas 100 wide and 50 high, with a thin outline, so that it stands out.
void drawFood(const Brush& brush, Box box);
