#include "worlds/Worlds.h"

#include "worlds/world01/Dazada_Daro_UpgradeScreen.h"
#include "worlds/world03/Chicken_View_UpgradeScreen.h"

namespace {

struct World {
  int number;
  Doors::Maker kitchen;
  Doors::Maker upgradeScreen;
};

const World Worlds[] = {
    {1, nullptr, leadsTo<Dazada_Daro_UpgradeScreen>},
    {3, nullptr, leadsTo<Chicken_View_UpgradeScreen>},
};

}  // namespace

void openWorlds(Doors& doors) {
  for (const World& world : Worlds) {
    doors.kitchens[world.number] = world.kitchen;
    doors.upgradeScreens[world.number] = world.upgradeScreen;
  }
}
