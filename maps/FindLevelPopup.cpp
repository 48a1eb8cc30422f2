/*
 * Builds one dialog for two situations, missing caps and a level without a job. The static
 * functions pack the pictures, the words and the map's search method into a Text, and the
 * constructor lays them out and ties the search to the find button.
 */
#include "maps/FindLevelPopup.h"

#include "app/WorldSet.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "maps/LevelMap.h"

FindLevelPopup::Text FindLevelPopup::notEnoughCaps(int caps) {
  const std::string count = std::to_string(caps) + "/" + std::to_string(CapsForNextBlock);
  return {"Reward_KeyFind_Popup.png", "Reward_KeyFind_FindCapBtn.png", "Not Enough Caps",
          "Collect all caps to unlock new levels: " + count, &LevelMap::FindKeyMethod};
}

FindLevelPopup::Text FindLevelPopup::noJob(int level) {
  return {"Reward_KeyFind_Popup2.png", "Reward_KeyFind_FindCapBtn2.png", "Level " + std::to_string(level),
          "No job available. Watch out for an extra shift!", &LevelMap::FindJobMethod};
}

FindLevelPopup::FindLevelPopup(LevelMap& map, const Text& text) : Popup({}) {
  audio().playEffect("PopupOpenSound.wav");
  // The method pointer is copied because `text` may be gone by the time of the tap, while the map
  // is held by reference and must outlive the popup.
  const auto find = [this, &map, search = text.find] {
    // A second tap during the closing animation must not start another search.
    if (!leaving()) (map.*search)();
    close();
  };
  const TextStyle messageStyle{.size = 24, .color = {255, 119, 73}, .box = {330, 55}};
  popIn(content().add<Sprite>(text.board, Vec2{518, 444}), {.in = 0.1f, .out = 0.3f});
  popIn(content().add<Label>(text.title, Vec2{522, 640}, TextStyle{.size = 25}), {.in = 0.15f, .out = 0.25f});
  popIn(content().add<Label>(text.message, Vec2{520, 286}, messageStyle), {.in = 0.2f, .out = 0.2f});
  popIn(content().add<Button>(text.button, Vec2{527, 205}, find), {.in = 0.25f, .out = 0.15f});
  popIn(content().add<Button>("Setting_Close.png", Vec2{708, 626}, [this] { close(); }), {.in = 0.3f, .out = 0.1f});
}

void FindLevelPopup::close() { leaveWithSound(0.5f); }
