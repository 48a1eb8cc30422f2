#pragma once

#include <string>
#include <vector>

#include "Voice.h"

/// The frequency of a note such as "F#4".
float note(std::string_view name);

/// What one instrument plays in a section, again and again until the section is over: bars between "|", each shared
/// evenly by what stands in it. A note's name plays that note, "x" the chord of the moment and a digit one of its
/// notes, "o" and "O" strike a drum softly or hard, and "." lets the sound before it ring on.
struct Part {
  Voice instrument;
  std::string bars;
};

struct Chord {
  std::string name;
  std::string notes;
};

struct Section {
  std::string chords;  // written like a part; they say how long the section is
  std::vector<Part> parts;
};

struct Score {
  float beatsAMinute;
  float swing;  // where in the beat its second half falls; 0.5 is even
  std::vector<Chord> chords;
  std::vector<Section> sections;
};

/// Plays the score from start to end; the track is as long as the music, so that it loops.
Track play(const Score& score);
