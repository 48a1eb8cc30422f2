#include "engine/ScrollView.h"

#include <algorithm>

#include "engine/Canvas.h"
#include "engine/Stage.h"

namespace {

constexpr float Friction = 3.7f;     // decay rate of the speed: after a second, e^-Friction of it is left
constexpr float SpringBack = 13.4f;  // the same for the distance beyond an end
constexpr float BeyondEnd = 0.35f;   // share of the finger's movement that the view follows there
constexpr float Near = 0.2f;         // distance from an end that counts as having reached it
constexpr float Slow = 12;           // units per second that count as standing still
constexpr float BarWidth = 6;

}  // namespace

/// The scroll bar, drawn on top of the content.
class ScrollView::Bar : public Node {
 public:
  explicit Bar(ScrollView& view) : Node(view.size), view_(view) {
    anchor = {0, 0};
    z = 1;
  }

 protected:
  void draw(Canvas& canvas) override {
    const bool flat = view_.axis_ == Axis::X;
    const float window = flat ? size.width : size.height;
    const float length = window * window / (window + view_.range());
    const float start = (window - length) * view_.percent() / 100;
    canvas.fill(flat ? Rect{start, 0, length, BarWidth}
                     : Rect{size.width - BarWidth, size.height - start - length, BarWidth, length});
  }

 private:
  const ScrollView& view_;
};

ScrollView::ScrollView(Size size, Size innerSize, Axis axis) : Node(size), axis_(axis) {
  anchor = {0, 0};
  inner = add<Node>(innerSize);
  inner->anchor = {0, 0};
  jumpTo(0);
  every(0, &ScrollView::glide);
}

float ScrollView::range() const {
  const float room = axis_ == Axis::X ? inner->size.width - size.width : inner->size.height - size.height;
  return std::max(0.0f, room);
}

float& ScrollView::place() { return axis_ == Axis::X ? inner->position.x : inner->position.y; }

/// The position of `inner` runs from -range() to 0. A vertical view shows its top at -range().
float ScrollView::percent() const {
  if (range() <= 0) return 0;
  const float along = axis_ == Axis::X ? -inner->position.x : inner->position.y + range();
  return std::clamp(along / range() * 100, 0.0f, 100.0f);
}

void ScrollView::jumpTo(float percent) {
  const float scrolled = range() * std::clamp(percent, 0.0f, 100.0f) / 100;
  place() = axis_ == Axis::X ? -scrolled : scrolled - range();
  speed_ = 0;
}

void ScrollView::scrollTo(const Node& thing, float from) {
  const Vec2 middle = inner->toStage().inverse()(thing.middleOnStage());
  const float along = axis_ == Axis::X ? middle.x : inner->size.height - middle.y;
  if (range() > 0) jumpTo((along - from) / range() * 100);
}

void ScrollView::showBar(Color color, float opacity) {
  auto* bar = add<Bar>(*this);
  bar->color = color;
  bar->opacity = opacity;
}

float ScrollView::clamped(float place) const { return std::clamp(place, -range(), 0.0f); }

bool ScrollView::onPress(Vec2 point) {
  if (!touchable || !covers(point)) return false;
  held_ = true;
  finger_ = toStage().inverse()(point);
  dragged_ = 0;
  speed_ = 0;
  return true;
}

void ScrollView::onDrag(Vec2 point) {
  const Vec2 own = toStage().inverse()(point);
  const float moved = axis_ == Axis::X ? own.x - finger_.x : own.y - finger_.y;
  finger_ = own;
  dragged_ += moved;
  const float wanted = place() + moved;
  const float inside = clamped(wanted);
  place() = bounces && wanted != inside ? place() + moved * BeyondEnd : inside;
}

void ScrollView::onRelease(Vec2) { held_ = false; }

void ScrollView::onCancel() { held_ = false; }

/// Runs in every frame. After a release, the view glides on, slows down, and returns from beyond an end.
void ScrollView::glide() {
  const float time = std::max(stage().frameTime(), 1e-3f);
  if (held_) {
    speed_ = std::exchange(dragged_, 0) / time;
    return;
  }
  const float inside = clamped(place());
  if (place() != inside) {
    place() = inside + (place() - inside) * std::exp(-SpringBack * time);
    if (std::abs(place() - inside) < Near) place() = inside;
    speed_ = 0;
  } else if (speed_ != 0) {
    place() = bounces ? place() + speed_ * time : clamped(place() + speed_ * time);
    speed_ = std::abs(speed_) < Slow ? 0 : speed_ * std::exp(-Friction * time);
  }
}
