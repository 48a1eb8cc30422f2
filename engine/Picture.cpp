/*
 * Turns PNG files into textures in small steps and caches the pictures by name. Pictures::get()
 * takes the size from the file's header and leaves the pixels to a PictureFile. When that has been
 * read, makeTextures() uploads it piece by piece within a time limit per frame, while pieces()
 * makes whatever is left on the spot. Both end in makePiece(), which releases the file after the
 * last piece and so marks the picture as finished.
 */
#include "engine/Picture.h"

#include <SDL.h>

#include <fstream>
#include <string_view>

#include "engine/Canvas.h"
#include "engine/Engine.h"
#include "engine/Fail.h"
#include "engine/PictureFile.h"

namespace {

constexpr float TidyAbove = 300e6f;  // bytes of textures
constexpr Uint32 TimeInFrame = 4;    // milliseconds per frame for new textures

/// Reads a picture's size in design units from the header of its PNG file. The "pHYs" chunk holds the number of pixels
/// per thousand units, which is lower for pictures without detail, such as a veil or a curtain.
Size sizeOf(const std::filesystem::path& file) {
  unsigned char header[45] = {};
  std::ifstream(file, std::ios::binary).read(reinterpret_cast<char*>(header), sizeof header);
  const auto number = [&](int at) {
    return header[at] << 24 | header[at + 1] << 16 | header[at + 2] << 8 | header[at + 3];
  };
  // The header chunk ends at byte 33, so the next chunk has its type at 37 and its horizontal
  // density at 41. A pHYs chunk further back isn't noticed. A density of 500 is 0.5 pixels per
  // unit: 100 pixels make 200 units.
  const bool hasDensity = std::string_view(reinterpret_cast<char*>(header) + 37, 4) == "pHYs";
  const float perUnit = hasDensity ? static_cast<float>(number(41)) / 1000 : PixelsPerUnit;
  return {static_cast<float>(number(16)) / perUnit, static_cast<float>(number(20)) / perUnit};
}

std::unordered_map<std::string, std::shared_ptr<PictureFile>> readingAhead;  // by path

}  // namespace

void readAhead(const std::filesystem::path& folder, const std::vector<std::string>& names) {
  for (const std::string& name : names) readingAhead[folder / name] = PictureFile::read(folder / name);
}

Picture::Picture(Size size, std::shared_ptr<PictureFile> file, const Canvas& canvas)
    : size(size), file_(std::move(file)), canvas_(&canvas) {}

Picture::~Picture() {
  for (const Piece& piece : pieces_) SDL_DestroyTexture(piece.texture);
}

const std::vector<Picture::Piece>& Picture::pieces() const {
  while (!finished()) makePiece();
  return pieces_;
}

bool Picture::makeNextPiece() const {
  if (finished() || !file_->done()) return false;
  makePiece();
  return true;
}

void Picture::makePiece() const {
  file_->finish();
  const SDL_Surface& pixels = file_->pixels();
  const SDL_Rect part = file_->nextPart();
  SDL_Texture* texture = canvas_->upload(pixels, part);
  if (!texture) fail(std::string("A picture can't be shown: ") + SDL_GetError() + ".");
  const float width = static_cast<float>(pixels.w);
  const float height = static_cast<float>(pixels.h);
  // The part is relative to the whole picture, including margins that were left out: at a height
  // of 400 pixels, a piece from row 100 has y = 0.25.
  pieces_.push_back({texture, {part.x / width, part.y / height, part.w / width, part.h / height}});
  if (file_->empty()) file_.reset();
}

float Picture::bytes() const {
  float bytes = 0;
  for (const Piece& piece : pieces_) {
    int width = 0;
    int height = 0;
    SDL_QueryTexture(piece.texture, nullptr, nullptr, &width, &height);
    bytes += 4.0f * static_cast<float>(width) * static_cast<float>(height);
  }
  return bytes;
}

PicturePtr Pictures::get(const std::string& name) {
  PicturePtr& known = known_[name];
  if (known) return known;
  const std::filesystem::path path = folder_ / name;
  if (!std::filesystem::is_regular_file(path)) {
    fail("The picture \"" + name + "\" is missing from " + folder_.string() + ".");
  }
  if (!canvas_) return known = std::make_shared<Picture>(sizeOf(path));
  // Taken out of the map, which would otherwise keep the decoded pixels in memory after the last
  // piece.
  const auto begun = readingAhead.extract(path);
  known = std::make_shared<Picture>(sizeOf(path), begun ? begun.mapped() : PictureFile::read(path), *canvas_);
  loading_.push_back(known);
  return known;
}

void Pictures::makeTextures() {
  const Uint32 start = SDL_GetTicks();
  for (const PicturePtr& picture : loading_) {
    // The time is checked before each piece, so the last one may run over. A picture whose file is
    // still being read gives way to the next.
    while (SDL_GetTicks() - start < TimeInFrame && picture->makeNextPiece()) {
    }
  }
  std::erase_if(loading_, [](const PicturePtr& picture) { return picture->finished(); });
}

void Pictures::tidy() {
  float bytes = 0;
  for (const auto& [name, picture] : known_) bytes += picture->bytes();
  // A count of 1 means that only the cache holds the picture. Those in loading_ have a second
  // owner and stay.
  if (bytes > TidyAbove) std::erase_if(known_, [](const auto& entry) { return entry.second.use_count() == 1; });
}

PicturePtr picture(const std::string& name) { return engine().pictures.get(name); }
