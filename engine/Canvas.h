#pragma once

#include <span>
#include <vector>

#include "engine/Geometry.h"

class Node;
class Picture;
struct SDL_Rect;
struct SDL_Renderer;
struct SDL_Surface;
struct SDL_Texture;
struct SDL_Vertex;

/// Draws for the nodes of a stage into a window. A node draws in its own space; the canvas knows where that
/// lies and stretches the design space over the whole window, however large it is just now.
class Canvas {
 public:
  explicit Canvas(SDL_Renderer* renderer);

  /// Clears the window and returns the transform from design space to its pixels.
  Transform beginFrame();
  void endFrame();

  /// Says where the next drawing lies, and how it is tinted.
  void place(const Transform& transform, Color color, float opacity);
  const Transform& transform() const { return transform_; }
  float opacity() const { return opacity_; }

  /// Draws a part of a picture or texture, given from 0 to 1 with y down, into a box.
  void image(const Picture& picture, const Rect& box, const Rect& part = {0, 0, 1, 1}, bool mirrored = false);
  void image(SDL_Texture* texture, const Rect& box, const Rect& part = {0, 0, 1, 1}, bool mirrored = false);
  void fill(const Rect& box);
  /// Draws triangles whose corners are given in the node's own space and whose colours are final.
  void triangles(SDL_Texture* texture, std::span<SDL_Vertex> corners, bool glowing = false);
  /// The drawing colour with the opacity, as triangles want it.
  SDL_Vertex corner(Vec2 place, Vec2 onTexture) const;

  /// Confines drawing to a box until popClip.
  void pushClip(const Transform& transform, Size size);
  void popClip();

  /// A node that waits until all others are drawn.
  struct Postponed {
    Node* node;
    Transform parent;
  };
  std::vector<Postponed>& postponed() { return postponed_; }

  /// Makes a texture of a part of some pixels; the caller owns both.
  SDL_Texture* upload(const SDL_Surface& pixels, const SDL_Rect& part) const;

 private:
  void applyClip();

  SDL_Renderer* renderer_;
  bool inSoftware_;  // SDL draws by itself, without OpenGL or the like
  Transform transform_;
  Color color_;
  float opacity_ = 1;
  std::vector<Rect> clips_;  // in pixels, each inside the one before
  std::vector<Postponed> postponed_;
};
