/*
 * Paints a recipe on a new surface and frames it as its role asks. For margin, line and shadow,
 * valueOr prefers the recipe's own value to the default of the role. paintPicture sets up surface
 * and scale, then paintElements draws the elements and adds outline and shadow. The role must be
 * in the table before hasMargin or paintPicture runs, since both use the result of find untested;
 * readRecipes ensures this with isRole.
 */
#include "Roles.h"

#include <cstdlib>

#include "Brush.h"
#include "Layer.h"

namespace {

/// The defaults for a kind of picture. A recipe can override the numbers, for example with "line=3" in its head.
struct Role {
  const char* name;
  double margin;  // clear space around the drawing, for the outline and the shadow
  double line;    // width of the dark outline
  double shadow;  // softness and offset of the shadow
  bool opaque;
};

constexpr Role Roles[] = {
    {"background", 0, 0,   0, true },
    {"badge",      4, 1.6, 2, false},
    {"button",     5, 1.8, 2, false},
    {"character",  0, 0,   0, false},
    {"counter",    0, 0,   0, false},
    {"dish",       4, 1.4, 2, false},
    {"effect",     0, 0,   0, false},
    {"hud",        3, 1.4, 1, false},
    {"icon",       4, 1.6, 2, false},
    {"label",      3, 1.4, 1, false},
    {"popup",      9, 2.4, 5, false},
    {"slot",       4, 1.4, 2, false},
    {"source",     4, 1.6, 2, false},
    {"station",    4, 1.8, 3, false},
};

const Role* find(const std::string& name) {
  for (const Role& role : Roles) {
    if (role.name == name) return &role;
  }
  return nullptr;
}

// atof reads text that is not a number as 0, so "line=none" turns the outline off.
double valueOr(const PictureRecipe& recipe, const char* key, double fallback) {
  const auto found = recipe.values.find(key);
  return found == recipe.values.end() ? fallback : std::atof(found->second.c_str());
}

void paintElements(cairo_t* ink, const PictureRecipe& recipe, const Role& role) {
  const Box whole{0, 0, recipe.size.width, recipe.size.height};
  const Box place = whole.inset(valueOr(recipe, "margin", role.margin));
  const double line = valueOr(recipe, "line", role.line), shadow = valueOr(recipe, "shadow", role.shadow);
  if (line == 0 && shadow == 0) {
    drawElements(ink, recipe.elements, place);
    return;
  }
  // Outline and shadow are made from the finished drawing, so the elements are collected on a
  // layer first. It covers the whole picture, not just the inset place, which leaves them the
  // margin to spread into.
  Layer layer(ink, whole, 0);
  drawElements(layer.ink(), recipe.elements, place);
  if (line > 0) layer.outline(colorNamed("darkbrown"), line);
  if (shadow > 0) layer.shadow(faded(colorNamed("darkbrown"), 0.4), shadow, shadow * 0.8);
  layer.mergeDown();
}

}  // namespace

bool isRole(const std::string& role) { return find(role); }

bool isSetting(const std::string& key) {
  return key == "margin" || key == "line" || key == "shadow" || key == "fine";
}

bool hasMargin(const PictureRecipe& recipe) { return valueOr(recipe, "margin", find(recipe.role)->margin) > 0; }

double pixelsPerUnitOf(const PictureRecipe& recipe) { return valueOr(recipe, "fine", 2); }

// The caller owns the surface and releases it with cairo_surface_destroy.
cairo_surface_t* paintPicture(const PictureRecipe& recipe) {
  const Role& role = *find(recipe.role);
  const double pixelsPerUnit = pixelsPerUnitOf(recipe);
  // The cast drops part of a pixel: 25 units at fine=1.5 make 37.5 and give 37 pixels.
  const int width = static_cast<int>(recipe.size.width * pixelsPerUnit);
  const int height = static_cast<int>(recipe.size.height * pixelsPerUnit);
  cairo_surface_t* surface =
      cairo_image_surface_create(role.opaque ? CAIRO_FORMAT_RGB24 : CAIRO_FORMAT_ARGB32, width, height);
  cairo_t* ink = cairo_create(surface);
  cairo_scale(ink, pixelsPerUnit, pixelsPerUnit);
  paintElements(ink, recipe, role);
  cairo_destroy(ink);
  return surface;
}
