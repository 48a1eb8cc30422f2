#include "Brush.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>

#include "Ink.h"
#include "Layer.h"
#include "Vocabulary.h"

bool Brush::is(const std::string& manner) const { return std::ranges::count(element.words, manner) > 0; }

Colour Brush::colour(int nth, const char* otherwise) const {
  for (const std::string& word : element.words) {
    if (const std::optional<Colour> colour = findColour(word); colour && nth-- == 0) return *colour;
  }
  return colourNamed(otherwise);
}

int Brush::colours() const {
  const auto isColour = [](const std::string& word) { return findColour(word).has_value(); };
  return static_cast<int>(std::ranges::count_if(element.words, isColour));
}

double Brush::number(int nth, double otherwise) const {
  return nth < static_cast<int>(element.numbers.size()) ? element.numbers[nth] : otherwise;
}

double Brush::value(const char* key, double otherwise) const {
  const auto found = element.values.find(key);
  return found == element.values.end() ? otherwise : std::atof(found->second.c_str());
}

std::string Brush::word(const char* key, const char* otherwise) const {
  const auto found = element.values.find(key);
  return found == element.values.end() ? otherwise : found->second;
}

std::string Brush::text(int nth) const {
  return nth < static_cast<int>(element.texts.size()) ? element.texts[nth] : std::string();
}

namespace {

Colour asRaw(Colour colour) {
  const double light = colour.red * 0.4 + colour.green * 0.45 + colour.blue * 0.15;
  return mix(mix(colour, {light, light, light, colour.alpha}, 0.35), {1, 0.92, 0.8, colour.alpha}, 0.45);
}

Colour asBurnt(Colour colour) {
  const double light = colour.red * 0.4 + colour.green * 0.45 + colour.blue * 0.15;
  return {0.08 + light * 0.24, 0.05 + light * 0.17, 0.05 + light * 0.15, colour.alpha};
}

Colour asGrey(Colour colour) {
  const double light = 0.25 + 0.6 * (colour.red * 0.35 + colour.green * 0.5 + colour.blue * 0.15);
  return {light, light * 0.98, light * 0.96, colour.alpha};
}

/// Draws glowing cracks, so that burnt food stands out even in a black pan.
void drawEmbers(cairo_t* ink, Box box) {
  static const std::vector<std::vector<Point>> Cracks = {
      {{0.1, 0.62}, {0.2, 0.59}, {0.26, 0.66}, {0.38, 0.64}, {0.45, 0.72}}, {{0.26, 0.66}, {0.24, 0.77}, {0.31, 0.84}},
      {{0.55, 0.83}, {0.6, 0.72}, {0.71, 0.7}, {0.77, 0.6}, {0.88, 0.61}},  {{0.71, 0.7}, {0.79, 0.78}},
      {{0.42, 0.42}, {0.5, 0.48}, {0.6, 0.45}, {0.66, 0.5}}};
  cairo_save(ink);
  cairo_set_operator(ink, CAIRO_OPERATOR_ATOP);
  const double size = std::min(box.width, box.height * 1.6);
  for (const auto& [colour, width] : {std::pair{Colour{0.9, 0.24, 0.08, 0.4}, 0.07}, {Colour{1, 0.48, 0.12, 1}, 0.027},
                                      {Colour{1, 0.84, 0.4, 1}, 0.01}}) {
    for (const std::vector<Point>& crack : Cracks) {
      for (const Point point : crack) lineTo(ink, box.at(point.x, point.y));
      lined(ink, colour, size * width);
      done(ink);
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
      const double way = i / (Puffs - 1.0), sway = std::sin(way * 6 + side * 9) * size * 0.8;
      cairo_arc(ink, box.x + box.width * side + sway, box.y + box.height * (0.5 - way * 0.46),
                size * (0.4 + way * 0.75), 0, 2 * std::numbers::pi);
      cairo_set_source_rgba(ink, 0.4, 0.36, 0.36, 0.36 - way * 0.24);
      cairo_fill(ink);
    }
  }
}

Box placeOf(const Element& element, bool ownPlaces, Box ground) {
  const double width = element.size.width > 0 ? element.size.width : ground.width;
  const double height = element.size.height > 0 ? element.size.height : ground.height;
  if (element.places.empty() || ownPlaces) {
    return {ground.middleX() - width / 2, ground.middleY() - height / 2, width, height};
  }
  return {ground.x + element.places[0].x - width / 2, ground.y + element.places[0].y - height / 2, width, height};
}

void turn(cairo_t* ink, const Brush& brush) {
  const double degrees = brush.value("turn", 0);
  if (degrees == 0 && !brush.is("flip")) return;
  cairo_translate(ink, brush.box.middleX(), brush.box.middleY());
  cairo_rotate(ink, degrees * Degree);
  if (brush.is("flip")) cairo_scale(ink, -1, 1);
  cairo_translate(ink, -brush.box.middleX(), -brush.box.middleY());
}

bool needsLayer(const Brush& brush) {
  for (const char* manner : {"raw", "burnt", "grey", "dark"}) {
    if (brush.is(manner)) return true;
  }
  for (const char* key : {"alpha", "blur", "line", "shadow", "glow", "cook", "tint"}) {
    if (brush.element.values.contains(key)) return true;
  }
  return false;
}

void changeColours(const Brush& brush, Layer& layer) {
  if (brush.is("raw")) layer.recolour(asRaw);
  if (brush.is("burnt")) layer.recolour(asBurnt);
  if (brush.is("grey")) layer.recolour(asGrey);
  if (brush.is("dark")) layer.recolour([](Colour colour) { return darker(colour, 0.35); });
  if (const double cooked = brush.value("cook", 1); cooked < 1) {
    layer.recolour([cooked](Colour colour) { return mix(asRaw(colour), colour, cooked); });
  }
  if (const std::string tint = brush.word("tint", ""); !tint.empty()) {
    const Colour with = colourNamed(tint);
    layer.recolour([with](Colour colour) {
      return mix(colour, {with.red, with.green, with.blue, colour.alpha}, 0.45);
    });
  }
}

void drawOnLayer(const Brush& brush, DrawElement* draw) {
  const double line = brush.value("line", 0), glow = brush.word("glow", "").empty() ? 0 : 8;
  const double blur = brush.value("blur", 0), shadow = brush.value("shadow", 0);
  Layer layer(brush.ink, brush.box, brush.box.width * 0.15 + line + 2 * (glow + blur + shadow));
  draw({layer.ink(), brush.element, brush.box});
  changeColours(brush, layer);
  if (brush.is("burnt")) {
    drawEmbers(layer.ink(), brush.box);
    drawSmoke(layer.ink(), brush.box);
  }
  if (blur > 0) layer.blur(blur);
  if (line > 0) layer.outline(colourNamed(brush.word("linecolour", "darkbrown")), line);
  if (glow > 0) layer.shadow(colourNamed(brush.word("glow", "")), 8, 0);
  if (shadow > 0) layer.shadow(faded(colourNamed("darkbrown"), 0.45), shadow, shadow);
  layer.lay(brush.value("alpha", 1));
}

void drawElement(cairo_t* ink, const Element& element, Box ground) {
  const VocabularyRow& row = rowOf(element);
  const Brush brush{ink, element, placeOf(element, row.ownPlaces, ground)};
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

void drawElements(cairo_t* ink, const std::vector<Element>& elements, Box ground) {
  for (const Element& element : elements) drawElement(ink, element, ground);
}

void drawFitted(cairo_t* ink, const std::vector<Element>& elements, Size canvas, Box box) {
  const double scale = std::min(box.width / canvas.width, box.height / canvas.height);
  cairo_save(ink);
  cairo_translate(ink, box.middleX() - canvas.width * scale / 2, box.bottom() - canvas.height * scale);
  cairo_scale(ink, scale, scale);
  drawElements(ink, elements, {0, 0, canvas.width, canvas.height});
  cairo_restore(ink);
}

void drawFood(const Brush& brush, Box box) {
  if (brush.inside().empty()) return;
  Layer layer(brush.ink, box, box.width * 0.6);
  drawFitted(layer.ink(), brush.inside(), {100, 50}, box);
  layer.outline(faded(colourNamed("darkbrown"), 0.75), 1);
  layer.shadow(faded(colourNamed("darkbrown"), 0.35), 2.5, 2);
  layer.lay();
}
