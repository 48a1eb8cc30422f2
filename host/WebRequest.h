#pragma once

#include <string>

/// Asks for a web page without holding up the game. Only plain http; what the page says is not kept.
void requestPage(const std::string& address);
