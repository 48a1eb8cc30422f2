#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <memory>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/ObjClass.h"
#include "app/Screen.h"
#include "engine/Engine.h"
#include "engine/Label.h"
#include "tests/Search.h"
#include "tests/TestPlatform.h"

/// Base fixture: runs the game without a window, on an empty store of its own, as fast as the machine can.
class GameTest : public testing::Test {
 protected:
  GameTest() : folder_(std::filesystem::temp_directory_path() / ("twenty-tables-" + std::to_string(getpid()))) {
    std::filesystem::remove_all(folder_);
    start();
  }
  ~GameTest() override {
    quit();
    doors() = {};
    std::filesystem::remove_all(folder_);
  }

  /// Starts the engine, or restarts it on the store as it was left.
  void start() {
    quit();
    engine_ = std::make_unique<Engine>(
        Engine::Options{.assets = ASSETS_DIR, .store = store(), .platform = &platform_, .seed = 1});
    state_ = std::make_unique<GameState>();
    services_ = std::make_unique<ObjClass>();
  }

  /// Puts a new scene on the stage and returns it.
  template <class Scene, class... Args>
  static Scene* showScene(Args&&... args) {
    auto scene = std::make_unique<Scene>(std::forward<Args>(args)...);
    Scene* shown = scene.get();
    stage().replace(std::move(scene));
    return shown;
  }

  /// Returns an empty screen with a tag, to put behind doors whose real screens a test doesn't need.
  template <int tag = 0>
  static std::unique_ptr<Layer> bareScreen() {
    auto screen = std::make_unique<Screen>();
    screen->tag = tag;
    return screen;
  }

  void quit() {
    services_.reset();
    state_.reset();
    engine_.reset();
  }

  std::filesystem::path store() const { return folder_ / "progress.db"; }

  void play(float seconds) {
    constexpr int Rate = 60;
    for (int frame = 0; frame < seconds * Rate; ++frame) stage().play(1.0f / Rate);
  }

  void tap(Vec2 point) {
    stage().press(point);
    stage().release(point);
  }

  /// Returns the first visible sprite that shows `picture`, or null. `findText` does the same for labels.
  static Sprite* find(const std::string& picture, Node& from = *stage().scene()) { return ::find(from, picture); }
  Label* findText(const std::string& text) const {
    return search<Label>(*stage().scene(), [&text](Label& one) { return one.text() == text; });
  }

  void tapOn(const Node& thing) { tap(thing.middleOnStage()); }
  void tapOn(const std::string& picture) {
    const Sprite* target = find(picture);
    ASSERT_TRUE(target) << picture << " isn't visible";
    tapOn(*target);
  }

  TestPlatform platform_;

 private:
  std::filesystem::path folder_;
  std::unique_ptr<Engine> engine_;
  std::unique_ptr<GameState> state_;
  std::unique_ptr<ObjClass> services_;
};
