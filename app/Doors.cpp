/*
 * Owns the table of factories and calls them by SelectedWorld; they must be registered before a
 * screen is requested.
 */
#include "app/Doors.h"

#include "app/GameState.h"

Doors& doors() {
  static Doors doors;
  return doors;
}

std::unique_ptr<Layer> levelMap() {
  return game().SelectedWorld == 1 ? doors().MainLevelScreen() : doors().MainLevelScreen_2();
}

std::unique_ptr<Layer> worldChooser() {
  return game().SelectedWorld == 1 ? doors().LevelScreen() : doors().LevelScreen_2();
}
