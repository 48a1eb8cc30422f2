#pragma once

#include <filesystem>
#include <random>

#include "engine/Audio.h"
#include "engine/Fonts.h"
#include "engine/Picture.h"
#include "engine/Platform.h"
#include "engine/Settings.h"
#include "engine/Stage.h"

/// All that screens share: the stage and the services around it. The program makes one, each test its own;
/// there is one at a time, and the functions below reach it from anywhere.
class Engine {
 public:
  struct Options {
    std::filesystem::path assets;  // the folder with pictures, sounds, fonts and lists
    std::filesystem::path store;   // the file with the player's progress
    Platform* platform = nullptr;
    const Canvas* canvas = nullptr;  // none when there is no window
    bool audible = false;
    unsigned seed = std::random_device()();
  };

  explicit Engine(const Options& options);

 private:
  struct Current {  // first in and last out, so that all members can reach the engine while they live
    explicit Current(Engine* engine) { engine_ = engine; }
    ~Current() { engine_ = nullptr; }
  } current_{this};

  friend Engine& engine();
  static inline Engine* engine_ = nullptr;

 public:
  Platform& platform;
  std::filesystem::path assets;
  std::mt19937 random;
  Settings settings;
  Audio audio;
  Fonts fonts;
  Pictures pictures;
  Stage stage;
};

Engine& engine();

/// A whole number from `least` to `most`, all equally likely.
int randomInt(int least, int most);
float randomReal(float least, float most);
