#include "engine/Picture.h"

#include <SDL.h>
#include <SDL_image.h>

#include <fstream>
#include <future>
#include <string_view>
#include <thread>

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
  const auto number = [&](int at) {
    return header[at] << 24 | header[at + 1] << 16 | header[at + 2] << 8 | header[at + 3];
  };
  const bool says = std::string_view(reinterpret_cast<char*>(header) + 37, 4) == "pHYs";
  const float perUnit = says ? static_cast<float>(number(41)) / 1000 : PixelsPerUnit;
  return {static_cast<float>(number(16)) / perUnit, static_cast<float>(number(20)) / perUnit};
}

/// The box around everything that isn't clear. Letters of a title and the like come on large, mostly clear
/// pictures; all others are left whole.
SDL_Rect inkedPart(const SDL_Surface& pixels) {
  constexpr int Large = 256 * 256;
  const SDL_Rect whole{0, 0, pixels.w, pixels.h};
  if (whole.w * whole.h < Large || pixels.format->Amask == 0) return whole;
  const auto clear = [&](int x, int y, int width, int height) {
    for (int i = 0; i < width * height; ++i) {
      const auto* row = static_cast<const Uint8*>(pixels.pixels) + (y + i / width) * pixels.pitch;
      if (reinterpret_cast<const Uint32*>(row)[x + i % width] & pixels.format->Amask) return false;
    }
    return true;
  };
  SDL_Rect part = whole;
  while (part.h > 0 && clear(0, part.y, part.w, 1)) ++part.y, --part.h;
  while (part.h > 0 && clear(0, part.y + part.h - 1, part.w, 1)) --part.h;
  while (part.h > 0 && clear(part.x, part.y, 1, part.h)) ++part.x, --part.w;
  while (part.h > 0 && clear(part.x + part.w - 1, part.y, 1, part.h)) --part.w;
  return part.h > 0 && part.w * part.h < whole.w * whole.h / 2 ? part : whole;
}

struct Pixels {
  std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface;
  SDL_Rect inked;
};

Pixels decode(const std::filesystem::path& file) {
  Pixels pixels{{IMG_Load(file.c_str()), SDL_FreeSurface}, {}};
  if (!pixels.surface) fail("The picture " + file.string() + " is damaged.");
  // A form that the graphics card takes as it is.
  const Uint32 format = pixels.surface->format->Amask ? SDL_PIXELFORMAT_ABGR8888 : SDL_PIXELFORMAT_BGR888;
  if (pixels.surface->format->format != format) {
    pixels.surface.reset(SDL_ConvertSurfaceFormat(pixels.surface.get(), format, 0));
  }
  pixels.inked = inkedPart(*pixels.surface);
  return pixels;
}

std::unordered_map<std::string, std::future<Pixels>> comingPictures;  // by their files

}  // namespace

void readAhead(const std::filesystem::path& folder, const std::vector<std::string>& names) {
  IMG_Init(IMG_INIT_PNG);
  constexpr size_t Readers = 2;  // more of them only wait for each other while they ask the system for memory
  std::vector<std::packaged_task<Pixels()>> shares[Readers];
  for (size_t i = 0; i < names.size(); ++i) {
    const std::filesystem::path file = folder / names[i];
    comingPictures[file] = shares[i % Readers].emplace_back([file] { return decode(file); }).get_future();
  }
  for (auto& share : shares) {
    std::thread([share = std::move(share)]() mutable {
      for (auto& read : share) read();
    }).detach();
  }
}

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
  if (!std::filesystem::is_regular_file(file)) {
    fail("The picture \"" + name + "\" is missing from " + folder_.string() + ".");
  }
  if (!canvas_) return std::make_shared<Picture>(sizeOf(file));
  const auto coming = comingPictures.extract(file);
  const auto [surface, inked] = coming ? coming.mapped().get() : decode(file);
  SDL_Texture* texture = canvas_->upload(*surface, inked);
  if (!texture) fail("The picture \"" + name + "\" can't be shown: " + SDL_GetError() + ".");
  const float width = static_cast<float>(surface->w);
  const float height = static_cast<float>(surface->h);
  return std::make_shared<Picture>(sizeOf(file), texture,
                                   Rect{inked.x / width, inked.y / height, inked.w / width, inked.h / height});
}

void Pictures::tidy() {
  float bytes = 0;
  for (const auto& [name, picture] : known_) {
    bytes += picture->size.width * picture->size.height * PixelsPerUnit * PixelsPerUnit * 4;
  }
  if (bytes > TidyAbove) std::erase_if(known_, [](const auto& entry) { return entry.second.use_count() == 1; });
}

PicturePtr picture(const std::string& name) { return engine().pictures.get(name); }
