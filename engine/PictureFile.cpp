#include "engine/PictureFile.h"

#include <SDL_image.h>

#include <algorithm>
#include <deque>
#include <thread>

#include "engine/Fail.h"

namespace {

/// Returns the bounding box of what is visible in a large, mostly transparent picture, such as a letter of the title.
/// All other pictures are left whole.
SDL_Rect visiblePart(const SDL_Surface& pixels) {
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

/// The files that wait for a background thread, and the number of these threads.
struct ReadQueue {
  std::mutex mutex;
  std::deque<std::shared_ptr<PictureFile>> files;
  int readers = 0;
};

/// It is never destroyed, because a thread may still be reading when the game exits.
ReadQueue& readQueue() {
  static ReadQueue& queue = *new ReadQueue;
  return queue;
}

void readQueuedFiles() {
  while (true) {
    std::shared_ptr<PictureFile> next;
    {
      const std::lock_guard lock(readQueue().mutex);
      if (readQueue().files.empty()) {
        --readQueue().readers;
        return;
      }
      next = std::move(readQueue().files.front());
      readQueue().files.pop_front();
    }
    try {
      next->finish();
    } catch (const Failure&) {  // thrown again when the picture is used
    }
  }
}

}  // namespace

std::shared_ptr<PictureFile> PictureFile::read(const std::filesystem::path& file) {
  constexpr int Readers = 2;  // more would only block each other while allocating memory
  auto reading = std::make_shared<PictureFile>(file);
  const std::lock_guard lock(readQueue().mutex);
  readQueue().files.push_back(reading);
  if (readQueue().readers < Readers) {
    if (readQueue().readers++ == 0) IMG_Init(IMG_INIT_PNG);
    std::thread(readQueuedFiles).detach();
  }
  return reading;
}

void PictureFile::finish() {
  std::call_once(once_, [this] { decode(); });
}

void PictureFile::decode() {
  pixels_.reset(IMG_Load(file_.c_str()));
  if (!pixels_) {
    done_ = true;  // so that Picture::makeNextPiece() reports the error instead of waiting
    fail("The picture " + file_.string() + " is damaged.");
  }
  // A format that the graphics card takes without conversion.
  const Uint32 format = pixels_->format->Amask ? SDL_PIXELFORMAT_ABGR8888 : SDL_PIXELFORMAT_BGR888;
  if (pixels_->format->format != format) pixels_.reset(SDL_ConvertSurfaceFormat(pixels_.get(), format, 0));
  remaining_ = visiblePart(*pixels_);
  done_ = true;
}

SDL_Rect PictureFile::nextPart() {
  constexpr int BytesAtOnce = 4 << 20;
  const int height = std::min(remaining_.h, BytesAtOnce / (remaining_.w * 4) + 1);
  const SDL_Rect part{remaining_.x, remaining_.y, remaining_.w, height};
  remaining_.y += part.h;
  remaining_.h -= part.h;
  return part;
}
