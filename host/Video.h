#pragma once

#include <functional>

#include "engine/Label.h"

/// An advertisement that covers the stage for some seconds. It tells when it has been watched to its end, and in
/// any case when it closes; the player may close it early.
class Video : public Node {
 public:
  Video(std::function<void()> watched, std::function<void()> closed);

 private:
  void count();
  void close();

  std::function<void()> watched_;
  std::function<void()> closed_;
  Label* countdown_;
  int left_;  // seconds
};
