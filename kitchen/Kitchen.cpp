#include "kitchen/Kitchen.h"

#include "app/GameState.h"
#include "app/GoalLook.h"
#include "engine/Audio.h"
#include "engine/Particles.h"
#include "engine/Stage.h"
#include "kitchen/KitchenPictures.h"
#include "popups/ExtraCustomer_Popup.h"
#include "popups/ExtraTime_Popup.h"
#include "popups/LevelComplete_Popup.h"
#include "popups/LevelResult.h"
#include "popups/Pause_Screen_Popup.h"
#include "popups/SecondChance_Popup.h"

namespace {

constexpr float VeilFits = 1.2f;         // the smallest floor size at which a veil covers the window unscaled
constexpr float MachinesStart = 1;       // after the first customer
constexpr float GoalFliesAt = 1.5f;
constexpr float CurtainTime = 2;         // until the result is shown
constexpr float CurtainFrame = 0.1f;
constexpr int ExtraTime = 30;
constexpr float LooksAgainAfter = 0.5f;  // less than resultDelay, so that extra customers come before the level ends

/// Pauses or resumes a node and all its descendants.
void freeze(Node& node, bool still) {
  still ? node.pause() : node.resume();
  for (const auto& child : node.children()) freeze(*child, still);
}

}  // namespace

Kitchen::Kitchen(const KitchenTable& table)
    : table_(table),
      level_(levelEntry(game().SelectedLevel, game().SelectedSubLevel)),
      floor_(add<Layer>()),
      customers_(addFloor()),
      hud_(floor_->add<Hud>(level_, table.floorSize)),
      stations_(floor_->add<Stations>(*this, table)),
      till_(table, level_, *hud_, *floor_),
      guide_(*this, *floor_),
      service_(*this),
      secondsLeft_(level_.TotalTime) {
  after(0, &Kitchen::OpenLevelStartPopup);
  every(0, &Kitchen::cook);
  every(1, &Kitchen::showBoosters);
}

/// Adds the back wall, the customers in front of it, and the counter in front of them.
Customers* Kitchen::addFloor() {
  floor_->z = 10;
  floor_->scale = {table_.floorSize, table_.floorSize};
  floor_->keepsShape = true;
  floor_->add<Sprite>(table_.background, Stage::Middle + Vec2{0, table_.backgroundLift})->z = -5;
  auto* customers = floor_->add<Customers>(*this, level_);
  if (table_.curtain) {
    curtain_ = floor_->add<Sprite>("Curten_Ani_1.png", Stage::Middle);
    curtain_->visible = false;
  }
  floor_->add<Sprite>(table_.counter, Stage::Middle);
  return customers;
}

Vec2 Kitchen::onFloor(const Node& node) const {
  return floor_->toStage().inverse()(node.middleOnStage());
}

Vec2 Kitchen::veilSize() const {
  const float size = std::max(1.0f, VeilFits / table_.floorSize);
  return {size, size};
}

void Kitchen::callAfter(float seconds, std::function<void()> what) {
  run(sequence(delay(seconds), call(std::move(what))));
}

void Kitchen::OpenLevelStartPopup() {
  const Opening times = opening();
  Sprite* veil = floor_->add<Sprite>("BlackBG_2.png", Stage::Middle);
  veil->opacity = 180;
  veil->scale = veilSize();
  auto* card = floor_->add<GoalCard>(level_, table_.goalOutline);
  veil->z = card->z = 10;
  card->play(times.cardTime);
  veil->run(sequence(delay(times.playDelay), removeSelf()));
  callAfter(GoalFliesAt, [this, card] {
    flyGoal(*card);
    if (const RuleLook* rule = ruleOf(level_)) notice_.flyIn(*this, *rule, onFloor(card->rule()));
  });
  callAfter(times.playDelay, [this] { StartPlayArea(); });
}

void Kitchen::flyGoal(const GoalCard& card) {
  const Vec2 goal = hud_->goalPlace();
  Sprite* copy = floor_->add<Sprite>(lookOf(level_.goal()).large, onFloor(card.goal()));
  copy->z = 10;
  copy->scale = {0.7f, 0.7f};
  const auto sparkle = [this, goal] { floor_->add<Particles>("CoinTail.plist", goal)->z = 100; };
  copy->run(sequence(jumpTo(0.5f, goal, 80), call(sparkle), removeSelf()));
}

void Kitchen::StartPlayArea() {
  playing_ = true;
  if (game().SelectedSubLevel == 1) stations_->unlockFor(game().SelectedLevel);
  guide_.begin();
  if (!guide_.inFirstLesson()) letCustomersIn();
}

void Kitchen::letCustomersIn() {
  customers_->CustomerComeInStore();
  after(MachinesStart, &Kitchen::startMachines);
  if (level_.TimeAvailable) after(table_.clockDelay, &Kitchen::startClock);
}

void Kitchen::startClock() { every(1, &Kitchen::TimeScheduleMethod); }

void Kitchen::TimeScheduleMethod() {
  hud_->showCount(--secondsLeft_);
  if (secondsLeft_ <= 0) LevelComplete();
}

/// Stations are quick during lessons, but machines only during the first one.
float Kitchen::stationTime(const Station& station) const {
  if (station.automatic ? guide_.inFirstLesson() : guide_.running()) return 1;
  if (game().InstantCookUse) return 0;
  return station.time.empty() ? station.seconds : static_cast<float>(settings().getInt(station.time));
}

float Kitchen::burnTime() const { return guide_.running() || game().BurnproofUse ? 0 : table_.burnTime; }

/// Nothing burns once the last customer has left. Burnt food could still lose a level that is already won, and a player
/// who buys extra customers shouldn't have to start with charred pans.
void Kitchen::cook() {
  if (customers_->remaining() <= 0) stations_->keepFresh();
  stations_->cook();
}

void Kitchen::showCustomers() {
  if (!level_.TimeAvailable) hud_->showCount(customers_->remaining());
}

void Kitchen::customerLeft() {
  showCustomers();
  if (customers_->remaining() <= 0 && judged_ == Judged::No) after(table_.resultDelay, &Kitchen::LevelComplete);
}

/// Keeps the clock, the last customer and broken rules from ending the level a second time.
void Kitchen::stopJudging() {
  judged_ = Judged::Done;
  cancel(&Kitchen::LevelComplete);
  cancel(&Kitchen::TimeScheduleMethod);
}

/// Called when time is up or the last customer has left, whether or not the level is won.
void Kitchen::LevelComplete() {
  stopJudging();
  handOverResult();
  if (till_.goalReached()) {
    celebrate();
  } else if (level_.TimeAvailable) {
    PauseView();
    add<ExtraTime_Popup>(*this);
  } else {
    after(table_.rescueDelay, &Kitchen::OpenExtraCustomerPopup);
  }
}

/// Shows the result of a won level. A curtain, if there is one, closes first; the kitchen keeps running behind it.
void Kitchen::celebrate() {
  storeWin();  // now, so that nothing that happens behind the curtain can undo it
  if (!curtain_) {
    OpenLevelCompletePopup();
    return;
  }
  play({"Curten_Ani_%d.png", 1, CurtainFrames, CurtainFrame}, 1, *curtain_);
  after(CurtainTime, &Kitchen::OpenLevelCompletePopup);
}

void Kitchen::OpenLevelCompletePopup() {
  PauseView();
  add<LevelComplete_Popup>();
}

void Kitchen::OpenExtraCustomerPopup() { add<ExtraCustomer_Popup>(*this); }

void Kitchen::handOverResult() const {
  game().CurrentViewCoin = till_.coins();
  game().CurrentViewDish = till_.dishes();
  game().CurrentViewSmiley = till_.thumbs();
}

void Kitchen::PauseView() {
  audio().pauseEffects();
  pause();
  freeze(*customers_, true);
  freeze(*stations_, true);
  freeze(*hud_, true);
}

void Kitchen::ResumeView() {
  resume();
  freeze(*customers_, false);
  freeze(*stations_, false);
  freeze(*hud_, false);
  audio().resumeEffects();
  if (judged_ != Judged::RuleBroken) return;
  judged_ = Judged::No;
  restoreWaitingTimes();
  if (!till_.goalReached()) ensureCustomers();
}

/// Makes sure that there are customers to serve, because the player has paid for a second chance or more time.
void Kitchen::ensureCustomers() {
  if (customers_->anybodyToServe()) return;
  if (customers_->remaining() > 0) {  // customers who have been served leave first
    after(LooksAgainAfter, &Kitchen::ensureCustomers);
  } else {
    AddCustomerMethod();
  }
}

/// Restores the customers' patience and, if burnt food loses the level, the time until it burns. The player could
/// otherwise lose again right after paying for a rescue.
void Kitchen::restoreWaitingTimes() {
  if (level_.UseBurn) stations_->keepFresh();
  for (Customer* customer : customers_->active()) {
    customer->feel(Customer::Mood::Calm);
    customer->calm(0);
  }
}

void Kitchen::AddCustomerMethod() {
  judged_ = Judged::No;
  cancel(&Kitchen::LevelComplete);
  restoreWaitingTimes();
  customers_->AddCustomerMethod();
  showCustomers();
}

void Kitchen::AfterAddTimePopup() {
  judged_ = Judged::No;
  ResumeView();
  secondsLeft_ = ExtraTime;
  hud_->showCount(secondsLeft_);
  startClock();
  ensureCustomers();
}

void Kitchen::breakRule(bool LevelEntry::*rule, Vec2 place, const char* text, float spotSize) {
  if (judged_ != Judged::No || !(level_.*rule)) return;
  judged_ = Judged::RuleBroken;
  PauseView();
  notice_.show(*this, place, text, spotSize);
}

void Kitchen::BurnItemCall(const Place& place) { breakRule(&LevelEntry::UseBurn, place.position, "It's Burnt", 2); }

void Kitchen::isDustbinUseCall(const Place& place) {
  breakRule(&LevelEntry::UseDustbin, place.position, "Don't Use Dustbin", 2);
}

void Kitchen::CustomerLost(Customer& customer) {
  customer.feel(Customer::Mood::Sad);
  customers_->CustomerGone(customer);
  breakRule(&LevelEntry::DontloseCustomer, customer.position + Vec2{50, 0}, "Customer Lost", 1.3f);
}

void Kitchen::ServedSound() { audio().playEffect("Right_Sign.wav"); }

void Kitchen::OpenSecondChancePopup() {
  handOverResult();
  add<SecondChance_Popup>(*this);
}

void Kitchen::onTouchesEnded(Vec2 point) {
  if (!playing_) return;
  const Vec2 place = floor_->toStage().inverse()(point);
  if (guide_.waits() || guide_.inFirstLesson()) {
    guide_.tap(place);
  } else if (const std::optional<Booster> booster = hud_->boosterAt(place)) {
    // Once the level is over, behind a curtain, a booster would be wasted.
    if (judged_ != Judged::Done && service_.press(*booster)) boosterUsed(*booster);
  } else if (guide_.running()) {
    guide_.tap(place);
  } else if (hud_->pauseAt(place)) {
    PauseView();
    audio().playEffect("Common_Tap.wav");  // after PauseView(), which pauses all sounds that are playing
    add<Pause_Screen_Popup>(*this);
  } else if (stations_->tap(place)) {
    guide_.tapped(place);
  }
}
