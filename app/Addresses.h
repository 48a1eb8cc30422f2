#pragma once

#include <string>

// Web addresses that the game uses. Each can be overridden with an environment variable.

/// Returns the page where the player can get updates. Overridden by TWENTY_TABLES_STORE_PAGE.
std::string appStorePage();
/// Returns the page that is requested to bring up a connection. Overridden by TWENTY_TABLES_PROBE.
std::string probeAddress();
