/*
 * Passes questions about the connection and updates to the activity that hosts the game, and
 * routes the ad network's events to whoever asked for a video. Both sides share a VideoRequest:
 * its grant stays payable after the popup is gone, while its requester is cleared by then.
 */
#include "app/ObjClass.h"

#include "app/RewardedVideo.h"

namespace {

// Set by the constructor and cleared by the destructor, so deviceServices() may be called only in
// between.
ObjClass* current = nullptr;

}  // namespace

ObjClass& deviceServices() { return *current; }

ObjClass::ObjClass() {
  current = this;
  platform().ads().setListener(this);
}

ObjClass::~ObjClass() {
  platform().ads().setListener(nullptr);
  current = nullptr;
}

bool ObjClass::isInternetConnected() {
  return platform().activity().callStaticBooleanMethod(AppActivityClassName, "isConnected");
}

bool ObjClass::isUpdateAvailble() {
  return platform().activity().callStaticBooleanMethod(AppActivityClassName, "isAvailble");
}

std::string ObjClass::isGetMessage() {
  return platform().activity().callStaticStringMethod(AppActivityClassName, "isMessage");
}

void ObjClass::ShowRateUS() { platform().activity().callStaticVoidMethod(AppActivityClassName, "CallReview"); }

void ObjClass::MoreGameLink(const std::string& address) { platform().openUrl(address); }

void ObjClass::rewardAd(std::shared_ptr<VideoRequest> request) {
  request_ = std::move(request);
  platform().ads().show(RewardedPlacement);
}

void ObjClass::onAdShown(const std::string&) {
  if (request_ && request_->requester) request_->requester->endWaiting();
}

void ObjClass::onAdWillBeDismissed(const std::string&) { platform().ads().cache(RewardedPlacement); }

void ObjClass::onAdDismissed(const std::string&) { platform().ads().cache(RewardedPlacement); }

void ObjClass::onRewardEarned(const std::string&, const std::string&, int) {
  platform().ads().cache(RewardedPlacement);
  if (!request_) return;
  // A copy, because the request may be replaced while it is being paid.
  const std::shared_ptr<VideoRequest> earned = request_;
  // Pays first, so that the reward is already granted when the popup presents it. The requester is
  // read only afterwards, and is null if the popup has been destroyed.
  earned->grant();
  if (earned->requester) earned->requester->showReward();
}
