/*
 * Starts the desktop game: reads the window size, finds the folder for the progress, registers the
 * doors, and then builds platform, window, engine and application in that order before running the
 * stage. Each object uses earlier ones, and they are destroyed in reverse. Problems thrown on the
 * way are shown to the player and end the program with code 1.
 */
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <string_view>

#include "app/Application.h"
#include "app/Doors.h"
#include "app/MainScreen.h"
#include "engine/Engine.h"
#include "engine/Fail.h"
#include "host/DesktopPlatform.h"
#include "host/Log.h"
#include "host/Window.h"
#include "maps/Maps.h"
#include "popups/Popups.h"
#include "shop/Shop.h"
#include "worlds/Worlds.h"

namespace {

struct WindowSize {
  int width = 1280;
  int height = 720;
};

/// Parses "--size 1280x720", the only option.
WindowSize readOptions(int count, char** options) {
  WindowSize size;
  if (count == 1) return size;
  char rest = 0;
  // The trailing %c catches leftovers: "1280x720" fills two fields and passes, "1280x720p" fills
  // three and "1280" only one, so both are refused.
  const bool understood = count == 3 && std::string_view(options[1]) == "--size" &&
                          std::sscanf(options[2], "%dx%d%c", &size.width, &size.height, &rest) == 2 &&
                          size.width > 0 && size.height > 0;
  if (!understood) fail("The only option is the size of the window, as in --size 1280x720.");
  return size;
}

/// Returns the folder where the player's progress is stored.
std::filesystem::path dataFolder() {
  // A variable that is set but empty counts as missing, or the path would become relative to the
  // current folder.
  if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data) {
    return std::filesystem::path(data) / "twenty-tables";
  }
  if (const char* home = std::getenv("HOME"); home && *home) {
    return std::filesystem::path(home) / ".local/share/twenty-tables";
  }
  // There is no return after this, so the function relies on fail() never returning.
  fail("Your progress can't be stored, because neither XDG_DATA_HOME nor HOME names a folder for it.");
}

void registerDoors() {
  registerPopups(doors());
  registerMaps(doors());
  registerShop(doors());
  registerWorlds(doors());
}

}  // namespace

int main(int count, char** options) {
  try {
    // The options and the folder are checked first, so a mistake in either is reported before a
    // window opens.
    const WindowSize size = readOptions(count, options);
    const std::filesystem::path data = dataFolder();
    registerDoors();
    readAhead(ASSETS_DIR, MainScreen::largePictures());
    DesktopPlatform platform(AppActivityClassName);
    Window window("Twenty Tables", size.width, size.height);
    window.setIcon(std::filesystem::path(ASSETS_DIR) / "Window_Icon.png");
    // The engine keeps pointers to the platform and the window's canvas, so both must be declared
    // before it to outlive it.
    Engine engine({.assets = ASSETS_DIR,
                   .store = data / "progress.db",
                   .platform = &platform,
                   .canvas = &window.canvas(),
                   .audible = true});
    Application application(window.ratio());
    window.onResize = [&](float ratio) { application.reshape(ratio); };
    window.run(engine.stage);
  } catch (const std::exception& problem) {
    tellPlayer(problem.what());
    return 1;
  }
}
