/*
 * Reads a recipe from a property list, then moves and draws the particles it describes. In every
 * frame, fly() ages and moves the particles, drops the expired ones and spawns new ones at the
 * recipe's rate. draw() turns each particle into two triangles and hands them all to the canvas in
 * one call. restart() begins the emission anew while particles already in flight carry on.
 */
#include "engine/Particles.h"

#include <SDL.h>

#include <algorithm>
#include <charconv>

#include "engine/Canvas.h"
#include "engine/Engine.h"
#include "engine/Fail.h"
#include "engine/PropertyList.h"

namespace {

constexpr Color Bright[] = {{255, 90, 90},   {255, 170, 50}, {255, 225, 70},
                            {100, 215, 110}, {90, 180, 255}, {225, 120, 245}};

/// Parses "#RRGGBBAA" into four channels from 0 to 1.
void readColor(const std::string& text, float (&color)[4], const std::string& file) {
  unsigned value = 0;
  const char* end = text.data() + text.size();
  // Adding !text.empty() skips the "#" but stays within an empty text, as the format is checked
  // only afterwards.
  const auto [stop, error] = std::from_chars(text.data() + !text.empty(), end, value, 16);
  // Nine characters with a "#" in front, parsed to the very end, leave exactly eight hex digits.
  if (text.size() != 9 || text[0] != '#' || error != std::errc() || stop != end) {
    fail("The particle file \"" + file + "\" has an invalid color, \"" + text + "\"; colors look like \"#FF8800FF\".");
  }
  // Red is in the top byte. In "#FF8800FF", i = 1 shifts by 16 and yields 0x88, so green is 136 /
  // 255, about 0.53.
  for (int i = 0; i < 4; ++i) color[i] = ((value >> (24 - 8 * i)) & 255) / 255.0f;
}

float spread(float middle, float range) { return middle + randomReal(-range, range); }

}  // namespace

ParticleRecipe::ParticleRecipe(const std::string& file) {
  const PropertyList list(engine().assets / file);
  const PropertyList::Map map = list.root();
  const auto number = [&](const char* key, double fallback) { return static_cast<float>(map.real(key, fallback)); };
  picture = ::picture(map.text("picture", "Particle_Dot.png"));
  duration = number("duration", -1);
  rate = number("rate", 20);
  maxCount = static_cast<int>(number("most", 100));
  life = number("life", 1);
  lifeSpread = number("lifeSpread", 0);
  angle = number("angle", 90);
  angleSpread = number("angleSpread", 0);
  speed = number("speed", 0);
  speedSpread = number("speedSpread", 0);
  gravity = {number("gravityX", 0), number("gravityY", 0)};
  area = {number("areaWidth", 0), number("areaHeight", 0)};
  startSize = number("startSize", 16);
  startSizeSpread = number("startSizeSpread", 0);
  // Falls back to startSize, which must therefore be read first; the particles then keep their
  // size. endColor does the same with startColor.
  endSize = number("endSize", startSize);
  spin = number("spin", 0);
  spinSpread = number("spinSpread", 0);
  const std::string start = map.text("startColor", "#FFFFFFFF");
  readColor(start, startColor, file);
  readColor(map.text("endColor", start), endColor, file);
  glowing = map.flag("additive", false);
  colorful = map.flag("colorful", false);
}

Particles::Particles(const std::string& file, Vec2 place) : recipe_(file) {
  position = place;
  flying_.reserve(recipe_.maxCount);
  every(0, &Particles::fly);
}

Particles::~Particles() = default;

void Particles::restart() {
  time_ = 0;
  due_ = 0;
  emitting_ = true;
}

Particles::Particle Particles::spawn() const {
  const float angle = spread(recipe_.angle, recipe_.angleSpread) * Degree;
  const float speed = spread(recipe_.speed, recipe_.speedSpread);
  // Places are relative to this node, so particles in flight move along with it. Life is at least
  // 0.05 seconds, because draw() divides by it.
  return {.place = {spread(0, recipe_.area.width / 2), spread(0, recipe_.area.height / 2)},
          .velocity = {std::cos(angle) * speed, std::sin(angle) * speed},
          .age = 0,
          .life = std::max(0.05f, spread(recipe_.life, recipe_.lifeSpread)),
          .size = spread(recipe_.startSize, recipe_.startSizeSpread),
          .turn = randomReal(0, recipe_.spin != 0 || recipe_.spinSpread != 0 ? 360 : 0),
          .spin = spread(recipe_.spin, recipe_.spinSpread),
          .color = recipe_.colorful ? Bright[randomInt(0, std::size(Bright) - 1)] : Color{}};
}

void Particles::fly() {
  const float dt = stage().frameTime();
  time_ += dt;
  // A negative duration, the default, lets the emission go on without end.
  if (recipe_.duration >= 0 && time_ > recipe_.duration) emitting_ = false;
  for (Particle& particle : flying_) {
    particle.age += dt;
    particle.velocity += recipe_.gravity * dt;
    particle.place += particle.velocity * dt;
    particle.turn += particle.spin * dt;
  }
  // Erasing before spawning frees room under maxCount. It also leaves each age below its life, so
  // the fraction in draw() stays below 1.
  std::erase_if(flying_, [](const Particle& particle) { return particle.age >= particle.life; });
  // due_ carries fractions over to later frames: 20 per second at 0.02 seconds adds 0.4, so the
  // third frame reaches 1.2, spawns one and keeps 0.2. Particles that don't fit under maxCount are
  // used up too, so they don't burst out later.
  for (due_ += emitting_ ? recipe_.rate * dt : 0; due_ >= 1; --due_) {
    if (flying_.size() < static_cast<size_t>(recipe_.maxCount)) flying_.push_back(spawn());
  }
  // Waits for the last particle to expire; a persistent node stays, ready for restart().
  if (!emitting_ && !persistent_ && flying_.empty()) remove();
}

void Particles::draw(Canvas& canvas) {
  SDL_Texture* texture = recipe_.picture->texture();
  if (!texture || flying_.empty()) return;
  vertices_.clear();
  for (const Particle& particle : flying_) {
    const float part = particle.age / particle.life;
    // Half the side of the square. The size changes by the recipe's difference, not in proportion:
    // from 16 to 8, a particle that began at 20 is 16 wide at half its life, so its reach is 8.
    // One that began at 6 would end at -2, hence the clamp to 0 below.
    const float reach = (particle.size + (recipe_.endSize - recipe_.startSize) * part) * 0.5f;
    const float turn = particle.turn * Degree;
    const Vec2 right = Vec2{std::cos(turn), std::sin(turn)} * std::max(0.0f, reach);
    const Vec2 up{-right.y, right.x};
    SDL_Color color;
    Uint8* channels[] = {&color.r, &color.g, &color.b, &color.a};
    const Color hue = particle.color;
    // corner() replaces the color that vertex() sets, so the node's opacity has to be multiplied
    // in here.
    const float full[] = {1.0f * hue.r, 1.0f * hue.g, 1.0f * hue.b, 255 * canvas.opacity()};
    for (int i = 0; i < 4; ++i) {
      const float channel = recipe_.startColor[i] + (recipe_.endColor[i] - recipe_.startColor[i]) * part;
      *channels[i] = static_cast<Uint8>(channel * full[i]);
    }
    const auto corner = [&](Vec2 offset, Vec2 onTexture) {
      SDL_Vertex vertex = canvas.vertex(particle.place + offset, onTexture);
      vertex.color = color;
      return vertex;
    };
    // Texture y runs down while the stage's y grows upward, so the lower left corner takes (0, 1).
    // This corner and the opposite one belong to both triangles.
    const SDL_Vertex lowLeft = corner(right * -1.0f - up, {0, 1});
    const SDL_Vertex highRight = corner(right + up, {1, 0});
    vertices_.insert(vertices_.end(), {lowLeft, corner(right - up, {1, 1}), highRight, lowLeft, highRight,
                                       corner(up - right, {0, 0})});
  }
  canvas.triangles(texture, vertices_, recipe_.glowing);
}
