// Plays all levels of all worlds on all cores, and reports the results: ./test levels
// Numbers select worlds: ./test levels 3 9

#include <signal.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <fstream>
#include <functional>
#include <map>
#include <ranges>
#include <set>
#include <span>
#include <thread>

#include "app/Boosters.h"
#include "app/FirstLaunch.h"
#include "app/GameState.h"
#include "app/MainScreen.h"
#include "app/ObjClass.h"
#include "app/WorldSet.h"
#include "engine/Engine.h"
#include "maps/Maps.h"
#include "popups/Popups.h"
#include "shop/Shop.h"
#include "tests/Playthrough.h"
#include "tests/TestPlatform.h"
#include "tests/playthrough/Traveler.h"
#include "worlds/Worlds.h"

namespace {

constexpr unsigned MaxTimes = 5;

const struct Player {
  const char* name;
  unsigned times;  // how often each world is played
  Skill skill;
  std::span<const Mistake> mistakes{};
} Players[] = {
    {"beginner", 5, {.secondsPerTap = 1.35f}, BeginnersMistakes},
    {"steady",   5, {}},
    {"quick",    1, {.secondsPerTap = 0.5f, .cooksAhead = true}},
    {"careless", 1, {}, AllMistakes},
};
const Player& Beginner = Players[0];  // sets the goals of the tiers on the main path
const Player& Steady = Players[1];    // sets the goals of all other tiers
const Player& Careless = Players[3];  // plays to find out whether every level ends

constexpr int MaxTiers = 90;

/// One player's trip through a world.
struct Trip {
  int world;
  const Player* player;
  unsigned seed;
  int tiers;
  PlayResult played[MaxTiers];
};

/// How far the `Traveler` got from the title screen.
struct Road {
  int level;  // the last one that opened
  float seconds;
  bool arrived;
};

/// Memory that all processes share. A process can play only one game at a time, so there is one for each core.
struct Board {
  std::atomic<size_t> next;
  size_t count;
  bool withRoad;
  Road road;
  Trip trips[WorldCount * std::size(Players) * MaxTimes];
};

void inNewGame(unsigned seed, const std::function<void()>& play) {
  const auto folder = std::filesystem::temp_directory_path() / ("twenty-tables-" + std::to_string(getpid()));
  {
    TestPlatform platform;
    Engine engine({.assets = ASSETS_DIR, .store = folder / "progress.db", .platform = &platform, .seed = seed});
    GameState state;
    ObjClass services;
    writeFirstLaunchDefaults();
    play();
  }
  std::filesystem::remove_all(folder);
}

/// Gives the player plenty of boosters. In the first two worlds they stay locked until their lessons.
void giveBoosters(int world) {
  for (int booster = 1; booster <= 9; ++booster) boosterCount(Booster{booster}) = 1000;
  if (world > 2) unlockAllBoosters();
}

void travel(Trip& trip) {
  inNewGame(trip.seed, [&trip] {
    if (trip.player == &Careless) giveBoosters(trip.world);
    const std::vector<PlayResult> played = playWorld(trip.world, trip.player->skill, trip.player->mistakes);
    trip.tiers = static_cast<int>(std::ranges::copy(played, trip.played).out - trip.played);
  });
}

/// Plays until the last cap has opened the last reward box, or until no cap has been won for two hours of game time.
void travel(Road& road) {
  inNewGame(1, [&road] {
    constexpr float Step = 60;
    constexpr float Patience = 2 * 3600;
    Traveler traveler;
    stage().replace(std::make_unique<MainScreen>());
    int caps = 0;
    for (float idle = 0; !road.arrived && idle < Patience; idle += Step) {
      traveler.go(Step);
      road.seconds += Step;
      const WorldSet& set = selectedWorldSet();
      road.level = settings().getInt(set.openLevel);
      road.arrived = road.level > LevelCount;
      const int now = settings().getInt(set.totalCaps);
      if (std::exchange(caps, now) != now) idle = 0;
    }
  });
}

/// Makes all trips, with one process for each core. Returns false if any of them failed.
bool travelAll(Board& board) {
  const unsigned cores = std::max(1u, std::thread::hardware_concurrency());
  for (unsigned core = 0; core < cores; ++core) {
    if (fork() != 0) continue;
    if (core == 0 && board.withRoad) travel(board.road);
    for (size_t i = board.next++; i < board.count; i = board.next++) travel(board.trips[i]);
    std::_Exit(0);
  }
  bool fine = true;
  for (int status; wait(&status) > 0;) {
    if (WIFSIGNALED(status)) psignal(WTERMSIG(status), "A game ended");
    fine = fine && status == 0;
  }
  return fine;
}

/// The results of one kind of player in a world, over all trips.
struct Sum {
  struct {
    int played = 0;
    int won = 0;
    float reached = 0;
  } tiers[Tiers];
  float shortest = 1e9f;
  float longest = 0;
  float seconds = 0;
  int stuck = 0;
  struct Loss {
    unsigned times = 0;
    bool onMainPath = false;
  };
  std::map<std::pair<int, int>, Loss> lost;  // by level and tier

  void add(const PlayResult& one) {
    auto& tier = tiers[one.tier - 1];
    ++tier.played;
    tier.won += one.won;
    tier.reached += one.reached;
    shortest = std::min(shortest, one.seconds);
    longest = std::max(longest, one.seconds);
    seconds += one.seconds;
    stuck += one.stuck;
    if (one.won) return;
    Loss& loss = lost[{one.level, one.tier}];
    ++loss.times;
    loss.onMainPath = one.onMainPath;
  }

  /// Returns whether the levels are fair: a steady player hardly ever loses, a beginner gets every cap within a few
  /// attempts, and no level gets stuck.
  bool fair(const Player& player) const {
    if (stuck > 0) return false;
    if (&player == &Beginner) return std::ranges::none_of(lost | std::views::values, isWall);
    if (&player != &Steady) return true;
    const auto& [first, second, third] = tiers;
    return first.won == first.played && second.won == second.played && third.won >= 0.95 * third.played &&
           shortest > 30 && longest < 300;
  }

  /// Returns whether beginners can't get past a tier: they have to win it, and lose every time.
  static bool isWall(const Loss& loss) { return loss.onMainPath && loss.times == Beginner.times; }
};

Sum sumOf(const Board& board, int world, const Player& player) {
  Sum sum;
  for (const Trip& trip : std::span(board.trips, board.count)) {
    if (trip.world != world || trip.player != &player) continue;
    for (const PlayResult& one : std::span(trip.played, trip.tiers)) sum.add(one);
  }
  return sum;
}

void report(int world, const Player& player, const Sum& sum) {
  std::printf("%5d  %-8s", world, player.name);
  for (const auto& tier : sum.tiers) std::printf("%5.0f%%", 100.0 * tier.won / tier.played);
  std::printf("   ");
  for (const auto& tier : sum.tiers) std::printf("%6.2f", tier.reached / static_cast<float>(tier.played));
  std::printf("%8.0f to %.0f s\n", sum.shortest, sum.longest);
  for (const auto& [tier, loss] : sum.lost) {
    if (&player != &Steady && (&player != &Beginner || !Sum::isWall(loss))) continue;
    std::printf("%16s lost %d-%d, %u of %u times\n", "", tier.first, tier.second, loss.times, player.times);
  }
  if (sum.stuck > 0) {
    std::printf("%16s got stuck %d times\n", "", sum.stuck);
  } else if (!sum.fair(player)) {
    std::printf("%16s That is too hard, too short or too long.\n", "");
  }
}

/// Writes the coins, dishes and thumbs that most beginners and a steady player reach on each tier to build/reached.txt.
/// The goals of the levels are a share of these. After a change of orders or kitchens, copy the file to assets/levels/.
void writeReached(const Board& board) {
  using Counts = std::array<std::vector<int>, 3>;                       // one for each trip
  std::map<std::array<int, 2>, std::map<const Player*, Counts>> tiers;  // by level and tier
  for (const Trip& trip : std::span(board.trips, board.count)) {
    for (const PlayResult& one : std::span(trip.played, trip.tiers)) {
      // A broken rule cut the level short, so the counts say nothing about what can be reached.
      if (!one.whole) continue;
      Counts& counts = tiers[{one.level, one.tier}][trip.player];
      for (size_t goal = 0; goal < counts.size(); ++goal) counts[goal].push_back(one.counts[goal]);
    }
  }
  const auto reachedBy = [](double share, std::vector<int>& all) {
    std::ranges::sort(all, std::greater());
    return all.empty() ? 0 : all[static_cast<size_t>(share * static_cast<double>(all.size() - 1))];
  };
  std::ofstream out("build/reached.txt");
  for (auto& [tier, players] : tiers) {
    if (tier[1] == 1) out << tier[0];
    out << ' ';
    for (std::vector<int>& count : players[&Beginner]) out << ' ' << reachedBy(0.75, count);
    for (std::vector<int>& count : players[&Steady]) out << ' ' << reachedBy(0.5, count);
    if (tier[1] == Tiers) out << '\n';
  }
}

}  // namespace

int main(int count, char** numbers) {
  std::set<int> worlds;
  for (int i = 1; i < count; ++i) {
    char* end = nullptr;
    const long world = std::strtol(numbers[i], &end, 10);
    if (*end || world < 1 || world > WorldCount) {
      std::fprintf(stderr, "There is no world \"%s\". Please choose from 1 to %d.\n", numbers[i], WorldCount);
      return 1;
    }
    worlds.insert(static_cast<int>(world));
  }
  for (int world = 1; count == 1 && world <= WorldCount; ++world) worlds.insert(world);
  registerPopups(doors());
  registerMaps(doors());
  registerShop(doors());
  registerWorlds(doors());
  void* memory = mmap(nullptr, sizeof(Board), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  Board& board = *new (memory) Board{};
  board.withRoad = count == 1;
  for (unsigned time = 1; time <= MaxTimes; ++time) {
    for (int world : worlds) {
      for (const Player& player : Players) {
        if (time > player.times) continue;
        board.trips[board.count++] = {.world = world, .player = &player, .seed = time};
      }
    }
  }
  const auto start = std::chrono::steady_clock::now();
  if (!travelAll(board)) return 1;
  const std::chrono::duration<float> took = std::chrono::steady_clock::now() - start;

  std::puts("world          won on tier 1, 2, 3   reached of the goal   time for a level");
  bool fair = true;
  float played = 0;
  for (int world : worlds) {
    for (const Player& player : Players) {
      const Sum sum = sumOf(board, world, player);
      report(world, player, sum);
      played += sum.seconds;
      fair = fair && sum.fair(player);
    }
  }
  if (board.withRoad) {
    writeReached(board);
    const Road& road = board.road;
    const char* how = road.arrived ? "through all levels up to" : "only to level";
    std::printf("From the title screen %s %d, in %.0f hours\n", how, road.level - road.arrived, road.seconds / 3600);
    played += road.seconds;
  }
  std::printf("%.0f hours of play in %.0f seconds\n", played / 3600, took.count());
  return fair && (board.road.arrived || !board.withRoad) ? 0 : 1;
}
