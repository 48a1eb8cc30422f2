#pragma once

#include <cmath>

// Places on a picture: x runs to the right, y runs down.

struct Point {
  double x = 0, y = 0;
};

struct Size {
  double width = 0, height = 0;
};

struct Box {
  double x = 0, y = 0, width = 0, height = 0;

  double right() const { return x + width; }
  double bottom() const { return y + height; }
  double middleX() const { return x + width / 2; }
  double middleY() const { return y + height / 2; }

  /// Returns the point at these fractions of its width and height.
  Point at(double shareX, double shareY) const { return {x + width * shareX, y + height * shareY}; }
  /// Returns a point on the oval inside this box, at `angle` in radians. `radius` is 0 at the center and 1 on the edge.
  Point around(double angle, double radius) const {
    return {middleX() + std::cos(angle) * radius * width / 2, middleY() + std::sin(angle) * radius * height / 2};
  }
  /// Returns the part between these fractions of its width and height.
  Box part(double fromX, double fromY, double toX, double toY) const {
    return {x + width * fromX, y + height * fromY, width * (toX - fromX), height * (toY - fromY)};
  }
  Box inset(double by) const { return {x + by, y + by, width - 2 * by, height - 2 * by}; }
  Box moved(double right, double down) const { return {x + right, y + down, width, height}; }
};
