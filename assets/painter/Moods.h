#pragma once

#include <string_view>

#include "Figure.h"

/// Returns a mood by its name, such as "Happy_2" for a customer or "wave" for the cook. What a customer does while
/// waiting, "Activity_1" to "Activity_6", depends on `who` it is.
const Mood& moodNamed(std::string_view name, int who = 0);
