/*
 * Provides the opening and closing animation shared by the popups. addPiece() records each piece
 * with its resting scale and timing, and popOut() later replays that list in reverse roles.
 * leave() builds on popOut() and adds the removal, while leaveWithSound() builds on leave().
 */
#include "popups/Popup.h"

#include "engine/Audio.h"
#include "engine/Stage.h"

namespace {

constexpr float Step = 0.1f;
constexpr int OverTheScreen = 1000;

}  // namespace

Popup::Popup(const Look& look) {
  z = OverTheScreen;
  Button* veil = add<Button>("BlackBG_2.png", Stage::Middle);
  veil->opacity = look.veil;
  content_ = add<Layer>();
  content_->z = 2;
  content_->position += look.shift;
  content_->scale = {look.size, look.size};
  content_->keepsShape = true;
}

// The current scale is saved as the resting one before it is set to zero, so a piece must have its
// final scale when it is passed in.
void Popup::addPiece(Node* piece, Pop pop) {
  pieces_.push_back({piece, piece->scale, pop});
  piece->scale = {0, 0};
  piece->run(sequence(delay(pop.in), scaleThrough(pieces_.back().rest, pop.inScales)));
}

void Popup::popOut(float seconds, std::function<void()> act) {
  if (leaving_) return;
  leaving_ = true;
  for (const Piece& piece : pieces_) {
    piece.node->run(sequence(delay(piece.pop.out), scaleThrough(piece.rest, piece.pop.outScales)));
  }
  run(sequence(delay(seconds), call(std::move(act))));
}

void Popup::leave(float seconds, std::function<void()> onClosed) {
  popOut(seconds, [this, onClosed = std::move(onClosed)] {
    // The callback runs before the removal, so it can still use members of the popup.
    if (onClosed) onClosed();
    remove();
  });
}

void Popup::leaveWithSound(float seconds, std::function<void()> onClosed) {
  // Must be checked before leave() sets the flag; a repeated call then stays silent.
  if (!leaving_) audio().playEffect("Popup_Close.wav");
  leave(seconds, std::move(onClosed));
}

void bounce(Node* button, std::function<void()> act) {
  const Vec2 rest = button->scale;
  button->run(sequence(scaleThrough(rest, {0.9f, 1}), call(std::move(act))));
}

void lineUp(std::initializer_list<Node*> things, Vec2 middle) {
  constexpr float Gap = 8;
  // Starts at minus one gap because the loop adds a gap per node. Widths 100 and 40 give -8 + 108
  // + 48 = 148; around x = 500 the row begins at 426 and the centers are 476 and 554.
  float width = -Gap;
  for (const Node* thing : things) width += thing->size.width * thing->scale.x + Gap;
  float left = middle.x - width / 2;
  for (Node* thing : things) {
    const float own = thing->size.width * thing->scale.x;
    thing->position = {left + own / 2, middle.y};
    left += own + Gap;
  }
}

ActionPtr scaleThrough(Vec2 rest, const std::vector<float>& sizes) {
  std::vector<ActionPtr> steps;
  for (float size : sizes) steps.push_back(scaleTo(Step, rest * size));
  return sequenceOf(std::move(steps));
}
