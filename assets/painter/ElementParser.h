#pragma once

#include "Recipe.h"

/// A named drawing that recipes use like an element: `define egg 40x30: ...`.
struct Definition {
  Size size;
  std::string body;
  std::string origin;
};

using Definitions = std::map<std::string, Definition>;

/// Parses the elements in a recipe's text and expands all definitions.
std::vector<Element> parseElements(const std::string& text, const std::string& origin, const Definitions& definitions);

/// Parses a size such as "30x20". Returns false if `word` isn't one.
bool readSize(const std::string& word, Size& size);
