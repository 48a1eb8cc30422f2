/*
 * Draws one numbered spot of a rack and tracks what it holds. The state is a pointer into
 * rack.contents, whose first entry stands for empty. The constructor, put and clear all go through
 * show, which keeps pointer, picture, position and steam in step. Moves are looked up by the part
 * together with the name of the current content.
 */
#include "kitchen/RackSlot.h"

#include "engine/Fail.h"
#include "kitchen/Gestures.h"

RackSlot::RackSlot(const Rack& rack, int number)
    : rack(rack), number(number), content_(&rack.contents.front()), rest_(rack.spots[number - 1].size) {
  scale = {rest_, rest_};
  const std::string& whole = rack.vessel.empty() ? rack.contents.front().picture : rack.vessel;
  size = picture(numbered(whole, number))->size;
  const Vec2 middle = size.middle();
  if (!rack.vessel.empty()) add<Sprite>(numbered(rack.vessel, number), middle);
  picture_ = add<Sprite>(numbered(whole, number), middle);
  if (!rack.rim.empty()) add<Sprite>(rack.rim, middle);
  if (!rack.steam.empty()) {
    steam_ = add<Particles>(rack.steam, middle + rack.steamPlace);
    steam_->scale = {rack.steamSize, rack.steamSize};
    steam_->keep();
  }
  clear();
}

const Move* RackSlot::moveFor(const std::string& part) const {
  for (const Move& move : rack.moves) {
    if (move.part == part && move.from == content_->name) return &move;
  }
  return nullptr;
}

const Content& RackSlot::named(const std::string& name) const {
  for (const Content& content : rack.contents) {
    if (content.name == name) return content;
  }
  fail("The rack \"" + rack.name + "\" has no content \"" + name + "\".");
}

// Call takes first: moveFor returns null for a part that has no move from the current content, and
// its result is dereferenced here.
void RackSlot::put(const std::string& part) { show(named(moveFor(part)->to)); }

void RackSlot::rise(const std::string& part, float time) {
  constexpr float Depth = 10;
  // Only the picture changes. content_ stays as it is, so the same part still finds its move when
  // put follows.
  picture_->setPicture(numbered(named(moveFor(part)->to).picture, number));
  picture_->visible = true;
  picture_->position = size.middle() - Vec2{0, Depth};
  picture_->run(moveTo(time, size.middle()));
}

void RackSlot::clear() { show(rack.contents.front()); }

void RackSlot::show(const Content& content) {
  content_ = &content;
  // Ends a rise that is still running, which would otherwise go on moving the picture.
  picture_->stopActions();
  picture_->position = size.middle();
  picture_->visible = !content.picture.empty();
  if (picture_->visible) picture_->setPicture(numbered(content.picture, number));
  position = rack.spots[number - 1].place + Vec2{0, empty() ? 0 : rack.lift};
  if (!steam_) return;
  empty() ? steam_->stop() : steam_->restart();
}
