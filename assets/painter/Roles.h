#pragma once

#include <cairo.h>

#include "Recipe.h"

bool isRole(const std::string& role);

/// Whether the picture keeps clear of its edges.
bool hasMargin(const PictureRecipe& recipe);

/// How many pixels the picture has for each design unit: two, so that it stays sharp on a large screen, or what its
/// recipe says after "fine=".
double finenessOf(const PictureRecipe& recipe);

/// Paints a picture with the margin, outline and shadow of its role.
cairo_surface_t* paintPicture(const PictureRecipe& recipe);
