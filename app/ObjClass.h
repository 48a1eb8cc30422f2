#pragma once

#include <functional>
#include <memory>
#include <string>

#include "engine/Platform.h"

class RewardedVideo;

/// The class path of the activity that hosts the game.
constexpr const char* AppActivityClassName = "com/twentytables/AppActivity";
/// The placement in which the ad network shows rewarded videos.
constexpr const char* RewardedPlacement = "rewarded";

/// A popup's request for a rewarded video.
struct VideoRequest {
  std::function<void()> grant;         // pays the reward
  RewardedVideo* requester = nullptr;  // null once the popup has been destroyed
};

/// Device services: internet connection, updates, reviews, links and rewarded videos. It pays the reward for a watched
/// video even if the popup that offered it is closed by then. The only instance is created at start-up. Popups request
/// videos through a RewardedVideo, not directly.
class ObjClass : public AdListener {
 public:
  ObjClass();
  ~ObjClass() override;

  static bool isInternetConnected();
  static bool isUpdateAvailble();
  static std::string isGetMessage();  // what is new in the update
  static void ShowRateUS();           // asks the player for a review
  static void MoreGameLink(const std::string& address);

  /// Shows a rewarded video. `request` replaces the previous one and is paid once for each reward earned from now on.
  void rewardAd(std::shared_ptr<VideoRequest> request);

  void onAdShown(const std::string&) override;
  void onAdWillBeDismissed(const std::string&) override;
  void onAdDismissed(const std::string&) override;
  void onRewardEarned(const std::string&, const std::string&, int) override;

 private:
  std::shared_ptr<VideoRequest> request_;
};

ObjClass& deviceServices();
