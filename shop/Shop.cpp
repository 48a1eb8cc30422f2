/*
 * Connects the doors of the shop and the daily rewards to the popups behind them.
 */
#include "shop/Shop.h"

#include "shop/CupCake_Shop.h"
#include "shop/DailyReware_Popup.h"
#include "shop/DailyTask_Popup.h"
#include "shop/MainShopScreen.h"
#include "shop/SortOnGems_Popup.h"
#include "shop/SortonCoins.h"

void registerShop(Doors& doors) {
  doors.MainShopScreen = leadsTo<MainShopScreen>;
  // The same class as above; its second constructor takes the host and the booster to introduce.
  doors.BoosterIntroduction = leadsTo<MainShopScreen>;
  doors.CupCake_Shop = leadsTo<CupCake_Shop>;
  doors.DailyTask_Popup = leadsTo<DailyTask_Popup>;
  doors.DailyReware_Popup = leadsTo<DailyReware_Popup>;
  doors.SortOnGems_Popup = leadsTo<SortOnGems_Popup>;
  doors.SortonCoins = leadsTo<SortonCoins>;
}
