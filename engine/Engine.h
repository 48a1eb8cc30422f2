#pragma once

#include <filesystem>
#include <random>

#include "engine/Audio.h"
#include "engine/Fonts.h"
#include "engine/Picture.h"
#include "engine/Platform.h"
#include "engine/Settings.h"
#include "engine/Stage.h"

/// Everything that screens share: the stage and the services around it. main() creates one, and so does each test. Only
/// one exists at a time, and engine() returns it from anywhere.
class Engine {
 public:
  struct Options {
    std::filesystem::path assets;  // the folder with pictures, sounds, fonts and property lists
    std::filesystem::path store;   // the file with the player's progress
    Platform* platform = nullptr;
    const Canvas* canvas = nullptr;  // null without a window
    bool audible = false;
    unsigned seed = std::random_device()();
  };

  explicit Engine(const Options& options);

 private:
  struct Current {  // the first member, so that engine() works in the constructors and destructors of the others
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

/// Returns a random integer from `least` to `most`, inclusive.
int randomInt(int least, int most);
float randomReal(float least, float most);
