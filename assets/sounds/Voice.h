#pragma once

#include "Materials.h"
#include "Track.h"

/// One row of a sound: a thing that is struck once, or many times at random, such as the coins that fall into a purse.
struct Voice {
  const Material& of;
  float at = 0;        // seconds after the start of the sound
  float pitch = 440;   // hertz
  float slide = 0;     // octaves a second that the pitch moves
  float loudness = 1;
  float attack = 0.002f, hold = 0, length = 0.2f;  // seconds: to full loudness, staying there, dying away
  float pan = 0;       // from -1 (left) to 1 (right)
  int many = 1;        // strikes, all a little different
  float over = 0;      // seconds over which they are spread
  float spread = 0;    // octaves by which their pitches differ
  float rise = 0;      // octaves by which the last ones are higher than the first
};

void play(const Voice& voice, Track& track);

float randomBetween(float low, float high);
