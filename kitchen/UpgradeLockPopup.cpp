/*
 * Adds neither a name nor a close button; unless onBuy is set, the main button just closes the
 * popup.
 */
#include "kitchen/UpgradeLockPopup.h"

UpgradeLockPopup::UpgradeLockPopup(int level)
    : UpgradePopup("SF_Upgrade_Lock_Popup.png", "SF_Upgrade_Lock_OkBtn.png", 318) {
  addText("Play Level " + std::to_string(level) + "\nto unlock", {MiddleX, 416}, {.size = 30, .color = Orange});
}
