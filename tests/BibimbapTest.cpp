/*
 * Checks the recipes of the bibimbap bowl directly in the menu table, without a stage or a running
 * kitchen. For each green and root, the test lets dishesOf follow the parts from food to food, in
 * both orders, and compares the dishes of the last food with the expected ones.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "worlds/world17/PlayArea_17_Korean.h"

namespace {

/// Returns the dishes that a bowl counts as once all `parts` are in it, or none if it refuses one of them.
std::vector<int> dishesOf(const std::vector<std::string>& parts) {
  const auto bowl = std::ranges::find(PlayArea_17_Korean::Menu.stations, "bibimbap bowl", &Station::name);
  const Food* content = &bowl->foods.front();
  for (const std::string& part : parts) {
    // The next food is the first one made by putting this part onto the present content, so both
    // names must match in the same making.
    const auto next = std::ranges::find_if(bowl->foods, [&](const Food& food) {
      return std::ranges::any_of(food.made, [&](const Making& making) {
        return making.part == part && making.onto == content->name;
      });
    });
    // A refused part gives the same empty list as a food that counts as no dish.
    if (next == bowl->foods.end()) return {};
    content = &*next;
  }
  return content->dishes;
}

TEST(BibimbapTest, TakesOneGreenAndOneRootInAnyOrder) {
  const struct {
    std::string green, root;
    std::vector<int> dishes;
  } bowls[] = {
      {"spinach", "carrot", {1, 5}},
      {"spinach", "radish", {8}},
      {"broccoli", "carrot", {6, 2}},
      {"broccoli", "radish", {4}},
  };
  for (const auto& [green, root, dishes] : bowls) {
    EXPECT_EQ(dishesOf({"rice", green, root, "egg"}), dishes) << green << ", " << root;
    EXPECT_EQ(dishesOf({"rice", root, green, "egg"}), dishes) << root << ", " << green;
    EXPECT_EQ(dishesOf({"rice", green, "egg"}), std::vector<int>{}) << "the egg comes last";
  }
  EXPECT_EQ(dishesOf({"rice", "spinach", "broccoli", "egg"}), std::vector<int>{}) << "two greens";
}

}  // namespace
