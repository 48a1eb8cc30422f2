/*
 * Turns the elements of a recipe into a picture. For each element, `drawElement` looks up its row
 * in the vocabulary, works out its box, applies turn and flip, and calls the row's draw function.
 * It does so directly, or on a separate layer if a modifier has to treat the finished element as a
 * whole. Draw functions read their options through the brush, and can come back through
 * `drawElements` or `drawFitted` for nested elements, so drawing is recursive.
 */
#include "Brush.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>

#include "Ink.h"
#include "Layer.h"
#include "Vocabulary.h"

bool Brush::is(const std::string& modifier) const { return std::ranges::count(element.words, modifier) > 0; }

Color Brush::color(int nth, const char* fallback) const {
  for (const std::string& word : element.words) {
    // `nth` counts down at colors only, as the check for a color comes first. Other words may thus
    // stand anywhere between them.
    if (const std::optional<Color> color = findColor(word); color && nth-- == 0) return *color;
  }
  return colorNamed(fallback);
}

int Brush::colorCount() const {
  const auto isColor = [](const std::string& word) { return findColor(word).has_value(); };
  return static_cast<int>(std::ranges::count_if(element.words, isColor));
}

double Brush::number(int nth, double fallback) const {
  return nth < static_cast<int>(element.numbers.size()) ? element.numbers[nth] : fallback;
}

double Brush::value(const char* key, double fallback) const {
  const auto found = element.values.find(key);
  // The fallback is for a missing key only. A value that doesn't start with a number counts as 0.
  return found == element.values.end() ? fallback : std::atof(found->second.c_str());
}

std::string Brush::word(const char* key, const char* fallback) const {
  const auto found = element.values.find(key);
  return found == element.values.end() ? fallback : found->second;
}

std::string Brush::text(int nth) const {
  return nth < static_cast<int>(element.texts.size()) ? element.texts[nth] : std::string();
}

namespace {

Color asRaw(Color color) {
  const double luminance = color.red * 0.4 + color.green * 0.45 + color.blue * 0.15;
  // Takes out some of the color first, then moves it toward a pale cream. Alpha stays the same, so
  // the shape keeps its edges.
  return mix(mix(color, {luminance, luminance, luminance, color.alpha}, 0.35), {1, 0.92, 0.8, color.alpha}, 0.45);
}

Color asBurnt(Color color) {
  const double luminance = color.red * 0.4 + color.green * 0.45 + color.blue * 0.15;
  // Only the brightness of the original survives, in a narrow dark range: black becomes (0.08,
  // 0.05, 0.05) and white (0.32, 0.22, 0.2).
  return {0.08 + luminance * 0.24, 0.05 + luminance * 0.17, 0.05 + luminance * 0.15, color.alpha};
}

Color asGray(Color color) {
  const double luminance = 0.25 + 0.6 * (color.red * 0.35 + color.green * 0.5 + color.blue * 0.15);
  return {luminance, luminance * 0.98, luminance * 0.96, color.alpha};
}

/// Draws glowing cracks, so that burnt food stands out even in a black pan.
void drawEmbers(cairo_t* ink, Box box) {
  static const std::vector<std::vector<Point>> Cracks = {
      {{0.1, 0.62}, {0.2, 0.59}, {0.26, 0.66}, {0.38, 0.64}, {0.45, 0.72}}, {{0.26, 0.66}, {0.24, 0.77}, {0.31, 0.84}},
      {{0.55, 0.83}, {0.6, 0.72}, {0.71, 0.7}, {0.77, 0.6}, {0.88, 0.61}},  {{0.71, 0.7}, {0.79, 0.78}},
      {{0.42, 0.42}, {0.5, 0.48}, {0.6, 0.45}, {0.66, 0.5}}};
  cairo_save(ink);
  // This operator paints only where the layer already has something, so the cracks end at the edge
  // of the food.
  cairo_set_operator(ink, CAIRO_OPERATOR_ATOP);
  const double size = std::min(box.width, box.height * 1.6);
  // Each pass is narrower and brighter than the one before: at a size of 100, a red glow of 7, an
  // orange line of 2.7 and a yellow core of 1.
  for (const auto& [color, width] : {std::pair{Color{0.9, 0.24, 0.08, 0.4}, 0.07}, {Color{1, 0.48, 0.12, 1}, 0.027},
                                     {Color{1, 0.84, 0.4, 1}, 0.01}}) {
    for (const std::vector<Point>& crack : Cracks) {
      for (const Point point : crack) lineTo(ink, box.at(point.x, point.y));
      strokePath(ink, color, size * width);
      clearPath(ink);
    }
  }
  cairo_restore(ink);
}

/// Draws two wisps of smoke that get wider and fainter as they rise from the food.
void drawSmoke(cairo_t* ink, Box box) {
  const double size = std::min(box.width * 0.09, box.height * 0.11);
  constexpr int Puffs = 14;
  for (const double side : {0.36, 0.64}) {
    for (int i = 0; i < Puffs; ++i) {
      // `progress` goes from 0 at half the height to 1 near the top, while the radius grows from
      // 0.4 to 1.15 of `size` and the opacity falls from 0.36 to 0.12. Adding `side` shifts the
      // waves, so that the two wisps don't sway alike.
      const double progress = i / (Puffs - 1.0), sway = std::sin(progress * 6 + side * 9) * size * 0.8;
      cairo_arc(ink, box.x + box.width * side + sway, box.y + box.height * (0.5 - progress * 0.46),
                size * (0.4 + progress * 0.75), 0, 2 * std::numbers::pi);
      cairo_set_source_rgba(ink, 0.4, 0.36, 0.36, 0.36 - progress * 0.24);
      cairo_fill(ink);
    }
  }
}

// A missing width or height is taken from the canvas. A place is the center of the element,
// relative to the canvas corner: a size of 40 by 20 at (50, 80) gives a box from (30, 70). If
// places are corners of a shape, they don't move the box, which then stays in the middle of the
// canvas.
Box placeOf(const Element& element, bool placesAreCorners, Box canvas) {
  const double width = element.size.width > 0 ? element.size.width : canvas.width;
  const double height = element.size.height > 0 ? element.size.height : canvas.height;
  if (element.places.empty() || placesAreCorners) {
    return {canvas.middleX() - width / 2, canvas.middleY() - height / 2, width, height};
  }
  return {canvas.x + element.places[0].x - width / 2, canvas.y + element.places[0].y - height / 2, width, height};
}

void turn(cairo_t* ink, const Brush& brush) {
  const double degrees = brush.value("turn", 0);
  if (degrees == 0 && !brush.is("flip")) return;
  cairo_translate(ink, brush.box.middleX(), brush.box.middleY());
  // Cairo applies the latest transformation first, so an element is flipped before it is turned,
  // both around the middle of its box.
  cairo_rotate(ink, degrees * Degree);
  if (brush.is("flip")) cairo_scale(ink, -1, 1);
  cairo_translate(ink, -brush.box.middleX(), -brush.box.middleY());
}

// Must list every modifier that `drawOnLayer` and `changeColors` handle. One that is missing here
// would have no effect unless another one asks for a layer.
bool needsLayer(const Brush& brush) {
  for (const char* modifier : {"raw", "burnt", "gray"}) {
    if (brush.is(modifier)) return true;
  }
  for (const char* key : {"alpha", "blur", "line", "shadow", "glow", "cook", "tint"}) {
    if (brush.element.values.contains(key)) return true;
  }
  return false;
}

void changeColors(const Brush& brush, Layer& layer) {
  if (brush.is("raw")) layer.recolor(asRaw);
  if (brush.is("burnt")) layer.recolor(asBurnt);
  if (brush.is("gray")) layer.recolor(asGray);
  // 0 looks raw and 1 is the plain picture; values between blend the two, so food can change
  // gradually.
  if (const double cooked = brush.value("cook", 1); cooked < 1) {
    layer.recolor([cooked](Color color) { return mix(asRaw(color), color, cooked); });
  }
  if (const std::string tint = brush.word("tint", ""); !tint.empty()) {
    const Color with = colorNamed(tint);
    layer.recolor([with](Color color) { return mix(color, {with.red, with.green, with.blue, color.alpha}, 0.45); });
  }
}

void drawOnLayer(const Brush& brush, DrawElement* draw) {
  const double line = brush.value("line", 0), glow = brush.word("glow", "").empty() ? 0 : 8;
  const double blur = brush.value("blur", 0), shadow = brush.value("shadow", 0);
  // The margin makes room for effects that reach beyond the box. An element 100 wide with a line
  // of 3 and a shadow of 4 gets 15 + 3 + 8 = 26.
  Layer layer(brush.ink, brush.box, brush.box.width * 0.15 + line + 2 * (glow + blur + shadow));
  draw({layer.ink(), brush.element, brush.box});
  changeColors(brush, layer);
  // Embers and smoke come after the recoloring, which would otherwise darken them as well.
  if (brush.is("burnt")) {
    drawEmbers(layer.ink(), brush.box);
    drawSmoke(layer.ink(), brush.box);
  }
  // The order matters: the outline follows the blur and so stays sharp, and the shadows come last,
  // so that they include the outline.
  if (blur > 0) layer.blur(blur);
  if (line > 0) layer.outline(colorNamed("darkbrown"), line);
  if (glow > 0) layer.shadow(colorNamed(brush.word("glow", "")), 8, 0);
  if (shadow > 0) layer.shadow(faded(colorNamed("darkbrown"), 0.45), shadow, shadow);
  layer.mergeDown(brush.value("alpha", 1));
}

void drawElement(cairo_t* ink, const Element& element, Box canvas) {
  const VocabularyRow& row = rowOf(element);
  const Brush brush{ink, element, placeOf(element, row.placesAreCorners, canvas)};
  cairo_save(ink);
  turn(ink, brush);
  if (needsLayer(brush)) {
    drawOnLayer(brush, row.draw);
  } else {
    row.draw(brush);
  }
  cairo_restore(ink);
}

}  // namespace

void drawElements(cairo_t* ink, const std::vector<Element>& elements, Box canvas) {
  for (const Element& element : elements) drawElement(ink, element, canvas);
}

void drawFitted(cairo_t* ink, const std::vector<Element>& elements, Size canvas, Box box) {
  // The smaller scale keeps the proportions. Spare width is split evenly, but spare height stays
  // above, so that things stand on the bottom: a canvas of 100 by 50 in a box of 200 by 200 fills
  // the lower half.
  const double scale = std::min(box.width / canvas.width, box.height / canvas.height);
  cairo_save(ink);
  cairo_translate(ink, box.middleX() - canvas.width * scale / 2, box.bottom() - canvas.height * scale);
  cairo_scale(ink, scale, scale);
  drawElements(ink, elements, {0, 0, canvas.width, canvas.height});
  cairo_restore(ink);
}

void drawFood(const Brush& brush, Box box) {
  if (brush.inside().empty()) return;
  // All food shares one layer, so outline and shadow follow the whole portion and not each piece.
  // The wide margin leaves room for pieces that stick out of the box.
  Layer layer(brush.ink, box, box.width * 0.6);
  drawFitted(layer.ink(), brush.inside(), {100, 50}, box);
  layer.outline(faded(colorNamed("darkbrown"), 0.75), 1);
  layer.shadow(faded(colorNamed("darkbrown"), 0.35), 2.5, 2);
  layer.mergeDown();
}
