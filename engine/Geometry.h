#pragma once

#include <cmath>

constexpr float Degree = 3.14159265f / 180;  // in radians

/// A point or a distance in design units. The stage is 1024 wide and 768 high; y grows upward.
struct Vec2 {
  float x = 0;
  float y = 0;

  friend Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
  friend Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
  friend Vec2 operator*(Vec2 a, float k) { return {a.x * k, a.y * k}; }
  friend Vec2 operator*(Vec2 a, Vec2 b) { return {a.x * b.x, a.y * b.y}; }
  Vec2& operator+=(Vec2 b) { return *this = *this + b; }
  friend bool operator==(Vec2, Vec2) = default;
};

struct Size {
  float width = 0;
  float height = 0;

  Vec2 middle() const { return {width * 0.5f, height * 0.5f}; }
};

struct Rect {
  float x = 0;
  float y = 0;
  float width = 0;
  float height = 0;

  bool contains(Vec2 p) const { return p.x >= x && p.x <= x + width && p.y >= y && p.y <= y + height; }
  Vec2 middle() const { return {x + width * 0.5f, y + height * 0.5f}; }
};

struct Color {
  unsigned char r = 255;
  unsigned char g = 255;
  unsigned char b = 255;
};

/// Maps one space to another, such as a node's to its parent's: scales and rotates first, then moves.
struct Transform {
  float a = 1, b = 0;  // where the x axis goes
  float c = 0, d = 1;  // where the y axis goes
  Vec2 translation;

  Vec2 operator()(Vec2 p) const { return {a * p.x + c * p.y + translation.x, b * p.x + d * p.y + translation.y}; }

  /// Applies `inner` first, then this transform.
  Transform operator*(const Transform& inner) const {
    return {a * inner.a + c * inner.b, b * inner.a + d * inner.b,
            a * inner.c + c * inner.d, b * inner.c + d * inner.d, (*this)(inner.translation)};
  }

  /// Returns the inverse. If a scale is 0, there is none, and the result maps every point to far off the stage.
  Transform inverse() const {
    const float area = a * d - b * c;
    if (std::abs(area) < 1e-9f) return {0, 0, 0, 0, {-1e9f, -1e9f}};
    Transform back{d / area, -b / area, -c / area, a / area, {}};
    back.translation = back(translation) * -1.0f;
    return back;
  }

  bool turned() const { return b != 0 || c != 0; }
};
