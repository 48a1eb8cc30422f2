/*
 * Derives both volumes from the switches stored in the game state, using one table for music and
 * effects.
 */
#include "app/Sound.h"

#include <array>

#include "app/GameState.h"
#include "engine/Audio.h"

namespace {

struct Volume {
  StoredInt GameState::*on;
  void (Audio::*set)(float);
  float heard;
  float muted;
};

// The rows must follow the order of Sound, whose values serve as indexes.
constexpr std::array<Volume, 2> Volumes{{
    {&GameState::MusicONOFF, &Audio::setMusicVolume,   0.5f, 1e-6f},
    {&GameState::SoudONOFF,  &Audio::setEffectsVolume, 1,    1e-7f},
}};

const Volume& volumeOf(Sound sound) { return Volumes[static_cast<int>(sound)]; }

void restoreVolume(Sound sound) {
  const Volume& volume = volumeOf(sound);
  (audio().*volume.set)(isOn(sound) ? volume.heard : volume.muted);
}

}  // namespace

bool isOn(Sound sound) { return game().*volumeOf(sound).on != 0; }

void switchSound(Sound sound, bool on) {
  // Has to be stored before restoreVolume is called, which reads the switch back through isOn.
  game().*volumeOf(sound).on = on;
  settings().flush();
  restoreVolume(sound);
}

void restoreVolumes() {
  restoreVolume(Sound::Music);
  restoreVolume(Sound::Effects);
}
