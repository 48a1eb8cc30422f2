/*
 * Builds the shared services and offers shortcuts to them. Each shortcut goes through the one
 * current Engine, so an Engine must exist when it is called.
 */
#include "engine/Engine.h"

Engine::Engine(const Options& options)
    : platform(*options.platform),
      assets(options.assets),
      random(options.seed),
      settings(options.store),
      audio(options.assets, options.audible),
      fonts(options.assets),
      pictures(options.assets, options.canvas) {}

Engine& engine() { return *Engine::engine_; }
Platform& platform() { return engine().platform; }
Settings& settings() { return engine().settings; }
Audio& audio() { return engine().audio; }
Stage& stage() { return engine().stage; }

int randomInt(int least, int most) { return std::uniform_int_distribution(least, most)(engine().random); }
// An empty or reversed range gives `least` and draws no random number.
float randomReal(float least, float most) {
  return least < most ? std::uniform_real_distribution(least, most)(engine().random) : least;
}
