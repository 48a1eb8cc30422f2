#pragma once

/// The two kinds of sound, which the player can switch off separately. Muted sounds keep playing at an inaudible
/// volume, so that the music doesn't start over when it is switched on again.
enum class Sound { Music, Effects };

bool isOn(Sound sound);

/// Switches a kind of sound on or off and saves the choice.
void switchSound(Sound sound, bool on);

/// Applies the saved choices to both kinds of sound.
void restoreVolumes();
