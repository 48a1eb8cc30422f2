#pragma once

#include <stdexcept>
#include <string>

/// Something without which the game can't go on, told in one sentence for the player.
struct Failure : std::runtime_error {
  using std::runtime_error::runtime_error;
};

[[noreturn]] inline void fail(const std::string& sentence) { throw Failure(sentence); }
