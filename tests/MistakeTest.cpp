/*
 * Plays kitchens with badly timed taps, burnt food and slow or hasty lessons, and checks what the
 * player keeps or loses. The tests store unlocks, lesson marks or booster counts, open a kitchen,
 * and bring it to a critical moment by tapping or by calling `startCooking` with very short times.
 * Then they advance the stage until a place, a customer or a popup shows the result. Levels with a
 * certain rule are looked up through `levelWith`, so they needn't be named by number.
 */
#include "popups/ExtraCustomer_Popup.h"
#include "popups/SecondChance_Popup.h"
#include "tests/KitchenTest.h"
#include "worlds/world01/PlayArea_DazadaDaro.h"
#include "worlds/world02/PlayArea_Vadapau.h"

namespace {

/// Mistakes, and taps at odd moments. They may cost the player a dish or a level, but must never break the game.
class MistakeTest : public KitchenTest {};

TEST_F(MistakeTest, TwoQuickTapsThrowAwayWhatNobodyWants) {
  open(38, 3);
  ASSERT_TRUE(kitchen->level().UseDustbin);
  settings().setBool("CV_Chicken_RedChatni_UnLock", true);
  settings().setBool("CV_Chicken_Salad_UnLock", true);
  // The toppings were unlocked after the kitchen had opened, so its stations have to be updated by
  // hand.
  kitchen->stations().UnLockItem();
  const Place& plate = first("chicken plate");
  const Vec2 place = plate.middleOnStage();
  tapSource("raw chicken");
  play(6);
  tapOn(first("pan"));
  ASSERT_EQ(plate.phase(), Place::Phase::Ready);
  tap(place);
  tap(place);
  EXPECT_EQ(plate.phase(), Place::Phase::Ready) << "a customer will still want plain chicken";
  tapSource("red chutney");
  tapSource("salad");
  ASSERT_EQ(plate.food().dishes, std::vector<int>{4});
  tap(place);
  // The pause of 2 s keeps the taps around it from counting as a pair. The third tap follows the
  // second at once, and these two do throw the food away.
  play(2);
  tap(place);
  EXPECT_EQ(plate.phase(), Place::Phase::Ready) << "these are two single taps";
  tap(place);
  EXPECT_EQ(plate.phase(), Place::Phase::Free);
  EXPECT_FALSE(kitchen->paused()) << "the rule against the dustbin is only about burnt food";
}

TEST_F(MistakeTest, FoodThatMustNotBurnCanBeThrownAwayEarly) {
  open(levelWith(&LevelEntry::UseBurn, 9), 3);
  Place& oven = first("oven");
  // The oven must offer a food that a customer will still want, because the result of the search
  // is dereferenced directly. A wanted food makes the test strict: with burnproof on, two taps
  // leave it alone, and with burnproof off the same two taps remove it.
  const Food& pizza = *std::ranges::find_if(oven.station.foods, [this](const Food& food) {
    return !food.dishes.empty() && kitchen->customers().willWant(food.dishes.front());
  });
  for (const bool burnproof : {true, false}) {
    game().BurnproofUse = burnproof;
    // Cooking lasts a single frame, so the food is done before the taps come.
    oven.startCooking(pizza, Frame, kitchen->burnTime());
    play(0.1f);
    for (int taps = 0; taps < 2; ++taps) tapOn(oven);
    EXPECT_EQ(oven.phase(), burnproof ? Place::Phase::Ready : Place::Phase::Free);
  }
}

/// Ice that melts doesn't count as thrown away, however often the shaver is tapped.
TEST_F(MistakeTest, MeltedIceNeedsNoDustbin) {
  open(levelWith(&LevelEntry::UseDustbin, 20), 3);
  Place& shaver = first("gola machine");
  shaver.startCooking(shaver.station.foods[1], 0.1f, 0.1f);
  while (shaver.phase() != Place::Phase::Burnt) stage().play(Frame);
  tapOn(shaver);
  tapOn(shaver);
  // Two quick taps free a place at once when food is thrown away. Here the place is still taken
  // after them, and becomes free during the next 2 s.
  EXPECT_EQ(shaver.phase(), Place::Phase::Burnt);
  play(2);
  EXPECT_EQ(shaver.phase(), Place::Phase::Free);
}

TEST_F(MistakeTest, ALessonOnAToppingComesOnlyInItsLevel) {
  const struct {
    int level, tier;
    // The case with the lesson comes last. The mark is stored once, before the loop, so this also
    // shows that the two other cases don't use the lesson up.
    bool comes;
  } cases[] = {{6, 1, false}, {5, 2, false}, {5, 1, true}};
  settings().setBool("SF_OnionUnLock", true);
  settings().setInt("FirstTimeSFPA", 5);
  for (const auto& [level, tier, comes] : cases) {
    open(level, tier);
    EXPECT_EQ(kitchen->guide().running(), comes) << "level " << level << "-" << tier;
  }
}

/// Follows a lesson quickly or very slowly, and then stops playing.
TEST_F(MistakeTest, AfterALessonCustomersDoNotWaitForever) {
  constexpr float Quick = 0.2f, Slow = 40;  // seconds for each tap
  for (const auto& [level, pace] :
       {std::pair{1, Slow}, {7, Quick}, {8, Quick}, {11, Quick}, {241, Slow}, {361, Quick}}) {
    open(level);
    ASSERT_TRUE(kitchen->guide().running()) << "level " << level;
    // The second argument grows with the pace: it is 60 for a quick player and 12000 for a slow
    // one.
    followLesson({.secondsPerTap = pace}, 300 * pace);
    ASSERT_FALSE(kitchen->guide().running()) << "level " << level;
    // One customer may be gone after the lesson: of 5, at least 4 must remain.
    EXPECT_GE(kitchen->customers().remaining(), kitchen->level().TotalCustomer - 1) << "lessons lose no customers";
    // Nobody taps any more, so the level can end only if the customers leave by themselves.
    EXPECT_TRUE(waitFor<ExtraCustomer_Popup>(600)) << "level " << level << " doesn't end";
    EXPECT_FALSE(kitchen->customers().anybodyToServe()) << "level " << level << " ends too early";
  }
}

TEST_F(MistakeTest, ACupcakeIsKeptUntilACustomerWaits) {
  settings().setInt("FirstTimeVPPA", 200);
  unlockBooster(Booster::Cupcake);
  boosterCount(Booster::Cupcake) = 5;
  game().SelectedLevel = 12;
  kitchen = showScene<PlayArea_Vadapau>();
  play(3.1f);
  tap({5, 5});  // closes the card
  tapOn("SF_PA_CandyBtn.png");
  EXPECT_EQ(boosterCount(Booster::Cupcake), 5) << "nobody has ordered yet";
  ASSERT_TRUE(kitchen->guide().running());
  // From here on somebody has ordered, so the same button now uses up a cupcake and ends the
  // lesson.
  firstToOrder();
  play(1);
  tapOn("SF_PA_CandyBtn.png");
  EXPECT_EQ(boosterCount(Booster::Cupcake), 4);
  EXPECT_FALSE(kitchen->guide().running());
  while (kitchen->customers().active().size() < 3) stage().play(Frame);
  std::vector<int> seats;
  for (const Customer* customer : kitchen->customers().active()) seats.push_back(customer->seat);
  // Sorting brings equal seats side by side, where `adjacent_find` can see them: 2, 1, 2 becomes
  // 1, 2, 2.
  std::ranges::sort(seats);
  EXPECT_EQ(std::ranges::adjacent_find(seats), seats.end()) << "two customers share a seat";
}

/// Food burns while the last customers are still there, although they already have everything.
TEST_F(MistakeTest, ASecondChanceBringsCustomersWhoCanBeServed) {
  unlockBooster(Booster::InstantServe);
  boosterCount(Booster::InstantServe) = boosterCount(Booster::SecondChance) = 1;
  open(levelWith(&LevelEntry::UseBurn), 3);
  // True once everyone who remains is in the kitchen, so that nobody new can come in while the
  // food burns.
  const auto allOrder = [this] {
    return static_cast<int>(kitchen->customers().active().size()) == kitchen->customers().remaining();
  };
  while (!allOrder()) stage().play(Frame);
  Place& pan = first("pan");
  pan.startCooking(pan.station.foods[1], 0.1f, 0.2f);
  tapOn("SF_PA_InstantServe.png");
  ASSERT_TRUE(waitFor<SecondChance_Popup>(10));
  // Makes sure that the popup came while customers were still there, which is the case under test.
  ASSERT_GT(kitchen->customers().remaining(), 0);
  payForRescue();
  play(2);
  EXPECT_EQ(kitchen->customers().remaining(), 3);
}

/// Food burns while the last customer is about to run out of patience.
TEST_F(MistakeTest, ASecondChanceRestoresPatience) {
  boosterCount(Booster::SecondChance) = 1;
  open(levelWith(&LevelEntry::UseBurn), 3);
  Customers& customers = kitchen->customers();
  // Looked up before anyone has left, while the number of customers remaining is also the number
  // of the last one.
  const Customer& last = customers.get(customers.remaining());
  while (customers.remaining() > 1 || !last.active() || last.patience() > 2) stage().play(Frame);
  Place& pan = first("pan");
  pan.startCooking(pan.station.foods[1], 0.01f, 0.01f);
  ASSERT_TRUE(waitFor<SecondChance_Popup>(10));
  payForRescue();
  // The customer had at most 2 s of patience left, so after 4 s he would be gone if the rescue
  // hadn't given him more.
  play(4);
  EXPECT_TRUE(last.active());
}

/// No level of world 1 has a rule, so its kitchen opens with a level from world 2.
TEST_F(MistakeTest, ARuleCanBeBrokenInTheFirstKitchen) {
  game().SelectedLevel = levelWith(&LevelEntry::UseBurn, 2);
  game().SelectedSubLevel = 3;
  settings().setInt("FirstTimeSFPA", 1);
  kitchen = showScene<PlayArea_DazadaDaro>();
  play(5);
  // Reports the burnt food directly, without cooking any.
  kitchen->BurnItemCall(first("pan"));
  EXPECT_TRUE(waitFor<SecondChance_Popup>(5));
}

TEST_F(MistakeTest, TeaStaysInTheCupThatIsBeingFilled) {
  settings().setInt("CupUnLock", 2);
  settings().setInt("FirstTimeSFPA", 1);
  open(2);
  const std::vector<Place*>& places = kitchen->stations().places();
  // The cups must stand next to each other in the list, since the second one is reached by
  // counting on from the first.
  const auto cup = std::ranges::find_if(places, [](const Place* place) { return place->station.name == "cup"; });
  Place& served = *cup[0];
  const Place& filling = *cup[1];
  const Place& kettle = first("kettle");
  while (served.phase() != Place::Phase::Ready || kettle.phase() != Place::Phase::Working) stage().play(Frame);
  // The first cup becomes free while the kettle is already working for the second. Choosing the
  // first free cup when the tea is done would therefore fill the wrong one.
  served.clear();
  while (kettle.phase() == Place::Phase::Working) stage().play(Frame);
  EXPECT_EQ(filling.phase(), Place::Phase::Ready);
  EXPECT_EQ(served.phase(), Place::Phase::Free);
}

TEST_F(MistakeTest, BoostersAreReturnedIfTheGameEndsBeforeTheFirstDish) {
  const int level = 33;
  boosterCount(Booster::BurnProof) = 3;
  // Saves the count of 3, which the restart has to bring back. The booster taken afterwards must
  // not be saved by opening the level, even though this level unlocks something.
  settings().flush();
  boosterCount(Booster::BurnProof) -= 1;  // as the level dialog does
  open(level);
  const auto& unlocks = kitchen->table().unlocks;
  ASSERT_TRUE(std::ranges::count(unlocks, level, &Unlock::level)) << "the level must unlock something";
  start();
  EXPECT_EQ(boosterCount(Booster::BurnProof), 3);
}

}  // namespace
