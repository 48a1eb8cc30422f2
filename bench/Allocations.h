#pragma once

#include <cstddef>

/// Returns how many times this program has called `new`.
size_t allocations();
