#pragma once

#include "Materials.h"
#include "Track.h"

/// One layer of a sound: an object that is struck once, or many times at random, such as coins that fall into a purse.
struct Voice {
  const Material& of;
  float at = 0;        // seconds after the start of the sound
  float pitch = 440;   // hertz
  float slide = 0;     // octaves per second by which the pitch rises
  float loudness = 1;
  float attack = 0.002f, hold = 0, decay = 0.2f;  // seconds to reach full loudness, to stay there, to decay
  float pan = 0;                                  // from -1 (left) to 1 (right)
  int strikes = 1;                                // each slightly different
  float strikeSeconds = 0;                        // over which they are spread
  float pitchSpread = 0;                          // octaves by which their pitches differ
  float pitchRise = 0;                            // octaves by which the last ones are higher than the first
};

void play(const Voice& voice, Track& track);

float randomBetween(float low, float high);
