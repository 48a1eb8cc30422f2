/*
 * Plays each built world with random input and fails if the game stops answering. The fixture
 * opens the worlds' doors, openKitchen starts a random level of the world, and anyPlace picks a
 * spot for each press. Drags, pauses, back keys and watched videos are mixed in, so the taps may
 * leave the kitchen for other screens.
 */
#include "engine/Button.h"
#include "popups/Quit_Game_Popup.h"
#include "popups/Setting_Popup.h"
#include "tests/BuiltWorlds.h"
#include "tests/MapTest.h"

namespace {

/// Somebody who can't read taps here and there, in every kitchen and wherever that leads.
class AnyTapTest : public MapTest, public testing::WithParamInterface<int> {
 protected:
  AnyTapTest() {
    openWorlds(doors());
    doors().Setting_Popup = leadsTo<Setting_Popup>;
    doors().Quit_Game_Popup = leadsTo<Quit_Game_Popup>;
    game().TotalCoin = 3000;
    game().TotalRuby = 200;
  }

  void openKitchen(int world) {
    game().SelectedWorld = world > 10 ? 2 : 1;
    game().SelectedLevelScreenLevel = world;
    game().SelectedLevel = randomInt(firstLevelOf(world), lastLevelOf(world));
    game().SelectedSubLevel = randomInt(1, 3);
    stage().replace(doors().kitchens[world]());
  }

  /// Half of the taps go for a button, or nobody would get far.
  static Vec2 anyPlace() {
    std::vector<Button*> buttons;
    collect(*stage().scene(), buttons);
    // The check for an empty list must come first, because the next line would otherwise ask for
    // an index from 0 to -1.
    if (buttons.empty() || randomInt(0, 1)) return {randomReal(0, Stage::Width), randomReal(0, Stage::Height)};
    const Button& one = *buttons[randomInt(0, static_cast<int>(buttons.size()) - 1)];
    return one.toStage()(one.size.middle());
  }

  static void collect(Node& node, std::vector<Button*>& buttons) {
    if (auto* button = dynamic_cast<Button*>(&node); button && button->shown()) buttons.push_back(button);
    for (const auto& child : node.children()) collect(*child, buttons);
  }
};

INSTANTIATE_TEST_SUITE_P(World, AnyTapTest, testing::ValuesIn(builtWorlds()));

TEST_P(AnyTapTest, NeitherBreaksNorLocksTheGame) {
  float locked = 0;
  for (int taps = 0; taps < 2000; ++taps) {
    // Taps 0, 200, 400 and so on start in a fresh kitchen, ten times in all, wherever the taps
    // before have led.
    if (taps % 200 == 0) openKitchen(GetParam());
    const Vec2 place = anyPlace();
    stage().press(place);
    if (randomInt(1, 5) == 1) stage().drag(place + Vec2{randomReal(-200, 200), 0});
    if (randomInt(1, 5) == 1) play(1);
    stage().release(place);
    if (randomInt(1, 20) == 1) stage().pressBackKey();
    if (randomInt(1, 50) == 1) platform_.watchVideo();
    const float rest = randomReal(0, 1);
    play(rest);
    // A single rest that ends with input on sets the sum back to 0, so only an unbroken row of
    // locked rests can reach 10 seconds.
    locked = stage().inputOn ? 0 : locked + rest;
    ASSERT_LT(locked, 10) << "after " << taps << " taps no button answers any more";
  }
}

}  // namespace
