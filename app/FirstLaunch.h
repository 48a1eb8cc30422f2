#pragma once

/// Gives every key of the store its first value. The defaults come in generations, one for each time that the
/// game grew; a store gets those that it doesn't have yet, so an update keeps the player's progress. New keys need a
/// new generation. Each lands whole or not at all: a game that is killed meanwhile catches up at its next start.
void writeFirstLaunchDefaults();
