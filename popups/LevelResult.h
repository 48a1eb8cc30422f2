#pragma once

/// Marks the tier as won, opens the next level of the same block of ten, and pays the rewards: the coins earned, a
/// diamond and, for one tier of each level, a cap. Either all of this is saved or nothing. Kitchens call it as soon as
/// the level is won.
void storeWin();

/// Asks the player for a review after the first win on level 5, and from then on after every tenth win. The count
/// restarts with each launch of the game.
void askForReview();
