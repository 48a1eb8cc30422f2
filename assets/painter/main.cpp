#include <cstdio>
#include <string_view>

#include "ChangedPictures.h"
#include "CutPictures.h"
#include "Recipe.h"
#include "Sheet.h"
#include "Vocabulary.h"
#include "engine/Fail.h"

/// paint RECIPES FOLDER                      paints the pictures that have changed into FOLDER
/// paint RECIPES --sheet FILE.png PATTERN    paints all pictures that match PATTERN onto one sheet
/// paint RECIPES --cut                       lists the pictures that are cut off at an edge
/// paint --words                             lists the vocabulary of the recipes
int main(int count, char** arguments) {
  try {
    if (count == 2 && std::string_view(arguments[1]) == "--words") {
      printVocabulary();
    } else if (count == 5 && std::string_view(arguments[2]) == "--sheet") {
      paintSheet(readRecipes(arguments[1]), arguments[4], arguments[3]);
    } else if (count == 3 && std::string_view(arguments[2]) == "--cut") {
      listCutPictures(readRecipes(arguments[1]));
    } else if (count == 3) {
      paintChanged(readRecipes(arguments[1]), arguments[2]);
    } else {
      fail("Usage: paint RECIPES FOLDER, paint RECIPES --sheet FILE.png PATTERN, paint RECIPES --cut, paint --words");
    }
  } catch (const std::exception& failure) {
    std::fprintf(stderr, "%s\n", failure.what());
    return 1;
  }
}
