#pragma once

#include <stdexcept>
#include <string>

/// An error that ends the game. The message is one sentence, written for the player.
struct Failure : std::runtime_error {
  using std::runtime_error::runtime_error;
};

[[noreturn]] inline void fail(const std::string& sentence) { throw Failure(sentence); }
