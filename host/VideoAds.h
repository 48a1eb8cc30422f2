#pragma once

#include <set>
#include <string>

#include "engine/Platform.h"

/// Stands in for an ad network. Every placement shows the same made-up ad.
class VideoAds : public AdNetwork {
 public:
  void init() override {}
  void cache(const std::string& placement) override;
  /// Shows nothing if the placement isn't cached.
  void show(const std::string& placement) override;
  void setListener(AdListener* listener) override { listener_ = listener; }

 private:
  void reward(const std::string& placement);
  void dismiss(const std::string& placement);

  AdListener* listener_ = nullptr;
  std::set<std::string> cached_;
};
