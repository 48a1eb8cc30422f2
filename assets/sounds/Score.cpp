/*
 * Turns a written score into a stereo track. The length of the track comes from the beats of all
 * sections; each section then gets a short-lived Player that splits its bars into symbols with
 * beats and turns these into strikes on the shared track. Beats count from the start of the
 * section until strike adds the section's own start and converts the sum to seconds. Malformed
 * notes, unknown chords and parts that don't fit throw, so no track is returned.
 */
#include "Score.h"

#include <algorithm>
#include <cmath>
#include <sstream>
#include <stdexcept>

namespace {

constexpr int BeatsPerBar = 4;

/// A symbol from a bar, and when it is played, in beats from the start of the part or section.
struct Symbol {
  std::string text;
  float beat;
};

// Empty pieces are dropped, so doubled spaces or a separator at either end add no symbol and no
// bar.
std::vector<std::string> split(const std::string& text, char separator) {
  std::vector<std::string> pieces;
  std::istringstream in(text);
  for (std::string piece; std::getline(in, piece, separator);) {
    if (!piece.empty()) pieces.push_back(piece);
  }
  return pieces;
}

std::vector<Symbol> read(const std::string& line) {
  std::vector<Symbol> symbols;
  const std::vector<std::string> bars = split(line, '|');
  for (size_t bar = 0; bar < bars.size(); ++bar) {
    const std::vector<std::string> texts = split(bars[bar], ' ');
    for (size_t i = 0; i < texts.size(); ++i) {
      // In the second bar, three symbols fall on beats 4, 5.33 and 6.67.
      symbols.push_back({texts[i], BeatsPerBar * (bar + static_cast<float>(i) / texts.size())});
    }
  }
  return symbols;
}

size_t beatsIn(const std::string& line) { return split(line, '|').size() * BeatsPerBar; }

/// Plays the parts of one section.
class Player {
 public:
  Player(const Score& score, const Section& section, size_t start, Track& track)
      : score_(score), chords_(read(section.chords)), beats_(beatsIn(section.chords)), start_(start), track_(track) {}

  void play(const Part& part) {
    const size_t length = beatsIn(part.bars);
    // Only whole repeats are accepted: 8 beats fit twice into 16, but 12 leave a rest of 4 and
    // throw.
    if (beats_ % length) throw std::runtime_error("This part doesn't fit into its section: " + part.bars);
    std::vector<Symbol> symbols = read(part.bars);
    // With the dots gone, the next symbol is the next sound, so "A4 . . C4" gives A4 three beats
    // before C4 cuts its decay.
    std::erase_if(symbols, [](const Symbol& symbol) { return symbol.text == "."; });
    for (size_t offset = 0; offset < beats_; offset += length) {
      for (size_t i = 0; i < symbols.size(); ++i) {
        const float next = i + 1 < symbols.size() ? symbols[i + 1].beat : length;
        play({symbols[i].text, symbols[i].beat + offset}, damped(part.instrument, next - symbols[i].beat));
      }
    }
  }

 private:
  /// Shortens the instrument's decay so that a note has faded by 20 decibels when the next one starts. Otherwise the
  /// notes of a tune would blur.
  Voice damped(Voice instrument, float beatsToNext) const {
    // A decay time covers 60 decibels, so 20 take a third of it, hence the factor 3. At 120 beats
    // per minute, a gap of one beat limits the decay to 1.5 seconds.
    instrument.decay = std::min(instrument.decay, 3 * beatsToNext * 60 / score_.beatsPerMinute);
    return instrument;
  }

  void play(const Symbol& symbol, const Voice& instrument) {
    const char first = symbol.text[0];
    if (first == 'o' || first == 'O') return strike(instrument, symbol.beat, instrument.pitch, first == 'O' ? 1 : 0.6f);
    // Whatever is no drum, chord or digit must be the name of a note, so a mistyped symbol ends in
    // the exception from note.
    if (first != 'x' && !std::isdigit(first)) return strike(instrument, symbol.beat, note(symbol.text), 1);
    const std::vector<std::string> notes = split(chordAt(symbol.beat).notes, ' ');
    // Digits count from 1, so "3" takes index 2. A digit beyond the chord's notes, or 0, makes
    // at() throw.
    if (first != 'x') return strike(instrument, symbol.beat, note(notes.at(first - '1')), 1);
    constexpr float Strum = 0.03f;  // beats from string to string
    for (size_t i = 0; i < notes.size(); ++i) strike(instrument, symbol.beat + i * Strum, note(notes[i]), 1);
  }

  void strike(Voice voice, float beat, float pitch, float loudness) {
    // A little unevenness keeps the players human.
    voice.at = secondsAt(start_ + beat) + randomBetween(0, 0.008f);
    voice.pitch = pitch;
    // Every second beat of the section is accented by a tenth. Of a strummed chord on such a beat,
    // only the first note gets the accent.
    voice.loudness *= loudness * randomBetween(0.8f, 1) * (std::fmod(beat, 2.0f) == 0 ? 1.1f : 1);
    ::play(voice, track_);
  }

  float secondsAt(float beat) const {
    const float whole = std::floor(beat), rest = beat - whole;
    // Each half of the beat is stretched or squeezed, while whole beats stay in place. With a
    // swing of 0.6, beat 2.25 moves to 2.3 and beat 2.5 to 2.6.
    const float swung = rest < 0.5f ? rest * 2 * score_.swing : score_.swing + (rest - 0.5f) * 2 * (1 - score_.swing);
    return (whole + swung) * 60 / score_.beatsPerMinute;
  }

  const Chord& chordAt(float beat) const {
    // The chord in force is the one before the first later chord, or the last one if none is
    // later. Stepping back needs a chord at or before this beat.
    const auto later =
        std::find_if(chords_.begin(), chords_.end(), [&](const Symbol& symbol) { return symbol.beat > beat; });
    const std::string& name = std::prev(later)->text;
    for (const Chord& chord : score_.chords) {
      if (chord.name == name) return chord;
    }
    throw std::runtime_error("The music has no chord \"" + name + "\".");
  }

  const Score& score_;
  std::vector<Symbol> chords_;
  size_t beats_, start_;
  Track& track_;
};

}  // namespace

float note(std::string_view name) {
  constexpr int Semitones[] = {9, 11, 0, 2, 4, 5, 7};  // above C, for the notes A to G
  const bool sharp = name.size() == 3 && name[1] == '#';
  if (name.size() != (sharp ? 3 : 2) || name[0] < 'A' || name[0] > 'G' || !std::isdigit(name.back())) {
    throw std::runtime_error("There is no note \"" + std::string(name) + "\".");
  }
  // Octave numbers change at C, so the table counts from C and 9 is taken off to count from A.
  // "F#4" gives 5 + 1 - 9 = -3 semitones, about 370 hertz.
  const int fromA4 = Semitones[name[0] - 'A'] + sharp - 9 + 12 * (name.back() - '4');
  return 440 * std::exp2(fromA4 / 12.0f);
}

Track play(const Score& score) {
  size_t beats = 0;
  for (const Section& section : score.sections) beats += beatsIn(section.chords);
  Track track(beats * 60 / score.beatsPerMinute);
  size_t start = 0;
  for (const Section& section : score.sections) {
    Player player(score, section, start, track);
    for (const Part& part : section.parts) player.play(part);
    start += beatsIn(section.chords);
  }
  return track;
}
