#include "Music.h"

namespace {

const Voice Melody  {.of = Marimba, .loudness = 0.50, .attack = 0.003, .length = 1.1, .pan = 0.15};
const Voice Song    {.of = Vibes,   .loudness = 0.36, .attack = 0.006, .length = 2.4, .pan = 0.1};
const Voice Answer  {.of = Vibes,   .loudness = 0.16, .attack = 0.004, .length = 1.6, .pan = 0.4};
const Voice Ripples {.of = Marimba, .loudness = 0.20, .attack = 0.003, .length = 0.7, .pan = -0.35};
const Voice Ukulele {.of = Nylon,   .loudness = 0.16, .attack = 0.003, .length = 0.7, .pan = -0.35};
const Voice Bass    {.of = Gut,     .loudness = 0.34, .attack = 0.006, .length = 1.2};
const Voice Drum    {.of = Drop,    .pitch = 95, .slide = -4, .loudness = 0.40, .attack = 0.003, .length = 0.25};
const Voice Block   {.of = Wood,    .pitch = 620,  .loudness = 0.26, .length = 0.09, .pan = -0.5};
const Voice Brush   {.of = Air,     .pitch = 2000, .loudness = 0.17, .attack = 0.012, .length = 0.18, .pan = 0.2};
const Voice Shaker  {.of = Air,     .pitch = 5000, .loudness = 0.18, .attack = 0.015, .length = 0.08, .pan = 0.45};

}  // namespace

Score music() {
  // The verse comes three times; before the last one a bridge lets the drum rest.
  const std::string verse = "G6 | E7 | Am7 | D7 | Bm7 | E7 | Am7 D7 | G6";
  const Part bass    {Bass,    "G2 . D2 . | E2 . B2 G#2 | A2 . E2 .   | D2 . F#2 . |"
                               "B2 . F#2 . | E2 . G#2 . | A2 . D2 F#2 | G2 . D2 ."};
  const Part ukulele {Ukulele, ". . x . . . x . | . . x . . . x x"};
  const Part drum    {Drum,    "O o"};
  const Part block   {Block,   ". | . . . . . . o O"};
  const Part brush   {Brush,   ". O . O"};
  const Part shaker  {Shaker,  "o o O o o o O o"};

  return {
      .beatsAMinute = 112,
      .swing = 0.6,
      .chords = {
          {"G6",  "B3 D4 E4 G4"},
          {"E7",  "B3 D4 E4 G#4"},
          {"Am7", "A3 C4 E4 G4"},
          {"D7",  "A3 C4 D4 F#4"},
          {"Bm7", "A3 B3 D4 F#4"},
          {"C6",  "G3 C4 E4 A4"},
          {"C#o", "G3 A#3 C#4 E4"},
          {"G/D", "G3 B3 D4 G4"},
          {"A7",  "G3 A3 C#4 E4"},
          {"D11", "G3 A3 C4 D4"},
      },
      .sections = {
          {verse, {
              {Melody,  "B4 . . D5 . B4 G4 .   | B4 . . D5 . B4 G#4 .      | A4 . . C5 . A4 E4 .   | F#4 . A4 . D5 . . . |"
                        "D5 . . F#5 . D5 B4 .  | . . E5 D5 B4 . G#4 .      | A4 . C5 . B4 . A4 F#4 | G4 . . . . D4 E4 F#4"},
              bass, ukulele, drum, brush, shaker,
          }},
          {verse, {
              {Melody,  "B4 . B4 D5 . B4 G4 .  | B4 . . D5 E5 D5 G#4 .     | A4 . A4 C5 . E5 C5 A4 | F#4 A4 C5 . D5 . . . |"
                        "F#5 . . F#5 . D5 B4 . | E5 . D5 . B4 . G#4 .      | A4 . C5 . D5 . E5 F#5 | G5 . . D5 . . . ."},
              {Answer,  ". | . | . | . . . . . D5 F#5 A5 | . | . | . | . . . . . B4 C5 D5"},
              bass, ukulele, drum, block, brush, shaker,
          }},
          {"C6 | C#o | G/D | E7 | Am7 | A7 | D11 | D7", {
              {Song,    "E5 . . D5 C5 . . .    | E5 . . D5 C#5 . . .       | D5 . . B4 G4 . . .    | G#4 . B4 . D5 . . . |"
                        "C5 . . B4 A4 . E4 .   | C#5 . . B4 A4 . E4 .      | D5 . C5 . A4 . G4 .   | F#4 . . . . D4 F#4 A4"},
              {Ripples, "1 2 3 4 3 2 3 2"},
              {Bass,    "C3 . G2 . | C#3 . G2 .  | D3 . B2 . | E2 . G#2 . |"
                        "A2 . E2 . | A2 . C#3 .  | D3 . A2 . | D2 . E2 F#2"},
              {Brush,   ". O | . O | . O | . O O O"},
              shaker,
          }},
          {verse, {
              {Melody,  "B4 . . D5 . B4 G4 .   | B4 . . D5 . B4 G#4 B4     | A4 . . C5 . A4 E4 .   | F#4 . A4 . D5 . C5 A4 |"
                        "D5 . . F#5 . D5 B4 .  | E5 . E5 D5 B4 . G#4 .     | A4 B4 C5 . B4 . A4 F#4 | G4 . . B4 . D4 E4 F#4"},
              {Answer,  "D5 . . G5 . D5 B4 .   | D5 . . G#5 . D5 B4 D5     | C5 . . E5 . C5 A4 .   | A4 . C5 . F#5 . E5 C5 |"
                        "F#5 . . A5 . F#5 D5 . | G#5 . G#5 F#5 D5 . B4 .   | C5 D5 E5 . D5 . C5 A4 | B4 . . D5 . . . ."},
              bass, ukulele, drum, block, brush, shaker,
          }},
      },
  };
}
