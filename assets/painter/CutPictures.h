#pragma once

#include <vector>

#include "Recipe.h"

/// Prints which pictures run over an edge, for whoever writes recipes: a bun without its top looks broken in the game.
/// Roles without a margin (backgrounds, effects) may do so.
void listCutPictures(const std::vector<PictureRecipe>& recipes);
