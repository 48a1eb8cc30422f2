/*
 * Checks when scheduled methods and actions of a node take effect, and what happens if they are
 * stopped, paused or removed halfway. The fixture shows a layer with one counting node. Tests
 * schedule something on it, advance the stage, and compare the counters, so every result depends
 * on the frames played. One second is 60 frames, and a delay of 0 still waits for the next of
 * them.
 */
#include "engine/Node.h"

#include "tests/GameTest.h"

namespace {

/// Counts the calls to its methods, and can run a callback from `tick`.
class Clock : public Node {
 public:
  void tick() {
    // Counts before the callback, which therefore sees the number including this call.
    ++ticks;
    if (onTick) onTick();
  }
  void tock() { ++tocks; }

  int ticks = 0;
  int tocks = 0;
  std::function<void()> onTick;
};

class NodeTest : public GameTest {
 protected:
  // Must be declared before `clock`, whose initializer uses it.
  Layer* root = showScene<Layer>();
  Clock* clock = root->add<Clock>();
};

TEST_F(NodeTest, SchedulingAMethodAgainRestartsItsDelay) {
  clock->after(1, &Clock::tick);
  play(0.9f);
  // Moves the call from 1 s to 1.9 s. Without the restart, the check at 1.8 s would already find a
  // tick.
  clock->after(1, &Clock::tick);
  clock->after(0.5f, &Clock::tock);
  play(0.9f);
  EXPECT_EQ(clock->ticks, 0);
  EXPECT_EQ(clock->tocks, 1);
  play(0.2f);
  EXPECT_EQ(clock->ticks, 1);
  play(3);
  EXPECT_EQ(clock->ticks, 1);
}

TEST_F(NodeTest, AOneShotMayRearmItself) {
  // If the new call came in the same frame, this would go on forever.
  clock->onTick = [&] { clock->after(0, &Clock::tick); };
  clock->after(0, &Clock::tick);
  EXPECT_EQ(clock->ticks, 0);
  for (int frame = 1; frame <= 5; ++frame) {
    stage().play(1.0f / 60);
    EXPECT_EQ(clock->ticks, frame) << "a delay of 0 means the next frame";
  }
}

TEST_F(NodeTest, RepeatingSchedulesKeepTheirBeat) {
  // 1 s / 0.002 s gives 500 calls, about eight in each frame.
  clock->every(0.002f, &Clock::tick);
  clock->every(0, &Clock::tock);
  play(1);
  EXPECT_NEAR(clock->ticks, 500, 1) << "an interval shorter than a frame fires several times in it";
  EXPECT_EQ(clock->tocks, 60);
  clock->onTick = [&] { clock->cancel(&Clock::tick); };
  play(1);
  // The next tick cancels the schedule, so just one is added, although more were due in that
  // frame.
  EXPECT_NEAR(clock->ticks, 501, 1);
}

TEST_F(NodeTest, MethodsDueInTheSameFrameAreCalledInTheOrderOfScheduling) {
  clock->onTick = [&] {
    EXPECT_EQ(clock->tocks, clock->ticks) << "`tock` comes first";
    clock->after(0.5f, &Clock::tick);
  };
  clock->after(0.5f, &Clock::tick);
  clock->every(0.5f, &Clock::tock);
  // Scheduling `tick` again moves it behind `tock`. In its old position it would run first, and
  // the callback would find the counts unequal.
  clock->after(0.5f, &Clock::tick);
  play(2.1f);
  EXPECT_EQ(clock->ticks, 4);
}

TEST_F(NodeTest, PausingFreezesANodeButNotItsChildren) {
  Clock* child = clock->add<Clock>();
  for (Clock* each : {clock, child}) {
    each->after(1, &Clock::tick);
    each->run(moveBy(1, {100, 0}));
  }
  play(0.5f);
  // Half of the move is done by now. The 5 s of pause don't count, so the other half needs 0.5 s
  // after resuming.
  clock->pause();
  play(5);
  EXPECT_EQ(clock->ticks, 0);
  EXPECT_NEAR(clock->position.x, 50, 2);
  EXPECT_EQ(child->ticks, 1);
  EXPECT_FLOAT_EQ(child->position.x, 100);
  clock->resume();
  play(0.6f);
  EXPECT_EQ(clock->ticks, 1);
  EXPECT_FLOAT_EQ(clock->position.x, 100);
}

TEST_F(NodeTest, ActionsRunSideBySideAndInOrder) {
  std::string order;
  const auto note = [&](const char* what) { return call([&order, what] { order += what; }); };
  clock->run(sequence(delay(0.2f), note("b"), forever(sequence(delay(0.4f), note("c")))));
  // `together` lasts as long as its longer part, so "e" comes at 0.3 s, after "b" at 0.2 s. The
  // endless part adds "c" at 0.6 s and 1 s.
  clock->run(sequence(note("a"), together(moveTo(0.3f, {30, 0}), scaleTo(0.1f, 2)), note("e")));
  clock->run(sequence(delay(0.1f), jumpBy(0.2f, {0, 0}, 10)));
  play(0.1f);
  EXPECT_EQ(order, "a");
  EXPECT_FLOAT_EQ(clock->scale.x, 2);
  play(1);
  EXPECT_EQ(order, "abecc");
}

TEST_F(NodeTest, ZeroLengthActionsTakeEffectInTheSameFrame) {
  Clock* earlier = clock;
  Clock* later = root->add<Clock>();
  // `earlier` comes before `later` among the children, yet what it is given here must not wait for
  // the next frame.
  later->run(call([&] { earlier->run(sequence(scaleTo(0, 3), hide())); }));
  stage().play(1.0f / 60);
  EXPECT_FLOAT_EQ(earlier->scale.x, 3);
  EXPECT_FALSE(earlier->visible);
}

TEST_F(NodeTest, AnAnimationShowsEachPictureForItsFullTime) {
  const char* names[] = {"PA_Hand_1.png", "PA_Hand_2.png", "MS_Progress.png"};
  auto* screen = root->add<Sprite>(names[2]);
  screen->run(frames({names[0], names[1]}, 0.5f));
  // Looks at 0.4, 0.8 and 1.2 s. The second picture starts at 0.5 s and stays when the animation
  // is over.
  for (int shown : {0, 1, 1}) {
    play(0.4f);
    EXPECT_EQ(screen->picture(), picture(names[shown]));
  }
}

TEST_F(NodeTest, ACallbackMayRemoveItsOwnNode) {
  bool wentOn = false;
  clock->run(sequence(delay(0.1f), call([&] { clock->remove(); }), call([&] { wentOn = true; })));
  clock->after(0.1f, &Clock::tick);
  // Changes the root's list of children in the frame in which the node is removed from it.
  clock->onTick = [&] { root->add<Clock>(); };
  clock->add<Clock>()->run(forever(call([&] { wentOn = wentOn || clock->removed(); })));
  play(1);
  EXPECT_FALSE(wentOn) << "neither the node nor its child may go on";
  EXPECT_EQ(root->children().size(), 1u) << "only the node that the schedule added is left";
}

TEST_F(NodeTest, AnActionMayStopAllActionsOfItsNode) {
  int steps = 0;
  // Started first, so it stops the endless action below before that has made a step.
  clock->run(sequence(call([&] { clock->stopActions(); }), call([&] { ++steps; })));
  clock->run(forever(call([&] { ++steps; })));
  play(0.5f);
  EXPECT_EQ(steps, 0);
}

TEST_F(NodeTest, PointsMapToTheStageAndBack) {
  root->position += Vec2{0, 100};
  root->scale = {0.5f, 2};
  Node* panel = root->add<Node>(Size{200, 100});
  panel->position = {512, 384};
  panel->rotation = 90;
  Node* mark = panel->add<Node>(Size{10, 10});
  mark->position = {200, 50};
  // The mark sits 100 to the right of the panel's middle. Turned, that is 100 down, which the
  // root's scale doubles to 200.
  const Vec2 place = mark->toStage()({5, 5});
  EXPECT_NEAR(place.x, 512, 0.01f);
  EXPECT_NEAR(place.y, 484 - 2 * 100, 0.01f) << "clockwise: the right end points down";
  const Vec2 back = mark->toStage().inverse()(place);
  EXPECT_NEAR(back.x, 5, 0.01f);
  // The box includes the node's own rotation but not the root's scale, which would make it 50.
  EXPECT_NEAR(panel->box().width, 100, 0.01f);
  root->scale = {0, 0};
  EXPECT_FALSE(mark->shown());
}

TEST_F(NodeTest, ANewSceneStartsAtTheEndOfTheFrameAndRunsDuringTheFade) {
  auto scene = std::make_unique<Layer>();
  Clock* next = scene->add<Clock>();
  next->after(0.3f, &Clock::tick);
  next->run(hide());
  clock->every(0, &Clock::tock);
  clock->after(0, &Clock::tick);
  // The scene is moved away, so this may run just once. `next` stays valid because the stage now
  // owns the scene.
  clock->onTick = [&] { stage().replace(std::move(scene), 0.5f); };
  stage().play(1.0f / 60);
  EXPECT_FALSE(next->visible) << "actions without a duration are done before the new scene is drawn";
  const int tocks = clock->tocks;
  // Shorter than the fade of 0.5 s, so the tick at 0.3 s falls into it.
  play(0.4f);
  EXPECT_EQ(next->ticks, 1);
  EXPECT_EQ(clock->tocks, tocks) << "the old scene stands still while it fades";
}

}  // namespace
