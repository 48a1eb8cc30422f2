/*
 * Reads the environment on every call; a variable that is set but empty still replaces the
 * built-in address.
 */
#include "app/Addresses.h"

#include <cstdlib>

namespace {

std::string setting(const char* name, const char* fallback) {
  const char* value = std::getenv(name);
  return value ? value : fallback;
}

}  // namespace

std::string appStorePage() { return setting("TWENTY_TABLES_STORE_PAGE", "https://example.com/twenty-tables"); }
std::string probeAddress() { return setting("TWENTY_TABLES_PROBE", "http://example.com/"); }
