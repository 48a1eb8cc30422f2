/*
 * Builds a window, an engine and the application before a benchmark and destroys them afterwards,
 * deleting the store so that no progress carries over. Derived fixtures call SetUp() first and
 * TearDown() last, since their own steps need the engine.
 */
#pragma once

#include <benchmark/benchmark.h>

#include <filesystem>
#include <optional>

#include "app/Application.h"
#include "engine/Engine.h"
#include "host/DesktopPlatform.h"
#include "host/Window.h"

/// Runs the whole game in a window, with a store of its own that is empty at first.
class GameBench : public benchmark::Fixture {
 public:
  void SetUp(benchmark::State&) override {
    window.emplace("Twenty Tables", 1024, 768);
    engine.emplace(Engine::Options{
        .assets = ASSETS_DIR, .store = folder / "progress.db", .platform = &platform, .canvas = &window->canvas()});
    application.emplace(window->ratio());
  }
  void TearDown(benchmark::State&) override {
    // Runs against the order of construction: the engine was given the window's canvas, and the
    // application was started on top of both.
    application.reset();
    engine.reset();
    window.reset();
    std::filesystem::remove_all(folder);
  }

 protected:
  std::filesystem::path folder = std::filesystem::temp_directory_path() / "twenty-tables-game-bench";
  DesktopPlatform platform{AppActivityClassName};
  // Optional, so that SetUp() decides when each is built and TearDown() when each goes.
  std::optional<Window> window;
  std::optional<Engine> engine;
  std::optional<Application> application;
};
