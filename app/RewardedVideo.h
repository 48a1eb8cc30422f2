#pragma once

#include <functional>
#include <memory>

#include "engine/Node.h"

struct VideoRequest;

/// Lets a popup offer a rewarded video. While the video is loading, for ten seconds at most, this node covers the popup
/// with a dark veil and a spinner. The veil blocks taps on everything below it, so the popup adds this node before its
/// buttons if they should keep working meanwhile, and after them if not:
///
///   video_ = add<RewardedVideo>();
///   ...
///   video_->request([] { game().TotalRuby += 20; settings().flush(); }, [this] { AfterWatchVideo(); });
class RewardedVideo : public Node {
 public:
  RewardedVideo();
  ~RewardedVideo() override;

  /// Requests a video. When the player earns the reward, `grant` is called once to pay it, however late that is and
  /// even if the popup no longer exists. It must write to the store and flush it, and must not capture anything that
  /// belongs to the popup. Then `show` is called to present the payment, unless the popup no longer exists. A second
  /// request replaces the first.
  void request(std::function<void()> grant, std::function<void()> show);

  // Called by the device services.
  void endWaiting();
  void showReward();

 private:
  std::shared_ptr<VideoRequest> request_;
  std::function<void()> show_;
};
