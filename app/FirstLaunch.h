#pragma once

/// Writes default values to the store. The defaults come in generations, one for each update that added keys. A store
/// gets only the generations that it doesn't have yet, so an update keeps the player's progress. New keys need a new
/// generation. Each one is saved completely or not at all, so an interrupted launch is completed by the next one.
void writeFirstLaunchDefaults();
