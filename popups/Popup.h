#pragma once

#include <functional>
#include <vector>

#include "app/Screen.h"
#include "engine/Button.h"

/// The color of most text on popups.
inline constexpr Color Orange{231, 112, 63};

/// Base class of all popups. It has a dark veil that blocks taps outside its buttons, a content layer that is scaled
/// about the middle of the window, and pieces that pop in one after another and out again. A popup is a child of the
/// screen that opens it and is drawn over the rest of that screen. Closing it again while it closes has no effect.
class Popup : public Screen {
 public:
  struct Look {
    float size = 1.2f;  // of the content layer
    Vec2 shift;         // of the content layer
    float veil = 200;   // opacity
  };

 protected:
  explicit Popup(const Look& look);

  /// When a piece pops in and out, in seconds after the popup begins to open or close, and the sizes that it passes
  /// through, each in a tenth of a second.
  struct Pop {
    float in = 0;
    float out = 0;
    std::vector<float> inScales{1.2f, 1};
    std::vector<float> outScales{1.2f, 0};
  };

  Layer& content() { return *content_; }

  /// Makes a piece pop in to its current scale, and pop out when the popup closes.
  template <class T>
  T* popIn(T* piece, Pop pop) {
    addPiece(piece, std::move(pop));
    return piece;
  }

  /// Pops all pieces out and calls `act` after `seconds`. Does nothing if the popup is already closing.
  void popOut(float seconds, std::function<void()> act);
  /// Pops all pieces out; after `seconds` it calls `onClosed` and removes the popup.
  void leave(float seconds, std::function<void()> onClosed = {});
  /// Like leave(), but with the sound of a closing popup.
  void leaveWithSound(float seconds, std::function<void()> onClosed = {});
  bool leaving() const { return leaving_; }

 private:
  struct Piece {
    Node* node;
    Vec2 rest;
    Pop pop;
  };

  void addPiece(Node* piece, Pop pop);

  Layer* content_;
  std::vector<Piece> pieces_;
  bool leaving_ = false;
};

/// Makes a tapped button shrink a little and grow back, then calls `act`.
void bounce(Node* button, std::function<void()> act);

/// Places nodes side by side, centered at `middle`.
void lineUp(std::initializer_list<Node*> things, Vec2 middle);

/// Scales a node to each of `sizes` in turn, in a tenth of a second each. They are relative to the scale `rest`.
ActionPtr scaleThrough(Vec2 rest, const std::vector<float>& sizes);
