#pragma once

#include "engine/Particles.h"
#include "popups/Popup.h"

class MapHost;

/// Pays the daily login reward, the next of five on each day of play, and shows it flying to the player's purse. The
/// level map opens it on the first visit of a day. Before that, the map sets "DailyRewardDay" (1 to 5) without a flush,
/// so that the day and its reward are saved together.
class DailyReware_Popup : public Popup {
 public:
  explicit DailyReware_Popup(MapHost& host);

 private:
  void addTile(int day);
  void pay();
  void openChest();
  void OpenBox();
  void flyToPurse();
  void ReplaceLevel();

  MapHost& host_;
  int today_;
  Sprite* chest_;
  Particles* coins_;
};
