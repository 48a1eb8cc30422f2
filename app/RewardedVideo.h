#pragma once

#include <functional>
#include <memory>

#include "engine/Node.h"

struct VideoRequest;

/// A popup's part in a rewarded video: a veil with a turning spinner that stands while the video is on its way,
/// for ten seconds at most. It takes all taps on what lies under it, so the popup adds it before or after its
/// buttons, as it wants them to answer meanwhile or not. It is hidden until the popup asks:
///
///   video_ = add<RewardedVideo>();
///   ...
///   video_->request([] { game().TotalRuby += 20; settings().flush(); }, [this] { AfterWatchVideo(); });
class RewardedVideo : public Node {
 public:
  RewardedVideo();
  ~RewardedVideo() override;

  /// Asks for a video. For a reward earned by watching it, `grant` pays, exactly once, however late the reward
  /// comes and even if the popup has gone: it must write the store and flush it, and may capture amounts but
  /// nothing of the popup. Then `show` lets the popup show the payment, unless the popup has gone. A second
  /// request replaces the first.
  void request(std::function<void()> grant, std::function<void()> show);

  // For the device services.
  void endWaiting();
  void showReward();

 private:
  std::shared_ptr<VideoRequest> request_;
  std::function<void()> show_;
};
