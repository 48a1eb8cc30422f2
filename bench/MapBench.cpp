#include <algorithm>
#include <chrono>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/LevelData.h"
#include "bench/GameBench.h"
#include "maps/Maps.h"

namespace {

/// A game in which the player is halfway through world 3.
class MapBench : public GameBench {
 public:
  void SetUp(benchmark::State& state) override {
    GameBench::SetUp(state);
    registerMaps(doors());
    settings().setInt("SF_Level_Open", 45);
    settings().setBool("DailyRewardFirstTime", true);
    settings().setInt("DailyRewardDate", platform.localTime().day);
    levelEntry(1, 1);
    frame();  // loads the pictures of the title screen
  }

  void frame() {
    engine->stage.play(1.0f / 60);
    window->draw(engine->stage);
  }
};

/// Measures the time from the tap until the map shows, for a world whose backdrop isn't loaded yet, and the longest
/// frame in that time.
BENCHMARK_DEFINE_F(MapBench, mapOpens)(benchmark::State& state) {
  using Clock = std::chrono::steady_clock;
  int world = 2;
  std::chrono::duration<double, std::milli> longest{};
  for (auto _ : state) {
    const Node* before = stage().scene();
    game().SelectedLevelScreenLevel = world++;
    stage().replace(levelMap());
    while (stage().scene() == before) {
      const auto start = Clock::now();
      frame();
      longest = std::max<decltype(longest)>(longest, Clock::now() - start);
    }
  }
  state.counters["longestFrame"] = longest.count();
}
BENCHMARK_REGISTER_F(MapBench, mapOpens)->Iterations(6)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Measures one frame while the player drags the map.
BENCHMARK_DEFINE_F(MapBench, mapScrolls)(benchmark::State& state) {
  game().SelectedLevelScreenLevel = 3;
  stage().replace(levelMap());
  for (int i = 0; i < 70; ++i) frame();
  float x = 900;
  stage().press({x, 30});
  for (auto _ : state) {
    x = x < 100 ? 900 : x - 4;
    stage().drag({x, 30});
    frame();
  }
}
BENCHMARK_REGISTER_F(MapBench, mapScrolls)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
