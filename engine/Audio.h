#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <unordered_map>

struct Mix_Chunk;

/// Plays background music and sound effects. All sounds are WAV files, whatever extension their name has. If a file or
/// the sound card is missing, nothing is heard.
class Audio {
 public:
  /// Plays nothing if `audible` is false, as in tests.
  Audio(std::filesystem::path folder, bool audible);
  ~Audio();
  Audio(const Audio&) = delete;
  Audio& operator=(const Audio&) = delete;

  void playMusic(const std::string& name);  // in a loop
  void playEffect(const std::string& name);
  void pauseEffects();
  void resumeEffects();
  void stopEffects();

  /// Pauses all sound while the player is away. Effects that were already paused stay paused after resume().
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
  std::shared_ptr<void> music_;  // a Mix_Music, whose declaration differs between versions of SDL_mixer
  std::unordered_map<std::string, Mix_Chunk*> effects_;
  bool effectsPaused_ = false;
  float musicVolume_ = 1;
  float effectsVolume_ = 1;
};

Audio& audio();
