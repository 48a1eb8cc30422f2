/*
 * Places the islands of the second world set on a chart, gives each tile a pin and scrolls to the
 * newest open one. After an unlocking that tile grows from nothing, then AfterEffect adds
 * particles and a sound and leaves it wobbling. A tap on a locked tile leads through a popup to
 * FindKeyMethod, which goes to the map of the newest open world.
 */
#include "maps/LevelScreen_2.h"

#include <utility>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/LoggedButton.h"
#include "engine/Audio.h"
#include "engine/Particles.h"
#include "engine/Stage.h"
#include "maps/FindKey_Popup.h"
#include "maps/Header.h"

namespace {

constexpr Vec2 ChartOffset{0, -98};  // the chart is taller than the view, and their tops are aligned

struct Island {
  Vec2 place;
  Vec2 placeWhenWide;
};

constexpr Island Islands[] = {
    {{199, 586},  {178, 596}},
    {{630, 597},  {521, 586}},
    {{201, 272},  {180, 279}},
    {{563, 280},  {504, 293}},
    {{881, 285},  {773, 299}},
    {{1098, 489}, {995, 491}},
    {{1326, 285}, {1232, 407}},
    {{1470, 505}, {1428, 497}},
    {{1809, 277}, {1633, 257}},
    {{1870, 546}, {1757, 474}},
};
// The constructor numbers the tiles by their index in the table, so each world needs one entry, in
// order.
static_assert(std::size(Islands) == SecondWorldSet.worlds());

}  // namespace

LevelScreen_2::LevelScreen_2()
    : WorldChooser(SecondWorldSet, {.backdrop = "MLS2_BG.png", .tile = "MLS2_Level_", .lockedTile = "MLS2_Level_Blur_",
                                    .tileScale = 1.3f, .height = 670, .length = 2150}) {
  const bool unlocking = std::exchange(game().scrollChnage, false);
  for (const Island& island : Islands) {
    // Works only because `island` is a reference into the array: its address minus the start gives
    // the index, and index 0 becomes number 1.
    const int number = static_cast<int>(&island - Islands) + 1;
    const Vec2 place = (game().wide() ? island.placeWhenWide : island.place) + ChartOffset;
    addPin(*addTile(place, number > openWorldCount() || (unlocking && number == openWorldCount())));
  }
  Button* back = add<LoggedButton>("MLS_Previos_button.png", game().wide() ? Vec2{534, 648} : Vec2{534, 686});
  Header::fit(*back);
  back->action = [this, back] { bounceThen(*back, [] { stage().replace(doors().LevelScreen(), 0.5f); }); };
  Button& newest = tile(openWorldCount());
  scrollTo(newest, Stage::Middle.x);
  if (unlocking) showUnlocking(newest);
}

/// Puts the pin on the beach, where it doesn't cover the shop.
void LevelScreen_2::addPin(Button& tile) {
  const bool newest = tile.tag == openWorldCount();
  const bool allDone = highestOpenLevel() > SecondWorldSet.lastLevel();
  // Once the open level is past the end of the set, the newest island gets the same pin as the
  // earlier ones.
  const char* open = newest && !allDone ? "MLS2_Uppart_2.png" : "MLS2_Uppart_1.png";
  Sprite* pin = tile.add<Sprite>(tile.tag > openWorldCount() ? "MLS2_Uppart_3.png" : open);
  pin->position = {tile.size.width * 0.8f, tile.size.height * 0.16f};
  pin->anchor = {0.5f, 0};
  if (newest) pin->run(forever(jumpBy(0.5f, {}, 10)));
}

void LevelScreen_2::lockedTapped(Button& tile) {
  bounceThen(tile, [this, &tile] {
    add<FindKey_Popup>(tile.tag, [this] { FindKeyMethod(); });
    lockFor(0.2f);
  });
}

void LevelScreen_2::FindKeyMethod() {
  // The count starts at 1: with first world 11 and 3 worlds open, this gives 13. It must be set
  // before the map is created, because the map reads it to choose its world.
  game().SelectedLevelScreenLevel = SecondWorldSet.firstWorld + openWorldCount() - 1;
  stage().replace(doors().MainLevelScreen_2());
}

void LevelScreen_2::showUnlocking(Button& tile) {
  // Saved before the tile shrinks to nothing, as the scale to grow back to.
  const Vec2 rest = tile.scale;
  tile.scale = {};
  tile.run(sequence(easeBackOut(scaleTo(0.5f, rest)), delay(0.5f), call([this, &tile] { AfterEffect(tile); })));
}

void LevelScreen_2::AfterEffect(Button& tile) {
  auto* petals = strip().add<Particles>("sanhua.plist", tile.position);
  petals->scale = {0.5f, 0.5f};
  petals->z = 100;
  run(sequence(delay(0.3f), call([] { audio().playEffect("level_change.wav"); })));
  showUnlocked(tile);
  // Read after showUnlocked, so the wobble of 5 percent is around the scale which that call
  // leaves.
  const Vec2 rest = tile.scale;
  tile.run(sequence(delay(1), forever(sequence(scaleTo(0.4f, rest * Vec2{1.05f, 0.95f}),
                                               scaleTo(0.4f, rest * Vec2{0.95f, 1.05f})))));
}
