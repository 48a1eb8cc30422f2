#pragma once

#include <atomic>
#include <functional>
#include <memory>
#include <string>
#include <vector>

/// Asks for web pages without holding up the game. Only plain http; what a page says is not kept.
class WebRequests {
 public:
  void get(const std::string& address, std::function<void()> done);

  /// Tells those who asked, on the game's own thread, once there is an answer or none can come. Called in every
  /// frame.
  void deliver();

 private:
  struct Pending {
    std::shared_ptr<std::atomic<bool>> over;
    std::function<void()> done;
  };

  std::vector<Pending> pending_;
};
