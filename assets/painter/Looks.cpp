/*
 * Holds the fixed looks of the six customers and the cook, and hands them out by reference. Each
 * look combines measures, colors and the parts to draw, such as hair and clothes; whatever an
 * entry leaves out keeps the default from `Look`. The tables are built on the first call and live
 * until the program ends, so callers may keep the references.
 */
#include "Looks.h"

#include <string>

#include "Accessories.h"
#include "Clothes.h"
#include "Hair.h"
#include "engine/Fail.h"

namespace {

Color hex(const char* color) { return colorNamed(color); }

}  // namespace

const Look& lookOfCustomer(int who) {
  // The position in the table is the customer's number, so reordering the entries changes who
  // appears. Designated initializers must follow the order in which `Look` declares its fields, or
  // the code does not compile.
  static const Look Looks[] = {
      // A young man who is always in a hurry.
      {.skin = hex("#f6c08e"), .hair = hex("#7a4424"), .iris = hex("#3f8f5a"),
       .top = hex("#2fa39a"), .shirt = hex("#fff6e0"), .extra = hex("#ff9a3c"), .sleeve = 0.74,
       .clothes = openJacket, .front = tousledHair, .wrist = watch},
      // A young woman on her lunch break.
      {.jaw = 0.3, .lashes = true, .browWidth = 3.4,
       .skin = hex("#d99060"), .hair = hex("#4b2430"), .iris = hex("#8a5a2c"),
       .top = hex("#ff6f7d"), .shirt = hex("#fff6e0"), .extra = hex("#ffd13b"), .sleeve = 0.32,
       .back = longHair, .clothes = dottedBlouse, .front = sweptBangs, .accessories = flowerAndEarrings},
      // An old man who knows how it tasted fifty years ago.
      {.jaw = 0.6, .eyeSize = 0.86, .browWidth = 6,
       .skin = hex("#f8c9a4"), .hair = hex("#f4f1ea"), .iris = hex("#4f86b8"),
       .top = hex("#7fa24a"), .shirt = hex("#fff6e0"), .extra = hex("#c8452f"),
       .clothes = cardigan, .skinMarks = wrinkles, .front = whiteTufts, .accessories = roundGlasses,
       .mustache = bushyMustache},
      // A schoolgirl with her pocket money.
      {.size = 0.93, .jaw = 0.35, .eyeSize = 1.06, .lashes = true, .browWidth = 3.4,
       .skin = hex("#ffd3ac"), .hair = hex("#ee7a2d"), .iris = hex("#4a9fd8"),
       .top = hex("#fffaf0"), .shirt = hex("#3d63b5"), .extra = hex("#e8432e"),
       .back = pigtails, .clothes = pinafore, .skinMarks = freckles, .front = bowsAndBangs},
      // A man in a suit between two meetings.
      {.jaw = 0.95, .eyeSize = 0.92, .browWidth = 5,
       .skin = hex("#a5693f"), .hair = hex("#38241f"), .iris = hex("#7a4a26"),
       .top = hex("#41568f"), .shirt = hex("#ffffff"), .extra = hex("#e8432e"),
       .clothes = suitAndTie, .front = sidePart},
      // A grandmother for whom every kitchen is too hot.
      {.eyeSize = 0.92, .lashes = true, .browWidth = 3.6,
       .skin = hex("#eeb083"), .hair = hex("#c9bfdc"), .iris = hex("#7a5aa8"),
       .top = hex("#9a5cc4"), .shirt = hex("#ffd9e4"), .extra = hex("#ffb91f"),
       .clothes = shawl, .skinMarks = wrinkles, .front = curls, .accessories = pearlEarrings},
  };
  // Numbers start at 1: customer 1 is entry 0 and customer 6 is entry 5. The limit is written out
  // here, so it has to change together with the table. This check must stay before the index,
  // which has no check of its own.
  if (who < 1 || who > 6) fail("there is no customer " + std::to_string(who) + ".");
  return Looks[who - 1];
}

const Look& lookOfCook() {
  // `shirt` and `sleeve` are not set, so the cook gets the defaults of `Look` for them.
  static const Look Cook{.size = 0.84, .jaw = 0.75, .browWidth = 5,
                         .skin = hex("#f8c296"), .hair = hex("#6b3a22"), .iris = hex("#7a5230"),
                         .top = hex("#fffdf6"), .extra = hex("#e8432e"),
                         .clothes = chefJacket, .front = chefHat, .mustache = curledMustache};
  return Cook;
}
