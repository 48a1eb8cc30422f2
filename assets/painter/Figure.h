#pragma once

#include <cairo.h>

#include <vector>

#include "Box.h"
#include "Color.h"

// The people of the game are all built alike: a large head on a small body, standing upright on a sheet of 200 x 260
// units. A look determines who a person is, a mood how they feel and what their arms do; any look goes with any mood.
// Places on the body are relative to the middle of the sheet's top edge, places on the head to the center of the face.

using DrawPart = void (*)(cairo_t* ink, const struct Look& look);

/// What a person looks like: build, colors, and the functions that draw what only some people have.
struct Look {
  double size = 1;
  double jaw = 0.5;      // 0 a pointed chin, 1 a square one
  double eyeSize = 1;
  bool lashes = false;
  double browWidth = 4;
  Color skin, hair, iris;
  Color top;                       // the main piece of clothing, with its sleeves
  Color shirt;                     // the second piece, usually beneath the first
  Color extra;                     // ribbon, tie, strap
  double sleeve = 0.86;            // how much of the arm the sleeve covers
  DrawPart back = nullptr;         // hair that falls behind the shoulders
  DrawPart clothes = nullptr;
  DrawPart skinMarks = nullptr;    // freckles, wrinkles
  DrawPart front = nullptr;        // hair over the forehead, hats
  DrawPart accessories = nullptr;  // glasses, earrings
  DrawPart wrist = nullptr;        // a watch on the arm at the player's left
  void (*mustache)(cairo_t* ink, const Look& look, double smile) = nullptr;
};

enum class Lids { Open, Blink, Arched, Squeezed };

struct Eyes {
  Lids lids = Lids::Open;
  double droop = 0;  // how much of the eye the upper lid covers
  double slant = 0;  // above 0 the lids slope inward, as in anger; below 0 outward, as in sorrow
  Point gaze;        // where the eyes look, from -1 to 1
};

struct Brows {
  double lift = 0;
  double slant = 0;  // like that of the lids
};

/// A mouth consists of two curves between its corners. If they are the same, it is closed; otherwise it is open.
struct Mouth {
  double halfWidth = 11;
  double corners = -3;  // below 0 they point up
  double upper = 4;
  double lower = 4;
  bool clenched = false;  // teeth fill it
};

enum class Hand { Loose, Fist, Open, Pointing };

struct Arm {
  Point elbow{57, 204};
  Point hand{52, 240};
  Hand shape = Hand::Loose;
  DrawPart heldItem = nullptr;  // drawn with the hand at the origin and the forearm along the y axis
};

/// A symbol beside the head that shows a feeling, such as a tear.
struct Mark {
  void (*draw)(cairo_t* ink);
  Point place;
  double size = 1;  // below 0 it is mirrored
  double turn = 0;
};

struct Mood {
  Eyes eyes;
  Brows brows;
  Mouth mouth;
  double blush = 0.35;
  double redness = 0;  // of the face
  double tilt = 0;     // of the head, in degrees
  double sink = 0;     // how far head and shoulders drop
  Arm left, right;     // as the player sees them; for both, x grows outward from the middle
  std::vector<Mark> marks;
};

void drawFigure(cairo_t* ink, const Look& look, const Mood& mood);
