#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <unordered_map>

struct Mix_Chunk;

/// Plays the background music and the sound effects. Sounds are wav files, whatever ending a name has; a
/// missing one is silence, and so is a machine without a sound card.
class Audio {
 public:
  /// Without `audible` nothing is played at all, as in tests.
  Audio(std::filesystem::path folder, bool audible);
  ~Audio();
  Audio(const Audio&) = delete;
  Audio& operator=(const Audio&) = delete;

  void playMusic(const std::string& name);  // in a loop
  void playEffect(const std::string& name);
  void pauseEffects();
  void resumeEffects();
  void stopEffects();

  /// Silences everything for as long as the player is away. Effects that were paused before stay so afterwards.
  void pause();
  void resume();

  /// From 0 to 1.
  void setMusicVolume(float volume);
  void setEffectsVolume(float volume);
  float musicVolume() const { return musicVolume_; }
  float effectsVolume() const { return effectsVolume_; }

 private:
  Mix_Chunk* effect(const std::string& name);

  std::filesystem::path folder_;
  bool audible_;
  std::shared_ptr<void> music_;  // a Mix_Music, which is declared differently from version to version
  std::unordered_map<std::string, Mix_Chunk*> effects_;
  bool effectsPaused_ = false;
  float musicVolume_ = 1;
  float effectsVolume_ = 1;
};

Audio& audio();
