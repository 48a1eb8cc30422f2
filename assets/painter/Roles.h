#pragma once

#include <cairo.h>

#include "Recipe.h"

bool isRole(const std::string& role);

/// Paints a picture at two pixels for each design unit, with the margin, outline and shadow of its role.
cairo_surface_t* paintPicture(const PictureRecipe& recipe);
