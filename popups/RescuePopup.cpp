#include "popups/RescuePopup.h"

#include <string>

#include "app/Doors.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "popups/LevelFailed_Popup.h"
#include "popups/TapShield.h"

namespace {

constexpr int Price = 50;  // diamonds, for players without a booster
constexpr float Middle = Stage::Middle.x;
constexpr float PoppedIn = 0.4f;
constexpr float CounterUpTo = 560;  // every kitchen's counter is below this

}  // namespace

RescuePopup::RescuePopup(KitchenHost& kitchen, const Rescue& rescue) : Popup({}), kitchen_(kitchen), rescue_(rescue) {
  // The level may end while the player is still tapping dishes, so taps on the counter are ignored at first. The button
  // that declines is above the counter.
  lockFor(PoppedIn);
  add<TapShield>(Rect{-Stage::Width, 0, 3 * Stage::Width, CounterUpTo}, TapShield::AfterOpening);
  const int stock = boosterCount(rescue.booster);
  const bool empty = stock < 1;
  const TextStyle bright{.size = 26, .outline = {172, 64, 41}, .outlineWidth = 2};
  const TextStyle plain{.size = 25, .color = Orange};

  popIn(content().add<Sprite>("AddCustomer_Popup.png", Vec2{Middle, 435}), {.in = 0.05f, .out = 0.25f});
  popIn(content().add<Label>(empty ? rescue.emptyTitle : nameOf(rescue.booster), Vec2{Middle, 608}, bright),
        {.in = 0.1f, .out = 0.05f});
  auto* text = content().add<Label>(rescue.text, Vec2{Middle, 315}, plain);
  if (empty) {
    text->setText(std::string(rescue.emptyText) + " for " + std::to_string(Price));
    auto* diamond = content().add<Sprite>("SF_Upgrade_Popup_Ruby.png");
    diamond->scale = {0.7f, 0.7f};
    lineUp({text, diamond}, text->position);
    popIn(diamond, {.in = 0.15f, .out = 0.15f});
  }
  popIn(text, {.in = 0.1f, .out = 0.1f});
  popIn(content().add<Label>("X " + std::to_string(stock), Vec2{627, 400}, bright), {.in = 0.13f, .out = 0.09f});
  popIn(content().add<Sprite>(iconOf(rescue.booster), Vec2{Middle, 458}), {.in = 0.15f, .out = 0.09f});
  popIn(content().add<Button>("AddCustomer_Ok_Popup.png", Vec2{Middle, 227}, [this] { ContinueMethod(); }),
        {.in = 0.15f, .out = 0.15f});
  popIn(content().add<Button>("Setting_Close.png", Vec2{725, 598}, [this] { CloseMethod(); }),
        {.in = 0.25f, .out = 0.05f});
}

void RescuePopup::ContinueMethod() {
  if (leaving()) return;
  if (!pay()) {
    adopt(doors().MainShopScreen());
    return;
  }
  lockFor(0.45f);
  leave(0.5f, [this] { (kitchen_.*rescue_.resume)(); });
}

/// Takes a booster or, if there is none, diamonds. Returns false if there aren't enough of those either.
bool RescuePopup::pay() {
  StoredInt& boosters = boosterCount(rescue_.booster);
  if (boosters >= 1) {
    boosters -= 1;
  } else if (game().TotalRuby >= Price) {
    game().TotalRuby -= Price;
  } else {
    return false;
  }
  settings().flush();
  return true;
}

void RescuePopup::CloseMethod() {
  if (leaving()) return;
  lock();  // until the next popup opens, so that a declined rescue can't be paid for after all
  popOut(0.5f, [this] { add<LevelFailed_Popup>(); });
}
