/*
 * Lays out the tiles of the first world set in a scrolling strip, with one globe in the place
 * after the last tile and a smaller one outside the strip. The constructor must add the tiles
 * before it can look up the newest one and scroll to it. It then starts either the unlocking
 * animation or the popup for a completed play area, not both.
 */
#include "maps/LevelScreen.h"

#include <utility>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/LoggedButton.h"
#include "engine/Label.h"
#include "engine/Particles.h"
#include "engine/Stage.h"
#include "maps/Header.h"
#include "maps/PlayArea_Done_Popup.h"

namespace {

constexpr int Tiles = FirstWorldSet.worlds();
constexpr float TileWidth = 376;
constexpr float TileScale = 1.2f;
constexpr float TileY = 350;
constexpr float FirstX = 60 + TileWidth / 2;
constexpr float NewestAt = 200;  // x on the screen
constexpr float UnlockingAt = 540;
constexpr Color Dimmed{130, 130, 150};

// Distance between tile centres: 376 + 60 = 436, or 421 when wide.
float step() { return TileWidth + (game().wide() ? 45 : 60); }

int tiersWon(int world) {
  int won = 0;
  for (int level = firstLevelOf(world); level <= lastLevelOf(world); ++level) {
    for (int tier = 1; tier <= Tiers; ++tier) won += isWon(level, tier);
  }
  return won;
}

std::string outOf(int count, int all) { return std::to_string(count) + "/" + std::to_string(all); }

/// Returns the endless animation of a turning globe.
ActionPtr turn(const std::string& pictures) {
  constexpr int Frames = 12;
  std::vector<std::string> names;
  for (int frame = 1; frame <= Frames; ++frame) names.push_back(pictures + std::to_string(frame) + ".png");
  return forever(frames(names, 0.2f));
}

}  // namespace

LevelScreen::LevelScreen()
    : WorldChooser(FirstWorldSet, {.backdrop = "MLS_BG.png", .tile = "MLS_Level_", .lockedTile = "MLS_Level_Blur_",
                                   .tileScale = TileScale, .height = 650, .length = FirstX + step() * Tiles + FirstX}) {
  // Clears the flag as it is read, so the next chooser doesn't play the unlocking again.
  const bool unlocking = std::exchange(game().scrollChnage, false);
  for (int number = 1; number <= Tiles; ++number) {
    // A world that has just opened keeps its locked look until showUnlocking has run.
    const bool looksLocked = number > openWorldCount() || (unlocking && number == openWorldCount());
    Button* tile = addTile({FirstX + step() * (number - 1), TileY}, looksLocked);
    if (number <= openWorldCount()) addCounts(*tile);
    if (number == openWorldCount() + 1) tile->add<Sprite>("MLS_CollectAllCap.png", Vec2{187, 10});
  }
  addGlobes();
  Button& newest = tile(openWorldCount());
  scrollTo(newest, unlocking ? UnlockingAt : NewestAt);
  if (unlocking) {
    showUnlocking(newest);
  } else if (game().isPlayAreaFullyCompleted) {
    add<PlayArea_Done_Popup>();  // on every new chooser until the player taps its button
  }
}

/// For the newest world, the caps are those of its finished blocks of ten plus those collected toward the next one.
void LevelScreen::addCounts(Button& tile) {
  const int world = tile.tag;
  const int levels = lastLevelOf(world) - firstLevelOf(world) + 1;
  // Integer division drops the unfinished block: in a world that starts at level 1, open level 27
  // gives 26 / 10 * 10 = 20. With 4 caps collected, a world of 30 levels shows 24/30.
  const int finished = (highestOpenLevel() - firstLevelOf(world)) / LevelsInBlock * LevelsInBlock;
  // In an earlier world `finished` can exceed `levels`, so the first test decides. The second
  // covers the newest world once the open level is past its end.
  const bool done = world < openWorldCount() || finished >= levels;
  const int caps = done ? levels : finished + settings().getInt(FirstWorldSet.caps);
  const TextStyle style{.size = 30, .outline = {13, 113, 25}, .outlineWidth = 2};
  tile.add<Sprite>("MLS_StartBackPart.png", Vec2{98, 11})
      ->add<Label>(outOf(tiersWon(world), levels * Tiers), Vec2{102, 40}, style);
  tile.add<Sprite>("MLS_CapBackPart.png", Vec2{280, 11})->add<Label>(outOf(caps, levels), Vec2{106, 40}, style);
}

void LevelScreen::addGlobes() {
  const bool open = settings().getBool("SecondWorld_UnLock");
  const auto addGlobe = [this, open](Node& to, const std::string& pictures, Vec2 place) {
    Button* globe = to.add<LoggedButton>(pictures + "1.png", place);
    globe->action = [this, globe, open] {
      // While the second set is closed, the globe only bounces and then calls Touch_Enable, as
      // this chooser stays on screen.
      bounceThen(*globe, [this, open] { open ? stage().replace(doors().LevelScreen_2(), 0.5f) : Touch_Enable(); });
    };
    if (open) {
      globe->run(turn(pictures));
    } else {
      globe->color = Dimmed;
    }
    return globe;
  };
  // One step after tile 10: 248 + 436 * 10 = 4608. The strip ends FirstX further on.
  Button* last = addGlobe(strip(), "MLS_NewWord_Ani_", {FirstX + step() * Tiles, TileY});
  last->scale = {TileScale, TileScale};
  last->keepsShape = true;
  if (!open) last->add<Sprite>("MLS_CollectAllCap.png", Vec2{last->size.width / 2, -24});
  Header::fit(*addGlobe(*this, "MLS_Small_Ani_", {745, game().wide() ? 715.0f : 725.0f}));
}

void LevelScreen::showUnlocking(Button& tile) {
  tile.run(sequence(delay(1), call([this, &tile] {
                      // The particles are a child of the strip, so they take the tile's position
                      // but not its scale.
                      strip().add<Particles>("sceneUnlocked.plist", tile.position)->z = 100;
                      showUnlocked(tile);
                    })));
}
