#include "app/Loading_Screen.h"

#include "app/GameState.h"
#include "app/LoadingBar.h"
#include "engine/Engine.h"

namespace {

constexpr float BarTime = 3;
constexpr float ScreenTime = 3.1f;
constexpr float Zoom = 1.25f;

constexpr const char* Tips[] = {
    "Upgrade your kitchen often and win levels easily.",
    "Is food burnt? Two quick taps throw it away.",
};

/// The numbers of the pictures for worlds 2 and 3 are swapped.
std::string worldPicture(int world) {
  const int number = world == 0 ? 1 : world == 2 ? 3 : world == 3 ? 2 : world;
  return "Loading_Item_" + std::to_string(number) + ".png";
}

}  // namespace

Loading_Screen::Loading_Screen() : kitchen_(doors().kitchens[worldOf(game().SelectedLevel)]) {
  const int world = worldOf(game().SelectedLevel);
  add<Sprite>("MS_BG.png", Stage::Middle);
  add<Sprite>("Company_Logo.png", Vec2{881, 718})->keepsShape = true;
  Layer* content = add<Layer>();
  content->position.y += 100;
  content->scale = {Zoom, Zoom};
  content->keepsShape = true;
  content->add<Sprite>(worldPicture(world), Vec2{516, 401})->scale = {Zoom, Zoom};
  if (kitchen_) {
    content->add<LoadingBar>(Vec2{507, 190}, BarTime);
    after(0, &Loading_Screen::readAhead);
  }
  content->add<Label>(Tips[randomInt(0, std::size(Tips) - 1)], Vec2{514, 136},
                      TextStyle{.size = 25, .outline = {91, 42, 28}, .outlineWidth = 2});
  after(ScreenTime, &Loading_Screen::ReplaceScreen);
}

/// Called once this screen is on stage, because a scene isn't shown before all requested pictures are loaded.
void Loading_Screen::readAhead() {
  const auto names = doors().kitchenPictures[worldOf(game().SelectedLevel)];
  if (!names) return;
  for (const std::string& name : names()) pictures_.push_back(picture(name));
}

/// Past the last level there is no kitchen.
void Loading_Screen::ReplaceScreen() { stage().replace(kitchen_ ? kitchen_() : levelMap(), 0.5f); }
