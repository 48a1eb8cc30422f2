#pragma once

#include <string>
#include <vector>

#include "engine/Platform.h"

/// A platform under the control of a test: the clock stands still unless the test sets it, and what the game asks for
/// is recorded instead of carried out.
class TestPlatform : public Platform, public StaticCalls, public AdNetwork {
 public:
  LocalTime time{.day = 15, .hour = 12};
  bool connected = true;
  std::string updateText;
  std::vector<std::string> calls;  // what the game asked for, in order
  AdListener* listener = nullptr;

  LocalTime localTime() override { return time; }
  void log(const std::string& line) override { calls.push_back("log " + line); }
  void tell(const std::string& sentence) override { calls.push_back("tell " + sentence); }
  StaticCalls& activity() override { return *this; }
  AdNetwork& ads() override { return *this; }
  void initReview() override { calls.push_back("initReview"); }
  void openUrl(const std::string& address) override { calls.push_back("openUrl " + address); }
  void httpGet(const std::string& address) override { calls.push_back("httpGet " + address); }

  bool callStaticBooleanMethod(const std::string&, const std::string& method) override {
    return method == "isConnected" ? connected : !updateText.empty();
  }
  std::string callStaticStringMethod(const std::string&, const std::string&) override { return updateText; }
  void callStaticVoidMethod(const std::string&, const std::string& method) override { calls.push_back(method); }

  void init() override { calls.push_back("ads init"); }
  void cache(const std::string& placement) override { calls.push_back("cache " + placement); }
  void show(const std::string& placement) override { calls.push_back("show " + placement); }
  void setListener(AdListener* listener) override { this->listener = listener; }

  /// Acts as if the player had watched the requested video to its end.
  void watchVideo() {
    listener->onAdShown("rewarded");
    listener->onRewardEarned("rewarded", "coins", 1);
    listener->onAdDismissed("rewarded");
  }
};
