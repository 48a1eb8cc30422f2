/*
 * Checks which node receives a touch or the back key, and how scroll views share touches with the
 * controls inside them. Layers and pads write what reaches them into one shared string: a bare
 * name for a finished touch, "x" after it for a cancelled one and "k" for the back key. Each
 * expectation thus compares the whole sequence of events, including any that should not have
 * happened.
 */
#include "engine/Button.h"
#include "engine/ScrollView.h"
#include "tests/GameTest.h"

namespace {

class Listener : public Layer {
 public:
  explicit Listener(std::string& heard, std::string name) : heard_(heard), name_(std::move(name)) {
    receivesTouches = true;
    backKeyOn = true;
  }
  void onTouchesEnded(Vec2) override { heard_ += name_; }
  void onKeyReleased() override { heard_ += name_ + "k"; }

 private:
  std::string& heard_;
  std::string name_;
};

/// A control like a button, without a picture.
class Pad : public Node {
 public:
  Pad(std::string& heard, std::string name, Vec2 place) : Node({100, 100}), heard_(heard), name_(std::move(name)) {
    position = place;
  }
  // A pad claims a press that falls on it; only then does it hear of the release or the
  // cancelling.
  bool onPress(Vec2 point) override { return covers(point); }
  void onRelease(Vec2) override { heard_ += name_; }
  void onCancel() override { heard_ += name_ + "x"; }

 private:
  std::string& heard_;
  std::string name_;
};

class TouchTest : public GameTest {
 protected:
  // Empties the string too, so each check sees only what came after the one before.
  std::string take() { return std::exchange(heard, ""); }

  // Must stay above the root, because members are set up in this order and the root's listener
  // keeps a reference to the string.
  std::string heard;
  Listener* root = showScene<Listener>(heard, "a");
};

TEST_F(TouchTest, ControlsTakeTouchesAndLayersShareTheRest) {
  Pad* low = root->add<Pad>(heard, "low", Vec2{200, 200});
  Pad* high = root->add<Pad>(heard, "high", Vec2{250, 200});
  Listener* popup = root->add<Listener>(heard, "b");
  // The pads are 100 wide and centred on 200 and 250, so 225 lies on both. The one added later
  // wins, until its z puts it below.
  tap({225, 200});
  EXPECT_EQ(take(), "high");
  high->z = -1;
  tap({225, 200});
  EXPECT_EQ(take(), "low");
  // A pad scaled to nothing and a hidden one let the touch through, and both layers hear it.
  low->scale = {0, 0};
  high->visible = false;
  tap({225, 200});
  EXPECT_EQ(take(), "ab");
  popup->pause();
  tap({600, 600});
  EXPECT_EQ(take(), "a");
  stage().press({600, 600});
  root->pause();
  stage().release({600, 600});
  EXPECT_EQ(take(), "") << "a pause in the middle of a touch ends it";
}

TEST_F(TouchTest, OneSwitchLocksAllInput) {
  root->add<Pad>(heard, "pad", Vec2{200, 200});
  stage().inputOn = false;
  tap({200, 200});
  tap({600, 600});
  stage().pressBackKey();
  EXPECT_EQ(take(), "");
  stage().inputOn = true;
  stage().press({200, 200});
  stage().inputOn = false;
  stage().release({200, 200});
  EXPECT_EQ(take(), "padx") << "a lock in the middle of a touch cancels it";
  stage().inputOn = true;
  // The lock begins and ends while the finger is down. The cancelled press must not come back to
  // life on release.
  stage().press({200, 200});
  stage().inputOn = false;
  play(0.1f);
  stage().inputOn = true;
  stage().release({200, 200});
  EXPECT_EQ(take(), "padx") << "even if the lock ends before the touch does";
}

TEST_F(TouchTest, SlidingOffAButtonDoesNotTapIt) {
  root->add<Button>("Setting_Close.png", Vec2{500, 300}, [this] { heard += "tapped"; });
  stage().press({500, 300});
  stage().drag({700, 300});
  stage().release({700, 300});
  EXPECT_EQ(take(), "");
  tap({500, 300});
  EXPECT_EQ(take(), "tapped");
}

TEST_F(TouchTest, ASecondPressEndsTheFirst) {
  root->add<Pad>(heard, "one", Vec2{200, 200});
  root->add<Pad>(heard, "two", Vec2{400, 200});
  stage().press({200, 200});
  tap({400, 200});
  // This reads as "onex" and "two": the first pad is cancelled before the second hears its tap.
  EXPECT_EQ(take(), "onextwo");
}

TEST_F(TouchTest, TheBackKeyGoesToTheTopmostLayer) {
  Listener* popup = root->add<Listener>(heard, "b");
  // Puts this popup above "c", although that one is added later.
  popup->z = 1;
  popup->add<Layer>();  // a plain group, which receives neither touches nor keys
  root->add<Listener>(heard, "c");
  stage().pressBackKey();
  EXPECT_EQ(take(), "bk");
  popup->backKeyOn = false;
  stage().pressBackKey();
  // The topmost layer still counts as the receiver when its back key is off, so the key ends
  // there.
  EXPECT_EQ(take(), "") << "the layers below don't get it either";
  popup->remove();
  stage().pressBackKey();
  EXPECT_EQ(take(), "ck");
}

TEST_F(TouchTest, AScrollViewTakesOverASlidingFinger) {
  // Shows 400 of 1000 units, so the content can move by 600 and the pad at 700 starts out of
  // sight.
  auto* view = root->add<ScrollView>(Size{400, 200}, Size{1000, 200}, ScrollView::Axis::X);
  view->inner->add<Pad>(heard, "in", Vec2{300, 100});
  view->inner->add<Pad>(heard, "out", Vec2{700, 100});
  tap({300, 100});
  EXPECT_EQ(take(), "in");
  tap({700, 100});
  EXPECT_EQ(take(), "a") << "nothing outside the view can be touched";
  stage().press({300, 100});
  stage().drag({295, 100});
  // From 300 to 100 the finger slides 200 of the 600 units, about 33 percent, and the pad under it
  // loses the touch.
  stage().drag({100, 100});
  stage().release({100, 100});
  EXPECT_EQ(take(), "inx");
  EXPECT_NEAR(view->percent(), 100.0f * 200 / 600, 1);
  view->scrollTo(*view->inner->children().back(), 400);
  // Moving 700 to 400 takes a shift of 400 - 700 = -300.
  EXPECT_FLOAT_EQ(view->inner->position.x, -300) << "the node at 700 is now at 400";
  tap({400, 100});
  EXPECT_EQ(take(), "out");
}

TEST_F(TouchTest, AScrollViewGlidesOnAtTheSpeedOfTheFinger) {
  auto* view = root->add<ScrollView>(Size{400, 200}, Size{4000, 200}, ScrollView::Axis::X);
  // A mouse reports several moves per frame.
  const auto slide = [&](int frames, int moves) {
    view->jumpTo(0);
    float x = 390;
    stage().press({x, 100});
    for (int i = 0; i < frames * moves; ++i) {
      // The finger covers 20 units per frame however many moves report it: with 8 moves, each is
      // 2.5. Time passes only after the last move of a frame, so the moves before it come with no
      // time between them.
      stage().drag({x -= 20.0f / moves, 100});
      if (i % moves == moves - 1) play(1.0f / 60);
    }
  };
  const auto glides = [&] {
    stage().release({200, 100});
    // Read after the release, so that only the gliding is measured and not the jump to the release
    // point.
    const float place = view->inner->position.x;
    play(2);
    return place - view->inner->position.x;
  };
  slide(6, 1);
  const float distance = glides();
  EXPECT_GT(distance, 100);
  slide(6, 8);
  // The same speed reported in eight times as many moves must glide equally far.
  EXPECT_NEAR(glides(), distance, 1);
  slide(6, 1);
  play(0.1f);
  EXPECT_EQ(glides(), 0) << "the finger had come to rest";
}

}  // namespace
