/*
 * Renders every effect and then the music into WAV files in the folder named on the command line.
 * The first exception ends the run with exit code 1, and files written before it stay.
 */
#include <cstdio>
#include <exception>

#include "Effects.h"
#include "Music.h"

namespace {

void playAll(const std::filesystem::path& folder) {
  constexpr float LongestEffect = 7;  // seconds
  for (const Effect& effect : effects()) {
    Track track(LongestEffect);
    for (const Voice& voice : effect.voices) play(voice, track);
    track.addReverb(effect.reverb);
    track.setLoudness(effect.loudness);
    track.cutSilence();
    track.save(folder / (effect.name + ".wav"));
  }
  // The music isn't trimmed as the effects are, since a shorter track would break its loop.
  Track track = play(music());
  track.addReverb(0.16f);
  track.setLoudness(-15);
  track.save(folder / "Cooking_BGMusic.wav");
}

}  // namespace

/// synthesizer FOLDER    writes all sounds of the game into the folder
int main(int count, char** arguments) {
  try {
    if (count != 2) throw std::runtime_error("Usage: synthesizer FOLDER");
    std::filesystem::create_directories(arguments[1]);
    playAll(arguments[1]);
  } catch (const std::exception& failure) {
    std::fprintf(stderr, "%s\n", failure.what());
    return 1;
  }
}
