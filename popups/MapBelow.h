#pragma once

/// The level map under a popup that it opens by itself. The map hands itself over, and goes on once the popup
/// is done.
class MapBelow {
 public:
  virtual ~MapBelow() = default;
  virtual void AfterHotoffer() = 0;      // the short-of-coins popup is done
  virtual void AfterRewardScreen() = 0;  // the daily login reward is paid
};
