#pragma once

#include <filesystem>
#include <vector>

#include "Recipe.h"

/// Paints the pictures whose recipes changed since the last time into the folder, on all processor cores, and removes
/// those that no recipe names any more.
void paintChanged(const std::vector<PictureRecipe>& recipes, const std::filesystem::path& folder);
