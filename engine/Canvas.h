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

/// Draws the nodes of a stage into a window. Nodes draw in their own space, which the canvas maps to pixels. The stage
/// is stretched to fill the window, whatever its size.
class Canvas {
 public:
  explicit Canvas(SDL_Renderer* renderer);

  /// Clears the window and returns the transform from stage space to pixels.
  Transform beginFrame();
  void endFrame();

  /// Sets the transform, tint and opacity for everything drawn next.
  void setState(const Transform& transform, Color color, float opacity);
  const Transform& transform() const { return transform_; }
  float opacity() const { return opacity_; }

  /// Draws `part` of a picture or texture, given from 0 to 1 with y down, into `box`.
  void image(const Picture& picture, const Rect& box, const Rect& part = {0, 0, 1, 1}, bool mirrored = false);
  void image(SDL_Texture* texture, const Rect& box, const Rect& part = {0, 0, 1, 1}, bool mirrored = false);
  void fill(const Rect& box);
  /// Draws triangles with vertices from vertex(). If `glowing`, they are blended additively.
  void triangles(SDL_Texture* texture, std::span<SDL_Vertex> vertices, bool glowing = false);
  /// Returns a vertex for triangles() at `place`, with the current transform, tint and opacity.
  SDL_Vertex vertex(Vec2 place, Vec2 onTexture) const;

  /// Confines drawing to a box until popClip().
  void pushClip(const Transform& transform, Size size);
  void popClip();

  /// A node that is drawn after the rest of the scene.
  struct Postponed {
    Node* node;
    Transform parent;
  };
  std::vector<Postponed>& postponed() { return postponed_; }

  /// Returns a new texture that holds `part` of `pixels` and is owned by the caller, or null if that fails.
  SDL_Texture* upload(const SDL_Surface& pixels, const SDL_Rect& part) const;

 private:
  void applyClip();

  SDL_Renderer* renderer_;
  bool inSoftware_;  // draws with SDL's software renderer
  Transform transform_;
  Color color_;
  float opacity_ = 1;
  std::vector<Rect> clips_;  // in pixels, each inside the one before
  std::vector<Postponed> postponed_;
};
