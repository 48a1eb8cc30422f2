#pragma once

#include "engine/Particles.h"
#include "popups/Popup.h"

class MapBelow;

/// Pays the daily login reward, on each day of play the next of five, and shows it flying off to the player's purse.
/// The level map opens it on its first visit of a day. The map has set "DailyRewardDay" to 1 to 5 by then, without a
/// flush, so that the day and its prize reach the disk together.
class DailyReware_Popup : public Popup {
 public:
  explicit DailyReware_Popup(MapBelow& below);

 private:
  void addTile(int day);
  void pay();
  void openChest();
  void OpenBox();
  void flyToPurse();
  void ReplaceLevel();

  MapBelow& below_;
  int today_;
  Sprite* chest_;
  Particles* coins_;
};
