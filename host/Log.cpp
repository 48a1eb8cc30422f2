#include "host/Log.h"

#include <iostream>

void logLine(const std::string& line) { std::cerr << line << std::endl; }

void logError(const std::string& tag, const std::string& line) { logLine("Error in " + tag + ": " + line); }
