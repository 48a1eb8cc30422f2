#pragma once

#include "app/Screen.h"
#include "app/WorldSet.h"
#include "engine/Button.h"
#include "engine/ScrollView.h"

/// What both world choosers have in common: a strip with the ten worlds of a set under the header. A tap on an
/// open world leads to its level map; the back key asks whether to leave the game.
class WorldChooser : public Screen {
 public:
  void onKeyReleased() override;
  void onReshape() override;

 protected:
  struct Look {
    const char* backdrop;
    std::string tile;        // beginning of the pictures' names; the tile's number follows
    std::string lockedTile;
    float tileScale;
    float height;            // of what shows of the strip
    float length;            // of the whole strip
  };

  WorldChooser(const WorldSet& set, const Look& look);

  /// Adds the next tile to the strip. The newest world may still look locked, until its unlocking is shown.
  Button* addTile(Vec2 place, bool looksLocked);
  void openTile(Button& tile);
  /// Scrolls until a tile stands at this x on the screen, or as far as the strip goes.
  void scrollTo(const Button& tile, float x);
  /// The tapped button gives way and comes back before it leads on. Until then nothing else can be tapped.
  void lead(Button& button, std::function<void()> on);
  virtual void lockedTapped(Button& /*tile*/) {}

  int openLevel() const { return openLevel_; }
  int openWorlds() const { return openWorlds_; }
  Node& strip() { return *view_->inner; }
  Button& tile(int number) { return *tiles_[number - 1]; }

 private:
  void readAhead();

  const WorldSet& set_;
  Look look_;
  int openLevel_;
  int openWorlds_;
  ScrollView* view_;
  std::vector<Button*> tiles_;
  PicturePtr nextMap_;  // held until the map has it
};
