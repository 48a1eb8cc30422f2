#pragma once

#include <string>

/// Requests a web page in the background and discards the response. Supports only plain HTTP.
void requestPage(const std::string& address);
