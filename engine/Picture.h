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

/// Most pictures hold two pixels for each design unit, so that they stay sharp on a large screen.
constexpr float PixelsPerUnit = 2;

/// One picture. Its size is known at once; its pixels are read on another thread, and whoever draws it before they are
/// there waits for them. Without a window there are none.
class Picture {
 public:
  explicit Picture(Size size) : size(size) {}
  Picture(Size size, std::shared_ptr<PictureFile> file, const Canvas& canvas);
  ~Picture();
  Picture(const Picture&) = delete;
  Picture& operator=(const Picture&) = delete;

  const Size size;  // in design units

  /// A part of the picture, given from 0 to 1 with y down, and the texture that holds it.
  struct Piece {
    SDL_Texture* texture;
    Rect held;
  };
  /// All that isn't clear. Only large pictures have several pieces, since one large texture would hold up a frame.
  const std::vector<Piece>& pieces() const;
  /// The texture of a small picture.
  SDL_Texture* texture() const { return pieces().empty() ? nullptr : pieces().front().texture; }

  /// Whether all pieces can be had without any waiting.
  bool finished() const { return !file_; }
  /// Makes the next piece. Answers false if there is none, or none yet.
  bool takeIn() const;
  float bytes() const;

 private:
  void makePiece() const;

  mutable std::shared_ptr<PictureFile> file_;  // until all pieces are made
  const Canvas* canvas_ = nullptr;
  mutable std::vector<Piece> pieces_;
};
using PicturePtr = std::shared_ptr<const Picture>;

/// Finds pictures by their plain file names and keeps what it has read, so that a screen reads each file once.
class Pictures {
 public:
  Pictures(std::filesystem::path folder, const Canvas* canvas) : folder_(std::move(folder)), canvas_(canvas) {}

  /// Stops the game with a sentence that names the file if there is no such picture.
  PicturePtr get(const std::string& name);
  /// Makes textures of pictures that have been read, as many as a frame has time for. Called in every frame.
  void takeIn();
  /// Whether all pictures that somebody wants are there.
  bool ready() const { return coming_.empty(); }
  /// Lets go of pictures that no node shows, once they take up much memory. Called between two scenes.
  void tidy();

 private:
  std::filesystem::path folder_;
  const Canvas* canvas_;
  std::unordered_map<std::string, PicturePtr> known_;
  std::vector<PicturePtr> coming_;
};

/// Begins to read pictures that will be wanted soon, on other threads. It needs no engine yet, so that the first
/// pictures can come in while the window opens.
void readAhead(const std::filesystem::path& folder, const std::vector<std::string>& names);

/// Short for engine().pictures.get(name).
PicturePtr picture(const std::string& name);
