#pragma once

#include <string>

/// The wall clock where the player lives.
struct LocalTime {
  int day = 1;  // of the month
  int hour = 0;
  int minute = 0;
  int second = 0;
};

/// Hears what becomes of the advertisements that it asked for. Each call names the placement.
class AdListener {
 public:
  virtual ~AdListener() = default;
  virtual void onAdReceived(const std::string&) {}
  virtual void onAdShown(const std::string&) {}  // it is about to fill the screen
  virtual void onAdWillBeDismissed(const std::string&) {}
  virtual void onAdDismissed(const std::string&) {}
  virtual void onRewardEarned(const std::string&, const std::string& /*reward*/, int /*amount*/) {}
};

/// Shows advertisements, each in a named placement that has to be cached before.
class AdNetwork {
 public:
  virtual ~AdNetwork() = default;
  virtual void init() = 0;
  virtual void cache(const std::string& placement) = 0;
  virtual void show(const std::string& placement) = 0;
  virtual void setListener(AdListener* listener) = 0;
};

/// Calls static methods of the activity that hosts the game. A method that doesn't exist is logged and answers
/// false, an empty text or nothing.
class StaticCalls {
 public:
  virtual ~StaticCalls() = default;
  virtual bool callStaticBooleanMethod(const std::string& className, const std::string& methodName) = 0;
  virtual std::string callStaticStringMethod(const std::string& className, const std::string& methodName) = 0;
  virtual void callStaticVoidMethod(const std::string& className, const std::string& methodName) = 0;
};

/// Everything that the game asks of the world outside. A desktop answers in the game; tests answer themselves,
/// so that they can hold the clock still and watch an advertisement in no time.
class Platform {
 public:
  virtual ~Platform() = default;
  virtual LocalTime localTime() = 0;
  virtual void log(const std::string& line) = 0;
  /// Says something on the screen that the player must not miss, and waits until it is read.
  virtual void tell(const std::string& sentence) = 0;
  virtual StaticCalls& activity() = 0;
  virtual AdNetwork& ads() = 0;
  virtual void initReview() = 0;
  virtual void openUrl(const std::string& address) = 0;
  /// Asks for a web page. Nobody hears what it says.
  virtual void httpGet(const std::string& address) = 0;
};

Platform& platform();
