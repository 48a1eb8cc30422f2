/*
 * Starts SDL_ttf, keeps opened fonts in a map by name and pixel size, and closes them all before
 * SDL_ttf shuts down.
 */
#include "engine/Fonts.h"

#include <SDL_ttf.h>

#include "engine/Fail.h"

Fonts::Fonts(std::filesystem::path folder) : folder_(std::move(folder)) {
  if (TTF_Init() != 0) fail(std::string("Text can't be drawn: ") + TTF_GetError() + ".");
}

Fonts::~Fonts() {
  for (auto& [key, font] : open_) TTF_CloseFont(static_cast<TTF_Font*>(font));
  TTF_Quit();
}

void* Fonts::get(const std::string& name, int pixels) {
  // A new key starts out null; a failed opening leaves it null, so the next call tries again.
  void*& font = open_[{name, pixels}];
  if (!font) font = TTF_OpenFont((folder_ / name).c_str(), pixels);
  if (!font) fail("The font \"" + name + "\" can't be read: " + TTF_GetError() + ".");
  return font;
}
