#pragma once

#include "app/Screen.h"
#include "app/WorldSet.h"
#include "engine/Button.h"
#include "engine/ScrollView.h"

/// Base class of the two world choosers: a strip below the header with the ten worlds of a set. Tapping an open world
/// leads to its level map; the back key asks whether to quit the game.
class WorldChooser : public Screen {
 public:
  void onKeyReleased() override;
  void onReshape() override;

 protected:
  struct Look {
    const char* backdrop;
    std::string tile;        // prefix of the picture names; the tile's number follows
    std::string lockedTile;
    float tileScale;
    float height;            // of the visible part of the strip
    float length;            // of the whole strip
  };

  WorldChooser(const WorldSet& set, const Look& look);

  /// Adds the next tile to the strip. A newly opened world still looks locked until its unlocking has been shown.
  Button* addTile(Vec2 place, bool looksLocked);
  void showUnlocked(Button& tile);
  /// Scrolls until `tile` is at `x` on the screen, or as close as the strip allows.
  void scrollTo(const Button& tile, float x);
  /// Bounces a tapped button, then calls `then`. Locks all input, so `then` has to open another screen or unlock it.
  void bounceThen(Button& button, std::function<void()> then);
  virtual void lockedTapped(Button& /*tile*/) {}

  int highestOpenLevel() const { return openLevel_; }
  int openWorldCount() const { return openWorlds_; }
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
  PicturePtr nextMap_;  // preloaded backdrop, held until the map uses it
};
