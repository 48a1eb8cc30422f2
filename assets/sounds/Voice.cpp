/*
 * Synthesizes struck objects sample by sample and mixes them into a track. A voice is struck once
 * or many times, and each strike plays all tones of its material, as a sine or as filtered noise,
 * under an envelope that also decides when the tone ends. Envelope, Noise and Filter carry state
 * from one sample to the next, so each tone needs its own.
 */
#include "Voice.h"

#include <algorithm>
#include <cmath>
#include <random>

namespace {

constexpr float Pi = 3.14159265f;

/// Rises to full loudness, holds it, and decays to exactly zero, so that no sound ends with a click.
class Envelope {
 public:
  // decay_ is a factor per sample that takes the level from 1 to Silence in the given time, for
  // 0.2 seconds in 8820 steps.
  Envelope(float attack, float hold, float decay)
      : attack_(attack * SampleRate),
        end_((attack + hold) * SampleRate),
        decay_(std::pow(Silence, 1 / (decay * SampleRate))) {}

  bool finished() const { return level_ <= Silence; }
  float next() {
    // Time advances before the division, so an attack of 0 gives full loudness at once.
    // Subtracting Silence and rescaling makes the curve start from 1 and meet zero where
    // finished() turns true.
    const float now = std::min(1.0f, ++time_ / attack_) * (level_ - Silence) / (1 - Silence);
    if (time_ > end_) level_ *= decay_;
    return now;
  }

 private:
  static constexpr float Silence = 0.001f;
  float attack_, end_, decay_;
  float time_ = 0;
  float level_ = 1;
};

/// Splits a signal at a frequency into a low and a high part.
class Filter {
 public:
  float low(float value, float frequency) {
    // The tangent grows without bound towards half the sample rate, so the frequency is capped
    // below it.
    const float g = std::tan(Pi * std::min(frequency, 0.45f * SampleRate) / SampleRate);
    // The high part is solved first, because the other two follow from it within the same sample.
    const float high = (value - (g + Damping) * band_ - low_) / (1 + g * (g + Damping));
    const float band = g * high + band_;
    const float low = g * band + low_;
    band_ = g * high + band;
    low_ = g * band + low;
    high_ = high;
    return low;
  }
  float high(float value, float frequency) {
    // This advances the filter, so call either low or high once per sample, not both.
    low(value, frequency);
    return high_;
  }

 private:
  static constexpr float Damping = 1.414f;  // no resonance
  float band_ = 0, low_ = 0, high_ = 0;
};

/// Noise of a given bandwidth around a frequency, equally loud at any bandwidth.
class Noise {
 public:
  explicit Noise(float octaves) : edgeRatio_(std::exp2(octaves / 2)) {}

  float next(float frequency) {
    const float top = frequency * edgeRatio_, bottom = frequency / edgeRatio_;
    // The power of noise grows with its bandwidth, hence the root. Two octaves around 440 hertz
    // span 220 to 880, which gives a gain of about 5.8.
    const float gain = std::sqrt(SampleRate / 2 / (top - bottom));
    return top_.low(bottom_.high(randomBetween(-1, 1), bottom), top) * gain;
  }

 private:
  float edgeRatio_;
  Filter top_, bottom_;
};

void playTone(const Tone& tone, const Voice& voice, Track& track) {
  Envelope envelope(voice.attack, voice.hold, voice.decay * tone.decay);
  Noise noise(tone.width);
  const float slide = std::exp2(voice.slide / SampleRate);
  float frequency = voice.pitch * tone.ratio;
  float phase = 0;
  for (size_t now = static_cast<size_t>(voice.at * SampleRate); !envelope.finished(); ++now) {
    const float wave = tone.width > 0 ? noise.next(frequency) : std::sin(2 * Pi * phase);
    track.add(now, wave * envelope.next() * voice.loudness * tone.loudness, voice.pan);
    // Summing the phase in cycles keeps the wave continuous while the pitch slides, and dropping
    // whole cycles keeps the float precise.
    phase += frequency / SampleRate;
    phase -= std::floor(phase);
    frequency *= slide;
  }
}

}  // namespace

float randomBetween(float low, float high) {
  // The generator starts from its default seed, so every run draws the same numbers. One more or
  // one fewer call changes all sounds after it.
  static std::mt19937 random;
  return low + (high - low) * static_cast<float>(random()) / static_cast<float>(std::mt19937::max());
}

void play(const Voice& voice, Track& track) {
  for (int i = 0; i < voice.strikes; ++i) {
    // Each strike starts from a fresh copy, so the random changes don't add up.
    Voice strike = voice;
    if (voice.strikes > 1) {
      const float progress = randomBetween(0, 1);
      strike.at += voice.strikeSeconds * progress;
      strike.pitch *= std::exp2(voice.pitchRise * progress + randomBetween(-voice.pitchSpread, voice.pitchSpread) / 2);
      // Later strikes are softer.
      strike.loudness *= std::pow(randomBetween(0.3f, 1), 2.0f) * (1 - progress * progress);
      strike.pan += randomBetween(-0.4f, 0.4f);
    }
    for (const Tone& tone : voice.of) playTone(tone, strike, track);
  }
}
