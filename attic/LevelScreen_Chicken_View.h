#pragma once

#include "app/Screen.h"
#include "engine/ScrollView.h"
#include "maps/CapHunt.h"
#include "maps/LevelStartDialog.h"

/// World 3's own level list: all thirty levels on one long picture, without the blocks, reward box and lessons of the
/// level maps. There is no way back to a world chooser.
class LevelScreen_Chicken_View : public Screen, public DialogHost {
 public:
  LevelScreen_Chicken_View();

  void OpenUpgradeScreen() override;
  void dialogClosed() override { dialog_ = nullptr; }

 private:
  void addShop();
  void addHeader();
  void onButtonClick(int level);
  void LevelStartPopupOpen(LevelTier start);
  void openFirstPopup();

  ScrollView* view_;
  Sprite* backdrop_;
  LevelStartDialog* dialog_ = nullptr;
};
