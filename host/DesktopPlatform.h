#pragma once

#include "engine/Platform.h"
#include "host/EasyJNI.h"
#include "host/VideoAds.h"
#include "host/WebRequest.h"

/// Implements the platform for a game that runs on a desktop.
class DesktopPlatform : public Platform {
 public:
  /// `activityClassName` is the class path under which the game looks for its host activity.
  explicit DesktopPlatform(const std::string& activityClassName);

  LocalTime localTime() override;
  void log(const std::string& line) override;
  void tell(const std::string& sentence) override;
  StaticCalls& activity() override { return bridge_; }
  AdNetwork& ads() override { return ads_; }
  void initReview() override {}  // the host activity's CallReview needs no setup
  void openUrl(const std::string& address) override;
  void httpGet(const std::string& address) override { requestPage(address); }

 private:
  EasyJNI bridge_;
  VideoAds ads_;
};
