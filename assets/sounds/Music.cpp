/*
 * Writes out the background music as a score in text form. The voices at the top fix how each
 * instrument sounds, a part joins a voice to a line of notes or hits, and a section joins a line
 * of chords to the parts that play over it. In these lines a bar ends at "|", its words share the
 * bar equally, and a dot starts no new note. Parts that recur are named once inside music() and
 * reused, while tunes and one-off bass lines stand in their section. Chord lines, bass lines and
 * tunes are written bar against bar, so a change to one usually needs a change to the others.
 */
#include "Music.h"

namespace {

// The first seven voices leave out the pitch, because their parts name notes or follow the chords.
// The six percussion voices from Drum on fix it here, since their parts only say when to hit. The
// materials are defined earlier in the same translation unit, so they are initialized before these
// constants use them.
const Voice Melody  {.of = Marimba, .loudness = 0.50, .attack = 0.003, .decay = 1.1, .pan = 0.15};
// Has the longest decay, which lets its slow tunes ring across the dots. Vibes adds a tone at
// 1.005 times the pitch, so an A4 of 440 Hz gets a partner at 442.2 Hz and shimmers about twice a
// second.
const Voice Song    {.of = Vibes,   .loudness = 0.36, .attack = 0.006, .decay = 2.4, .pan = 0.1};
const Voice Pick    {.of = Nylon,   .loudness = 0.34, .attack = 0.004, .decay = 1.3, .pan = -0.1};
// Uses the material of Song at less than half its loudness, so that it stays behind the lead. No
// section has both, which keeps the two from blurring into one instrument.
const Voice Answer  {.of = Vibes,   .loudness = 0.16, .attack = 0.004, .decay = 1.6, .pan = 0.4};
const Voice Ripples {.of = Marimba, .loudness = 0.20, .attack = 0.003, .decay = 0.7, .pan = -0.35};
// Can share the place and loudness range of Ripples because each section has one or the other as
// its chord accompaniment, not both.
const Voice Ukulele {.of = Nylon,   .loudness = 0.16, .attack = 0.003, .decay = 0.7, .pan = -0.35};
const Voice Bass    {.of = Gut,     .loudness = 0.34, .attack = 0.006, .decay = 1.2};
const Voice Drum    {.of = Drop,    .pitch = 95, .slide = -4, .loudness = 0.40, .attack = 0.003, .decay = 0.25};
const Voice Block   {.of = Wood,    .pitch = 620,  .loudness = 0.26, .decay = 0.09, .pan = -0.5};
// Made of the same noise band as Shaker; the lower pitch, 2000 against 5000, and the longer decay
// tell them apart.
const Voice Brush   {.of = Air,     .pitch = 2000, .loudness = 0.17, .attack = 0.012, .decay = 0.18, .pan = 0.2};
const Voice Plate   {.of = China,   .pitch = 1050, .loudness = 0.10, .decay = 0.09, .pan = -0.4};
const Voice Lid     {.of = Tin,     .pitch = 700,  .loudness = 0.06, .decay = 0.25, .pan = 0.45};
const Voice Shaker  {.of = Air,     .pitch = 5000, .loudness = 0.18, .attack = 0.015, .decay = 0.08, .pan = 0.45};

}  // namespace

// The length follows from the sections: 14 sections of 8 bars with 4 beats are 448 beats, and at
// 112 beats per minute that makes 240 seconds. One more section of eight bars adds 32 beats, about
// 17 seconds.
Score music() {
  // Four minutes long, so that it doesn't wear thin during an hour in the kitchen. The opening tune returns now and
  // then; in between, other instruments take the lead, the drum and the shaker pause, and once the key changes to C.
  const std::string verse  = "G6 | E7 | Am7 | D7 | Bm7 | E7 | Am7 D7 | G6";
  // Ends on D11 and D7, which pull back to G6, so a verse follows the bridge both times.
  const std::string bridge = "C6 | C#o | G/D | E7 | Am7 | A7 | D11 | D7";
  const std::string stroll = "G6 | C6 | G6 | D7 | Em7 | C6 | Am7 D7 | G6";
  // One word per beat, written for the chords of the verse: in bar seven, A2 falls on Am7 and D2
  // on D7, which enters halfway. The "|" that ends the first literal matters, because the compiler
  // joins the two without a space and bars four and five would otherwise merge.
  const Part bass       {Bass,    "G2 . D2 . | E2 . B2 E2   | A2 . E2 .   | D2 . F#2 . |"
                                  "B2 . F#2 . | E2 . G#2 . | A2 . D2 F#2 | G2 . D2 ."};
  // Climbs C3, C#3, D3 by semitones under C6, C#o and G/D, so it fits no other chord line.
  const Part bridgeBass {Bass,    "C3 . G2 . | C#3 . G2 .  | D3 . B2 . | E2 . G#2 . |"
                                  "A2 . E2 . | A2 . C#3 .  | D3 . D2 . | D2 . E2 F#2"};
  const Part strollBass {Bass,    "G2 . D2 . | C3 . G2 .   | G2 . B2 . | D3 . A2 .  |"
                                  "E2 . B2 . | C3 . G2 .   | A2 . D2 . | G2 . D2 ."};
  // Strums the current chord at each x. The third and seventh eighths are beats two and four, and
  // the second bar adds a pickup on its last eighth.
  const Part ukulele    {Ukulele, ". . x . . . x . | . . x . . . x x"};
  const Part island     {Ukulele, ". . x x . x x ."};
  // The digits pick notes of the current chord from the lowest up, so G6 gives B3 D4 E4 G4 E4 D4
  // E4 D4. Chords therefore need four notes.
  const Part ripples    {Ripples, "1 2 3 4 3 2 3 2"};
  // Two words halve the bar, so the hits fall on beats one and three, between those of the brush.
  const Part drum       {Drum,    "O o"};
  const Part block      {Block,   ". | . . . . . . o O"};
  // The 3-2 son clave, spread over two bars. It plays on the same voice as the block part, so a
  // section takes one of them.
  const Part clave      {Block,   "O . . o . . o . | . . o . o . . ."};
  const Part brush      {Brush,   ". O . O"};
  // Hits once a bar, on beat three, for a half-time feel; the fourth bar fills beats two to four
  // to lead into the next phrase.
  const Part halfBrush  {Brush,   ". O | . O | . O | . O O O"};
  const Part shaker     {Shaker,  "o o O o o o O o"};

  // Every chord name in a section needs an entry in the chord table, spelled alike, as in "C#o" or
  // "G/D". The entries stay between G3 and A4, above the bass, and move little from chord to
  // chord: G6 to E7 changes only G4 to G#4. Repeating patterns are one, two or four bars long, so
  // they fit evenly into the eight bars of a section.
  return {
      .beatsPerMinute = 112,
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
          {"Em7", "G3 B3 D4 E4"},
          {"Dm7", "A3 C4 D4 F4"},
          {"G7",  "G3 B3 D4 F4"},
      },
      .sections = {
          {verse, {
              {Melody,  "B4 . . D5 . B4 G4 .  | B4 . . D5 . B4 G#4 . | A4 . . C5 . A4 E4 .   | F#4 . A4 . D5 . . .  |"
                        "D5 . . F#5 . D5 B4 . | . . E5 D5 B4 . G#4 . | A4 . C5 . B4 . A4 F#4 | G4 . . . . D4 E4 G4"},
              bass, ukulele, drum, brush, shaker,
          }},
          {verse, {
              {Melody,  "B4 . B4 D5 . B4 G4 .  | B4 . . D5 E5 D5 G#4 . | A4 . A4 C5 . E5 C5 A4 | F#4 A4 C5 . D5 . . . |"
                        "F#5 . . F#5 . D5 B4 . | E5 . D5 . B4 . G#4 .  | A4 . C5 . D5 . E5 F#5 | G5 . . D5 . . . ."},
              {Answer,  ". | . | . | . . . . . D5 F#5 A5 | . | . | . | . . . . . B4 C5 D5"},
              bass, ukulele, drum, block, brush, shaker,
          }},
          {bridge, {
              {Song,    "E5 . . D5 C5 . . .  | E5 . . D5 C#5 . . .  | D5 . . B4 G4 . . .  | G#4 . B4 . D5 . . .   |"
                        "C5 . . B4 A4 . E4 . | C#5 . . B4 A4 . E4 . | D5 . C5 . A4 . G4 . | F#4 . . . . D4 F#4 A4"},
              ripples, bridgeBass, halfBrush,
          }},
          {verse, {
              {Melody,  "B4 . . D5 . B4 G4 .   | B4 . . D5 . B4 G#4 B4   | A4 . . C5 . A4 E4 .    | F#4 . A4 . D5 . C5 A4 |"
                        "D5 . . F#5 . D5 B4 .  | E5 . E5 D5 B4 . G#4 .   | A4 B4 C5 . B4 . A4 F#4 | G4 . . B4 . . . ."},
              {Answer,  "D5 . . G5 . D5 B4 .   | D5 . . G#5 . D5 B4 D5   | C5 . . E5 . C5 A4 .    | A4 . C5 . F#5 . E5 C5 |"
                        "F#5 . . A5 . F#5 D5 . | G#5 . G#5 F#5 D5 . B4 . | C5 D5 E5 . D5 . C5 A4  | B4 . . D5 . . . ."},
              bass, ukulele, drum, block, brush, shaker,
          }},

          // A stroll, led by plucked strings and then by the marimba
          {stroll, {
              {Pick,    "G4 . B4 . D5 . . B4 | C5 . . E5 . . D5 C5 | B4 . D5 . G4 . . .    | A4 . . B4 C5 . A4 . |"
                        "G4 . B4 . E5 . . D5 | E5 . . D5 C5 . A4 . | C5 . B4 A4 F#4 . A4 . | G4 . . . . . . ."},
              island, strollBass, shaker,
          }},
          {stroll, {
              {Melody,  "G4 B4 D5 . G5 . . D5 | E5 . . G5 . . E5 C5  | D5 . B4 . G4 . B4 D5  | C5 . . B4 A4 . F#4 . |"
                        "G4 B4 E5 . G5 . . E5 | E5 . D5 C5 . A4 C5 . | E5 . C5 A4 D5 . C5 A4 | G4 . . . . . . ."},
              island, strollBass, drum, clave, shaker,
          }},

          // In C
          {"C6 | Am7 | Dm7 | G7 | Em7 | Am7 | Dm7 G7 | C6", {
              {Song,    "E5 . . . G5 . E5 . | C5 . . . A4 . . .  | D5 . . . F5 . D5 .   | B4 . . . G4 . . . |"
                        "G5 . . . B4 . D5 . | E5 . . C5 A4 . . . | D5 . F5 . E5 . D5 B4 | C5 . . . . . . ."},
              ripples,
              {Bass,    "C3 . G2 . | A2 . E2 . | D3 . A2 . | G2 . D2 . | E2 . B2 . | A2 . E2 . | D3 . G2 . | C3 . G2 ."},
              halfBrush,
          }},
          {"C6 | Am7 | Dm7 | G7 | C6 | C#o | G/D | D7", {
              {Melody,  "E5 . E5 G5 . E5 C5 . | A4 . C5 E5 . C5 A4 . | F5 . F5 A5 . F5 D5 . | B4 . D5 F5 . D5 B4 . |"
                        "E5 . . D5 C5 . E5 .  | G5 . . E5 C#5 . . .  | D5 . . B4 G4 . B4 .  | A4 . C5 . D5 . . ."},
              {Bass,    "C3 . G2 . | A2 . E2 . | D3 . A2 . | G2 . B2 . | C3 . G2 . | C#3 . G2 . | D3 . B2 . | D2 . E2 F#2"},
              ukulele, drum, block, brush, shaker,
          }},

          // No lead instrument; a wooden spoon drums on a plate and a lid.
          {"G6 | C6 | G6 | D11 | G6 | C6 | Am7 | D7", {
              {Answer,  ". | . . . . . E5 D5 C5 | B4 | . | . | . . . . . E5 G5 A5 | G5 | . . . . . D5 C5 A4"},
              {Bass,    "G2 . D2 . | C3 . G2 . | G2 . D2 . | D3 . A2 . | G2 . D2 . | C3 . G2 . | A2 . E2 . | D2 . E2 F#2"},
              {Plate,   "O . o O . o O . | . o O . o O . o"},
              {Lid,     ". | . . . . . . O ."},
              island, drum, shaker,
          }},

          // Evening
          {"Em7 | Em7 | Am7 | Am7 | D7 | D7 | G6 | G6", {
              {Song,    "B4 . . . . . G4 A4  | B4 . . E5 . . . . | C5 . . . . . A4 B4 | C5 . . E5 . . . . |"
                        "F#5 . . . . . E5 D5 | C5 . . A4 . . . . | B4 . . . . . A4 B4 | D5 . . . . . . ."},
              ripples,
              {Bass,    "E2 . . B2 . . E2 . | E2 . . B2 . . G2 . | A2 . . E2 . . A2 . | A2 . . E2 . . C3 . |"
                        "D3 . . A2 . . D3 . | D2 . . A2 . . F#2 . | G2 . . D2 . . G2 . | G2 . . D2 . . F#2 ."},
              clave,
          }},
          {"Em7 | Em7 | Am7 | Am7 | D7 | D7 | C6 | D7", {
              {Melody,  "E5 . B4 G4 . B4 E5 .   | G5 . F#5 E5 . B4 . .  | E5 . C5 A4 . C5 E5 . | A5 . E5 G5 . E5 . . |"
                        "F#5 . D5 A4 . D5 F#5 . | A5 . F#5 D5 . C5 A4 . | G4 . C5 . E5 . D5 C5 | A4 . . F#4 . . . ."},
              {Bass,    "E2 . . B2 . . E2 . | E2 . . B2 . . G2 . | A2 . . E2 . . A2 . | A2 . . E2 . . C3 . |"
                        "D3 . . A2 . . D3 . | D2 . . A2 . . D2 . | C3 . . G2 . . C3 . | D3 . . A2 . . F#2 ."},
              island, drum, clave, brush, shaker,
          }},

          // Home again
          {verse, {
              {Melody,  "D5 . B4 D5 . G5 . D5    | E5 . D5 B4 . G#4 . . | C5 . A4 C5 . E5 . C5 | D5 . C5 A4 . F#4 . . |"
                        "F#5 . D5 F#5 . A5 . F#5 | G#5 . E5 D5 . B4 . . | C5 . E5 . D5 . C5 A4 | G4 . B4 . D5 . . ."},
              bass, ukulele, drum, brush, shaker,
          }},
          {bridge, {
              {Pick,    "E5 . . D5 C5 . D5 E5 | E5 . . D5 C#5 . A#4 . | B4 . D5 . G4 . B4 D5 | E5 . D5 . B4 . G#4 . |"
                        "A4 . C5 . E5 . C5 .  | A4 . C#5 . E5 . C#5 . | D5 . . C5 . . A4 .   | F#4 . A4 . D5 . C5 ."},
              ripples, bridgeBass, halfBrush, shaker,
          }},
          {verse, {
              {Melody,  "B4 . . D5 . B4 G4 .    | B4 D5 E5 D5 . B4 G#4 . | A4 . . C5 . A4 E4 .   | F#4 . A4 . D5 . . .  |"
                        "F#5 . D5 F#5 . D5 B4 . | E5 . . D5 B4 . G#4 .   | A4 . C5 . E5 . D5 F#5 | G5 . . . . D4 E4 G4"},
              {Answer,  ". | . | . | . . . . . D5 F#5 A5 | . | . . . . . G#4 B4 D5 | . | . . . . D5 B4 . ."},
              bass, ukulele, drum, block, brush, shaker,
          }},
      },
  };
}
