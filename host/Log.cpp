#include "host/Log.h"

#include <SDL.h>

#include <csignal>
#include <iostream>

void logLine(const std::string& line) { std::cerr << line << std::endl; }

void logError(const std::string& tag, const std::string& line) { logLine("Error in " + tag + ": " + line); }

void tellPlayer(const std::string& sentence) {
  logLine(sentence);
  // SDL turns these signals into events, which nothing handles while the box is open. Until it is closed, they end the
  // game immediately.
  const auto terminated = std::signal(SIGTERM, SIG_DFL);
  const auto interrupted = std::signal(SIGINT, SIG_DFL);
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Twenty Tables", sentence.c_str(), nullptr);
  std::signal(SIGTERM, terminated);
  std::signal(SIGINT, interrupted);
}
