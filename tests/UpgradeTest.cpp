/*
 * Tries out the upgrade screens by tapping cards and popup buttons, then compares coins, diamonds
 * and stored settings with what the upgrade tables promise. The stage plays on after each tap, so
 * that popups can come and go. It owns the open screen; the fixture keeps only a plain pointer,
 * which open() renews. One group of tests runs for each world, while the others rely on the prices
 * of particular items.
 */
#include <set>

#include "app/FirstLaunch.h"
#include "kitchen/UpgradeScreen.h"
#include "tests/GameTest.h"
#include "worlds/Worlds.h"

namespace {

constexpr const char* BuyButton = "SF_upgrade_popupBtn.png";
constexpr const char* CloseButton = "Setting_Close.png";
constexpr const char* BackButton = "SF_Back.png";

/// Fixture with the upgrade screen of a world, operated by taps. Its back button leads to an empty screen.
class UpgradeTest : public GameTest {
 protected:
  // Both map doors lead to a bare screen, so onMap() can tell that the player left by the missing
  // UpgradeScreen. The defaults have to be stored before a screen or a test reads them.
  UpgradeTest() {
    registerWorlds(doors());
    doors().MainLevelScreen = doors().MainLevelScreen_2 = bareScreen;
    writeFirstLaunchDefaults();
  }

  // Takes the pointer before the move, which leaves `scene` empty. After leaving the screen or
  // calling start(), a test must not use `screen` until it has opened another one.
  void open(std::unique_ptr<Layer> scene) {
    screen = dynamic_cast<UpgradeScreen*>(scene.get());
    stage().replace(std::move(scene));
    play(1.1f);
  }
  void open(int world) { open(doors().upgradeScreens[world]()); }

  /// Taps the card with this number, counted from 1.
  void tapCard(size_t number) {
    tapOn(*screen->cards()[number - 1]);
    play(0.5f);
  }

  bool cardShows(size_t number, const char* picture) const { return find(picture, *screen->cards()[number - 1]); }

  void tapButton(const char* picture) {
    tapOn(picture);
    play(1.2f);
  }

  void fillPurse(int coins, int diamonds) {
    game().TotalCoin = coins;
    game().TotalRuby = diamonds;
  }

  // Writes only the settings. Tests open the screen again afterwards, so that its cards are made
  // with the locks open.
  void openLocks() {
    for (const UpgradeCard* card : screen->cards()) {
      for (const std::string& lock : card->item.locks) settings().setBool(lock, true);
    }
  }

  bool onMap() const { return !dynamic_cast<UpgradeScreen*>(stage().scene()); }

  UpgradeScreen* screen = nullptr;
};

class EveryUpgradeTest : public UpgradeTest, public testing::WithParamInterface<int> {};

INSTANTIATE_TEST_SUITE_P(World, EveryUpgradeTest, testing::Range(1, WorldCount + 1));

TEST_P(EveryUpgradeTest, TheTableMatchesAFreshStore) {
  open(GetParam());
  ASSERT_EQ(screen->table().places.size(), screen->table().items.size());
  std::set<std::string> keys;
  for (const UpgradeItem& item : screen->table().items) {
    std::vector<UpgradeValue> values = item.also;
    values.push_back(item.value);
    for (const UpgradeValue& value : values) {
      SCOPED_TRACE(value.key);
      // The first step is the value before anything is bought, so two prices need three steps, and
      // a fresh store has to hold that first step.
      EXPECT_EQ(value.steps.size(), item.prices.size() + 1);
      EXPECT_EQ(settings().getInt(value.key), value.steps.front());
      EXPECT_TRUE(keys.insert(value.key).second) << "two items change it";
    }
    for (const std::string& lock : item.locks) {
      EXPECT_GT(screen->table().kitchen.levelOf(lock), 0) << lock;
    }
  }
}

TEST_P(EveryUpgradeTest, CoinsBuyEveryStepOfEveryItem) {
  open(GetParam());
  openLocks();
  open(GetParam());
  for (size_t number = 1; number <= screen->cards().size(); ++number) {
    const UpgradeItem& item = screen->cards()[number - 1]->item;
    SCOPED_TRACE(item.name);
    for (size_t step = 0; step < item.prices.size(); ++step) {
      fillPurse(item.prices[step], 7);
      tapCard(number);
      tapButton(BuyButton);
      start();  // loses whatever wasn't written to the disk
      EXPECT_EQ(settings().getInt(item.value.key), item.value.steps[step + 1]);
      for (const UpgradeValue& value : item.also) EXPECT_EQ(settings().getInt(value.key), value.steps[step + 1]);
      // The purse held exactly the price, so nothing is left, except after the last step, where
      // the discount stays with the player.
      EXPECT_EQ(game().TotalCoin, step + 1 == item.prices.size() ? item.discount : 0);
      EXPECT_EQ(game().TotalRuby, 7);
      open(GetParam());
    }
    tapCard(number);
    EXPECT_TRUE(findText("Fully Upgraded"));
    tapButton("SF_upgrade_GreatpopupBtn.png");
  }
}

/// The first item of world 3 costs 1500 coins.
TEST_F(UpgradeTest, DiamondsMakeUpForMissingCoins) {
  struct Case {
    int coins, diamonds;
    bool offered;
    int diamondsLeft;
  };
  // One diamond stands in for 20 missing coins, rounded down. At 1480 coins 20 are missing, which
  // takes 1 of the 5 diamonds; at 1000 it is 500 / 20 = 25, so 24 aren't enough. At 1490 the 10
  // missing coins come to 0 diamonds, so even a player without any gets the offer.
  for (const Case& purse : {Case{1500, 9, false, 9}, Case{1490, 0, true, 0}, Case{1480, 5, true, 4},
                            Case{1000, 25, true, 0}, Case{1000, 24, false, 24}, Case{0, 0, false, 0}}) {
    SCOPED_TRACE(std::to_string(purse.coins) + " coins and " + std::to_string(purse.diamonds) + " diamonds");
    settings().setInt("CV_Soup_FryTime", 6);
    fillPurse(purse.coins, purse.diamonds);
    open(3);
    EXPECT_EQ(cardShows(1, "SF_Upgrade_BlackBtn.png"), purse.coins < 1500);
    tapCard(1);
    EXPECT_EQ(find("SF_Upgrade_Popup_Ruby.png") != nullptr, purse.coins <= 1480)
        << "it shows how many diamonds are needed";
    tapButton(BuyButton);
    EXPECT_EQ(findText("Buy it with coins\nand diamonds?") != nullptr, purse.offered);
    if (purse.offered) {
      EXPECT_EQ(game().TotalCoin, purse.coins) << "nothing is paid before the player agrees";
      // The question has a button with the same picture, so a second tap on it agrees.
      tapButton(BuyButton);
    }
    const bool bought = purse.coins >= 1500 || purse.offered;
    EXPECT_EQ(settings().getInt("CV_Soup_FryTime"), bought ? 4 : 6);
    EXPECT_EQ(game().TotalCoin, bought ? 0 : purse.coins);
    EXPECT_EQ(game().TotalRuby, purse.diamondsLeft);
    EXPECT_FALSE(find(BuyButton)) << "the popups are gone";
    // Only the case with 1000 coins and 24 diamonds keeps enough for the 900 of card 5; in all
    // others the card has to be black.
    EXPECT_EQ(cardShows(5, "SF_Upgrade_BlackBtn.png"), game().TotalCoin < 900) << "its price is checked again";
  }
}

TEST_F(UpgradeTest, QuickTapsBuyOnce) {
  fillPurse(5000, 0);
  open(1);
  tapCard(7);
  const Sprite* buy = find(BuyButton);
  // The place is kept because the button vanishes with its popup, and later taps then land on
  // whatever lies beneath.
  const Vec2 place = buy->middleOnStage();
  for (int i = 0; i < 3; ++i) {
    tap(place);
    play(0.35f);
  }
  EXPECT_EQ(game().TotalCoin, 5000 - 300) << "the item under the button must not be bought as well";
}

TEST_F(UpgradeTest, AnOfferCanBeDeclined) {
  fillPurse(1000, 100);
  open(3);
  tapCard(1);
  // 500 coins are missing and 25 of the 100 diamonds would cover them, so this tap brings the
  // offer instead of a purchase.
  tapButton(BuyButton);
  tapButton(CloseButton);
  EXPECT_FALSE(find(CloseButton));
  EXPECT_EQ(game().TotalCoin, 1000);
  EXPECT_EQ(game().TotalRuby, 100);
  EXPECT_EQ(settings().getInt("CV_Soup_FryTime"), 6);
}

TEST_F(UpgradeTest, ALockedItemShowsItsLevel) {
  fillPurse(100000, 0);
  open(3);
  EXPECT_FALSE(cardShows(12, "SF_Upgrade_BlueBtn.png")) << "it has no price yet";
  tapCard(12);
  EXPECT_TRUE(findText("Play Level 50\nto unlock"));
  tapButton("SF_Upgrade_Lock_OkBtn.png");
  EXPECT_FALSE(find("SF_Upgrade_Lock_Popup.png"));
  tapButton(BackButton);
  EXPECT_TRUE(onMap());
  EXPECT_TRUE(game().isBackUpgrade);
}

TEST_F(UpgradeTest, TheBackKeyClosesEveryPopup) {
  const auto popup = [] { return search<UpgradePopup>(*stage().scene()); };
  open(3);
  for (const size_t number : {1, 12}) {  // the second one is locked
    tapCard(number);
    EXPECT_TRUE(popup());
    stage().pressBackKey();
    play(1.2f);
    EXPECT_FALSE(popup()) << "item " << number;
  }
}

TEST_F(UpgradeTest, TheFirstVisitLeadsThroughAPurchase) {
  game().indicationShown = true;
  // 200 coins are just enough for the kachori on card 6, so this visit can insist on the purchase.
  fillPurse(200, 0);
  open(1);
  tapCard(5);
  EXPECT_FALSE(find(BuyButton)) << "only the kachori can be tapped";
  tapButton(BackButton);
  EXPECT_FALSE(onMap());

  tapCard(6);
  stage().pressBackKey();
  tapButton(CloseButton);
  ASSERT_TRUE(find(BuyButton)) << "the only way out is to buy";
  tapButton(BuyButton);
  EXPECT_EQ(settings().getInt("PlainKachori_Coin"), 7);

  tapCard(6);
  EXPECT_FALSE(find("SF_upgrade_GreatpopupBtn.png"));
  game().setAspectRatio(3);
  play(0.1f);
  const Rect veil = find("IndicationBG.png")->box();
  EXPECT_GE(veil.x + veil.width, Stage::Width) << "even a very wide window is dark up to its edge";
  tapButton(BackButton);
  EXPECT_TRUE(onMap());
  EXPECT_FALSE(game().indicationShown);
}

TEST_F(UpgradeTest, TheFirstVisitNeverTrapsAPlayerWhoCannotBuy) {
  const auto leaves = [this] {
    game().indicationShown = true;
    open(1);
    tapButton(BackButton);
    return onMap();
  };
  // One coin short of the price; the 50 diamonds must not turn the visit into a forced purchase.
  fillPurse(199, 50);
  EXPECT_TRUE(leaves());
  fillPurse(5000, 0);
  // 7 is the value that the purchase in the test above writes, so the item counts as bought and
  // there is nothing left to insist on.
  settings().setInt("PlainKachori_Coin", 7);
  EXPECT_TRUE(leaves());
}

/// An item may wait for several locks, change several values and have a discount.
TEST_F(UpgradeTest, AnItemMayHaveSeveralLocksAndValues) {
  using namespace UpgradeIcon;
  // Static storage keeps both tables alive for as long as the stage holds a screen made from them,
  // even past the end of the test body.
  static const KitchenTable kitchen{.unlocks = {{488, "Odd_UnLock"}, {504, "Odd_Too_UnLock"}, {510, "Other_UnLock"}}};
  static const UpgradeTable Odd{
      .kitchen = kitchen,
      .cards = "CV_Upgrade_Item_",
      .items = {{.name = "Flavours",
                 .prices = {900, 3000},
                 .value = {"Odd_Coin", {7, 9, 11}, Coin},
                 .locks = {"Odd_Too_UnLock", "Odd_UnLock"},
                 .also = {{"Odd_Glass_Coin", {8, 10, 12}, Coin}},
                 .discount = 500}},
      .places = {{{500, 500}, {500, 440}}},
      .map = &Doors::MainLevelScreen_2,
      .skin = NarrowUpgradeSkin,
  };
  settings().setInt("Odd_Coin", 7);
  // One of the two locks is open, so the message has to name the level of the other one, 504.
  settings().setBool("Odd_UnLock", true);
  fillPurse(4000, 0);
  open(std::make_unique<UpgradeScreen>(Odd));
  tapCard(1);
  EXPECT_TRUE(findText("Play Level 504\nto unlock"));

  openLocks();
  open(std::make_unique<UpgradeScreen>(Odd));
  tapCard(1);
  EXPECT_TRUE(findText("Flavours"));
  EXPECT_TRUE(findText("10")) << "the second row shows coins, not seconds";
  tapButton(BuyButton);
  EXPECT_EQ(game().TotalCoin, 3100);
  tapCard(1);
  tapButton(BuyButton);
  // 3100 - 3000 leaves 100, and the discount of 500 on the last step makes it 600.
  EXPECT_EQ(game().TotalCoin, 600);
  EXPECT_TRUE(find("SF_Upgrade_ThreeStar2.png"));
}

}  // namespace
