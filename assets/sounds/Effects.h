#pragma once

#include <string>
#include <vector>

#include "Voice.h"

/// A sound effect: its file name without the extension, and the voices that make it up.
struct Effect {
  std::string name;
  float loudness;  // decibels at its loudest moment
  float reverb;    // its level
  std::vector<Voice> voices;
};

std::vector<Effect> effects();
