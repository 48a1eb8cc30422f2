/*
 * Covers the popup while a video loads, and shares each request with the device services, which
 * pay it and report back.
 */
#include "app/RewardedVideo.h"

#include "app/ObjClass.h"
#include "engine/Button.h"
#include "engine/Stage.h"

namespace {

// Giving up only lifts the veil; the request stays valid, so a late reward is still paid.
constexpr float GiveUpAfter = 10;

}  // namespace

RewardedVideo::RewardedVideo() {
  position = Stage::Middle;
  visible = false;
  add<Button>("BlackBG_2.png")->opacity = 180;
  add<Sprite>("LF_loading.png")->run(forever(rotateBy(2, 720)));
}

RewardedVideo::~RewardedVideo() {
  if (request_) request_->requester = nullptr;
}

void RewardedVideo::request(std::function<void()> grant, std::function<void()> show) {
  if (request_) request_->requester = nullptr;
  request_ = std::make_shared<VideoRequest>(VideoRequest{std::move(grant), this});
  show_ = std::move(show);
  visible = true;
  after(GiveUpAfter, &RewardedVideo::endWaiting);
  deviceServices().rewardAd(request_);
}

void RewardedVideo::endWaiting() {
  visible = false;
  // Otherwise the old timer could cut short the wait for a later request.
  cancel(&RewardedVideo::endWaiting);
}

void RewardedVideo::showReward() {
  endWaiting();
  // Calls a copy, because the callback may request another video, which replaces show_.
  if (auto show = show_) show();
}
