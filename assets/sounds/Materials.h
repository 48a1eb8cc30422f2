#pragma once

#include <vector>

/// One of the tones that make up the sound of a struck object. With a `width` it is a band of noise instead, such as a
/// rush of air or a hiss.
struct Tone {
  float ratio;      // frequency, as a multiple of the voice's pitch
  float loudness;
  float decay = 1;  // decay time, as a multiple of the voice's
  float width = 0;  // octaves
};

/// The tones that give a material or an instrument its sound.
using Material = std::vector<Tone>;

// Kitchen objects
inline const Material Wood    {{1, 1}, {2.57, 0.35, 0.5}, {4.9, 0.1, 0.3}, {3, 0.25, 0.12, 2}};
inline const Material China   {{1, 0.8}, {1.73, 0.6, 0.8}, {2.33, 0.5, 0.6}, {3.91, 0.2, 0.3}, {2, 0.15, 0.1, 2}};
inline const Material Tin     {{1, 1}, {1.34, 0.7, 0.8}, {1.87, 0.6, 0.7}, {2.41, 0.4, 0.6}, {3.4, 0.3, 0.4},
                               {3, 0.5, 0.15, 3}};
inline const Material Coin    {{1, 0.8}, {1.006, 0.5, 0.9}, {1.73, 0.5, 0.7}, {2.33, 0.25, 0.5}, {1.2, 0.1, 0.05, 1}};
inline const Material Bell    {{0.5, 0.25, 1.2}, {1, 1}, {1.5, 0.15, 0.5}, {2.01, 0.35, 0.6}, {2.76, 0.15, 0.35},
                               {4.1, 0.05, 0.2}};
inline const Material Drop    {{1, 1}};
inline const Material Oil     {{1, 1, 1, 2}, {0.25, 0.5, 1, 1.5}};
inline const Material Spatter {{1, 1, 1, 1.2}};
inline const Material Air     {{1, 1, 1, 1}};

// Instruments
inline const Material Marimba {{1, 1}, {3.93, 0.3, 0.35}, {9.2, 0.05, 0.1}, {3, 0.06, 0.05, 2}};
inline const Material Vibes   {{1, 1}, {1.005, 0.35}, {3.98, 0.18, 0.5}, {10, 0.03, 0.1}};
inline const Material Chime   {{1, 1}, {2.76, 0.22, 0.5}, {5.4, 0.05, 0.25}};
inline const Material Nylon   {{1, 1}, {2, 0.65, 0.8}, {3, 0.45, 0.6}, {4, 0.25, 0.45}, {5, 0.15, 0.35},
                               {7, 0.08, 0.25}};
inline const Material Gut     {{1, 1}, {2, 0.6, 0.7}, {3, 0.25, 0.45}, {4, 0.1, 0.3}, {6, 0.05, 0.04, 2}};
inline const Material Horn    {{1, 0.8}, {2, 0.7}, {3, 0.45}, {4, 0.25}, {5, 0.12}, {6, 0.06}};
