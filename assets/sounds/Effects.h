#pragma once

#include <string>
#include <vector>

#include "Voice.h"

/// A sound effect: the file's name without its ending, and the voices that sound together.
struct Effect {
  std::string name;
  float loudness;  // decibels at its loudest moment
  float room;      // share of echo
  std::vector<Voice> voices;
};

std::vector<Effect> effects();
