#include "host/Log.h"

#include <SDL.h>

#include <iostream>

void logLine(const std::string& line) { std::cerr << line << std::endl; }

void logError(const std::string& tag, const std::string& line) { logLine("Error in " + tag + ": " + line); }

void tellPlayer(const std::string& sentence) {
  logLine(sentence);
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Twenty Tables", sentence.c_str(), nullptr);
}
