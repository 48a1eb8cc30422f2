#include "app/Application.h"

#include "app/FirstLaunch.h"
#include "app/MainScreen.h"
#include "app/Sound.h"
#include "app/StoreNotice.h"
#include "engine/Audio.h"
#include "engine/Stage.h"

Application::Application(float ratio) {
  writeFirstLaunchDefaults();
  state_.SelectedLevel = settings().getInt("SF_Level_Open");
  platform().ads().init();
  platform().ads().cache("rewarded");
  platform().initReview();
  state_.ratio = ratio;
  state_.Scale_XY = ratio >= 2 ? 0.65f : 0.8f;
  restoreVolumes();
  audio().playMusic("Cooking_BGMusic.wav");
  stage().replace(std::make_unique<MainScreen>());
  stage().hang(std::make_unique<StoreNotice>());
}
