#pragma once

#include <vector>

#include "Recipe.h"

/// Prints the pictures that are cut off at an edge: a bun without its top looks broken in the game. Skips pictures
/// without a margin, such as backgrounds and effects.
void listCutPictures(const std::vector<PictureRecipe>& recipes);
