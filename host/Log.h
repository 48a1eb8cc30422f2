#pragma once

#include <string>

/// The log of a desktop game is the terminal that it was started from.
void logLine(const std::string& line);
void logError(const std::string& tag, const std::string& line);

/// Says what nobody should miss, such as why the game can't go on, also to those who started it from a desktop and see
/// no terminal.
void tellPlayer(const std::string& sentence);
