#include <SDL.h>

#include <algorithm>
#include <span>

#include "engine/Particles.h"
#include "tests/GameTest.h"

namespace {

class EffectsTest : public GameTest {};

/// The screens add these bursts to the stage and never remove them.
TEST_F(EffectsTest, BurstsRemoveThemselves) {
  Layer* ground = showScene<Layer>();
  play(0.1f);
  for (const char* burst : {"ShineParticle.plist", "EGT1CChikenAdd.plist", "CoinTail.plist", "sceneUnlocked.plist",
                            "sanhua.plist", "full_particle2.plist"}) {
    const Particles* particles = ground->add<Particles>(burst);
    play(0.3f);
    EXPECT_GT(particles->count(), 0u) << burst;
    play(10);
    EXPECT_TRUE(ground->children().empty()) << burst;
  }
}

/// A jump in the waveform is heard as a click, and so is clipping.
TEST_F(EffectsTest, NoSoundClicks) {
  constexpr int Step = 700;
  int sounds = 0;
  for (const auto& entry : std::filesystem::directory_iterator(ASSETS_DIR)) {
    if (entry.path().extension() != ".wav") continue;
    SDL_AudioSpec format;
    Uint8* bytes = nullptr;
    Uint32 size = 0;
    ASSERT_TRUE(SDL_LoadWAV(entry.path().c_str(), &format, &bytes, &size)) << entry.path();
    const std::span<const Sint16> wave(reinterpret_cast<const Sint16*>(bytes), size / sizeof(Sint16));
    const auto [lowest, highest] = std::minmax_element(wave.begin(), wave.end());
    EXPECT_GT(*lowest, -32767) << entry.path();
    EXPECT_LT(*highest, 32767) << entry.path();
    // Effects start and end in silence. The music loops, so its end has to meet its start.
    const bool loops = entry.path().stem() == "Cooking_BGMusic";
    for (int side : {0, 1}) {
      const Sint16 first = wave[side], last = wave[wave.size() - 2 + side];
      EXPECT_LT(std::abs(first - (loops ? last : 0)), Step) << entry.path();
      EXPECT_LT(std::abs(last - (loops ? first : 0)), Step) << entry.path();
    }
    SDL_FreeWAV(bytes);
    ++sounds;
  }
  EXPECT_GT(sounds, 0);
}

}  // namespace
