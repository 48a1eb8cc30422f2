#pragma once

#include "Recipe.h"

/// A named drawing that recipes use like an element: `define egg 40x30: ...`.
struct Definition {
  Size size;
  std::string body;
  std::string origin;
};

using Definitions = std::map<std::string, Definition>;

/// The elements that a recipe's text names, with definitions replaced by what they stand for.
std::vector<Element> parseElements(const std::string& text, const std::string& origin, const Definitions& definitions);

/// Reads "30x20"; false if the word is no size.
bool readSize(const std::string& word, Size& size);
