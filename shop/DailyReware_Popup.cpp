/*
 * Pays today's reward at once and then plays an animation that has no effect on the amount. The
 * constructor pays, lays out the five tiles and prepares a particle effect on today's tile. On the
 * first four days the effect flies straight to the purse; on the last day a chest opens first and
 * then starts the same flight. The end of the flight tells the host and removes the popup.
 */
#include "shop/DailyReware_Popup.h"

#include <array>

#include "app/GameState.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "popups/MapHost.h"

namespace {

struct Reward {
  // Each entry of the table sets either coins or diamonds and leaves the other at 0, so that
  // addTile() can print their sum as the amount.
  int coins = 0;
  int diamonds = 0;
  Vec2 tile;
  Vec2 flight;  // where the purse is
};

constexpr std::array<Reward, 5> Rewards{{
    {.coins = 100,   .tile = {292, 470}, .flight = {389, 758}},
    {.coins = 250,   .tile = {432, 470}, .flight = {389, 758}},
    {.coins = 600,   .tile = {572, 470}, .flight = {389, 758}},
    {.diamonds = 25, .tile = {712, 470}, .flight = {420, 758}},
    {.coins = 1000,  .tile = {502, 296}, .flight = {389, 758}},
}};
// Also the number of days, so the loop over the tiles ends with it.
constexpr int ChestDay = 5;

// Day 4 gives Rewards[3], the 25 diamonds. The day must be from 1 to 5.
const Reward& rewardOf(int day) { return Rewards[day - 1]; }

}  // namespace

DailyReware_Popup::DailyReware_Popup(MapHost& host)
    : Popup({.size = 1.2f}), host_(host), today_(settings().getInt("DailyRewardDay")) {
  pay();
  content().add<Sprite>("DR_Popup.png", Vec2{502, 423});
  for (int day = 1; day <= ChestDay; ++day) addTile(day);

  const Reward& reward = rewardOf(today_);
  coins_ = content().add<Particles>("coinCollect.plist", reward.tile);
  if (reward.diamonds > 0) coins_->setPicture("LCS_Diamound.png");
  coins_->scale = {0.5f, 0.5f};
  coins_->z = 10000;
  coins_->keep();
  // The effect waits on today's tile until flyToPurse() restarts it.
  coins_->stop();
  if (today_ == ChestDay) {
    openChest();
  } else {
    flyToPurse();
  }
}

/// Called before the animation, so that the player doesn't lose the reward by quitting early.
void DailyReware_Popup::pay() {
  game().TotalCoin += rewardOf(today_).coins;
  game().TotalRuby += rewardOf(today_).diamonds;
  settings().flush();
}

void DailyReware_Popup::addTile(int day) {
  const Reward& reward = rewardOf(day);
  const bool isToday = day == today_;
  const std::string tilePicture = isToday ? "DR_Item_Selected_" : "DR_Item_";
  auto* tile = content().add<Sprite>(tilePicture + std::to_string(day) + ".png", reward.tile);
  const Color color = isToday ? Color{} : Color{122, 62, 20};
  tile->add<Label>("Day " + std::to_string(day), day == ChestDay ? Vec2{54, 107} : Vec2{66, 169},
                   TextStyle{.size = 26, .color = color});
  if (day == ChestDay) {
    // Only this tile sets chest_, so the tiles must be added before openChest() is called.
    chest_ = tile->add<Sprite>("DR_Box_1.png", Vec2{278, 75});
    return;
  }
  // Picks one of four pictures: 1 for coins, 2 for today's coins, 3 for diamonds, 4 for today's
  // diamonds. On day 4 itself this is 1 + 1 + 2 * 1 = 4.
  const int plateNumber = 1 + isToday + 2 * (reward.diamonds > 0);
  auto* plate = tile->add<Sprite>("DR_Button_" + std::to_string(plateNumber) + ".png", Vec2{64.5f, 22});
  plate->add<Label>(std::to_string(reward.coins + reward.diamonds), Vec2{74, 22},
                    TextStyle{.size = 26, .color = color, .outline = {0, 86, 128}, .outlineWidth = isToday ? 2.0f : 0});
}

void DailyReware_Popup::openChest() {
  // The lid opens after 0.5 + 0.5 + 0.2 = 1.2 seconds, and the coins are shown 0.3 seconds later.
  chest_->run(sequence(delay(0.5f), scaleTo(0.5f, {0.8f, 1.1f}), scaleTo(0.2f, 1),
                       call([this] { chest_->setPicture("DR_Box_2.png"); }), delay(0.3f), call([this] { OpenBox(); })));
}

void DailyReware_Popup::OpenBox() {
  content().add<Sprite>("BlackBG_2.png", Stage::Middle)->opacity = 180;
  content().add<Sprite>("RS_Rays.png", Stage::Middle)->run(forever(rotateBy(10, 720)));
  content().add<Sprite>("DR_Coin.png", Stage::Middle);
  content().add<Label>(std::to_string(rewardOf(ChestDay).coins), Stage::Middle - Vec2{0, 100}, TextStyle{.size = 30});
  flyToPurse();
}

void DailyReware_Popup::flyToPurse() {
  // The effect starts after one second, flies for one more and stops at the purse. The last half
  // second lets the remaining particles fade before the popup goes, 2.5 seconds after the call.
  coins_->run(sequence(delay(1), call([this] {
                         coins_->restart();
                         audio().playEffect("Coin collect.wav");
                       }),
                       moveTo(1, rewardOf(today_).flight), call([this] { coins_->stop(); }), delay(0.5f),
                       call([this] { ReplaceLevel(); })));
}

void DailyReware_Popup::ReplaceLevel() {
  // The host is told first, while the popup that holds the reference to it is still in place.
  host_.AfterRewardScreen();
  remove();
}
