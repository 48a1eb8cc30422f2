#pragma once

#include <SDL.h>

#include <atomic>
#include <filesystem>
#include <memory>
#include <mutex>

/// A picture file that is being read. Background threads read one file after another; a caller that can't wait for its
/// turn reads the file on its own thread.
class PictureFile {
 public:
  /// Queues the file for the background threads.
  static std::shared_ptr<PictureFile> read(const std::filesystem::path& file);

  explicit PictureFile(std::filesystem::path file) : file_(std::move(file)) {}

  bool done() const { return done_; }
  /// Reads the file, or waits until another thread has read it. Throws a Failure if it is damaged.
  void finish();

  SDL_Surface& pixels() const { return *pixels_; }
  /// Returns the next rows of the picture, as many as a frame has time for, without large transparent margins.
  SDL_Rect nextPart();
  bool empty() const { return remaining_.h == 0; }

 private:
  void decode();

  std::filesystem::path file_;
  std::once_flag once_;
  std::atomic<bool> done_ = false;
  std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> pixels_{nullptr, SDL_FreeSurface};
  SDL_Rect remaining_{};  // what nextPart() hasn't returned yet
};
