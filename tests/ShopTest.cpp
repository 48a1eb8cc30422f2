/*
 * Checks buying, locked boosters and introductions in the shop, by tapping its pictures as a
 * player would. The shop is opened as a child of a layer that stands in for the screen behind it.
 * Stocks and diamonds are set in game() beforehand and compared there afterwards.
 */
#include "app/Boosters.h"
#include "app/Spotlight.h"
#include "popups/IntroductionHost.h"
#include "shop/MainShopScreen.h"
#include "tests/GameTest.h"

namespace {

// Counts the calls rather than setting a flag, so that handing back too early or twice shows.
class Opener : public Layer, public IntroductionHost {
 public:
  void AfterIndication() override { ++handedBack; }
  int handedBack = 0;
};

class ShopTest : public GameTest {
 protected:
  template <class... Introduced>
  void openShop(Introduced&&... introduced) {
    // Without arguments this is the plain shop; with a host and a booster it introduces that
    // booster.
    opener->add<MainShopScreen>(introduced...);
    play(1.1f);
  }

  // The shop is the opener's only child, so no children means that it has closed.
  bool open() const { return !opener->children().empty(); }

  Opener* opener = showScene<Opener>();
};

TEST_F(ShopTest, APurchaseCostsDiamondsAndGivesThreeBoosters) {
  game().TotalRuby = 300;
  openShop();
  for (int left : {150, 0}) {
    tapOn("SS_Booster_PriceButton.png");  // the first one sells Add Customer for 150
    play(1);
    EXPECT_TRUE(findText("+3 Add Customers"));
    // Tapped through the open message: if this bought anything, 300 diamonds would drop to 0 in
    // the first round, not to 150.
    tapOn("SS_Booster_PriceButton.png");
    EXPECT_EQ(game().TotalRuby, left) << "the message blocks all other buttons";
    tapOn("NotEnoughOK.png");
    play(1);
  }
  EXPECT_TRUE(findText("6")) << "the cell shows the new stock";
  tapOn("SS_Booster_PriceButton.png");
  play(1);
  EXPECT_TRUE(findText("You don't have enough diamonds to buy boosters"));

  tapOn("NotEnoughOK.png");
  play(1);
  tapOn("Setting_Close.png");
  play(0.1f);
  EXPECT_FALSE(open());
  // This reads everything back from disk, so the shop must have stored the purchase without help
  // from the test.
  start();
  EXPECT_EQ(game().TotalRuby, 0);
  EXPECT_EQ(game().TotalAddCustomerBooster, 6);
}

TEST_F(ShopTest, AMessageClosedEarlyStillReachesItsFullSize) {
  game().TotalRuby = 150;
  openShop();
  tapOn("SS_Booster_PriceButton.png");
  play(0.1f);
  tapOn("NotEnoughOK.png");
  play(0.55f);
  const Sprite* board = find("NotEnoughPopup.png");
  ASSERT_TRUE(board);
  const Transform place = board->toStage();
  // The distance between two points one unit apart is the board's vertical scale. The tap came
  // while it was still growing.
  EXPECT_GT(place({0, 1}).y - place({0, 0}).y, 0.9f);
  play(0.1f);
  EXPECT_FALSE(find("NotEnoughPopup.png"));
}

TEST_F(ShopTest, ALockedBoosterIsNotForSale) {
  game().TotalRuby = 1000;
  openShop();
  tapOn("SS_Booster_PriceButtonFreeDiable.png");
  play(1);
  EXPECT_EQ(game().TotalRuby, 1000);
  EXPECT_FALSE(find("NotEnoughPopup.png"));
}

/// Each introduction tops up the player's stock. Only then can the shop be closed, even if the stock was full before.
TEST_F(ShopTest, AnIntroductionGivesBoostersAndHandsBack) {
  // All but the first top the stock up to three: 2 becomes 3, while 3 and 9 stay as they are.
  constexpr struct {
    Booster booster;
    int before;
    int after;
  } Cases[] = {
      {Booster::InstantCook, 0, 4},  {Booster::BurnProof, 0, 3}, {Booster::DoubleCoin, 2, 3},
      {Booster::InstantServe, 3, 3}, {Booster::MagicHat, 9, 9},
  };
  for (const auto& [booster, before, after] : Cases) {
    SCOPED_TRACE(static_cast<int>(booster));
    boosterCount(booster) = before;
    opener->handedBack = 0;
    openShop(*opener, booster);
    tapOn("Setting_Close.png");
    play(0.1f);
    EXPECT_TRUE(open()) << "it can't be closed before the gift is taken";
    ASSERT_TRUE(find("SS_Booster_PriceButtonFree.png"));
    tap(search<Spotlight>(*opener)->place());
    play(0.5f);
    EXPECT_EQ(boosterCount(booster), after);
    EXPECT_TRUE(boosterUnlocked(booster));
    // Taking the gift only makes closing possible; the host is called when the shop closes.
    EXPECT_EQ(opener->handedBack, 0);
    tapOn("Setting_Close.png");
    play(0.1f);
    EXPECT_EQ(opener->handedBack, 1);
    EXPECT_FALSE(open());
  }
}

}  // namespace
