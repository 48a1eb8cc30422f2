/*
 * Polls the store once a second and shows a dark strip with a warning while its writes fail.
 */
#include "app/StoreNotice.h"

#include "engine/Canvas.h"
#include "engine/Label.h"
#include "engine/Settings.h"
#include "engine/Stage.h"

namespace {

constexpr float Height = 34;
constexpr float CheckInterval = 1;  // seconds

}  // namespace

StoreNotice::StoreNotice() : Node({Stage::Width, Height}) {
  position = size.middle();
  color = {0, 0, 0};
  opacity = 190;
  visible = false;
  add<Label>("Your progress can't be saved. Is your disk full?", size.middle(), TextStyle{.size = 20})
      ->keepsShape = true;
  every(CheckInterval, &StoreNotice::check);
}

// The check itself retries the writes, so the notice disappears at the first check that succeeds.
void StoreNotice::check() { visible = !settings().retryWrites(); }

void StoreNotice::draw(Canvas& canvas) { canvas.fill({0, 0, size.width, size.height}); }
