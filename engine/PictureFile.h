#pragma once

#include <SDL.h>

#include <atomic>
#include <filesystem>
#include <memory>
#include <mutex>

/// The file of a picture while it is read. Some threads of their own read one file after the other; whoever can't wait
/// for his turn reads it himself.
class PictureFile {
 public:
  /// Stands in line until a thread is free.
  static std::shared_ptr<PictureFile> read(const std::filesystem::path& file);

  explicit PictureFile(std::filesystem::path file) : file_(std::move(file)) {}

  bool done() const { return done_; }
  /// Reads the file, or waits until it is read. A damaged one stops the game with a sentence.
  void finish();

  SDL_Surface& pixels() const { return *pixels_; }
  /// Hands out all that isn't clear, as many rows at once as a frame has time for.
  SDL_Rect nextPart();
  bool empty() const { return left_.h == 0; }

 private:
  void decode();

  std::filesystem::path file_;
  std::once_flag once_;
  std::atomic<bool> done_ = false;
  std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> pixels_{nullptr, SDL_FreeSurface};
  SDL_Rect left_{};  // to hand out
};
