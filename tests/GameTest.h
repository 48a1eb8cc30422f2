#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <memory>

#include "engine/Engine.h"
#include "tests/TestPlatform.h"

/// A game without a window, with a store of its own that starts empty. Time passes as fast as the machine can.
class GameTest : public testing::Test {
 protected:
  GameTest() : folder_(std::filesystem::temp_directory_path() / ("twenty-tables-" + std::to_string(getpid()))) {
    std::filesystem::remove_all(folder_);
    start();
  }
  ~GameTest() override {
    quit();
    std::filesystem::remove_all(folder_);
  }

  /// Starts the engine, or starts it anew with the store as it was left.
  void start() {
    quit();
    engine_ = std::make_unique<Engine>(
        Engine::Options{.assets = ASSETS_DIR, .store = store(), .platform = &platform_, .seed = 1});
  }

  void quit() { engine_.reset(); }

  std::filesystem::path store() const { return folder_ / "progress.db"; }

  void play(float seconds) {
    constexpr int Rate = 60;
    for (int frame = 0; frame < seconds * Rate; ++frame) stage().play(1.0f / Rate);
  }

  void tap(Vec2 point) {
    stage().press(point);
    stage().release(point);
  }

  TestPlatform platform_;

 private:
  std::filesystem::path folder_;
  std::unique_ptr<Engine> engine_;
};
