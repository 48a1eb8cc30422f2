/*
 * Runs the title screen as one five-second countdown, started in the constructor and ended by
 * ReplaceLevel. One second in, it checks the connection and, if there is one, looks for an update
 * a second later. Either check can open a popup, which holds up the countdown, the bar and the
 * letters until ResumeScreen sets them going again together.
 */
#include "app/MainScreen.h"

#include <utility>

#include "app/Addresses.h"
#include "app/DailyTasks.h"
#include "app/Doors.h"
#include "app/GameState.h"
#include "app/ObjClass.h"
#include "app/WorldSet.h"
#include "engine/Audio.h"
#include "engine/Button.h"
#include "engine/Stage.h"

namespace {

// Shared by the loading bar and the timer for ReplaceLevel, so that the bar is full just when the
// next screen opens.
constexpr float ScreenTime = 5;
constexpr float TitleSize = 1.25f;
constexpr Vec2 TitlePlace{521, 450};
constexpr float ShineSize = 0.7f;

std::string letterPicture(size_t number) { return "MS_Title_Android_New_" + std::to_string(number) + ".png"; }

}  // namespace

std::vector<std::string> MainScreen::largePictures() {
  std::vector<std::string> names{"MS_BG.png", "MS_Title_BackPart.png"};
  // The bound has to match the size of letters_, because addTitle asks for pictures 1 to 12.
  for (size_t letter = 1; letter <= 12; ++letter) names.push_back(letterPicture(letter));
  return names;
}

MainScreen::MainScreen() {
  add<Sprite>("MS_BG.png", Stage::Middle);
  add<Sprite>("Company_Logo.png", Vec2{863, 41})->keepsShape = true;
  addTitle();
  after(ScreenTime, &MainScreen::ReplaceLevel);
  pickDailyTasks();
  // An open level beyond the last one of the first set unlocks the second set. ReplaceLevel reads
  // the same key to choose between the two world choosers.
  if (settings().getInt(FirstWorldSet.openLevel) > FirstWorldSet.lastLevel()) {
    settings().setBool("SecondWorld_UnLock", true);
    settings().flush();
  }
  after(1, &MainScreen::Check_InterNetConnection);
}

void MainScreen::addTitle() {
  Layer* title = add<Layer>();
  title->scale = {TitleSize, TitleSize};
  title->keepsShape = true;
  title->add<Sprite>("MS_Title_BackPart.png", TitlePlace);
  for (size_t i = 0; i < letters_.size(); ++i) {
    letters_[i] = title->add<Sprite>(letterPicture(i + 1), TitlePlace);
    // Three waves run through the letters.
    for (float wave : {0.5f, 1.9f, 3.3f}) {
      // Each letter starts 0.1 seconds after its neighbor. In the first wave, the first letter
      // jumps at 0.5 and the twelfth at 0.5 + 1.1 = 1.6, so its jump ends at 1.85, just before the
      // second wave begins at 1.9.
      letters_[i]->run(sequence(delay(wave + 0.1f * i), jumpBy(0.25f, {0, 0}, 10)));
    }
  }
  for (Vec2 place : {Vec2{269, 547}, Vec2{381, 430}, Vec2{436, 492}, Vec2{750, 538}}) addShine(*title, place);
  bar_ = title->add<LoadingBar>(Vec2{520, 204}, ScreenTime);
}

void MainScreen::addShine(Node& title, Vec2 place) {
  auto* shine = title.add<Sprite>("MS_Title_Shine.png", place);
  shine->scale = {ShineSize, ShineSize};
  shine->visible = false;
  shine->run(sequence(delay(0.5f), show(), forever(rotateBy(20, 720))));
  shine->run(forever(sequence(scaleTo(0.5f, 0.5f), scaleTo(0.5f, ShineSize))));
}

void MainScreen::Check_InterNetConnection() {
  if (ObjClass::isInternetConnected()) {
    after(1, &MainScreen::CallUpdatePopup);
    return;
  }
  // Without the pause, ReplaceLevel could fire while the popup is open. This path doesn't look for
  // an update, not even after the popup has closed.
  PauseScreen();
  adopt(doors().Check_Internet_Connection(*this));
}

void MainScreen::CallUpdatePopup() {
  if (ObjClass::isUpdateAvailble()) PopupOpenUpdate(ObjClass::isGetMessage());
}

void MainScreen::PopupOpenUpdate(const std::string& text) {
  PauseScreen();
  updatePopup_ = add<Node>();
  updatePopup_->add<Button>("BlackBG_2.png", Stage::Middle)->opacity = 200;
  auto* panel = updatePopup_->add<Sprite>("UpdateNow_Popup.png", Stage::Middle);
  panel->keepsShape = true;
  const TextStyle style{
      .size = 25, .color = {88, 66, 30}, .box = {320, 170}, .alignX = 0, .alignY = 0, .shrinksToFit = true};
  panel->add<Label>(text, Vec2{76, 289}, style)->anchor = {0, 1};
  auto* next = panel->add<Button>("Update_Continue.png", Vec2{panel->size.width / 2, 66}, [this] { OpenLink(); });
  next->scale = {0, 0};
  next->run(sequence(delay(0.5f), easeBackOut(scaleTo(0.2f, 1))));
  panel->add<Button>("Setting_Close.png", Vec2{503, 362}, [this] { CallClose(); });
}

void MainScreen::CallClose() {
  // The pointer is cleared too, so that the back key can't close a popup that is already gone.
  std::exchange(updatePopup_, nullptr)->remove();
  ResumeScreen();
}

void MainScreen::OpenLink() {
  CallClose();
  ObjClass::MoreGameLink(appStorePage());
}

/// Pauses everything but the spinning shines.
void MainScreen::PauseScreen() {
  audio().pauseEffects();
  pause();
  // Pausing the screen doesn't reach its child nodes, so the bar and the letters are paused one by
  // one.
  bar_->pause();
  for (Sprite* letter : letters_) letter->pause();
}

void MainScreen::ResumeScreen() {
  audio().resumeEffects();
  resume();
  bar_->resume();
  for (Sprite* letter : letters_) letter->resume();
}

void MainScreen::ReplaceLevel() {
  stage().replace(settings().getBool("SecondWorld_UnLock") ? doors().LevelScreen_2() : doors().LevelScreen());
}
