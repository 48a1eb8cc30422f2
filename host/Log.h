#pragma once

#include <string>

/// Writes to standard error, which is the log of a desktop game.
void logLine(const std::string& line);
void logError(const std::string& tag, const std::string& line);

/// Logs a message and shows it in a box, for players who started the game from the desktop and see no terminal. Returns
/// when the box is closed.
void tellPlayer(const std::string& sentence);
