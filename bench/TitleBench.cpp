#include <benchmark/benchmark.h>

#include <filesystem>

#include "app/Application.h"
#include "app/MainScreen.h"
#include "engine/Engine.h"
#include "host/DesktopPlatform.h"
#include "host/Window.h"

namespace {

/// Measures the time from start-up to the first frame of the title screen, on a machine where the game has run before.
void titleAppears(benchmark::State& state) {
  const std::filesystem::path folder = std::filesystem::temp_directory_path() / "twenty-tables-bench";
  for (auto _ : state) {
    readAhead(ASSETS_DIR, MainScreen::largePictures());
    DesktopPlatform platform(AppActivityClassName);
    Window window("Twenty Tables", 1024, 768);
    Engine engine({.assets = ASSETS_DIR,
                   .store = folder / "progress.db",
                   .platform = &platform,
                   .canvas = &window.canvas(),
                   .audible = true});
    Application application(window.ratio());
    engine.stage.play(1.0f / 60);
    window.draw(engine.stage);
  }
  std::filesystem::remove_all(folder);
}
BENCHMARK(titleAppears)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
