#pragma once

#include <string>

/// The web addresses that the game knows. Each can be set to another one with an environment variable.

/// Where updates are to be had: TWENTY_TABLES_STORE_PAGE.
std::string storePage();
/// The page that is asked for to wake a connection: TWENTY_TABLES_PROBE.
std::string probeAddress();
