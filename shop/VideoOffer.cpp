/*
 * Offers a reward for a video, with the pictures, the text and the amount taken from an Offer.
 * Agreeing requests the video, which pays and then turns the popup into a receipt with a claim
 * button. Claiming and declining both end in NoAction().
 */
#include "shop/VideoOffer.h"

#include "engine/Particles.h"
#include "engine/Stage.h"

VideoOffer::VideoOffer(const Offer& offer, std::function<void()> onClosed)
    : Popup({.size = offer.size, .shift = {0, -70}}), offer_(offer), onClosed_(std::move(onClosed)) {
  board_ = popIn(content().add<Sprite>(offer.board, Vec2{504, 468}), {.in = 0.1f, .out = 0.3f});
  icon_ = popIn(content().add<Sprite>(offer.icon, Vec2{502, 438}), {.in = 0.2f, .out = 0.2f});
  text_ = popIn(content().add<Label>(offer.text, Vec2{504, 552}, TextStyle{.size = 30, .color = Orange}),
                {.in = 0.25f, .out = 0.2f});
  const Pop button{.in = 0.3f, .out = 0.1f};
  yes_ = popIn(content().add<Button>("SortGems_Yes.png", Vec2{507, 320}, [this] { YesAction(); }), button);
  popIn(content().add<Button>("Setting_Close.png", Vec2{720, 632}, [this] { NoAction(); }), button);
  claim_ = popIn(content().add<Button>("SortGems_ClaimBtn.png", Vec2{505, 347}, [this] { ClaimAction(); }), button);
  claim_->visible = false;
  video_ = content().add<RewardedVideo>();  // above the buttons, to block them while the video is loading
}

void VideoOffer::YesAction() {
  // Captures a copy of the offer instead of the popup, so the payment doesn't depend on the
  // popup's members. The purse is a pointer to a member of the game state: the offer of gems adds
  // 5 to TotalRuby.
  const auto pay = [offer = offer_] {
    game().*offer.purse += offer.amount;
    settings().flush();
  };
  video_->request(pay, [this] { AfterWatchVideo(); });
}

/// The reward has already been paid; the claim button only lets the player acknowledge it.
void VideoOffer::AfterWatchVideo() {
  yes_->visible = false;
  claim_->visible = true;
  board_->setPicture("SortGems_Popup2.png");
  icon_->position = {502, 465};
  text_->position = {509, 559};
  text_->setText("Please collect the reward");
}

void VideoOffer::ClaimAction() {
  // A second tap must not start another flight.
  claim_->enabled = false;
  auto* flight = content().add<Particles>("coinCollect.plist", claim_->position);
  // Without a picture of its own, as in the offer of coins, the effect keeps its default one.
  if (offer_.flying) flight->setPicture(offer_.flying);
  flight->scale = {0.5f, 0.5f};
  flight->z = 10000;
  flight->run(moveTo(0.5f, {Stage::Width / 2, 748}));
  // Closing starts at 0.2 seconds and takes 0.5, so the flight of 0.5 seconds ends before the
  // popup is gone.
  after(0.2f, &VideoOffer::NoAction);
}

void VideoOffer::NoAction() { leave(0.5f, onClosed_); }
