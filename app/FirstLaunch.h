#pragma once

/// Writes default values to the store. The defaults come in generations, one for each update that added keys. A store
/// gets only the generations that it doesn't have yet, so an update keeps the player's progress. Each one is saved
/// completely or not at all, so an interrupted launch is completed by the next one.
///
/// New keys need a new generation. Never rename a key, even if it is misspelled: in the stores of existing players, the
/// new name would read as 0, and they would lose what they bought.
void writeFirstLaunchDefaults();
