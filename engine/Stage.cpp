#include "engine/Stage.h"

#include <algorithm>

#include "engine/Canvas.h"
#include "engine/Engine.h"

namespace {

constexpr float LongestStep = 0.1f;
constexpr float DragThreshold = 12;  // distance in units after which a scroll view takes over a touch

bool receives(const Layer& layer) { return layer.receivesTouches && !layer.paused() && !layer.removed(); }

}  // namespace

void Stage::replace(std::unique_ptr<Node> scene, float fade) {
  (scene_ ? next_ : scene_) = std::move(scene);
  nextFade_ = fade;
}

void Stage::play(float dt) {
  frameTime_ = dt = std::min(dt, LongestStep);
  ++Node::frame_;
  if (notice_) play(*notice_, dt);
  if (cover_) {
    play(*cover_, dt);
    if (cover_->removed()) cover_ = std::move(nextCover_);
    return;
  }
  if (!inputOn) cancelTouch();  // or it would continue after the lock, underneath whatever has opened since
  engine().pictures.makeTextures();
  if (scene_ && !next_) play(*scene_, dt);
  changeScenes(dt);
}

void Stage::play(Node& node, float dt) {
  node.runSchedules(dt);
  playActions(node, dt);
  node.sweep();
}

/// Actions that begin in this frame take their first step before it is drawn, even if another action started them. The
/// number of rounds is limited, because such a chain could go on forever.
void Stage::playActions(Node& node, float dt) {
  bool onlyNew = false;
  for (int round = 0; round < 16; ++round) {
    Node::actionsWaitToBegin_ = false;
    node.runActions(dt, onlyNew);
    if (!Node::actionsWaitToBegin_) break;
    onlyNew = true;
  }
}

void Stage::changeScenes(float dt) {
  if (leaving_ && (faded_ += dt) >= fade_) leaving_.reset();
  if (!next_ || !engine().pictures.ready()) return;
  leaving_ = std::move(scene_);
  scene_ = std::move(next_);
  fade_ = nextFade_;
  faded_ = 0;
  if (fade_ <= 0) leaving_.reset();
  if (!leaving_) engine().pictures.tidy();
  playActions(*scene_, 0);  // the new scene's time begins with the next frame, but it is drawn in this one
}

void Stage::draw(Canvas& canvas) {
  const Transform whole = canvas.beginFrame();
  const bool oldShows = leaving_ && faded_ < fade_ / 2;
  Node* shown = oldShows ? leaving_.get() : scene_.get();
  if (shown) shown->render(canvas, whole);
  for (size_t i = 0; i < canvas.postponed().size(); ++i) {
    const Canvas::Postponed last = canvas.postponed()[i];  // a copy, because the node may postpone others
    last.node->render(canvas, last.parent, true);
  }
  if (leaving_) {
    const float dark = 1 - std::abs(faded_ / fade_ * 2 - 1);
    canvas.setState(whole, {0, 0, 0}, dark);
    canvas.fill({0, 0, Width, Height});
  }
  if (cover_) cover_->render(canvas, whole);
  if (notice_) notice_->render(canvas, whole);
  canvas.endFrame();
}

Node* Stage::findControl(Node& node, Vec2 point) const {
  if (node.hidden() || (node.clips() && !node.covers(point))) return nullptr;
  // From top to bottom, the reverse of the drawing order.
  node.sortChildren();
  const auto& children = node.children();
  size_t i = children.size();
  for (; i > 0 && children[i - 1]->z >= 0; --i) {
    if (Node* found = findControl(*children[i - 1], point)) return found;
  }
  if (node.onPress(point)) return &node;
  for (; i > 0; --i) {
    if (Node* found = findControl(*children[i - 1], point)) return found;
  }
  return nullptr;
}

void Stage::findLayers(Node& node, std::vector<Layer*>& found) const {
  if (node.removed()) return;
  if (auto* layer = dynamic_cast<Layer*>(&node)) found.push_back(layer);
  node.sortChildren();
  for (const auto& child : node.children()) findLayers(*child, found);
}

void Stage::press(Vec2 point) {
  cancelTouch();  // there is only one touch at a time
  heldAt_ = point;
  if (cover_) {
    held_ = findControl(*cover_, point);
    return;
  }
  if (!inputOn || !scene_) return;
  held_ = findControl(*scene_, point);
  if (held_) return;
  findLayers(*scene_, listeners_);
  std::erase_if(listeners_, [](const Layer* layer) { return !receives(*layer); });
}

void Stage::drag(Vec2 point) {
  if (!inputOn && !cover_) return;
  if (!held_) return;
  const Vec2 moved = point - heldAt_;
  if (!held_->takesDrags() && std::hypot(moved.x, moved.y) > DragThreshold) {
    for (Node* above = held_->parent(); above; above = above->parent()) {
      if (!above->takesDrags() || !above->onPress(heldAt_)) continue;
      Node* const before = held_;
      held_ = above;
      before->onCancel();
      break;
    }
  }
  if (held_) held_->onDrag(point);
}

void Stage::cancelTouch() {
  if (Node* const held = std::exchange(held_, nullptr)) held->onCancel();
  listeners_.clear();
}

void Stage::release(Vec2 point) {
  if (!inputOn && !cover_) cancelTouch();
  if (Node* const held = std::exchange(held_, nullptr)) held->onRelease(point);
  for (Layer* layer : std::exchange(listeners_, {})) {
    if (receives(*layer)) layer->onTouchesEnded(point);
  }
}

void Stage::pressBackKey() {
  if (!inputOn || cover_ || !scene_) return;
  std::vector<Layer*> layers;
  findLayers(*scene_, layers);
  std::erase_if(layers, [](const Layer* layer) { return !layer->receivesTouches; });
  if (!layers.empty() && layers.back()->backKeyOn) layers.back()->onKeyReleased();
}

void Stage::forget(const Node* node) {
  if (held_ == node) held_ = nullptr;
  std::erase(listeners_, node);
}
