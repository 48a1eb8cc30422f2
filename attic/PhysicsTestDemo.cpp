/*
 * Drops numbered bubbles into a walled box and bursts those that the player touches. Box2D moves
 * the bodies, and fall copies their positions to the sprites after each step. A touch moves a
 * small static body, the shooter, to the finger; the next step reports its contacts,
 * onContactBegin hides the bubbles that were hit, and fall then disables their bodies and parks
 * the shooter far away. A sprite's visibility is thus the record of whether its bubble still
 * exists.
 */
#include "attic/PhysicsTestDemo.h"

#include <algorithm>
#include <cmath>

#include "app/GameState.h"
#include "engine/Canvas.h"
#include "engine/Engine.h"
#include "engine/Label.h"
#include "engine/PropertyList.h"
#include "engine/Stage.h"
#include "kitchen/Film.h"

namespace {

// Box2D is tuned for moving bodies between about 0.1 and 10 meters, so stage units can't be used
// directly. A radius of 50 units becomes 1 meter.
constexpr float UnitsPerMeter = 50;
// The shooter waits here, out of reach of the bubbles, as long as nothing is touched.
constexpr Vec2 FarAway{1e8f, 1e8f};
constexpr float ShooterRadius = 5;
constexpr float ContactsFrom = 2;  // seconds after the start
constexpr float FloorY = 100;
constexpr float VerticalScale = 0.76f;  // of the whole scene

b2Vec2 toMeters(Vec2 place) { return {place.x / UnitsPerMeter, place.y / UnitsPerMeter}; }

/// A white background that fills the stage in spite of the vertical scale.
class Paper : public Node {
 public:
  Paper() : Node({Stage::Width, Stage::Height / VerticalScale}) { position = Stage::Middle; }

 protected:
  void draw(Canvas& canvas) override { canvas.fill({0, 0, size.width, size.height}); }
};

/// Draws the outlines of all bodies.
class Outlines : public Node {
 public:
  explicit Outlines(const b2World& world) : world_(world) {
    color = {200, 60, 60};
    z = 1;
  }

 protected:
  void draw(Canvas& canvas) override {
    // Box2D keeps bodies and fixtures in linked lists that end in null. Reading them at each draw
    // shows the current state without any bookkeeping.
    for (const b2Body* body = world_.GetBodyList(); body; body = body->GetNext()) {
      for (const b2Fixture* fixture = body->GetFixtureList(); fixture; fixture = fixture->GetNext()) {
        outline(canvas, *body, *fixture->GetShape());
      }
    }
  }

 private:
  static void outline(Canvas& canvas, const b2Body& body, const b2Shape& shape) {
    constexpr int Dots = 48;
    const auto dot = [&](b2Vec2 place) {
      const b2Vec2 at = body.GetWorldPoint(place);
      // The square is 3 units wide, so starting 1 unit lower centers its middle unit on the point.
      canvas.fill({at.x * UnitsPerMeter - 1, at.y * UnitsPerMeter - 1, 3, 3});
    };
    if (const auto* circle = dynamic_cast<const b2CircleShape*>(&shape)) {
      for (int i = 0; i < Dots; ++i) {
        const float angle = static_cast<float>(i) * 2 * b2_pi / Dots;
        // The circle is drawn around the body's origin, which fits because the circles made here
        // have no offset.
        dot({std::cos(angle) * circle->m_radius, std::sin(angle) * circle->m_radius});
      }
    } else if (const auto* box = dynamic_cast<const b2PolygonShape*>(&shape)) {
      for (int side = 0; side < box->m_count; ++side) {
        const b2Vec2 from = box->m_vertices[side];
        // The remainder joins the last corner to the first and so closes the outline.
        const b2Vec2 edge = box->m_vertices[(side + 1) % box->m_count] - from;
        // The dots stop short of the far corner, which the next side draws as its own start.
        for (int i = 0; i < Dots; ++i) dot(from + static_cast<float>(i) / Dots * edge);
      }
    }
  }

  const b2World& world_;
};

}  // namespace

// Gravity is given in stage units too: 250 units become 5 meters per second squared, downwards.
PhysicsTestDemo::PhysicsTestDemo() : world_(toMeters({0, -250})) {
  scale.y = VerticalScale;
  add<Paper>()->z = -1;
  addGround();
  settings().setBool("isBubblePearls", true);
  settings().flush();
  for (int number = 0; number < Bubbles; ++number) addBubble(number);

  b2BodyDef def;
  def.position = toMeters(FarAway);
  // A body is static unless its definition says otherwise, so the shooter doesn't fall and moves
  // only through SetTransform.
  shooter_ = world_.CreateBody(&def);
  b2CircleShape circle;
  circle.m_radius = ShooterRadius / UnitsPerMeter;
  shooter_->CreateFixture(&circle, 0);
  add<Outlines>(world_);
  every(0, &PhysicsTestDemo::fall);
  after(ContactsFrom, &PhysicsTestDemo::listen);
}

/// Adds the floor and a wall on each side of it.
void PhysicsTestDemo::addGround() {
  struct Part {
    const char* picture;
    Vec2 place, anchor, scale;
  };
  constexpr Part Parts[] = {
      {"DemoLine.jpeg",  {512, FloorY}, {0.5f, 0}, {1.8f, 1}},
      {"DemoLine2.jpeg", {0, FloorY},   {1, 0},    {1, 15}},
      {"DemoLine2.jpeg", {768, FloorY}, {0, 0},    {1, 15}},
  };
  for (const Part& part : Parts) {
    Sprite* line = add<Sprite>(part.picture, part.place);
    line->anchor = part.anchor;
    line->scale = part.scale;
    // The box is read after anchor and scale are set, so that the body covers what the picture
    // covers.
    const Rect box = line->box();
    b2BodyDef def;
    def.position = toMeters(box.middle());
    b2PolygonShape shape;
    // SetAsBox expects half the width and height, measured from the middle, which is why the body
    // is placed at the middle of the box.
    shape.SetAsBox(box.width / 2 / UnitsPerMeter, box.height / 2 / UnitsPerMeter);
    world_.CreateBody(&def)->CreateFixture(&shape, 0);
  }
}

void PhysicsTestDemo::addBubble(int number) {
  // The name chooses both the picture and the radius in the property list, so the two match.
  const std::string name = numbered("2_%d_let_bubble", randomInt(2, 4));
  const int row = number / 3;
  const int column = number % 3;
  // The first three bubbles form a staircase at heights 1000, 1150 and 1300; later rows are level.
  const Vec2 place{200.0f + 200 * column, 1000.0f + 150 * (row == 0 ? column : row)};
  Sprite* bubble = add<Sprite>(name + ".png", place);
  bubble->add<Label>(std::to_string(number), bubble->size.middle(),
                     TextStyle{.font = "Swis721 BlkCn BT Black.ttf", .size = 50, .color = {73, 72, 59}});
  b2BodyDef def;
  def.type = b2_dynamicBody;
  // Only positions are copied to the sprites, so a body that turned would no longer match its
  // picture and number.
  def.fixedRotation = true;
  def.position = toMeters(place);
  b2Body* body = world_.CreateBody(&def);
  // The list is static, so the file is read for the first bubble only.
  static const PropertyList shapes(engine().assets / "bubble2.plist");
  b2CircleShape shape;
  shape.m_radius = static_cast<float>(shapes.root().map(name).real("radius", 0)) / UnitsPerMeter;
  body->CreateFixture(&shape, 1);
  bubbles_[number] = {bubble, body};
}

void PhysicsTestDemo::fall() {
  constexpr int Velocity = 8;
  constexpr int Positions = 3;
  // The numbers say how often the solver refines velocities and positions in a step; more is
  // steadier but slower.
  world_.Step(stage().frameTime(), Velocity, Positions);
  for (auto& [bubble, body] : bubbles_) {
    bubble->position = Vec2{body->GetPosition().x, body->GetPosition().y} * UnitsPerMeter;
    // Once disabled, a body fails this test, so each burst is handled once and doesn't send the
    // shooter away again later.
    if (body->IsEnabled() && !bubble->visible) {  // it burst during the step, when the world can't be changed
      body->SetEnabled(false);
      shooter_->SetTransform(toMeters(FarAway), 0);
    }
  }
}

int PhysicsTestDemo::left() const {
  return static_cast<int>(std::ranges::count_if(bubbles_, [](const auto& one) { return one.first->visible; }));
}

void PhysicsTestDemo::onTouchesEnded(Vec2 point) {
  // The inverse transform takes the point from the stage into this scene, which undoes the
  // vertical scale.
  shooter_->SetTransform(toMeters(toStage().inverse()(point)), 0);
  // Bodies at rest fall asleep, and a static body that is moved doesn't wake them. Without this,
  // the shooter could touch a sleeping bubble without any contact being reported.
  for (auto& [bubble, body] : bubbles_) body->SetAwake(true);
}

void PhysicsTestDemo::onContactBegin(b2Contact& contact) {
  const b2Body* one = contact.GetFixtureA()->GetBody();
  const b2Body* other = contact.GetFixtureB()->GetBody();
  // Bubbles also touch each other, the floor and the walls; those contacts burst nothing.
  if (one != shooter_ && other != shooter_) return;
  for (auto& [bubble, body] : bubbles_) {
    // This runs inside the step, while the world is locked, so the bubble is only marked by hiding
    // it. All bubbles hit in the same step burst together.
    if (body == one || body == other) bubble->visible = false;
  }
}
