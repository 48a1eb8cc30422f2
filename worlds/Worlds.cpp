/*
 * Fills `doors` with three things for each world: a maker for the kitchen, a function that names
 * the kitchen's pictures, and a maker for the upgrade screen. A template turns a pair of classes
 * into one record, a constant table keeps the records in world order, and a loop copies them out
 * under their world numbers. The table is built at compile time, so no room is created and no menu
 * is read until someone calls a stored function.
 */
#include "worlds/Worlds.h"

#include "kitchen/KitchenPictures.h"
#include "worlds/world01/Dazada_Daro_UpgradeScreen.h"
#include "worlds/world01/PlayArea_DazadaDaro.h"
#include "worlds/world02/PlayArea_Vadapau.h"
#include "worlds/world02/Vadapau_UpgradeScreen.h"
#include "worlds/world03/Chicken_View_UpgradeScreen.h"
#include "worlds/world03/PlayArea_Chicken_View.h"
#include "worlds/world04/IceCream_UpgradeScreen.h"
#include "worlds/world04/PlayArea_IceCream.h"
#include "worlds/world05/Fafda_UpgradeScreen.h"
#include "worlds/world05/PlayArea_Fafda.h"
#include "worlds/world06/PlayArea6_Rakshabandhan.h"
#include "worlds/world06/PlayArea6_UpgradeScreen.h"
#include "worlds/world07/PlayArea_7_Punjab.h"
#include "worlds/world07/PlayArea_7_UpgradeScreen.h"
#include "worlds/world08/PlayArea_8_Monsoon.h"
#include "worlds/world08/PlayArea_8_UpgradeScreen.h"
#include "worlds/world09/PlayArea_9_Pizza.h"
#include "worlds/world09/PlayArea_9_UpgradeScreen.h"
#include "worlds/world10/PlayArea_10_SouthIndian.h"
#include "worlds/world10/PlayArea_10_UpgradeScreen.h"
#include "worlds/world11/PlayArea_11_Russian.h"
#include "worlds/world11/PlayArea_11_UpgradeScreen.h"
#include "worlds/world12/PlayArea_12.h"
#include "worlds/world12/PlayArea_12_UpgradeScreen.h"
#include "worlds/world13/PlayArea_13_France.h"
#include "worlds/world13/PlayArea_13_UpgradeScreen.h"
#include "worlds/world14/PlayArea_14_Mexico.h"
#include "worlds/world14/PlayArea_14_UpgradeScreen.h"
#include "worlds/world15/PlayArea_15_Lebanese.h"
#include "worlds/world15/PlayArea_15_UpgradeScreen.h"
#include "worlds/world16/PlayArea_16_Thai.h"
#include "worlds/world16/PlayArea_16_UpgradeScreen.h"
#include "worlds/world17/PlayArea_17_Korean.h"
#include "worlds/world17/PlayArea_17_UpgradeScreen.h"
#include "worlds/world18/PlayArea_18_An_Irish_Tale.h"
#include "worlds/world18/PlayArea_18_UpgradeScreen.h"
#include "worlds/world19/PlayArea19_Poland.h"
#include "worlds/world19/PlayArea_19_UpgradeScreen.h"
#include "worlds/world20/PlayArea20_Huwai.h"
#include "worlds/world20/PlayArea_20_UpgradeScreen.h"

namespace {

// Eatery fills the fields by position. Both makers have the same type, so exchanging them would
// still compile and open the wrong room.
struct World {
  Doors::Maker kitchen;
  // A function rather than a finished list, since the menus are defined in other source files and
  // can't be read while the constant table is built.
  Doors::PictureNames kitchenPictures;
  Doors::Maker upgradeScreen;
};

// Needs a static `Menu` in the kitchen class, so the pictures can be named without creating a
// kitchen.
template <class Kitchen, class UpgradeScreen>
constexpr World Eatery{leadsTo<Kitchen>, [] { return picturesOf(Kitchen::Menu); }, leadsTo<UpgradeScreen>};

/// In order, starting with world 1.
constexpr World Worlds[] = {
    Eatery<PlayArea_DazadaDaro, Dazada_Daro_UpgradeScreen>,
    Eatery<PlayArea_Vadapau, Vadapau_UpgradeScreen>,
    Eatery<PlayArea_Chicken_View, Chicken_View_UpgradeScreen>,
    Eatery<PlayArea_IceCream, IceCream_UpgradeScreen>,
    Eatery<PlayArea_Fafda, Fafda_UpgradeScreen>,
    Eatery<PlayArea6_Rakshabandhan, PlayArea6_UpgradeScreen>,
    Eatery<PlayArea_7_Punjab, PlayArea_7_UpgradeScreen>,
    Eatery<PlayArea_8_Monsoon, PlayArea_8_UpgradeScreen>,
    Eatery<PlayArea_9_Pizza, PlayArea_9_UpgradeScreen>,
    Eatery<PlayArea_10_SouthIndian, PlayArea_10_UpgradeScreen>,
    Eatery<PlayArea_11_Russian, PlayArea_11_UpgradeScreen>,
    Eatery<PlayArea_12, PlayArea_12_UpgradeScreen>,
    Eatery<PlayArea_13_France, PlayArea_13_UpgradeScreen>,
    Eatery<PlayArea_14_Mexico, PlayArea_14_UpgradeScreen>,
    Eatery<PlayArea_15_Lebanese, PlayArea_15_UpgradeScreen>,
    Eatery<PlayArea_16_Thai, PlayArea_16_UpgradeScreen>,
    Eatery<PlayArea_17_Korean, PlayArea_17_UpgradeScreen>,
    Eatery<PlayArea_18_An_Irish_Tale, PlayArea_18_UpgradeScreen>,
    Eatery<PlayArea19_Poland, PlayArea_19_UpgradeScreen>,
    Eatery<PlayArea20_Huwai, PlayArea_20_UpgradeScreen>,
};
// Stops the build if a row is added or dropped without changing WorldCount; otherwise the loop
// below would read past the table or skip a world.
static_assert(std::size(Worlds) == WorldCount);

}  // namespace

void registerWorlds(Doors& doors) {
  for (int world = 1; world <= WorldCount; ++world) {
    // The table counts from 0 and the worlds from 1: world 3 takes row 2, the Chicken_View pair.
    doors.kitchens[world] = Worlds[world - 1].kitchen;
    doors.kitchenPictures[world] = Worlds[world - 1].kitchenPictures;
    doors.upgradeScreens[world] = Worlds[world - 1].upgradeScreen;
  }
}
