#include "worlds/Worlds.h"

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
#include "worlds/world15/PlayArea_15_Lebanese.h"
#include "worlds/world15/PlayArea_15_UpgradeScreen.h"
#include "worlds/world16/PlayArea_16_Thai.h"
#include "worlds/world16/PlayArea_16_UpgradeScreen.h"
#include "worlds/world12/PlayArea_12.h"
#include "worlds/world12/PlayArea_12_UpgradeScreen.h"
#include "worlds/world13/PlayArea_13_France.h"
#include "worlds/world13/PlayArea_13_UpgradeScreen.h"
#include "worlds/world07/PlayArea_7_Punjab.h"
#include "worlds/world07/PlayArea_7_UpgradeScreen.h"
#include "worlds/world14/PlayArea_14_Mexico.h"
#include "worlds/world14/PlayArea_14_UpgradeScreen.h"
#include "worlds/world11/PlayArea_11_Russian.h"
#include "worlds/world11/PlayArea_11_UpgradeScreen.h"
#include "worlds/world06/PlayArea6_Rakshabandhan.h"
#include "worlds/world06/PlayArea6_UpgradeScreen.h"
#include "worlds/world18/PlayArea_18_An_Irish_Tale.h"
#include "worlds/world18/PlayArea_18_UpgradeScreen.h"
#include "worlds/world08/PlayArea_8_Monsoon.h"
#include "worlds/world08/PlayArea_8_UpgradeScreen.h"
#include "worlds/world19/PlayArea19_Poland.h"
#include "worlds/world19/PlayArea_19_UpgradeScreen.h"
#include "worlds/world09/PlayArea_9_Pizza.h"
#include "worlds/world09/PlayArea_9_UpgradeScreen.h"
#include "worlds/world10/PlayArea_10_SouthIndian.h"
#include "worlds/world10/PlayArea_10_UpgradeScreen.h"
#include "worlds/world20/PlayArea20_Huwai.h"
#include "worlds/world20/PlayArea_20_UpgradeScreen.h"
#include "worlds/world17/PlayArea_17_Korean.h"
#include "worlds/world17/PlayArea_17_UpgradeScreen.h"

namespace {

struct World {
  int number;
  Doors::Maker kitchen;
  Doors::PictureNames kitchenPictures;
  Doors::Maker upgradeScreen;
};

const World Worlds[] = {
    {1, leadsTo<PlayArea_DazadaDaro>,   PlayArea_DazadaDaro::pictures,   leadsTo<Dazada_Daro_UpgradeScreen>},
    {2, leadsTo<PlayArea_Vadapau>,      PlayArea_Vadapau::pictures,      leadsTo<Vadapau_UpgradeScreen>},
    {3, leadsTo<PlayArea_Chicken_View>, PlayArea_Chicken_View::pictures, leadsTo<Chicken_View_UpgradeScreen>},
    {4, leadsTo<PlayArea_IceCream>,     PlayArea_IceCream::pictures,     leadsTo<IceCream_UpgradeScreen>},
    {5, leadsTo<PlayArea_Fafda>,        PlayArea_Fafda::pictures,        leadsTo<Fafda_UpgradeScreen>},
    {15, leadsTo<PlayArea_15_Lebanese>,  PlayArea_15_Lebanese::pictures,  leadsTo<PlayArea_15_UpgradeScreen>},
    {16, leadsTo<PlayArea_16_Thai>,      PlayArea_16_Thai::pictures,      leadsTo<PlayArea_16_UpgradeScreen>},
    {12, leadsTo<PlayArea_12>,          PlayArea_12::pictures,           leadsTo<PlayArea_12_UpgradeScreen>},
    {13, leadsTo<PlayArea_13_France>,   PlayArea_13_France::pictures,   leadsTo<PlayArea_13_UpgradeScreen>},
    {7, leadsTo<PlayArea_7_Punjab>,     PlayArea_7_Punjab::pictures,     leadsTo<PlayArea_7_UpgradeScreen>},
    {14, leadsTo<PlayArea_14_Mexico>,   PlayArea_14_Mexico::pictures,    leadsTo<PlayArea_14_UpgradeScreen>},
    {11, leadsTo<PlayArea_11_Russian>,  PlayArea_11_Russian::pictures,   leadsTo<PlayArea_11_UpgradeScreen>},
    {6, leadsTo<PlayArea6_Rakshabandhan>, PlayArea6_Rakshabandhan::pictures, leadsTo<PlayArea6_UpgradeScreen>},
    {18, leadsTo<PlayArea_18_An_Irish_Tale>, PlayArea_18_An_Irish_Tale::pictures, leadsTo<PlayArea_18_UpgradeScreen>},
    {8, leadsTo<PlayArea_8_Monsoon>,    PlayArea_8_Monsoon::pictures,    leadsTo<PlayArea_8_UpgradeScreen>},
    {19, leadsTo<PlayArea19_Poland>,    PlayArea19_Poland::pictures,     leadsTo<PlayArea_19_UpgradeScreen>},
    {9, leadsTo<PlayArea_9_Pizza>,      PlayArea_9_Pizza::pictures,      leadsTo<PlayArea_9_UpgradeScreen>},
    {10, leadsTo<PlayArea_10_SouthIndian>, PlayArea_10_SouthIndian::pictures, leadsTo<PlayArea_10_UpgradeScreen>},
    {20, leadsTo<PlayArea20_Huwai>,     PlayArea20_Huwai::pictures,      leadsTo<PlayArea_20_UpgradeScreen>},
    {17, leadsTo<PlayArea_17_Korean>,   PlayArea_17_Korean::pictures,    leadsTo<PlayArea_17_UpgradeScreen>},
};

}  // namespace

void openWorlds(Doors& doors) {
  for (const World& world : Worlds) {
    doors.kitchens[world.number] = world.kitchen;
    doors.kitchenPictures[world.number] = world.kitchenPictures;
    doors.upgradeScreens[world.number] = world.upgradeScreen;
  }
}
