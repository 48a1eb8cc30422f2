#pragma once

/// Interface through which popups that the level map opens by itself call back to it, so that it can continue.
class MapHost {
 public:
  virtual ~MapHost() = default;
  virtual void AfterHotoffer() = 0;      // the coin offer is closed
  virtual void AfterRewardScreen() = 0;  // the daily login reward is paid
};
