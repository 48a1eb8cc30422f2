#pragma once

/// The two kinds of sound, which the player can switch off one by one. Muted ones play on, far too quiet to be
/// heard, so that the music is in its place when it comes back.
enum class Sound { Music, Effects };

bool isOn(Sound sound);

/// Switches a kind on or off, now and for all later starts of the game.
void switchSound(Sound sound, bool on);

/// Gives both kinds the volume at which the player left them.
void restoreVolumes();
