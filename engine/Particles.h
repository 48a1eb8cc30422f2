#pragma once

#include <string>
#include <vector>

#include "engine/Node.h"
#include "engine/Picture.h"

struct SDL_Vertex;

/// What a particle file says: how many bits fly off, where to, and how they change on the way.
struct ParticleRecipe {
  PicturePtr picture;
  float duration;  // seconds of giving off; for ever if negative
  float rate;      // particles a second
  int most;        // at once
  float life, lifeSpread;
  float angle, angleSpread;  // degrees; 90 is up
  float speed, speedSpread;
  Vec2 gravity;
  Size area;  // the particles start anywhere in it
  float startSize, startSizeSpread, endSize;
  float spin, spinSpread;
  float startColor[4], endColor[4];  // red, green, blue, opacity from 0 to 1
  bool glowing;
  bool colorful;  // each particle in a bright colour of its own

  explicit ParticleRecipe(const std::string& file);
};

/// A small cloud of pictures that fly and fade: steam, sparks, coins, confetti. It starts at once. When it is
/// stopped, or the duration in its file is over, it removes itself after the last particle has gone.
class Particles : public Node {
 public:
  explicit Particles(const std::string& file, Vec2 place = {});
  ~Particles() override;

  void stop() { giving_ = false; }
  void restart();
  /// Stays after its end, so that it can be restarted.
  void keep() { stays_ = true; }
  void setPicture(const std::string& name) { recipe_.picture = ::picture(name); }
  size_t count() const { return flying_.size(); }

 protected:
  void draw(Canvas& canvas) override;

 private:
  struct Particle {
    Vec2 place, speed;
    float age, life, size, turn, spin;
    Color color;
  };

  void fly();
  Particle start() const;

  ParticleRecipe recipe_;
  std::vector<Particle> flying_;
  std::vector<SDL_Vertex> corners_;  // kept, so that drawing allocates nothing
  float time_ = 0;
  float due_ = 0;  // particles owed since the last one
  bool giving_ = true;
  bool stays_ = false;
};
