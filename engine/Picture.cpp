#include "engine/Picture.h"

#include <SDL.h>
#include <SDL_image.h>

#include <fstream>
#include <string_view>

#include "engine/Canvas.h"
#include "engine/Engine.h"
#include "engine/Fail.h"

namespace {

constexpr float TidyAbove = 300e6f;  // pixels' worth of bytes

/// Reads a picture's size in design units from the beginning of its PNG file. A veil or a curtain has no detail and
/// holds fewer pixels: its chunk "pHYs" says how many there are for a thousand units.
Size sizeOf(const std::filesystem::path& file) {
  unsigned char header[45] = {};
  std::ifstream(file, std::ios::binary).read(reinterpret_cast<char*>(header), sizeof header);
  const auto number = [&](int at) { return header[at] << 24 | header[at + 1] << 16 | header[at + 2] << 8 | header[at + 3]; };
  const bool says = std::string_view(reinterpret_cast<char*>(header) + 37, 4) == "pHYs";
  const float perUnit = says ? static_cast<float>(number(41)) / 1000 : PixelsPerUnit;
  return {static_cast<float>(number(16)) / perUnit, static_cast<float>(number(20)) / perUnit};
}

}  // namespace

Picture::~Picture() {
  if (texture) SDL_DestroyTexture(texture);
}

PicturePtr Pictures::get(const std::string& name) {
  PicturePtr& known = known_[name];
  if (!known) known = read(name);
  return known;
}

PicturePtr Pictures::read(const std::string& name) const {
  const std::filesystem::path file = folder_ / name;
  if (!std::filesystem::is_regular_file(file)) fail("The picture \"" + name + "\" is missing from " + folder_.string() + ".");
  if (!canvas_) return std::make_shared<Picture>(sizeOf(file), nullptr);
  SDL_Surface* surface = IMG_Load(file.c_str());
  if (!surface) fail("The picture \"" + name + "\" can't be read: " + IMG_GetError() + ".");
  SDL_Texture* texture = canvas_->upload(surface);
  SDL_FreeSurface(surface);
  if (!texture) fail("The picture \"" + name + "\" can't be shown: " + SDL_GetError() + ".");
  return std::make_shared<Picture>(sizeOf(file), texture);
}

void Pictures::tidy() {
  float bytes = 0;
  for (const auto& [name, picture] : known_) {
    bytes += picture->size.width * picture->size.height * PixelsPerUnit * PixelsPerUnit * 4;
  }
  if (bytes > TidyAbove) std::erase_if(known_, [](const auto& entry) { return entry.second.use_count() == 1; });
}

PicturePtr picture(const std::string& name) { return engine().pictures.get(name); }
