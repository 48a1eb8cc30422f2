/*
 * Holds the samples of a sound and does everything that happens to them after synthesis: mixing,
 * reverb, levelling, trimming and writing a 16-bit stereo WAV file. All steps change the same
 * samples in place, so their order matters. Reverb belongs before setLoudness, which measures what
 * it finds, and cutSilence after it, because its threshold is an absolute level.
 */
#include "Track.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>
#include <fstream>
#include <stdexcept>

void Track::add(size_t position, float value, float pan) {
  // The remainder makes a late sound wrap around: in a track of 1000 samples, position 1003 lands
  // on sample 3. The track must not be empty.
  Sample& sample = samples_[position % samples_.size()];
  // Panning only turns down the far side: at 0 both sides get the full value, at 0.5 the left gets
  // half and the right all of it.
  sample.left += value * std::min(1.0f, 1 - pan);
  sample.right += value * std::min(1.0f, 1 + pan);
}

void Track::addReverb(float level) {
  // Eight walls reflect the sound to each other. Their distances, in samples, have no common divisor, so that the
  // echoes don't coincide.
  constexpr std::array<size_t, 8> Distances{887, 1021, 1187, 1361, 1553, 1741, 1949, 2203};
  constexpr float Reflection = 0.7f;
  constexpr float Absorption = 0.45f;  // of the treble, by wood
  std::array<std::vector<float>, 8> walls;
  std::array<float, 8> heard{};
  for (size_t i = 0; i < walls.size(); ++i) walls[i].resize(Distances[i]);

  // The track loops, so its last second is played first: the start still hears the echo of the end.
  std::vector<Sample> echo(samples_.size());
  // The unsigned subtraction needs a track of at least one second. The echo of that first second
  // is overwritten when the loop reaches the same samples again.
  for (size_t time = samples_.size() - SampleRate; time < 2 * samples_.size(); ++time) {
    const Sample& now = samples_[time % samples_.size()];
    float all = 0;
    for (size_t i = 0; i < walls.size(); ++i) {
      // Each wall is a ring buffer, so this slot still holds what was written one distance ago.
      // Moving only partly towards it dulls the treble.
      heard[i] += (walls[i][time % Distances[i]] - heard[i]) * (1 - Absorption);
      all += heard[i];
    }
    for (size_t i = 0; i < walls.size(); ++i) {
      // Taking off a quarter of the sum, which is 2 divided by 8 walls, mixes the walls without
      // adding energy, so Reflection below 1 makes the echo die out. Another number of walls needs
      // another divisor.
      walls[i][time % Distances[i]] = (i % 2 ? now.right : now.left) + Reflection * (heard[i] - all / 4);
    }
    echo[time % samples_.size()] = {.left = heard[0] + heard[2] + heard[4] + heard[6],
                                    .right = heard[1] + heard[3] + heard[5] + heard[7]};
  }
  // The echo is mixed in only now, because the loop above reads the last second twice and must
  // find it dry both times.
  for (size_t i = 0; i < samples_.size(); ++i) {
    samples_[i].left += echo[i].left * level;
    samples_[i].right += echo[i].right * level;
  }
}

void Track::cutSilence() {
  constexpr float Silence = 0.001f;
  constexpr size_t FadeOut = SampleRate / 50;
  const auto loud = [](Sample sample) { return std::max(std::abs(sample.left), std::abs(sample.right)) > Silence; };
  // The search runs backwards, and base() points just behind the last loud sample. A track without
  // one becomes empty.
  samples_.erase(std::find_if(samples_.rbegin(), samples_.rend(), loud).base(), samples_.end());
  for (size_t i = 0; i < std::min(FadeOut, samples_.size()); ++i) {
    Sample& sample = samples_[samples_.size() - 1 - i];
    // Counting from the end, the last sample becomes 0 and the one 441 samples before it is
    // halved.
    sample.left *= static_cast<float>(i) / FadeOut;
    sample.right *= static_cast<float>(i) / FadeOut;
  }
}

float Track::loudestMoment() const {
  // The ear averages over about a tenth of a second, hardly hears the lowest tones, and hears high ones a little
  // louder.
  constexpr float Smoothing = 1.0f / (0.1f * SampleRate);
  constexpr float Low = 0.01f, High = 0.2f;  // about 70 and 1600 Hz
  float low = 0, middle = 0, power = 0, loudest = 0;
  for (const Sample& sample : samples_) {
    const float value = (sample.left + sample.right) / 2;
    low += (value - low) * Low;
    middle += (value - middle) * High;
    // Subtracting the slow average removes the lowest tones; what exceeds the faster average is
    // treble and counts 0.6 extra.
    const float heard = value - low + 0.6f * (value - middle);
    power += (heard * heard - power) * Smoothing;
    loudest = std::max(loudest, power);
  }
  return std::sqrt(loudest);
}

void Track::setLoudness(float decibels) {
  constexpr float HighestPeak = 0.9f;
  float peak = 0;
  for (const Sample& sample : samples_) peak = std::max({peak, std::abs(sample.left), std::abs(sample.right)});
  // The smaller gain wins. For -15 decibels, a loudest moment of 0.05 asks for a gain of 3.56, but
  // a peak of 0.5 allows only 1.8.
  const float gain = std::min(std::pow(10.0f, decibels / 20) / loudestMoment(), HighestPeak / peak);
  for (Sample& sample : samples_) sample = {sample.left * gain, sample.right * gain};
}

void Track::save(const std::filesystem::path& file) const {
  struct Header {
    char riff[4] = {'R', 'I', 'F', 'F'};
    uint32_t size;
    char kind[8] = {'W', 'A', 'V', 'E', 'f', 'm', 't', ' '};
    uint32_t formatSize = 16;
    uint16_t format = 1, channels = 2;
    uint32_t rate = SampleRate, bytesPerSecond = SampleRate * 4;
    uint16_t bytesPerFrame = 4, bits = 16;
    char data[4] = {'d', 'a', 't', 'a'};
    uint32_t dataSize;
  } header;
  // The header goes out as raw memory. Its fields fill 44 bytes without padding, and the format
  // expects little-endian numbers, so keep their order and types.
  header.dataSize = static_cast<uint32_t>(samples_.size() * 4);
  // This size leaves out the first 8 bytes of the file, the tag and the size itself.
  header.size = header.dataSize + sizeof(Header) - 8;
  std::vector<int16_t> values;
  for (const Sample& sample : samples_) {
    values.push_back(static_cast<int16_t>(std::lround(sample.left * 32767)));
    values.push_back(static_cast<int16_t>(std::lround(sample.right * 32767)));
  }
  std::ofstream out(file, std::ios::binary);
  out.write(reinterpret_cast<const char*>(&header), sizeof(Header));
  out.write(reinterpret_cast<const char*>(values.data()), header.dataSize);
  // Closing first flushes the buffer, so the check also catches a disk that is full.
  out.close();
  if (!out) throw std::runtime_error("The sound \"" + file.string() + "\" can't be written.");
}
