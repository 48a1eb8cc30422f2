#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "Recipe.h"

/// Paints all pictures whose name contains `pattern`, or whose recipe file starts with it, side by side onto one sheet,
/// with their names.
void paintSheet(const std::vector<PictureRecipe>& recipes, const std::string& pattern,
                const std::filesystem::path& file);
