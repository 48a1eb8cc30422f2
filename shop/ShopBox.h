#pragma once

#include <string>

#include "app/Boosters.h"
#include "popups/Popup.h"

/// A small box over the booster list that shows the result of a purchase or explains a booster. Unlike most popups, it
/// wobbles in and out in one piece and accepts input at once.
class ShopBox : public Popup {
 public:
  explicit ShopBox(const std::string& message);
  explicit ShopBox(Booster explained);

  void onKeyReleased() override { close(); }

 private:
  ShopBox();
  void close();
  void wobble();
};
