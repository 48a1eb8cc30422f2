#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/Geometry.h"

class Canvas;
struct SDL_Texture;

/// Most pictures hold two pixels for each design unit, so that they stay sharp on a large screen.
constexpr float PixelsPerUnit = 2;

/// One picture file. Without a window only its size is known.
struct Picture {
  explicit Picture(Size size, SDL_Texture* texture = nullptr, const Rect& inked = {0, 0, 1, 1})
      : size(size), texture(texture), inked(inked) {}
  ~Picture();
  Picture(const Picture&) = delete;
  Picture& operator=(const Picture&) = delete;

  Size size;  // in design units
  SDL_Texture* texture;
  Rect inked;  // the part of the picture that the texture holds, from 0 to 1 with y down; all else is clear
};
using PicturePtr = std::shared_ptr<const Picture>;

/// Finds pictures by their plain file names and keeps what it has read, so that a screen reads each file once.
class Pictures {
 public:
  Pictures(std::filesystem::path folder, const Canvas* canvas) : folder_(std::move(folder)), canvas_(canvas) {}

  /// Stops the game with a sentence that names the file if there is no such picture.
  PicturePtr get(const std::string& name);
  /// Lets go of pictures that no node shows, once they take up much memory. Called between two scenes.
  void tidy();

 private:
  PicturePtr read(const std::string& name) const;

  std::filesystem::path folder_;
  const Canvas* canvas_;
  std::unordered_map<std::string, PicturePtr> known_;
};

/// Begins to read pictures that will be wanted soon, on other threads. It needs no engine yet, so that the first
/// pictures can come in while the window opens.
void readAhead(const std::filesystem::path& folder, const std::vector<std::string>& names);

/// Short for engine().pictures.get(name).
PicturePtr picture(const std::string& name);
