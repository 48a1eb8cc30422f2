#pragma once

#include <string>
#include <vector>

#include "Voice.h"

/// Returns the frequency of a note such as "F#4".
float note(std::string_view name);

/// What one instrument plays in a section, repeated until the section ends. Bars are separated by "|", and the symbols
/// in a bar divide it evenly. The name of a note plays that note, "x" plays the current chord and a digit one of its
/// notes, "o" and "O" are a soft and a hard drumbeat, and "." lets the previous sound ring on.
struct Part {
  Voice instrument;
  std::string bars;
};

struct Chord {
  std::string name;
  std::string notes;
};

struct Section {
  std::string chords;  // written like the bars of a part; they determine the section's length
  std::vector<Part> parts;
};

struct Score {
  float beatsPerMinute;
  float swing;  // where in a beat its second half starts; 0.5 is straight
  std::vector<Chord> chords;
  std::vector<Section> sections;
};

/// Plays the whole score. The track is exactly as long as the music, so that it loops.
Track play(const Score& score);
