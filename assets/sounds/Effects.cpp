#include "Effects.h"

#include "Score.h"

namespace {

/// Food dropped into hot oil, about `seconds` long: a burst of hissing and spattering, then quiet frying, because
/// several pans often fry at once.
std::vector<Voice> frying(float seconds) {
  const int splashes = static_cast<int>(30 * seconds);
  return {
      {.of = Oil,     .pitch = 2400,             .loudness = 0.4,  .attack = 0.02, .hold = 0.1,         .length = 1},
      {.of = Oil,     .pitch = 2400,             .loudness = 0.12, .attack = 0.1,  .hold = seconds - 1, .length = 1.2},
      {.of = Spatter, .pitch = 2800,                                                                    .length = 0.02,
       .many = 80, .over = 0.8, .spread = 1.6},
      {.of = Spatter, .pitch = 2800,             .loudness = 0.6,                                       .length = 0.02,
       .many = splashes, .over = seconds, .spread = 1.6},
      {.of = Drop,    .pitch = 380,  .slide = 7, .loudness = 0.4,                                       .length = 0.06,
       .many = splashes, .over = seconds, .spread = 1.3},
  };
}

}  // namespace

// The chimes stay in G major, the key of the music. Those that ring while the player cooks use only B, D and E, which
// fit nearly all of its chords. The sounds that are heard most often are the softest.
std::vector<Effect> effects() {
  return {
      // Taps and popups
      {"Common_Tap", -25, 0.05, {
          {.of = Wood, .pitch = 780,                  .length = 0.09},
          {.of = Wood, .pitch = 390, .loudness = 0.5, .length = 0.07},
      }},
      {"tap button", -23, 0.05, {
          {.of = Wood, .pitch = 520,             .loudness = 0.6, .attack = 0.004, .length = 0.08},
          {.of = Drop, .pitch = 330, .slide = 5,                  .attack = 0.005, .length = 0.1},
      }},
      {"PopupOpenSound", -20, 0.08, {
          {.of = Drop, .pitch = 290, .slide = 13,                   .attack = 0.008, .hold = 0.05, .length = 0.1},
          {.of = Air,  .pitch = 900, .slide = 8,  .loudness = 0.12, .attack = 0.03,                .length = 0.12},
      }},
      {"Popup_Close", -20, 0.08, {
          {.of = Drop, .pitch = 680,  .slide = -11,                   .attack = 0.006, .hold = 0.04, .length = 0.12},
          {.of = Air,  .pitch = 1500, .slide = -8,  .loudness = 0.12, .attack = 0.02,                .length = 0.12},
      }},
      {"2_tip_open", -22, 0.06, {
          {.of = Air,     .pitch = 900,  .slide = 6,                  .attack = 0.09, .hold = 0.03, .length = 0.2},
          {.of = Spatter, .pitch = 2200,             .loudness = 0.5,                               .length = 0.03,
           .many = 16, .over = 0.2, .spread = 1},
      }},

      // Bells and chimes
      {"entry_Sound", -21, 0.15, {
          {.of = Bell,             .pitch = note("E6"),                  .length = 0.9},
          {.of = Bell, .at = 0.11, .pitch = note("B5"), .loudness = 0.7, .length = 0.8},
          {.of = Bell, .at = 0.23, .pitch = note("E6"), .loudness = 0.5, .length = 0.9},
      }},
      {"served", -23, 0.12, {
          {.of = Bell, .pitch = note("D6"),                  .length = 0.9},
          {.of = Wood, .pitch = 900,        .loudness = 0.2, .length = 0.04},
      }},
      {"Right_Sign", -22, 0.15, {
          {.of = Chime,               .pitch = note("E6"), .loudness = 0.8, .length = 0.6},
          {.of = Marimba,             .pitch = note("E5"), .loudness = 0.5, .length = 0.5},
          {.of = Chime,   .at = 0.11, .pitch = note("B6"), .loudness = 1,   .length = 0.9},
          {.of = Marimba, .at = 0.11, .pitch = note("B5"), .loudness = 0.5, .length = 0.6},
      }},
      {"Upgrade_Sounds", -21.5, 0.2, {
          {.of = Marimba,             .pitch = note("G4"),                  .length = 0.6},
          {.of = Marimba, .at = 0.08, .pitch = note("B4"),                  .length = 0.6},
          {.of = Marimba, .at = 0.16, .pitch = note("D5"),                  .length = 0.6},
          {.of = Marimba, .at = 0.24, .pitch = note("G5"),                  .length = 0.8},
          {.of = Chime,   .at = 0.32, .pitch = note("D6"), .loudness = 0.7, .length = 1},
      }},
      {"level_change", -22, 0.2, {
          {.of = Horn,              .pitch = note("D4"),                  .attack = 0.02, .hold = 0.07, .length = 0.15},
          {.of = Horn,  .at = 0.14, .pitch = note("G4"),                  .attack = 0.02, .hold = 0.07, .length = 0.15},
          {.of = Horn,  .at = 0.28, .pitch = note("B4"),                  .attack = 0.02, .hold = 0.07, .length = 0.15},
          {.of = Horn,  .at = 0.42, .pitch = note("D5"),                  .attack = 0.03, .hold = 0.45, .length = 0.8},
          {.of = Horn,  .at = 0.42, .pitch = note("B4"), .loudness = 0.6, .attack = 0.03, .hold = 0.45, .length = 0.8},
          {.of = Horn,  .at = 0.42, .pitch = note("G4"), .loudness = 0.6, .attack = 0.03, .hold = 0.45, .length = 0.8},
          {.of = Chime, .at = 0.44, .pitch = note("G6"), .loudness = 0.2,                               .length = 1},
      }},

      // Kitchen noises
      {"Coin collect", -23, 0.08, {
          {.of = Coin, .pitch = 1700,                  .length = 0.3},
          {.of = Coin, .pitch = 1900,                  .length = 0.25, .many = 24, .over = 1, .spread = 0.7},
          {.of = Wood, .pitch = 320,  .loudness = 0.8, .length = 0.08, .many = 12, .over = 1, .spread = 0.5},
      }},
      {"Food_GiveTap", -23, 0.08, {
          {.of = China,             .pitch = 1250,                   .length = 0.2},
          {.of = China, .at = 0.05, .pitch = 1330, .loudness = 0.35, .length = 0.15},
          {.of = Wood,              .pitch = 210,  .loudness = 0.9,  .length = 0.1},
      }},
      {"MoveDustbin", -22, 0.1, {
          {.of = Tin,              .pitch = 340,                  .length = 0.3},
          {.of = Wood,             .pitch = 140, .loudness = 0.9, .length = 0.12},
          {.of = Tin,  .at = 0.17, .pitch = 400, .loudness = 0.5, .length = 0.25},
      }},
      {"TeaFillSound", -25, 0.06, {
          {.of = Drop, .pitch = 480,  .slide = 8,                                                 .length = 0.07,
           .many = 255, .over = 3, .spread = 1.4, .rise = 0.9},
          {.of = Air,  .pitch = 1100, .slide = 0.3, .loudness = 0.12, .attack = 0.1, .hold = 2.2, .length = 0.8},
      }},

      // Hot oil
      {"vada put in fry", -24, 0.04, {
          {.of = Oil,     .pitch = 2300,             .loudness = 0.4, .attack = 0.02, .hold = 0.1, .length = 1},
          {.of = Spatter, .pitch = 2600,                                                           .length = 0.02,
           .many = 80, .over = 0.8, .spread = 1.5},
          {.of = Drop,    .pitch = 380,  .slide = 7, .loudness = 0.6,                              .length = 0.06,
           .many = 25, .over = 0.7, .spread = 1.2},
      }},
      {"chicken put in pan", -23, 0.04, {
          {.of = Oil,     .pitch = 2700, .loudness = 0.6, .attack = 0.01, .hold = 0.15, .length = 1.1},
          {.of = Spatter, .pitch = 3200,                                                .length = 0.02,
           .many = 120, .over = 0.9, .spread = 1.6},
          {.of = Wood,    .pitch = 170,  .loudness = 0.6,                               .length = 0.08},
      }},
      {"KachoriFry", -28, 0.04, frying(3)},
      {"KachoriFry_2", -28, 0.04, frying(5)},
      {"Kachori_Burn", -22, 0.08, {  // a sad horn, because a hiss alone would be lost in the frying
          {.of = Horn,            .pitch = note("E4"),                .attack = 0.02, .hold = 0.08, .length = 0.2},
          {.of = Horn, .at = 0.2, .pitch = note("B3"), .slide = -0.5, .attack = 0.03, .hold = 0.2,  .length = 0.6},
          {.of = Oil,             .pitch = 2500, .loudness = 0.3,     .attack = 0.02, .hold = 0.2,  .length = 0.9},
      }},
  };
}
