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

/// One wish for a rewarded video.
struct VideoRequest {
  std::function<void()> grant;     // pays the reward
  RewardedVideo* asker = nullptr;  // the popup's part; none once the popup has gone
};

/// The device services: what the game asks of the world around it. It also listens to the ad network and pays
/// what a watched video earns, whatever has become of the popup that offered it. Start-up makes the one there is;
/// popups don't ask it for a video themselves, they own a RewardedVideo.
class ObjClass : public AdListener {
 public:
  ObjClass();
  ~ObjClass() override;

  static bool isInternetConnected();
  static bool isUpdateAvailble();
  static std::string isGetMessage();  // what is new in the update
  static void ShowRateUS();           // asks the player for a review
  static void MoreGameLink(const std::string& address);

  /// Asks for a video. Only the latest request counts: it is paid once for each reward earned from now on.
  void rewardAd(std::shared_ptr<VideoRequest> request);

  void onAdShown(const std::string&) override;
  void onAdWillBeDismissed(const std::string&) override;
  void onAdDismissed(const std::string&) override;
  void onRewardEarned(const std::string&, const std::string&, int) override;

 private:
  std::shared_ptr<VideoRequest> request_;
};

ObjClass& deviceServices();
