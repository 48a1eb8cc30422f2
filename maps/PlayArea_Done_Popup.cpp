#include "maps/PlayArea_Done_Popup.h"

#include "app/Doors.h"
#include "app/GameState.h"
#include "engine/Audio.h"
#include "engine/Stage.h"

namespace {

/// Scales a piece up from nothing after `wait` seconds, overshooting a little.
void grow(Node* piece, float wait) {
  // Zeroed at once, since the piece would otherwise show at full size during the delay.
  piece->scale = {};
  piece->run(sequence(delay(wait), scaleTo(0.15f, 1.2f), scaleTo(0.15f, 1)));
}

}  // namespace

PlayArea_Done_Popup::PlayArea_Done_Popup() : Popup({.size = 1.3f}) {
  run(sequence(delay(0.3f), call([] { audio().playEffect("level_change.wav"); })));
  grow(content().add<Sprite>("PAD_Popup.png", Vec2{516, 400}), 0.05f);
  grow(content().add<Sprite>("PAD_Complete.png", Vec2{516, 530}), 0.1f);
  constexpr std::pair<const char*, Vec2> Stars[] = {
      {"PAD_Star_1.png", {268, 520}}, {"PAD_Star_2.png", {208, 514}},
      {"PAD_Star_1.png", {762, 520}}, {"PAD_Star_2.png", {815, 514}}};
  for (const auto& [picture, place] : Stars) {
    Sprite* star = content().add<Sprite>(picture, place);
    star->scale = {};
    // Starts together with the sound at 0.3 seconds. Each star swells to 1.2 in a tenth of a
    // second, then makes one full turn while it settles to its normal size.
    star->run(sequence(delay(0.3f), scaleTo(0.1f, 1.2f), together(rotateBy(1, 360), scaleTo(1, 1))));
  }
  grow(content().add<Button>("PAD_Claim.png", Vec2{513, 223}, [] {
    audio().playEffect("tap button.mp3");
    // RewardScreen leads to the world chooser while this is set and doesn't reset it when a gift
    // opens no new levels, so it has to be cleared here.
    game().isPlayAreaFullyCompleted = false;
    stage().replace(doors().LevelScreen_2());
  }), 0.1f);
}
