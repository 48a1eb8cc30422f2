#pragma once

#include "Brush.h"

using DrawElement = void(const Brush& brush);

/// One word of the recipes: its drawing function and what may stand behind it.
struct VocabularyRow {
  std::string_view name;
  DrawElement* draw;
  std::string_view manners;  // the words that it knows besides colours, "left right"
  std::string_view keys;     // the keys of its "key=value" pairs
  std::string_view help;     // one line for `paint --words`
  bool ownPlaces = false;    // its places are the corners of its shape, not its middle
};

/// The row of an element that passed `checkWords`; an emoji has the row "emoji".
const VocabularyRow& rowOf(const Element& element);

/// Stops at a name, word or key that nothing knows, so that a slip of the pen never passes unseen.
void checkWords(const Element& element);

/// The manners and keys that every element knows.
bool isCommonManner(const std::string& word);

void printVocabulary();
