#include <benchmark/benchmark.h>

#include <filesystem>

#include "app/Application.h"
#include "app/Doors.h"
#include "app/FirstLaunch.h"
#include "app/GameState.h"
#include "bench/Allocations.h"
#include "engine/Engine.h"
#include "host/DesktopPlatform.h"
#include "host/Window.h"
#include "kitchen/KitchenPictures.h"
#include "kitchen/UpgradeScreen.h"
#include "worlds/Worlds.h"

namespace {

/// The fullest kitchen there is: world 18 near its end, with all that can be bought.
class KitchenBench : public benchmark::Fixture {
 public:
  void SetUp(benchmark::State&) override {
    openWorlds(doors());
    window = std::make_unique<Window>("Twenty Tables", 1024, 768);
    engine = std::make_unique<Engine>(Engine::Options{
        .assets = ASSETS_DIR, .store = folder / "progress.db", .platform = &platform, .canvas = &window->canvas()});
    application = std::make_unique<Application>(window->ratio());
    writeFirstLaunchDefaults();
    const std::unique_ptr<Layer> screen = doors().upgradeScreens[18]();
    const UpgradeTable& shelf = dynamic_cast<UpgradeScreen&>(*screen).table();
    for (const Unlock& unlock : shelf.kitchen.unlocks) settings().setBool(unlock.key, true);
    for (const UpgradeItem& item : shelf.items) {
      while (!item.complete()) item.raise();
    }
    for (const std::string& name : picturesOf(shelf.kitchen)) pictures.push_back(picture(name));
    while (!engine->pictures.ready()) engine->pictures.takeIn();
    game().SelectedLevel = 508;
  }
  void TearDown(benchmark::State&) override {
    pictures.clear();
    application.reset();
    engine.reset();
    window.reset();
    std::filesystem::remove_all(folder);
  }

  /// From the end of the loading screen until the kitchen shows.
  static void open() {
    const Node* before = stage().scene();
    stage().replace(doors().kitchens[18]());
    while (stage().scene() == before) stage().play(0);
  }

 private:
  std::filesystem::path folder = std::filesystem::temp_directory_path() / "twenty-tables-kitchen-bench";
  DesktopPlatform platform{AppActivityClassName};
  std::unique_ptr<Window> window;
  std::unique_ptr<Engine> engine;
  std::unique_ptr<Application> application;
  std::vector<PicturePtr> pictures;  // as the loading screen has read them
};

BENCHMARK_DEFINE_F(KitchenBench, kitchenOpens)(benchmark::State& state) {
  for (auto _ : state) open();
}
BENCHMARK_REGISTER_F(KitchenBench, kitchenOpens)->Unit(benchmark::kMillisecond)->UseRealTime();

/// One frame without drawing, while four customers wait and all machines have worked.
BENCHMARK_DEFINE_F(KitchenBench, kitchenRuns)(benchmark::State& state) {
  open();
  for (int frame = 0; frame < 22 * 60; ++frame) stage().play(1.0f / 60);
  size_t allocated = 0;
  for (auto _ : state) {
    const size_t before = allocations();
    stage().play(1.0f / 60);
    allocated += allocations() - before;
  }
  state.counters["allocations"] = static_cast<double>(allocated);
}
BENCHMARK_REGISTER_F(KitchenBench, kitchenRuns)->Iterations(60)->Unit(benchmark::kMicrosecond)->UseRealTime();

}  // namespace
