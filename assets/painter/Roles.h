#pragma once

#include <cairo.h>

#include "Recipe.h"

bool isRole(const std::string& role);

/// Returns whether the head of a recipe can set this key, such as "margin".
bool isSetting(const std::string& key);

bool hasMargin(const PictureRecipe& recipe);

/// Returns the pixels per design unit: 2, which stays sharp on a large screen, unless the recipe sets "fine=".
double pixelsPerUnitOf(const PictureRecipe& recipe);

/// Paints a picture with the margin, outline and shadow of its role.
cairo_surface_t* paintPicture(const PictureRecipe& recipe);
