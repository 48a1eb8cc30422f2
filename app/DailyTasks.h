#pragma once

#include <array>

#include "app/GameState.h"

/// What a daily task may ask of the player. The numbers stand in the store.
enum class DailyTask { ServeCustomer = 1, Key, Dish, Tips, Combo, Booster, CupCake, Coin };

struct DailyTaskKind {
  const char* title;
  const char* text;
  int target;
  const char* counter;        // its key in the store
  bool GameState::*counting;  // set while it is one of today's tasks and not finished
};

constexpr int DailyTaskSlots = 3;
constexpr int DailyTaskPay = 100;  // coins
extern const std::array<DailyTaskKind, 8> DailyTaskKinds;

/// Tells the daily tasks that something happened which one of them may ask for. Kitchens, maps and results call
/// it for every such event, whatever today's tasks are. The count reaches the disk with the next
/// settings().flush().
void countDailyTask(DailyTask task, int amount = 1);

/// The task in one of today's slots, from 1 to 3; none before the first draw.
const DailyTaskKind* dailyTaskIn(int slot);
int countOf(const DailyTaskKind& kind);

/// How many of the kinds, from the first on, can be drawn so far.
int drawableDailyTasks();

/// Draws new tasks if none were drawn today, and lets them count.
void drawDailyTasks();

/// Lets today's tasks count from now on, except finished ones. Returns whether any is finished. Flags aren't
/// stored, so screens call this when they open.
bool refreshDailyTasks();

/// Pays for the task in a slot if it is finished. It then counts anew but isn't paid again. The slot stays claimed
/// until its task is redrawn, even when a new day puts another one there.
void claimDailyTask(int slot);
bool isClaimed(int slot);
/// Puts a task into a claimed slot that no other slot holds. It may be the same again.
void redrawDailyTask(int slot);

/// Whether today's gift waits for the player, who gets it for three claimed tasks.
bool dailyGiftWaits();
