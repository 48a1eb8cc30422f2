#pragma once

#include <string>

#include "engine/Node.h"

struct SDL_Texture;

/// Font, color and layout of a label.
struct TextStyle {
  std::string font = "Jellee-Roman.otf";
  float size = 20;
  Color color;
  Color outline;
  float outlineWidth = 0;
  Size box;                   // the text wraps at its width and is aligned in it; no box if 0
  float alignX = 0.5f;        // alignment in the box, and of lines to each other: 0 left, 0.5 center, 1 right
  float alignY = 0.5f;        // alignment in the box: 0 top, 0.5 center, 1 bottom
  bool shrinksToFit = false;  // reduces the font size if the text is too tall for its box
};

/// Text on the stage; line feeds start new lines. Setting the same text again costs nothing, so a screen may do that in
/// every frame.
class Label : public Node {
 public:
  Label(std::string text, Vec2 place, TextStyle style);
  ~Label() override;

  void setText(std::string_view text);
  const std::string& text() const { return text_; }

 protected:
  void draw(Canvas& canvas) override;

 private:
  void measure();
  void paint(Canvas& canvas);

  std::string text_;
  TextStyle style_;
  SDL_Texture* texture_ = nullptr;
  Size painted_;
  bool stale_ = true;
};
