/*
 * Runs the strip of world tiles that both choosers share. The constructor works out from the
 * stored open level how many worlds can be entered, and addTile then numbers tiles from 1 in the
 * order they are added. A tap compares the tile's number with that count, and either goes to
 * lockedTapped or stores the chosen world and opens its map after a bounce.
 */
#include "maps/WorldChooser.h"

#include <algorithm>

#include "app/Doors.h"
#include "app/LoggedButton.h"
#include "engine/Engine.h"
#include "maps/Header.h"
#include "maps/MapWorlds.h"

namespace {

constexpr float ViewBottom = 10;
constexpr float ReadAheadAfter = 0.5f;  // seconds, so that the chooser itself shows first

}  // namespace

// The clamp keeps the count between one and all of the set's worlds, even if the open level lies
// outside the set. In a set that starts at world 11, an open level in world 13 gives 13 - 11 + 1 =
// 3.
WorldChooser::WorldChooser(const WorldSet& set, const Look& look)
    : set_(set), look_(look), openLevel_(settings().getInt(set.openLevel)),
      openWorlds_(worldOf(std::clamp(openLevel_, set.firstLevel(), set.lastLevel())) - set.firstWorld + 1) {
  // Holds the number of the set here, not of a world.
  game().SelectedWorld = set.firstWorld == 1 ? 1 : 2;
  add<Sprite>(look.backdrop, Stage::Middle);
  view_ = add<ScrollView>(Size{Stage::Width, look.height}, Size{look.length, look.height}, ScrollView::Axis::X);
  view_->position.y = ViewBottom;
  view_->bounces = true;
  add<Header>(*this, ChooserHeader, openLevel_);
  after(ReadAheadAfter, &WorldChooser::readAhead);
}

/// Preloads the newest world's backdrop, because most players go there next.
void WorldChooser::readAhead() { nextMap_ = picture(MapWorlds[set_.firstWorld + openWorlds_ - 1].backdrop); }

Button* WorldChooser::addTile(Vec2 place, bool looksLocked) {
  const int number = static_cast<int>(tiles_.size()) + 1;
  const std::string& picture = looksLocked ? look_.lockedTile : look_.tile;
  Button* tile = strip().add<LoggedButton>(picture + std::to_string(number) + ".png", place);
  tiles_.push_back(tile);
  tile->tag = number;
  tile->scale = {look_.tileScale, look_.tileScale};
  tile->keepsShape = true;
  tile->action = [this, tile, number] {
    // Goes by the count and not by the picture, so a new world that still looks locked can be
    // entered.
    if (number > openWorlds_) {
      lockedTapped(*tile);
      return;
    }
    // Turns the tile's number into a world: tile 3 of a set that starts at 11 is world 13.
    game().SelectedLevelScreenLevel = set_.firstWorld + number - 1;
    bounceThen(*tile, [] { stage().replace(levelMap()); });
  };
  return tile;
}

void WorldChooser::showUnlocked(Button& tile) { tile.setPicture(look_.tile + std::to_string(tile.tag) + ".png"); }

void WorldChooser::scrollTo(const Button& tile, float x) { view_->scrollTo(tile, x); }

void WorldChooser::bounceThen(Button& button, std::function<void()> then) {
  // Tiles rest at the look's own scale, so the bounce multiplies that instead of assuming 1.
  const Vec2 rest = button.scale;
  audio().playEffect("Common_Tap.wav");
  lock();
  button.run(sequence(scaleTo(0.1f, rest * Vec2{1.08f, 1}), scaleTo(0.1f, rest * Vec2{1, 1.08f}), scaleTo(0.1f, rest),
                      call(std::move(then))));
}

void WorldChooser::onKeyReleased() { adopt(doors().Quit_Game_Popup()); }

void WorldChooser::onReshape() { stage().replace(worldChooser()); }
