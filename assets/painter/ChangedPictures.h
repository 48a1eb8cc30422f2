#pragma once

#include <filesystem>
#include <vector>

#include "Recipe.h"

/// Paints the pictures whose recipes have changed since the last run into `folder`, using all processor cores, and
/// removes pictures that no longer have a recipe.
void paintChanged(const std::vector<PictureRecipe>& recipes, const std::filesystem::path& folder);
