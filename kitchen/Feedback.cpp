#include "kitchen/Feedback.h"

namespace {

void replay(Node& node, float rest, ActionPtr action) {
  node.stopActions();
  node.scale = {rest, rest};
  node.run(std::move(action));
}

}  // namespace

void pulse(Node& node, float rest) {
  replay(node, rest, sequence(scaleTo(0.1f, rest * 1.2f), scaleTo(0.1f, rest),
                              scaleTo(0.05f, rest * 1.05f), scaleTo(0.05f, rest)));
}

void wobble(Node& node, float rest) {
  replay(node, rest, sequence(scaleTo(0.05f, Vec2{rest * 1.2f, rest * 1.1f}), scaleTo(0.05f, rest)));
}

void squash(Node& node) { replay(node, 1, sequence(scaleTo(0.1f, Vec2{0.9f, 1}), scaleTo(0.1f, 1))); }
