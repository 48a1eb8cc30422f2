#pragma once

#include <filesystem>
#include <vector>

constexpr int SampleRate = 44100;

/// A stereo recording that wraps around: sounds that still ring at its end continue at its start, so that music loops
/// seamlessly. Effects are recorded on a track that is longer than needed, and trimmed once they have died away.
class Track {
 public:
  explicit Track(float seconds) : samples_(static_cast<size_t>(seconds * SampleRate)) {}

  /// Mixes in one sample. `position` counts in samples, `pan` goes from -1 (left) to 1 (right).
  void add(size_t position, float value, float pan);
  /// Adds the reverb of a small room with wooden walls.
  void addReverb(float level);
  void cutSilence();
  /// Scales the track so that the ear hears its loudest moment at `decibels`, where 0 is full scale, or as loud as is
  /// possible without clipping.
  void setLoudness(float decibels);
  void save(const std::filesystem::path& file) const;

 private:
  struct Sample {
    float left = 0, right = 0;
  };

  float loudestMoment() const;

  std::vector<Sample> samples_;
};
