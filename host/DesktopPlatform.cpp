#include "host/DesktopPlatform.h"

#include <SDL.h>

#include <ctime>

#include "host/HostActivity.h"
#include "host/Log.h"

DesktopPlatform::DesktopPlatform(const std::string& activityClassName) {
  registerHostActivity(activityClassName, bridge_);
}

LocalTime DesktopPlatform::localTime() {
  const std::time_t now = std::time(nullptr);
  std::tm local{};
  tzset();  // the time zone may have changed since the start
  localtime_r(&now, &local);
  return {local.tm_mday, local.tm_hour, local.tm_min, local.tm_sec};
}

void DesktopPlatform::log(const std::string& line) { logLine(line); }

void DesktopPlatform::tell(const std::string& sentence) { tellPlayer(sentence); }

/// SDL passes the address to the desktop's URL opener as an argument, not through a shell.
void DesktopPlatform::openUrl(const std::string& address) {
  if (SDL_OpenURL(address.c_str()) != 0) logLine("The page " + address + " can't be opened: " + SDL_GetError() + ".");
}
