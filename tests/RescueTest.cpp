/*
 * Runs the same three tests on each rescue popup: paying, being unable to pay, and declining. The
 * table of rescues supplies the popup, the booster counter that pays for it and the kitchen call
 * that must follow. openWith sets the player's means and opens the popup over the kitchen, whose
 * recorded calls then show whether the rescue took place.
 */
#include "popups/ExtraCustomer_Popup.h"
#include "popups/ExtraTime_Popup.h"
#include "popups/SecondChance_Popup.h"
#include "tests/FlowTest.h"

namespace {

/// One of the three rescues. Each test runs with all of them.
struct Rescue {
  std::unique_ptr<Popup> (*open)(KitchenHost&);
  // A pointer to a member, so that one test can read and set a different counter for each rescue.
  StoredInt GameState::*boosters;
  const char* calls;  // the kitchen's method that it calls

  friend void PrintTo(const Rescue& rescue, std::ostream* out) { *out << rescue.calls; }
};

template <class T>
std::unique_ptr<Popup> open(KitchenHost& kitchen) {
  return std::make_unique<T>(kitchen);
}

class RescueTest : public FlowTest, public testing::WithParamInterface<Rescue> {
 protected:
  void openWith(int boosters, int diamonds) {
    game().*GetParam().boosters = boosters;
    game().TotalRuby = diamonds;
    kitchen->adopt(GetParam().open(*kitchen));
    play(1.1f);
  }

  int boosters() { return game().*GetParam().boosters; }
};

constexpr Rescue Rescues[] = {
    {open<ExtraCustomer_Popup>, &GameState::TotalAddCustomerBooster,     "AddCustomerMethod"},
    {open<ExtraTime_Popup>,     &GameState::TotalAddTimeBooster,         "AfterAddTimePopup"},
    {open<SecondChance_Popup>,  &GameState::TotalAddSecondChanceBooster, "ResumeView"},
};
INSTANTIATE_TEST_SUITE_P(, RescueTest, testing::ValuesIn(Rescues), testing::PrintToStringParamName());

TEST_P(RescueTest, IsPaidOnceWithABoosterOrElseWithDiamonds) {
  constexpr struct {
    // A booster goes first, even if there are enough diamonds: 1 and 60 become 0 and 60. Without
    // boosters the price is 50 diamonds.
    int boosters, diamonds, boostersLeft, diamondsLeft;
  } Cases[] = {{1, 60, 0, 60}, {2, 0, 1, 0}, {0, 50, 0, 0}};
  for (const auto& one : Cases) {
    openWith(one.boosters, one.diamonds);
    tapOn("AddCustomer_Ok_Popup.png");
    // The second tap must neither pay again nor call the kitchen twice.
    tapOn("AddCustomer_Ok_Popup.png");
    play(0.6f);
    EXPECT_EQ(kitchen->takeCalls(), GetParam().calls);
    EXPECT_FALSE(find("AddCustomer_Popup.png"));
    EXPECT_TRUE(stage().inputOn);
    // Starting anew shows that the payment was stored. The next case then needs a new kitchen.
    start();
    EXPECT_EQ(boosters(), one.boostersLeft);
    EXPECT_EQ(game().TotalRuby, one.diamondsLeft);
    showKitchen();
  }
}

TEST_P(RescueTest, OpensTheShopIfThePlayerCannotPay) {
  // One diamond short of the price of 50.
  openWith(0, 49);
  tapOn("AddCustomer_Ok_Popup.png");
  play(1.1f);
  Node* shop = findScreen(Shop);
  ASSERT_TRUE(shop);
  EXPECT_EQ(game().TotalRuby, 49);
  EXPECT_EQ(kitchen->takeCalls(), "");

  // The rescue is still open under the shop, and must notice the new boosters without being
  // reopened.
  game().*GetParam().boosters = 3;
  shop->remove();
  play(0.1f);
  tapOn("AddCustomer_Ok_Popup.png");
  play(0.6f);
  EXPECT_EQ(boosters(), 2);
  EXPECT_EQ(kitchen->takeCalls(), GetParam().calls);
}

TEST_P(RescueTest, CannotBePaidOnceItIsDeclined) {
  game().SelectedLevel = 290;
  game().SelectedSubLevel = 2;
  game().SelectedWorld = 2;
  openWith(1, 60);
  tapOn("Setting_Close.png");
  // Keeps tapping the pay button while the declined popup goes away, for at most 20 * 0.05 = 1 s.
  for (int i = 0; i < 20 && !find("SF_Challenge_Failed_TryAgain.png"); ++i) {
    if (find("AddCustomer_Ok_Popup.png")) tapOn("AddCustomer_Ok_Popup.png");
    play(0.05f);
  }
  EXPECT_EQ(boosters(), 1);
  EXPECT_EQ(game().TotalRuby, 60);
  EXPECT_EQ(kitchen->takeCalls(), "");

  play(1.1f);
  tapOn("SF_Challenge_Failed_TryAgain.png");
  play(0.3f);
  EXPECT_TRUE(findScreen(Map_2));
  EXPECT_EQ(game().tryAgainLvl, 290);
  EXPECT_EQ(game().tryAgainLvl2, 2);
}

}  // namespace
