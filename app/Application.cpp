#include "app/Application.h"

#include "app/FirstLaunch.h"
#include "app/MainScreen.h"
#include "app/Sound.h"
#include "app/StoreNotice.h"
#include "app/WorldSet.h"
#include "engine/Audio.h"
#include "engine/Stage.h"

Application::Application(float ratio) {
  writeFirstLaunchDefaults();
  state_.SelectedLevel = settings().getInt(FirstWorldSet.openLevel);
  platform().ads().init();
  platform().ads().cache(RewardedPlacement);
  platform().initReview();
  state_.setAspectRatio(ratio);
  restoreVolumes();
  audio().playMusic("Cooking_BGMusic.wav");
  stage().replace(std::make_unique<MainScreen>());
  stage().showNotice(std::make_unique<StoreNotice>());
}

/// Nodes with `keepsShape` adapt by themselves. Only a screen whose layout differs in a wide window has to be told.
void Application::reshape(float ratio) {
  const bool wasWide = state_.wide();
  state_.setAspectRatio(ratio);
  auto* screen = dynamic_cast<Screen*>(stage().latestScene());
  if (screen && state_.wide() != wasWide) screen->onReshape();
}
