/*
 * Restarts short scale animations on a node, each ending at the given scale, or at 1 for a squash.
 */
#include "kitchen/Feedback.h"

namespace {

void replay(Node& node, float scale, ActionPtr action) {
  node.stopActions();
  // An interrupted animation leaves the node at some size in between, and the next would start
  // from there.
  node.scale = {scale, scale};
  node.run(std::move(action));
}

}  // namespace

void pulse(Node& node, float scale) {
  replay(node, scale, sequence(scaleTo(0.1f, scale * 1.2f), scaleTo(0.1f, scale),
                               scaleTo(0.05f, scale * 1.05f), scaleTo(0.05f, scale)));
}

void wobble(Node& node, float scale) {
  replay(node, scale, sequence(scaleTo(0.05f, Vec2{scale * 1.2f, scale * 1.1f}), scaleTo(0.05f, scale)));
}

void squash(Node& node) { replay(node, 1, sequence(scaleTo(0.1f, Vec2{0.9f, 1}), scaleTo(0.1f, 1))); }
