#pragma once

#include <string>
#include <vector>

#include "engine/Node.h"
#include "engine/Picture.h"

struct SDL_Vertex;

/// The contents of a particle file: how many particles are emitted, where they fly, and how they change on the way.
struct ParticleRecipe {
  PicturePtr picture;
  float duration;  // seconds of emission; endless if negative
  float rate;      // particles a second
  int maxCount;    // maximum number at the same time
  float life, lifeSpread;
  float angle, angleSpread;  // degrees; 90 is up
  float speed, speedSpread;
  Vec2 gravity;
  Size area;  // the particles start anywhere in it
  float startSize, startSizeSpread, endSize;
  float spin, spinSpread;
  float startColor[4], endColor[4];  // red, green, blue, opacity from 0 to 1
  bool glowing;
  bool colorful;  // each particle has a random bright color

  explicit ParticleRecipe(const std::string& file);
};

/// Emits particles: steam, sparks, coins, confetti. It starts immediately. After stop(), or after the duration given in
/// its file, it removes itself as soon as the last particle has disappeared.
class Particles : public Node {
 public:
  explicit Particles(const std::string& file, Vec2 place = {});
  ~Particles() override;

  void stop() { emitting_ = false; }
  void restart();
  /// Keeps the node on the stage after the last particle, so that it can be restarted.
  void keep() { persistent_ = true; }
  void setPicture(const std::string& name) { recipe_.picture = ::picture(name); }
  size_t count() const { return flying_.size(); }

 protected:
  void draw(Canvas& canvas) override;

 private:
  struct Particle {
    Vec2 place, velocity;
    float age, life, size, turn, spin;
    Color color;
  };

  void fly();
  Particle spawn() const;

  ParticleRecipe recipe_;
  std::vector<Particle> flying_;
  std::vector<SDL_Vertex> vertices_;  // reused, so that drawing doesn't allocate memory
  float time_ = 0;
  float due_ = 0;  // fraction of a particle carried over to the next frame
  bool emitting_ = true;
  bool persistent_ = false;
};
