#pragma once

#include <functional>

#include "engine/Label.h"

/// An ad that covers the stage for a few seconds. Calls `watched` if the player watches it to the end, and `closed`
/// whenever it closes; the player may close it early.
class Video : public Node {
 public:
  Video(std::function<void()> watched, std::function<void()> closed);

 private:
  void count();
  void close();

  std::function<void()> watched_;
  std::function<void()> closed_;
  Label* countdown_;
  int secondsLeft_;
};
