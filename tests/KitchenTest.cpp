/*
 * Plays situations in the kitchen by tapping and letting simulated time pass, and checks the
 * customers, coins, food, boosters and popups that result. A test usually opens a level, plays
 * single frames until the situation has come about, acts, and compares. Many waits lie just before
 * or just after a limit of the game, so changing such a duration there means changing them too.
 * References to places and customers are held while the stage plays, which needs these objects to
 * stay where they are within a level.
 */
#include "tests/KitchenTest.h"

#include "app/DailyTasks.h"
#include "app/WorldSet.h"
#include "kitchen/Film.h"
#include "popups/ExtraCustomer_Popup.h"
#include "popups/ExtraTime_Popup.h"
#include "popups/LevelComplete_Popup.h"
#include "popups/LevelFailed_Popup.h"
#include "popups/SecondChance_Popup.h"

namespace {

/// Every dish on a menu can be made from what the table offers, and pays something.
TEST_F(KitchenTest, MenusAreComplete) {
  for (int world = 1; world <= WorldCount; ++world) {
    open(lastLevelOf(world));
    const KitchenTable& table = kitchen->table();
    for (const Dish& dish : table.dishes) {
      if (dish.coins.empty()) continue;
      EXPECT_TRUE(effortOf(table, preparationOf(table, dish.id)).possible) << "world " << world << ", dish " << dish.id;
      for (const std::string& key : dish.coins) EXPECT_GT(settings().getInt(key), 0) << key;
    }
  }
}

TEST_F(KitchenTest, TheCounterShowsOnlyWhatThePlayerOwns) {
  open(31);
  // Going up and then down again checks that UnLockItem also hides what is no longer owned: after
  // 3, the value 2 must leave two plates and two pans.
  for (int bought : {1, 3, 2}) {
    settings().setInt("CV_Chicken_Plates", bought);
    settings().setInt("CV_Chicken_Stove", bought);
    kitchen->stations().UnLockItem();
    for (const char* station : {"chicken plate", "pan"}) {
      const auto stands = [&](const Place* place) { return place->visible && place->station.name == station; };
      EXPECT_EQ(std::ranges::count_if(kitchen->stations().places(), stands), bought) << station;
    }
  }
}

TEST_F(KitchenTest, ExtraCustomersCanBeAcceptedOrDeclined) {
  open(31);
  while (kitchen->customers().remaining() > 0) stage().play(Frame);
  tapSource("raw chicken");
  ASSERT_TRUE(waitFor<ExtraCustomer_Popup>(5));
  play(60);
  EXPECT_EQ(first("pan").phase(), Place::Phase::Ready) << "nothing burns while the player thinks about it";
  payForRescue();
  EXPECT_EQ(kitchen->customers().remaining(), 3);
  play(4);
  // Read after the rescue, so it includes the three new customers, who are numbers last - 2 to
  // last. After four seconds the second of them waits and the third doesn't yet.
  const int last = kitchen->level().TotalCustomer;
  EXPECT_TRUE(kitchen->customers().get(last - 1).waits());
  EXPECT_FALSE(kitchen->customers().get(last).waits()) << "they come one after another";
  ASSERT_TRUE(waitFor<ExtraCustomer_Popup>(60)) << "nobody served them either";
  play(1.2f);
  tapOn("Setting_Close.png");
  play(1);
  EXPECT_TRUE(popup<LevelFailed_Popup>());
}

TEST_F(KitchenTest, ExtraTimeBringsCustomers) {
  open(35);
  ASSERT_TRUE(kitchen->level().TimeAvailable);
  ASSERT_TRUE(waitFor<ExtraTime_Popup>(kitchen->level().TotalTime + 5));
  EXPECT_TRUE(kitchen->paused());
  const int coins = kitchen->till().coins();
  payForRescue();
  EXPECT_FALSE(kitchen->paused());
  EXPECT_TRUE(findText("30")) << "the clock shows it at once";
  // These 25 seconds and the 8 waited for below enclose the end of the thirty that were bought: no
  // popup after 25, but one by 33.
  work(25);
  EXPECT_GT(kitchen->till().coins(), coins);
  EXPECT_FALSE(popup<ExtraTime_Popup>());
  EXPECT_TRUE(waitFor<ExtraTime_Popup>(8)) << "thirty seconds are over";
}

bool looksSad(const Customer& customer) {
  for (int character = 1; character <= Customer::Characters; ++character) {
    if (customer.picture() == picture(numbered("PA_Character_%d_Sad_1.png", character))) return true;
  }
  return false;
}

/// Burns food, throws it away or loses a customer, each in a level where that is forbidden.
TEST_F(KitchenTest, ABrokenRuleStopsTheKitchenUntilASecondChance) {
  for (bool LevelEntry::*rule : {&LevelEntry::UseBurn, &LevelEntry::DontloseCustomer, &LevelEntry::UseDustbin}) {
    open(levelWith(rule), 3);
    const Place& pan = first("pan");
    // Losing a customer needs no action: nobody is served, so the first one runs out of patience
    // during the wait for the popup.
    if (rule != &LevelEntry::DontloseCustomer) {
      tapSource("raw chicken");
      play(21);
      ASSERT_EQ(pan.phase(), Place::Phase::Burnt);
    }
    if (rule == &LevelEntry::UseDustbin) {
      tapOn(pan);
      EXPECT_EQ(pan.phase(), Place::Phase::Burnt) << "one tap is not enough";
      tapOn(pan);
      EXPECT_EQ(pan.phase(), Place::Phase::Free);
    }
    ASSERT_TRUE(waitFor<SecondChance_Popup>(30)) << "level " << game().SelectedLevel;
    EXPECT_TRUE(kitchen->paused());
    EXPECT_TRUE(rule != &LevelEntry::DontloseCustomer || looksSad(kitchen->customers().get(1)));
    payForRescue();
    EXPECT_FALSE(kitchen->paused());
  }
}

TEST_F(KitchenTest, ASecondChanceKeepsOtherFoodFromBurningAtOnce) {
  open(levelWith(&LevelEntry::UseBurn), 3);
  for (const char* raw : {"raw chicken", "raw BBQ"}) {
    tapSource(raw);
    play(0.5f);
  }
  ASSERT_TRUE(waitFor<SecondChance_Popup>(30));
  payForRescue();
  // Both dishes went on the fire half a second apart. The two waits place the second burning
  // between 10 and 20 seconds after the rescue, so it is put off but not prevented.
  EXPECT_FALSE(waitFor<SecondChance_Popup>(10)) << "the other dish must not burn at once";
  EXPECT_TRUE(waitFor<SecondChance_Popup>(10)) << "but the rule still holds";
}

void reachGoal(Kitchen& kitchen) {
  Till& till = kitchen.till();
  // Each round sells a dish and then adds a tip, so goals that count dishes and goals that count
  // coins both advance. No frame is played, so no time passes for the customers meanwhile.
  for (const Customer& customer = kitchen.customers().get(1); !till.goalReached(); till.AddTips(customer)) {
    till.sell(1, customer);
  }
}

/// Loses one customer after another, and pays for a second chance each time.
TEST_F(KitchenTest, ASecondChanceAfterTheLastCustomerBringsMoreOrTheWin) {
  boosterCount(Booster::SecondChance) = 200;
  for (const bool won : {false, true}) {
    open(levelWith(&LevelEntry::DontloseCustomer), 3);
    if (won) reachGoal(*kitchen);
    // The total is read once, before the last rescue can add customers. Each round loses exactly
    // one, and after the last of them an open level gets three more, while a won one gets none and
    // is complete.
    for (int left = kitchen->level().TotalCustomer; left > 0; --left) {
      ASSERT_EQ(kitchen->customers().remaining(), left);
      ASSERT_TRUE(waitFor<SecondChance_Popup>(60));
      payForRescue();
    }
    EXPECT_EQ(kitchen->customers().remaining(), won ? 0 : 3);
    EXPECT_FALSE(waitFor<ExtraCustomer_Popup>(10)) << "the player must not pay twice";
    EXPECT_EQ(popup<LevelComplete_Popup>() != nullptr, won);
  }
}

/// There is still food on the fire when the last customer has gone.
TEST_F(KitchenTest, AWonLevelCannotBeLostAnymore) {
  game().SelectedWorld = 2;
  open(levelWith(&LevelEntry::UseBurn, 17), 3);
  reachGoal(*kitchen);
  while (kitchen->customers().remaining() > 0) stage().play(Frame);
  const auto burns = [](const Place* place) { return !place->station.foods.back().burnt.empty(); };
  Place& place = **std::ranges::find_if(kitchen->stations().places(), burns);
  // With times this short the food would burn long before the wait is over, so finding it still
  // Ready shows that winning has stopped the burning. The level needs a station whose last food
  // can burn.
  place.startCooking(place.station.foods.back(), 0.1f, 0.1f);
  EXPECT_TRUE(waitFor<LevelComplete_Popup>(10));
  EXPECT_EQ(place.phase(), Place::Phase::Ready);
}

/// When time is up, some customers are still waiting.
TEST_F(KitchenTest, NoBoosterIsSpentBehindTheCurtain) {
  const int level = levelWith(&LevelEntry::TimeAvailable, 17, 1);
  unlockBooster(Booster::MagicHat);
  boosterCount(Booster::MagicHat) = 2;
  open(level);
  reachGoal(*kitchen);
  while (!isWon(level, 1)) stage().play(Frame);
  // Makes sure that somebody could be served; otherwise the hat might be kept just because the
  // counter is empty.
  EXPECT_TRUE(kitchen->customers().mostImpatient());
  tapOn("SF_PA_MagicDish.png");
  EXPECT_EQ(boosterCount(Booster::MagicHat), 2);
}

TEST_F(KitchenTest, AGoalIsReachedWithItsLastDish) {
  open(levelWith(&LevelEntry::TotalDishAvailable, 3, 1));
  // In a level with TotalDishAvailable, TotalGetCoin holds a number of dishes, not of coins. Each
  // sale therefore counts as one, whatever it pays, and the goal must stay open until the last.
  for (int left = kitchen->level().TotalGetCoin; left > 0; --left) {
    EXPECT_FALSE(kitchen->till().goalReached());
    kitchen->till().sell(1, kitchen->customers().get(1));
  }
  EXPECT_TRUE(kitchen->till().goalReached());
}

TEST_F(KitchenTest, ADishGoesToTheFirstCustomerWhoWantsIt) {
  // The first customer wants a soup; in the second of these levels, something else as well.
  for (const auto& [level, tier, tip] : {std::tuple{31, 1, 2}, {38, 3, 0}}) {
    open(level, tier);
    constexpr int Soup = 9;
    const Place& bowl = first("soup bowl");
    while (bowl.phase() == Place::Phase::Free || !kitchen->customers().customerFor(Soup)) stage().play(Frame);
    const Customer& customer = *kitchen->customers().customerFor(Soup);
    while (customer.patience() > 90) stage().play(Frame);
    const int before = customer.openItems();
    tapOn(bowl);
    EXPECT_EQ(bowl.phase(), Place::Phase::Free);
    EXPECT_EQ(customer.openItems(), before - 1);
    EXPECT_FLOAT_EQ(customer.patience(), 100);
    EXPECT_NE(kitchen->customers().customerFor(Soup), &customer) << "one soup is enough";
    // A soup pays 8. An order of one item is complete with it and adds a tip of 1 + 1, which makes
    // 10; in the second level the order is still open, so it stays at 8.
    EXPECT_EQ(kitchen->till().coins(), 8 + tip);
  }
}

TEST_F(KitchenTest, CombosAndTipsPayMore) {
  open(31);
  const Customer& customer = firstToOrder();
  Till& till = kitchen->till();
  game().isComboCNTDT = true;
  int expected = 0;
  // A dish pays 7, and from the third quick sale on a combo adds 11, 16 and then 21 each time, so
  // the six sales make 42 + 69 = 111 coins. The daily total counts each combo as one less than it
  // pays: 10 + 15 + 20 + 20 = 65.
  for (int extra : {0, 0, 11, 16, 21, 21}) {
    till.sell(1, customer);
    expected += 7 + extra;
    EXPECT_EQ(till.coins(), expected);
    // Just under the two seconds that a combo lasts. The 0.2 seconds after the loop bring the last
    // pause to 2.1, which ends it.
    play(1.9f);
  }
  EXPECT_EQ(settings().getInt("DTTotalComboCNT"), 10 + 15 + 20 + 20);
  play(0.2f);
  till.sell(1, customer);
  EXPECT_EQ(till.coins(), expected + 7) << "the combo is over after two seconds";
  till.AddTips(customer);
  EXPECT_EQ(till.coins(), expected + 7 + 1 + customer.orderSize());
}

TEST_F(KitchenTest, OnlyPatientCustomersTip) {
  unlockBooster(Booster::MagicHat);
  boosterCount(Booster::MagicHat) = 2;
  for (const float patience : {60, 40}) {
    open(31);
    const Customer& customer = firstToOrder();
    ASSERT_EQ(customer.orderSize(), 1);
    while (customer.patience() > patience) stage().play(Frame);
    // The patience is now just below 60 or 40, on either side of the 50 that decides about the
    // thumb.
    tapOn("SF_PA_MagicDish.png");
    EXPECT_EQ(kitchen->till().thumbs(), patience > 50 ? 1 : 0);
    play(0.9f);
    EXPECT_FLOAT_EQ(customer.patience(), 100) << "a customer who has been served doesn't get restless";
  }
}

TEST_F(KitchenTest, ServingCountsForTheDailyTasks) {
  for (const DailyTaskKind& kind : DailyTaskKinds) game().*kind.counting = true;
  boosterCount(Booster::Cupcake) = 1;
  unlockBooster(Booster::Cupcake);
  open(31);
  firstToOrder();
  tapOn("SF_PA_CandyBtn.png");
  work(200);
  const Till& till = kitchen->till();
  EXPECT_GT(till.dishes(), 10);
  // The store is empty when a test starts, so the totals kept there must equal the figures of this
  // one level.
  EXPECT_EQ(settings().getInt("DTTotalDishCNT"), till.dishes());
  EXPECT_EQ(settings().getInt("DTTotalTipsCNT"), till.thumbs());
  EXPECT_EQ(settings().getInt("DTTotalServeCustomer"), kitchen->level().TotalCustomer);
  EXPECT_EQ(settings().getInt("DTTotalCupCakeCNT"), 1);
}

TEST_F(KitchenTest, BoostersChosenBeforeALevelLastThroughIt) {
  game().InstantCookUse = game().BurnproofUse = game().DoubleMoneyUse = true;
  open(31);
  tapSource("raw chicken");
  play(0.1f);
  const Place& pan = first("pan");
  EXPECT_EQ(pan.phase(), Place::Phase::Ready);
  play(21);
  EXPECT_EQ(pan.phase(), Place::Phase::Ready);
  kitchen->till().sell(1, firstToOrder());
  EXPECT_EQ(kitchen->till().coins(), 14);
}

TEST_F(KitchenTest, BoostersHelpTheMostImpatient) {
  for (Booster booster : {Booster::Cupcake, Booster::MagicHat, Booster::InstantServe}) {
    unlockBooster(booster);
    boosterCount(booster) = 2;
  }
  open(31);
  Customer& first = firstToOrder();
  while (kitchen->customers().active().size() < Customers::Seats) stage().play(Frame);
  play(5);  // a fifth one finds no seat
  const float patience = first.patience();
  // The cupcake's effect could not be seen on a customer who is still at 100.
  ASSERT_LT(patience, 100);
  tapOn("SF_PA_CandyBtn.png");
  tapOn("SF_PA_CandyBtn.png");  // a double tap uses one
  EXPECT_FLOAT_EQ(first.patience(), 100);
  EXPECT_EQ(boosterCount(Booster::Cupcake), 1);
  play(1);
  tapOn("SF_PA_MagicDish.png");
  tapOn("SF_PA_MagicDish.png");
  EXPECT_EQ(kitchen->customers().active().size(), Customers::Seats - 1u);
  play(1.1f);
  tapOn("SF_PA_InstantServe.png");
  EXPECT_TRUE(kitchen->customers().active().empty());
  EXPECT_EQ(boosterCount(Booster::InstantServe), 1);
  EXPECT_GT(kitchen->till().coins(), 0);
  // Keeps the next tap from passing for the second half of a double tap, so that the unchanged
  // count can only come from the empty seats.
  play(1.1f);
  tapOn("SF_PA_InstantServe.png");
  EXPECT_EQ(boosterCount(Booster::InstantServe), 1) << "nobody was there to be served";
  play(22);
  EXPECT_EQ(kitchen->customers().active().size(), Customers::Seats) << "others come in their place";
}

TEST_F(KitchenTest, APauseFreezesEverything) {
  open(31);
  Customer& customer = firstToOrder();
  Till& till = kitchen->till();
  tapSource("raw chicken");
  play(1);
  // A single step of an hour must not count as an hour: the checks below still find the pan
  // working and the customer losing patience, so the stage has to cut such a step short.
  stage().play(3600);  // as if the computer had been asleep
  for (int dish = 0; dish < 2; ++dish) till.sell(1, customer);
  const float patience = customer.patience();
  tapOn("SF_PA_Pause.png");
  play(60);
  const Place& pan = first("pan");
  EXPECT_EQ(pan.phase(), Place::Phase::Working);
  EXPECT_FLOAT_EQ(customer.patience(), patience);
  tapOn("PauseScreen_Continue.png");
  play(1);
  till.sell(1, customer);
  // Two sales before the pause and one after it make a combo of three, 21 + 11 = 32, although the
  // pause took far longer than two seconds. The next sale comes more than five seconds later and
  // pays a plain 7, which makes 39.
  EXPECT_EQ(till.coins(), 3 * 7 + 11) << "the combo goes on";
  play(5);
  EXPECT_EQ(pan.phase(), Place::Phase::Ready);
  EXPECT_LT(customer.patience(), patience);
  till.sell(1, customer);
  EXPECT_EQ(till.coins(), 4 * 7 + 11) << "and ends";
}

/// Returns the times at which the first `count` customers come in.
std::vector<float> arrivals(Kitchen& kitchen, size_t count) {
  constexpr float Frame = 1.0f / 60;
  std::vector<float> moments;
  for (float time = 0; moments.size() < count && time < 60; time += Frame) {
    // Customers are looked for in order, at most one per frame. Those who came before the call are
    // thus recorded at 0, 1/60, 2/60 and so on, and those who have left must keep their seat
    // number or the search would stop at them. After 60 seconds the list is returned as it is, so
    // callers check its size first.
    const Customer& next = kitchen.customers().get(static_cast<int>(moments.size()) + 1);
    if (next.seat != 0) moments.push_back(time);
    stage().play(Frame);
  }
  return moments;
}

TEST_F(KitchenTest, CustomersComeOneByOneAfterABooster) {
  unlockBooster(Booster::InstantServe);
  boosterCount(Booster::InstantServe) = 2;
  open(31);
  firstToOrder();
  tapOn("SF_PA_InstantServe.png");
  EXPECT_LT(arrivals(*kitchen, 3).back(), 4) << "the second one has called the third";
  while (kitchen->customers().active().size() < Customers::Seats) stage().play(Frame);
  tapOn("SF_PA_InstantServe.png");
  const std::vector<float> moments = arrivals(*kitchen, 9);
  ASSERT_EQ(moments.size(), 9u);
  // The first tap served customer 1, and 2 to 5 then filled the four seats, so the first five
  // moments are only a frame apart. The sixth is the first newcomer, and from the seventh on each
  // gap has to exceed a second.
  for (size_t i = 6; i < moments.size(); ++i) EXPECT_GT(moments[i] - moments[i - 1], 1) << "customer " << i + 1;
}

/// Goes through the first lesson and checks what comes after it.
TEST_F(KitchenTest, PlayContinuesAfterTheFirstLesson) {
  open(1);
  EXPECT_TRUE(findText("Tap to continue"));
  followLesson({}, 60);
  ASSERT_FALSE(kitchen->guide().running());
  EXPECT_EQ(settings().getInt("FirstTimeSFPA"), 1);
  EXPECT_TRUE(find("PA_Hand_1.png") || find("PA_Hand_2.png")) << "the hand shows how to go on";
  const Place& cup = first("cup");
  ASSERT_EQ(cup.phase(), Place::Phase::Free);
  play(3);
  EXPECT_EQ(cup.phase(), Place::Phase::Free) << "only the first cup fills up quickly";
  tapSource("raw kachori");
  play(0.1f);
  EXPECT_FALSE(find("PA_Hand_1.png") || find("PA_Hand_2.png"));
  const std::vector<float> moments = arrivals(*kitchen, 4);
  ASSERT_EQ(moments.size(), 4u);
  EXPECT_GT(moments[3] - moments[2], 3) << "only the second customer brings in the next one";
}

/// Where things overlap, a tap goes to the one whose middle is nearest.
TEST_F(KitchenTest, TapsGoToTheNearestTarget) {
  open(58);
  const Place& bowl = first("soup bowl");
  while (bowl.phase() != Place::Phase::Ready) stage().play(Frame);
  const Sprite& stick = *kitchen->stations().source("soup stick");
  const Rect box = stick.box();
  const Vec2 middle = bowl.box().middle();
  // Clamping gives the point of the stick's box that is nearest to the middle of the bowl, one
  // unit inside the border. It lies on the stick, yet the bowl has to win it.
  tap(kitchen->floor().toStage()({std::clamp(middle.x, box.x + 1, box.x + box.width - 1),
                                  std::clamp(middle.y, box.y + 1, box.y + box.height - 1)}));
  EXPECT_EQ(bowl.food().name, "soup") << "the tap still hits the bowl";
  tap(kitchen->floor().toStage()(stick.position + Vec2{-8, 25}));
  EXPECT_EQ(bowl.food().name, "stick soup");

  for (int pan = 0; pan < 2; ++pan) {
    settings().setInt("CV_Chicken_Stove", 2);
    kitchen->stations().UnLockItem();
    tapSource("raw chicken");
  }
  play(25);
  const auto burnt = [this] {
    return std::ranges::count(kitchen->stations().places(), Place::Phase::Burnt, &Place::phase);
  };
  ASSERT_EQ(burnt(), 2);
  for (const Place* place : kitchen->stations().places()) {
    if (place->phase() == Place::Phase::Burnt) tapOn(*place);
  }
  EXPECT_EQ(burnt(), 2) << "one tap on each";
  // Lets the first taps on both pans be forgotten; otherwise the next tap would count as a second
  // one and throw food away.
  play(2);
  const Vec2 between = kitchen->floor().toStage()((Vec2{182, 264} + Vec2{218, 347}) * 0.5f);
  tap(between);
  EXPECT_EQ(burnt(), 2) << "one tap throws nothing away, however many pans it hits";
  tap(between);
  // Two taps on the same point, (200, 305.5), empty only the pan nearest to it, so one burnt dish
  // is left and not none.
  EXPECT_EQ(burnt(), 1);
}

}  // namespace
