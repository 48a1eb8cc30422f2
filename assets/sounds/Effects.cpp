/*
 * Builds the list of sound effects as plain data: each entry pairs a name, a peak level and a
 * reverb level with the voices that sound together in it. A voice takes its tones from a material,
 * and its own pitch, envelope and start time shape them, so one material serves very different
 * sounds. The caller gets a new list by value from effects(), which writes out its voices in place
 * except for the two long frying sounds; those come from a helper that scales them by length.
 * Designated initializers must keep the field order of Voice, and a field left out takes that
 * type's default.
 */
#include "Effects.h"

#include "Score.h"

namespace {

/// Food dropped into hot oil, about `seconds` long: a burst of hissing and spattering, then quiet frying, because
/// several pans often fry at once.
std::vector<Voice> frying(float seconds) {
  // Only the steady layers grow with the length: 3 seconds give 90 splashes and 5 give 150, so the
  // density stays at 30 a second, and the cast drops a fraction. The opening burst keeps its 80
  // strikes in 0.8 seconds, about 100 a second, whatever the length. Both oil voices start
  // together; the quiet one holds for seconds - 1, which is 2 for a length of 3, so that its
  // attack and decay don't stretch the sound far past the requested time. The length must
  // therefore be at least 1, or that hold turns negative.
  const int splashes = static_cast<int>(30 * seconds);
  return {
      {.of = Oil,     .pitch = 2400,             .loudness = 0.4,  .attack = 0.02, .hold = 0.1,         .decay = 1},
      {.of = Oil,     .pitch = 2400,             .loudness = 0.12, .attack = 0.1,  .hold = seconds - 1, .decay = 1.2},
      {.of = Spatter, .pitch = 2800,                                                                    .decay = 0.02,
       .strikes = 80, .strikeSeconds = 0.8, .pitchSpread = 1.6},
      {.of = Spatter, .pitch = 2800,             .loudness = 0.6,                                       .decay = 0.02,
       .strikes = splashes, .strikeSeconds = seconds, .pitchSpread = 1.6},
      {.of = Drop,    .pitch = 380,  .slide = 7, .loudness = 0.4,                                       .decay = 0.06,
       .strikes = splashes, .strikeSeconds = seconds, .pitchSpread = 1.3},
  };
}

}  // namespace

// The chimes stay in G major, the key of the music. Those that ring while the player cooks use only B, D and E, which
// fit nearly all of its chords. The sounds that are heard most often are the softest.
std::vector<Effect> effects() {
  // The first number is the peak in decibels, so -20 for the popups is the loudest here and -28
  // for the frying the softest; the second is the reverb. A voice's loudness balances it against
  // the others in its effect. Voices without a start time begin at once, and later ones form a
  // tune or a second knock: Upgrade_Sounds climbs G4, B4, D5, G5 in steps of 0.08 seconds. Voices
  // with strikes scatter many short hits over a time, such as 255 drops in 3 seconds, or 85 a
  // second, for the tea. Names become file names, so changing one renames its sound.
  return {
      // Taps and popups
      {"Common_Tap", -25, 0.05, {
          {.of = Wood, .pitch = 780,                  .decay = 0.09},
          {.of = Wood, .pitch = 390, .loudness = 0.5, .decay = 0.07},
      }},
      {"tap button", -23, 0.05, {
          {.of = Wood, .pitch = 520,             .loudness = 0.6, .attack = 0.004, .decay = 0.08},
          {.of = Drop, .pitch = 330, .slide = 5,                  .attack = 0.005, .decay = 0.1},
      }},
      {"PopupOpenSound", -20, 0.08, {
          {.of = Drop, .pitch = 290, .slide = 13,                   .attack = 0.008, .hold = 0.05, .decay = 0.1},
          {.of = Air,  .pitch = 900, .slide = 8,  .loudness = 0.12, .attack = 0.03,                .decay = 0.12},
      }},
      {"Popup_Close", -20, 0.08, {
          {.of = Drop, .pitch = 680,  .slide = -11,                   .attack = 0.006, .hold = 0.04, .decay = 0.12},
          {.of = Air,  .pitch = 1500, .slide = -8,  .loudness = 0.12, .attack = 0.02,                .decay = 0.12},
      }},
      {"2_tip_open", -22, 0.06, {
          {.of = Air,     .pitch = 900,  .slide = 6,                  .attack = 0.09, .hold = 0.03, .decay = 0.2},
          {.of = Spatter, .pitch = 2200,             .loudness = 0.5,                               .decay = 0.03,
           .strikes = 16, .strikeSeconds = 0.2, .pitchSpread = 1},
      }},

      // Bells and chimes
      {"entry_Sound", -21, 0.15, {
          {.of = Bell,             .pitch = note("E6"),                  .decay = 0.9},
          {.of = Bell, .at = 0.11, .pitch = note("B5"), .loudness = 0.7, .decay = 0.8},
          {.of = Bell, .at = 0.23, .pitch = note("E6"), .loudness = 0.5, .decay = 0.9},
      }},
      {"served", -23, 0.12, {
          {.of = Bell, .pitch = note("D6"),                  .decay = 0.9},
          {.of = Wood, .pitch = 900,        .loudness = 0.2, .decay = 0.04},
      }},
      {"Right_Sign", -22, 0.15, {
          {.of = Chime,               .pitch = note("E6"), .loudness = 0.8, .decay = 0.6},
          {.of = Marimba,             .pitch = note("E5"), .loudness = 0.5, .decay = 0.5},
          {.of = Chime,   .at = 0.11, .pitch = note("B6"), .loudness = 1,   .decay = 0.9},
          {.of = Marimba, .at = 0.11, .pitch = note("B5"), .loudness = 0.5, .decay = 0.6},
      }},
      {"Upgrade_Sounds", -21.5, 0.2, {
          {.of = Marimba,             .pitch = note("G4"),                  .decay = 0.6},
          {.of = Marimba, .at = 0.08, .pitch = note("B4"),                  .decay = 0.6},
          {.of = Marimba, .at = 0.16, .pitch = note("D5"),                  .decay = 0.6},
          {.of = Marimba, .at = 0.24, .pitch = note("G5"),                  .decay = 0.8},
          {.of = Chime,   .at = 0.32, .pitch = note("D6"), .loudness = 0.7, .decay = 1},
      }},
      {"level_change", -22, 0.2, {
          {.of = Horn,              .pitch = note("D4"),                  .attack = 0.02, .hold = 0.07, .decay = 0.15},
          {.of = Horn,  .at = 0.14, .pitch = note("G4"),                  .attack = 0.02, .hold = 0.07, .decay = 0.15},
          {.of = Horn,  .at = 0.28, .pitch = note("B4"),                  .attack = 0.02, .hold = 0.07, .decay = 0.15},
          {.of = Horn,  .at = 0.42, .pitch = note("D5"),                  .attack = 0.03, .hold = 0.45, .decay = 0.8},
          {.of = Horn,  .at = 0.42, .pitch = note("B4"), .loudness = 0.6, .attack = 0.03, .hold = 0.45, .decay = 0.8},
          {.of = Horn,  .at = 0.42, .pitch = note("G4"), .loudness = 0.6, .attack = 0.03, .hold = 0.45, .decay = 0.8},
          {.of = Chime, .at = 0.44, .pitch = note("G6"), .loudness = 0.2,                               .decay = 1},
      }},

      // Kitchen noises
      {"Coin collect", -23, 0.08, {
          {.of = Coin, .pitch = 1700,                  .decay = 0.3},
          {.of = Coin, .pitch = 1900,                  .decay = 0.25,
           .strikes = 24, .strikeSeconds = 1, .pitchSpread = 0.7},
          {.of = Wood, .pitch = 320,  .loudness = 0.8, .decay = 0.08,
           .strikes = 12, .strikeSeconds = 1, .pitchSpread = 0.5},
      }},
      {"Food_GiveTap", -23, 0.08, {
          {.of = China,             .pitch = 1250,                   .decay = 0.2},
          {.of = China, .at = 0.05, .pitch = 1330, .loudness = 0.35, .decay = 0.15},
          {.of = Wood,              .pitch = 210,  .loudness = 0.9,  .decay = 0.1},
      }},
      {"MoveDustbin", -22, 0.1, {
          {.of = Tin,              .pitch = 340,                  .decay = 0.3},
          {.of = Wood,             .pitch = 140, .loudness = 0.9, .decay = 0.12},
          {.of = Tin,  .at = 0.17, .pitch = 400, .loudness = 0.5, .decay = 0.25},
      }},
      {"TeaFillSound", -25, 0.06, {
          {.of = Drop, .pitch = 480,  .slide = 8,                                                 .decay = 0.07,
           .strikes = 255, .strikeSeconds = 3, .pitchSpread = 1.4, .pitchRise = 0.9},
          {.of = Air,  .pitch = 1100, .slide = 0.3, .loudness = 0.12, .attack = 0.1, .hold = 2.2, .decay = 0.8},
      }},

      // Hot oil
      {"vada put in fry", -24, 0.04, {
          {.of = Oil,     .pitch = 2300,             .loudness = 0.4, .attack = 0.02, .hold = 0.1, .decay = 1},
          {.of = Spatter, .pitch = 2600,                                                           .decay = 0.02,
           .strikes = 80, .strikeSeconds = 0.8, .pitchSpread = 1.5},
          {.of = Drop,    .pitch = 380,  .slide = 7, .loudness = 0.6,                              .decay = 0.06,
           .strikes = 25, .strikeSeconds = 0.7, .pitchSpread = 1.2},
      }},
      {"chicken put in pan", -23, 0.04, {
          {.of = Oil,     .pitch = 2700, .loudness = 0.6, .attack = 0.01, .hold = 0.15, .decay = 1.1},
          {.of = Spatter, .pitch = 3200,                                                .decay = 0.02,
           .strikes = 120, .strikeSeconds = 0.9, .pitchSpread = 1.6},
          {.of = Wood,    .pitch = 170,  .loudness = 0.6,                               .decay = 0.08},
      }},
      {"KachoriFry", -28, 0.04, frying(3)},
      {"KachoriFry_2", -28, 0.04, frying(5)},
      {"Kachori_Burn", -22, 0.08, {  // a sad horn, because a hiss alone would be lost in the frying
          {.of = Horn,            .pitch = note("E4"),                .attack = 0.02, .hold = 0.08, .decay = 0.2},
          {.of = Horn, .at = 0.2, .pitch = note("B3"), .slide = -0.5, .attack = 0.03, .hold = 0.2,  .decay = 0.6},
          {.of = Oil,             .pitch = 2500, .loudness = 0.3,     .attack = 0.02, .hold = 0.2,  .decay = 0.9},
      }},
  };
}
