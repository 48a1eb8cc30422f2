#include "app/Doors.h"
#include "app/GameState.h"
#include "bench/Allocations.h"
#include "bench/GameBench.h"
#include "tests/Upgrades.h"
#include "worlds/Worlds.h"

namespace {

/// The fullest kitchen in the game: world 18 near its end, with every upgrade.
class KitchenBench : public GameBench {
 public:
  void SetUp(benchmark::State& state) override {
    GameBench::SetUp(state);
    registerWorlds(doors());
    equip(18);
    for (const std::string& name : doors().kitchenPictures[18]()) pictures.push_back(picture(name));
    while (!engine->pictures.ready()) engine->pictures.makeTextures();
    game().SelectedLevel = 508;
  }
  void TearDown(benchmark::State& state) override {
    pictures.clear();
    GameBench::TearDown(state);
  }

  /// Opens the kitchen as the loading screen does, and returns once it shows.
  static void open() {
    const Node* before = stage().scene();
    stage().replace(doors().kitchens[18]());
    while (stage().scene() == before) stage().play(0);
  }

 private:
  std::vector<PicturePtr> pictures;  // preloaded, as by the loading screen
};

BENCHMARK_DEFINE_F(KitchenBench, kitchenOpens)(benchmark::State& state) {
  for (auto _ : state) open();
}
BENCHMARK_REGISTER_F(KitchenBench, kitchenOpens)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Measures one frame without drawing, while four customers are waiting and all machines have run.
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
