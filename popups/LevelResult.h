#pragma once

/// Stores a won level, whole or not at all: the tier, the next level, and what the win pays, which is the
/// level's coins, a diamond and, on one of the level's tiers, a cap. Kitchens call it once the win is certain.
void storeWin();

/// Asks the player for a review after the first win of the fifth level, and from then on after every tenth win
/// since the start of the game.
void askForReview();
