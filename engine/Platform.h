#pragma once

#include <string>

/// The time in the player's time zone.
struct LocalTime {
  int day = 1;  // of the month
  int hour = 0;
  int minute = 0;
  int second = 0;
};

/// Receives ad events. The first argument is always the placement.
class AdListener {
 public:
  virtual ~AdListener() = default;
  virtual void onAdReceived(const std::string&) {}
  virtual void onAdShown(const std::string&) {}  // it is about to fill the screen
  virtual void onAdWillBeDismissed(const std::string&) {}
  virtual void onAdDismissed(const std::string&) {}
  virtual void onRewardEarned(const std::string&, const std::string& /*reward*/, int /*amount*/) {}
};

/// Shows ads in named placements. A placement has to be cached before each show().
class AdNetwork {
 public:
  virtual ~AdNetwork() = default;
  virtual void init() = 0;
  virtual void cache(const std::string& placement) = 0;
  virtual void show(const std::string& placement) = 0;
  virtual void setListener(AdListener* listener) = 0;
};

/// Calls static methods of the activity that hosts the game. If a method doesn't exist, the call is logged and returns
/// false or an empty string.
class StaticCalls {
 public:
  virtual ~StaticCalls() = default;
  virtual bool callStaticBooleanMethod(const std::string& className, const std::string& methodName) = 0;
  virtual std::string callStaticStringMethod(const std::string& className, const std::string& methodName) = 0;
  virtual void callStaticVoidMethod(const std::string& className, const std::string& methodName) = 0;
};

/// Everything that the game needs from the system around it. Tests have their own implementation, which can stop the
/// clock and finish ads immediately.
class Platform {
 public:
  virtual ~Platform() = default;
  virtual LocalTime localTime() = 0;
  virtual void log(const std::string& line) = 0;
  /// Shows a message that the player must not miss, and waits until it is closed.
  virtual void tell(const std::string& sentence) = 0;
  virtual StaticCalls& activity() = 0;
  virtual AdNetwork& ads() = 0;
  virtual void initReview() = 0;
  virtual void openUrl(const std::string& address) = 0;
  /// Requests a web page and ignores the response.
  virtual void httpGet(const std::string& address) = 0;
};

Platform& platform();
