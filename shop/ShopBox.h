#pragma once

#include <string>

#include "app/Boosters.h"
#include "popups/Popup.h"

/// A small box over the booster list: it says what became of a purchase, or explains a booster. It wobbles in
/// and out whole, and answers at once.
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
