#pragma once

#include <functional>
#include <vector>

#include "app/Screen.h"
#include "engine/Button.h"

/// Most of what is written on their boards has this colour.
inline constexpr Color Orange{231, 112, 63};

/// What all popups have in common: a veil that takes every tap beside the buttons, a content layer that is
/// scaled about the middle of the window, and pieces that pop in one after another and out again. A popup is
/// added to the screen that opens it, and lies over all that stands there; it leaves once, by handing back to that
/// screen and removing itself.
class Popup : public Screen {
 public:
  struct Look {
    float size = 1.2f;  // of the content layer
    Vec2 shift;         // of the content layer
    float veil = 200;   // opacity
  };

 protected:
  explicit Popup(const Look& look);

  /// When a piece comes and goes, in seconds after the opening and after the leaving begins, and through which
  /// sizes it passes, each in a tenth of a second.
  struct Pop {
    float in = 0;
    float out = 0;
    std::vector<float> grows{1.2f, 1};
    std::vector<float> shrinks{1.2f, 0};
  };

  Layer& content() { return *content_; }

  /// Lets a piece pop in to the scale that it has now, and remembers how it pops out.
  template <class T>
  T* pops(T* piece, Pop pop) {
    letPop(piece, std::move(pop));
    return piece;
  }

  /// Pops all pieces out and acts after `seconds`. A popup does this or leaves once; further calls don't count.
  void popOut(float seconds, std::function<void()> act);
  /// Pops all pieces out; after `seconds` it hands back and removes itself.
  void leave(float seconds, std::function<void()> handBack = {});
  /// Leaves with the sound of a closing popup.
  void leaveAloud(float seconds, std::function<void()> handBack = {});
  bool leaving() const { return leaving_; }

 private:
  struct Piece {
    Node* node;
    Vec2 rest;
    Pop pop;
  };

  void letPop(Node* piece, Pop pop);

  Layer* content_;
  std::vector<Piece> pieces_;
  bool leaving_ = false;
};

/// A tapped button shrinks a little and comes back before it acts.
void bounce(Node* button, std::function<void()> act);

/// Puts things side by side, with their middle at a place.
void lineUp(std::initializer_list<Node*> things, Vec2 middle);

/// Brings a node through some sizes, given as parts of `rest`, each in a tenth of a second.
ActionPtr passThrough(Vec2 rest, const std::vector<float>& sizes);
