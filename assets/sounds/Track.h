#pragma once

#include <filesystem>
#include <vector>

constexpr int SampleRate = 44100;

/// A stereo recording that goes round: what still rings at its end goes on at its start, so that a piece of music
/// loops without a seam. Effects are recorded on a long track and cut where they have died away.
class Track {
 public:
  explicit Track(float seconds) : samples_(static_cast<size_t>(seconds * SampleRate)) {}

  /// Position counts in samples, pan from -1 (left) to 1 (right).
  void add(size_t position, float value, float pan);
  /// The echoes of a small room with wooden walls.
  void addRoom(float share);
  void cutSilence();
  /// Sets how loud the loudest moment is to the ear, in decibels below full scale.
  void setLoudness(float decibels);
  void save(const std::filesystem::path& file) const;

 private:
  struct Sample {
    float left = 0, right = 0;
  };

  float loudestMoment() const;

  std::vector<Sample> samples_;
};
