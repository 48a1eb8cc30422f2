#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "Box.h"

/// One element of a recipe, such as `plate blue 40,30 60x40 { egg }`: what to draw, how and where, and what lies in it.
struct Element {
  std::string name;                           // a row of the vocabulary, or an emoji
  std::vector<std::string> words;             // colours and manners, in the order given
  std::vector<std::string> texts;             // what stood in quotation marks
  std::vector<double> numbers;
  std::vector<Point> places;
  std::map<std::string, std::string> values;  // key=value
  Size size;                                  // 0 x 0: as large as the ground that it lies on
  std::vector<Element> inside;
  std::string origin;                         // file and line, for complaints
};

/// One picture to paint, with all series, choices and definitions written out.
struct PictureRecipe {
  std::string file;  // "Name.png"
  Size size;         // in design units
  std::string role;
  std::map<std::string, std::string> values;  // what it does other than its role
  std::vector<Element> elements;
  std::string origin;
};

/// All pictures that the recipe files of a folder describe. A wrong recipe fails with its file and line.
std::vector<PictureRecipe> readRecipes(const std::filesystem::path& folder);

/// The recipe as one text that changes whenever the picture would.
std::string spelledOut(const PictureRecipe& recipe);
