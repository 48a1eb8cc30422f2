/*
 * Shows a countdown that ends in one of two ways. When it runs out, `watched_` is called and then
 * `closed_`. The close button calls `closed_` alone, so leaving early never reports the video as
 * watched.
 */
#include "host/Video.h"

#include "engine/Button.h"
#include "engine/Stage.h"

namespace {

constexpr int Length = 5;  // seconds

std::string countdown(int seconds) { return "Your reward comes in " + std::to_string(seconds); }

}  // namespace

Video::Video(std::function<void()> watched, std::function<void()> closed)
    : watched_(std::move(watched)), closed_(std::move(closed)), secondsLeft_(Length) {
  add<Sprite>("Video_BG.png", Stage::Middle);
  add<Sprite>("Video_Title.png", Vec2{512, 633})->keepsShape = true;
  auto* pan = add<Sprite>("Video_Pan.png", Vec2{512, 310});
  pan->keepsShape = true;
  pan->run(forever(sequence(rotateTo(0.15f, -12), jumpBy(0.6f, {0, 0}, 60), rotateTo(0.15f, 0), delay(0.35f))));
  countdown_ = add<Label>(countdown(secondsLeft_), Vec2{512, 60}, TextStyle{.size = 30});
  countdown_->keepsShape = true;
  add<Button>("Setting_Close.png", Vec2{970, 714}, [this] { close(); })->keepsShape = true;
  every(1, &Video::count);
}

void Video::count() {
  // Starting from 5, the calls show 4, 3, 2, 1 and 0, and the fifth goes on to `watched_`.
  countdown_->setText(countdown(--secondsLeft_));
  if (secondsLeft_ > 0) return;
  watched_();
  close();
}

void Video::close() {
  remove();
  closed_();
}
