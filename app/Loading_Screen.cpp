#include "app/Loading_Screen.h"

#include "app/GameState.h"
#include "engine/Stage.h"

namespace {

constexpr float BarFills = 3;
constexpr float Stays = 3.1f;
constexpr float Wide = 1.25f;

/// The pictures of the second and third world have each other's number.
std::string worldPicture(int world) {
  const int number = world == 0 ? 1 : world == 2 ? 3 : world == 3 ? 2 : world;
  return "Loading_Item_" + std::to_string(number) + ".png";
}

}  // namespace

Loading_Screen::Loading_Screen() : world_(worldOf(game().SelectedLevel)), kitchen_(doors().kitchens[world_]) {
  add<Sprite>("MS_BG.png", Stage::Middle);
  add<Sprite>("Company_Logo.png", Vec2{881, 718})->scale.x = game().Scale_XY;
  content_ = add<Layer>();
  content_->position.y += 100;
  content_->scale = {Wide * game().Scale_XY, Wide};
  content_->add<Sprite>(worldPicture(world_), Vec2{516, 401})->scale = {Wide, Wide};
  if (kitchen_) {
    bar_ = content_->add<LoadingBar>(Vec2{507, 190}, BarFills);
    if (const auto names = doors().kitchenPictures[world_]) names_ = names();
    every(0, &Loading_Screen::readAhead);
  }
  content_->add<Label>(kitchen_ ? "Upgrade kitchen regularly and complete level easily." : "This kitchen isn't open yet.",
                       Vec2{514, 136}, TextStyle{.size = 25, .outline = {91, 42, 28}, .outlineWidth = 2});
  after(Stays, &Loading_Screen::ReplaceScreen);
}

/// In every frame: reads as many pictures as the bar tells.
void Loading_Screen::readAhead() {
  while (pictures_.size() < names_.size() * bar_->percent() / 100) pictures_.push_back(picture(names_[pictures_.size()]));
}

void Loading_Screen::ReplaceScreen() { stage().replace(kitchen_ ? kitchen_() : levelMap(), 0.5f); }
