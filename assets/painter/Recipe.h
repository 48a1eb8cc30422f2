#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "Box.h"

/// One element of a recipe, such as `plate blue 40,30 60x40 { egg }`: what to draw, how and where, and what is in it.
struct Element {
  std::string name;                           // a row of the vocabulary, or an emoji
  std::vector<std::string> words;             // colors and modifiers, in the order given
  std::vector<std::string> texts;             // quoted strings
  std::vector<double> numbers;
  std::vector<Point> places;
  std::map<std::string, std::string> values;  // key=value
  Size size;                                  // 0 x 0: as large as the canvas that it is drawn on
  std::vector<Element> inside;
  std::string origin;                         // file and line, for error messages
};

/// One picture to paint, with all series, choices and definitions expanded.
struct PictureRecipe {
  std::string file;  // "Name.png"
  Size size;         // in design units
  std::string role;
  std::map<std::string, std::string> values;  // settings that override those of its role
  std::vector<Element> elements;
  std::string origin;
};

/// Returns all pictures that the recipe files in `folder` describe. Fails with the file and line of a wrong recipe.
std::vector<PictureRecipe> readRecipes(const std::filesystem::path& folder);

/// Returns the recipe as text that changes whenever the picture would.
std::string serialize(const PictureRecipe& recipe);
