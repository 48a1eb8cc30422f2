#include <SDL.h>
#include <SDL_ttf.h>
#include <benchmark/benchmark.h>

#include <ctime>
#include <filesystem>
#include <memory>
#include <vector>

#include "bench/Allocations.h"
#include "engine/Engine.h"
#include "engine/Label.h"
#include "engine/Progress.h"
#include "host/DesktopPlatform.h"
#include "host/Window.h"

namespace {

/// Returns the processor time used by this process, in seconds. Other programs on the machine hardly affect it.
double cpuTime() { return static_cast<double>(std::clock()) / CLOCKS_PER_SEC; }

constexpr int DishCount = 200;
constexpr const char* Dish = "CV_Customer_Item_2.png";
constexpr const char* Timer = "MS_Progress.png";

/// A moving dish with a label and a timer.
class MovingDish : public Sprite {
 public:
  explicit MovingDish(int number) : Sprite(Dish, {number * 5.0f, number * 3.5f}) {
    run(forever(sequence(moveBy(1, {40, 60}), moveBy(1, {-40, -60}))));
    add<Label>("Dish " + std::to_string(number), Vec2{30, 70}, TextStyle{.size = 16});
    auto* timer = add<Progress>(Timer, Vec2{30, 0});
    timer->scale = {0.15f, 0.3f};
    timer->run(forever(progressFromTo(5, 0, 100)));
  }
};

/// Draws the same quads with bare SDL calls, at precomputed positions.
class BareQuads {
 public:
  explicit BareQuads(SDL_Renderer* renderer) : renderer_(renderer) {
    auto* font = static_cast<TTF_Font*>(engine().fonts.get("Jellee-Roman.otf", 32));
    for (int i = 0; i < DishCount; ++i) {
      SDL_Surface* text = TTF_RenderUTF8_Blended(font, ("Dish " + std::to_string(i)).c_str(), {255, 255, 255, 255});
      SDL_Texture* label = SDL_CreateTextureFromSurface(renderer, text);
      const float x = i * 5.0f;
      const float y = 768 - i * 3.5f;
      quads_.push_back({picture(Dish)->texture(), {x - 37, y - 33, 75, 66}});
      quads_.push_back({label, {x - 37, y - 45, text->w / 2.0f, text->h / 2.0f}});
      quads_.push_back({picture(Timer)->texture(), {x - 37, y + 28, 30, 10}});
      SDL_FreeSurface(text);
    }
  }

  void draw() const {
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
    for (const Quad& quad : quads_) SDL_RenderCopyF(renderer_, quad.texture, nullptr, &quad.place);
    SDL_RenderPresent(renderer_);
  }

 private:
  struct Quad {
    SDL_Texture* texture;
    SDL_FRect place;
  };

  SDL_Renderer* renderer_;
  std::vector<Quad> quads_;
};

/// Waits until everything is drawn, since a driver may defer the work.
void finish(SDL_Renderer* renderer) {
  const SDL_Rect pixel{0, 0, 1, 1};
  Uint32 color = 0;
  SDL_RenderReadPixels(renderer, &pixel, SDL_PIXELFORMAT_ARGB8888, &color, sizeof color);
}

/// Measures a frame with 200 moving dishes, each with a label and a timer, and compares it with bare SDL calls for the
/// same quads. The two alternate, so that other load on the machine affects both.
void frame(benchmark::State& state) {
  const std::filesystem::path folder = std::filesystem::temp_directory_path() / "twenty-tables-bench";
  DesktopPlatform platform("");
  Window window("Twenty Tables", 1024, 768);
  Engine engine(
      {.assets = ASSETS_DIR, .store = folder / "progress.db", .platform = &platform, .canvas = &window.canvas()});
  auto scene = std::make_unique<Layer>();
  for (int i = 0; i < DishCount; ++i) scene->add<MovingDish>(i);
  engine.stage.replace(std::move(scene));
  SDL_Renderer* renderer = SDL_GetRenderer(SDL_GetWindowFromID(1));
  const BareQuads bare(renderer);
  double engineTime = 0;
  double bareTime = 0;
  engine.stage.play(1.0f / 60);
  window.draw(engine.stage);  // renders the labels before the measurement
  size_t allocated = 0;
  for (auto _ : state) {
    const size_t allocatedBefore = allocations();
    const double begin = cpuTime();
    engine.stage.play(1.0f / 60);
    window.draw(engine.stage);
    finish(renderer);
    const double middle = cpuTime();
    allocated += allocations() - allocatedBefore;
    bare.draw();
    finish(renderer);
    bareTime += cpuTime() - middle;
    engineTime += middle - begin;
    state.SetIterationTime(middle - begin);
  }
  state.counters["allocations"] = static_cast<double>(allocated);
  state.counters["timesBareSDL"] = engineTime / bareTime;
  std::filesystem::remove_all(folder);
}
BENCHMARK(frame)->Unit(benchmark::kMillisecond)->UseManualTime()->MinTime(2);

}  // namespace
