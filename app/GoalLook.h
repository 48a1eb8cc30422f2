#pragma once

#include "app/LevelData.h"

/// How a goal is shown: the small picture at the top of a kitchen, the large one on cards and boards, and its name.
struct GoalLook {
  const char* small;
  const char* large;
  const char* word;
};

constexpr GoalLook lookOf(Goal goal) {
  switch (goal) {
    case Goal::Dishes: return {"SF_PA_Dish.png", "SF_PA_Start_Icon_3.png", "Dishes"};
    case Goal::Thumbs: return {"SF_PA_Hand.png", "SF_PA_Start_Icon_1.png", "Thumbs"};
    default:           return {"SF_PA_Coin.png", "SF_PA_Start_Icon_2.png", "Coins"};
  }
}
