#pragma once

#include <string>

/// The log of a desktop game is the terminal that it was started from.
void logLine(const std::string& line);
void logError(const std::string& tag, const std::string& line);
