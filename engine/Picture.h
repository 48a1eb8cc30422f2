#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/Geometry.h"

class Canvas;
class PictureFile;
struct SDL_Texture;

/// Most pictures have two pixels per design unit, so that they stay sharp on a large screen.
constexpr float PixelsPerUnit = 2;

/// A picture and its textures. Its size is known immediately; its pixels are read on another thread, and drawing waits
/// for them. Without a window there are no textures.
class Picture {
 public:
  explicit Picture(Size size) : size(size) {}
  Picture(Size size, std::shared_ptr<PictureFile> file, const Canvas& canvas);
  ~Picture();
  Picture(const Picture&) = delete;
  Picture& operator=(const Picture&) = delete;

  const Size size;  // in design units

  /// A texture and the part of the picture that it holds, from 0 to 1 with y down.
  struct Piece {
    SDL_Texture* texture;
    Rect held;
  };
  /// Everything but large transparent margins. Large pictures have several pieces, as one big one would delay a frame.
  const std::vector<Piece>& pieces() const;
  /// The texture of a small picture, which has only one.
  SDL_Texture* texture() const { return pieces().empty() ? nullptr : pieces().front().texture; }

  /// Whether all pieces have been made, so that pieces() doesn't wait.
  bool finished() const { return !file_; }
  /// Makes the next piece. Returns false if there are no more, or if the file hasn't been read yet.
  bool makeNextPiece() const;
  float bytes() const;

 private:
  void makePiece() const;

  mutable std::shared_ptr<PictureFile> file_;  // null once all pieces are made
  const Canvas* canvas_ = nullptr;
  mutable std::vector<Piece> pieces_;
};
using PicturePtr = std::shared_ptr<const Picture>;

/// Loads pictures by file name and caches them.
class Pictures {
 public:
  Pictures(std::filesystem::path folder, const Canvas* canvas) : folder_(std::move(folder)), canvas_(canvas) {}

  /// Throws a Failure that names the file if there is no such picture.
  PicturePtr get(const std::string& name);
  /// Makes textures for pictures that have been read, as many as a frame has time for. Called in every frame.
  void makeTextures();
  /// Whether all requested pictures have been loaded.
  bool ready() const { return loading_.empty(); }
  /// Drops pictures that nothing uses if textures take up too much memory. Called after a change of scenes without a
  /// fade.
  void tidy();

 private:
  std::filesystem::path folder_;
  const Canvas* canvas_;
  std::unordered_map<std::string, PicturePtr> known_;
  std::vector<PicturePtr> loading_;
};

/// Starts reading pictures on other threads before they are needed. It works without an engine, so that the first
/// pictures can load while the window opens.
void readAhead(const std::filesystem::path& folder, const std::vector<std::string>& names);

/// Short for engine().pictures.get(name).
PicturePtr picture(const std::string& name);
