/*
 * Simulates an ad network locally: caching only remembers the placement's name, and showing uses
 * that name up, so each show needs a new cache() before it.
 */
#include "host/VideoAds.h"

#include "engine/Stage.h"
#include "host/Video.h"

void VideoAds::cache(const std::string& placement) {
  // insert() tells whether the name is new, so repeated caching notifies the listener once.
  if (cached_.insert(placement).second && listener_) listener_->onAdReceived(placement);
}

void VideoAds::show(const std::string& placement) {
  if (cached_.erase(placement) == 0) return;
  if (listener_) listener_->onAdShown(placement);
  stage().cover(std::make_unique<Video>([=, this] { reward(placement); }, [=, this] { dismiss(placement); }));
}

void VideoAds::reward(const std::string& placement) {
  if (listener_) listener_->onRewardEarned(placement, "reward", 1);
}

void VideoAds::dismiss(const std::string& placement) {
  if (!listener_) return;
  listener_->onAdWillBeDismissed(placement);
  listener_->onAdDismissed(placement);
}
