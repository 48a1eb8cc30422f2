#pragma once

#include "Brush.h"

using DrawElement = void(const Brush& brush);

/// A word of the recipe language: its drawing function and the arguments that it accepts.
struct VocabularyRow {
  std::string_view name;
  DrawElement* draw;
  std::string_view modifiers;     // modifiers that it accepts besides colors, "left right"
  std::string_view keys;          // the keys of its "key=value" pairs
  std::string_view help;          // one line for `paint --words`
  bool placesAreCorners = false;  // its places are the corners of its shape, not its middle
};

/// Returns the row of an element that has passed `checkWords`. All emoji share the row "emoji".
const VocabularyRow& rowOf(const Element& element);

/// Fails if the element has an unknown name, word or key, so that typos don't go unnoticed.
void checkWords(const Element& element);

/// Returns whether every element accepts this modifier, such as "raw".
bool isCommonModifier(const std::string& word);

void printVocabulary();
