/*
 * Plays one piece of looping music and many overlapping effects through SDL_mixer. Effects are
 * loaded on first use and kept until the destructor frees them. If the device can't be opened or
 * sound isn't wanted, `audible_` stays false and the methods make no mixer calls, though volumes
 * and the paused state are still recorded.
 */
#include "engine/Audio.h"

#include <SDL_mixer.h>

#include <cmath>

namespace {

constexpr int Rate = 44100;
constexpr int BufferedSamples = 1024;
constexpr int EffectsAtOnce = 32;

// Converts a volume from 0 to 1 to the mixer's scale, which ends at 128: 0.5 becomes 64.
int level(float volume) { return static_cast<int>(std::lround(volume * MIX_MAX_VOLUME)); }

}  // namespace

Audio::Audio(std::filesystem::path folder, bool audible)
    : folder_(std::move(folder)),
      audible_(audible && Mix_OpenAudio(Rate, MIX_DEFAULT_FORMAT, 2, BufferedSamples) == 0) {
  if (audible_) Mix_AllocateChannels(EffectsAtOnce);
}

Audio::~Audio() {
  if (!audible_) return;
  // Stops the channels before their chunks are freed. The music must also go before the mixer
  // closes.
  Mix_HaltChannel(-1);
  for (auto& [name, chunk] : effects_) Mix_FreeChunk(chunk);
  music_.reset();
  Mix_CloseAudio();
}

void Audio::playMusic(const std::string& name) {
  if (!audible_) return;
  Mix_Music* music = Mix_LoadMUS((folder_ / name).replace_extension(".wav").c_str());
  music_.reset(music, Mix_FreeMusic);
  if (music) Mix_PlayMusic(music, -1);
}

Mix_Chunk* Audio::effect(const std::string& name) {
  const auto [known, isNew] = effects_.try_emplace(name);
  // A failed load is remembered as null, so a missing file isn't looked for again at each effect.
  if (isNew) known->second = Mix_LoadWAV((folder_ / name).replace_extension(".wav").c_str());
  return known->second;
}

void Audio::playEffect(const std::string& name) {
  if (!audible_) return;
  Mix_Chunk* chunk = effect(name);
  if (!chunk) return;
  // Takes any free channel. If all are busy, the result is -1 and the effect is dropped.
  const int channel = Mix_PlayChannel(-1, chunk, 0);
  if (channel >= 0) Mix_Volume(channel, level(effectsVolume_));
}

void Audio::pauseEffects() {
  effectsPaused_ = true;
  if (audible_) Mix_Pause(-1);
}

void Audio::resumeEffects() {
  effectsPaused_ = false;
  if (audible_) Mix_Resume(-1);
}

void Audio::stopEffects() {
  // Halted effects can't be resumed, so nothing is left for resume() to hold back.
  effectsPaused_ = false;
  if (audible_) Mix_HaltChannel(-1);
}

void Audio::pause() {
  if (!audible_) return;
  Mix_PauseMusic();
  Mix_Pause(-1);
}

void Audio::resume() {
  if (!audible_) return;
  Mix_ResumeMusic();
  if (!effectsPaused_) Mix_Resume(-1);
}

void Audio::setMusicVolume(float volume) {
  musicVolume_ = volume;
  if (audible_) Mix_VolumeMusic(level(volume));
}

void Audio::setEffectsVolume(float volume) {
  effectsVolume_ = volume;
  if (audible_) Mix_Volume(-1, level(volume));
}
