#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "Recipe.h"

/// Paints all pictures whose names hold the pattern side by side into one file, with their names, to look at them.
void paintSheet(const std::vector<PictureRecipe>& recipes, const std::string& pattern,
                const std::filesystem::path& file);
