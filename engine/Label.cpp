/*
 * Lays out text with SDL_ttf and shows it as one texture. Changing the text only measures it again
 * and marks the texture stale; the next draw renders it, since uploading needs a canvas. Sizes are
 * kept in design units and rendered in pixels, with PixelsPerUnit converting between them. Labels
 * with the same font and size share one TTF_Font, so the alignment is set at each fetch and the
 * outline goes back to 0 after use.
 */
#include "engine/Label.h"

#include <SDL.h>
#include <SDL_ttf.h>

#include "engine/Canvas.h"
#include "engine/Engine.h"
#include "engine/Fail.h"

namespace {

constexpr float SmallestLetters = 6;

int alignment(float alignX) {
  if (alignX < 0.5f) return TTF_WRAPPED_ALIGN_LEFT;
  return alignX > 0.5f ? TTF_WRAPPED_ALIGN_RIGHT : TTF_WRAPPED_ALIGN_CENTER;
}

TTF_Font* fontOf(const TextStyle& style) {
  const int pixels = static_cast<int>(style.size * PixelsPerUnit + 0.5f);
  auto* font = static_cast<TTF_Font*>(engine().fonts.get(style.font, pixels));
  TTF_SetFontWrappedAlign(font, alignment(style.alignX));
  return font;
}

SDL_Surface* renderText(TTF_Font* font, const std::string& text, Color color, int width) {
  SDL_Surface* surface = TTF_RenderUTF8_Blended_Wrapped(font, text.c_str(), {color.r, color.g, color.b, 255}, width);
  if (!surface) fail("The text \"" + text + "\" can't be drawn: " + TTF_GetError() + ".");
  return surface;
}

}  // namespace

Label::Label(std::string text, Vec2 place, TextStyle style) : text_(std::move(text)), style_(std::move(style)) {
  position = place;
  measure();
}

Label::~Label() {
  if (texture_) SDL_DestroyTexture(texture_);
}

void Label::setText(std::string_view text) {
  if (text == text_) return;
  text_ = text;
  stale_ = true;
  measure();
}

void Label::measure() {
  // A box fixes the size whatever the text; without one, the size follows the widest line and the
  // number of lines.
  if (style_.box.width > 0) {
    size = style_.box;
    return;
  }
  TTF_Font* font = fontOf(style_);
  const float outline = style_.outlineWidth * 2;
  size = {0, outline};
  // `<=` also counts an empty last line: "a\n" measures two lines, and an empty text one.
  for (size_t from = 0; from <= text_.size();) {
    const size_t end = std::min(text_.find('\n', from), text_.size());
    int width = 0;
    TTF_SizeUTF8(font, text_.substr(from, end - from).c_str(), &width, nullptr);
    size.width = std::max(size.width, width / PixelsPerUnit + outline);
    size.height += TTF_FontLineSkip(font) / PixelsPerUnit;
    from = end + 1;
  }
}

void Label::paint(Canvas& canvas) {
  stale_ = false;
  if (texture_) SDL_DestroyTexture(texture_);
  texture_ = nullptr;
  TTF_Font* font = fontOf(style_);
  int width = 0;
  TTF_SizeUTF8(font, text_.c_str(), &width, nullptr);
  if (width == 0) return;  // empty, or only characters without a width
  const int outline = static_cast<int>(style_.outlineWidth * PixelsPerUnit + 0.5f);
  // Without a box, both widths are 0, and SDL_ttf then breaks only at line feeds.
  const int outlinedWrap = static_cast<int>(style_.box.width * PixelsPerUnit);
  const int wrap = std::max(0, outlinedWrap - 2 * outline);  // so that the text and its outline wrap identically
  SDL_Surface* surface = renderText(font, text_, style_.color, wrap);
  for (TextStyle smaller = style_; style_.shrinksToFit && surface->h > style_.box.height * PixelsPerUnit;) {
    // Tested before the old surface is freed, so giving up keeps the last rendering, even if it is
    // still too tall. From size 20, the tries are 18, 16.2 and so on down to about 6.3.
    if ((smaller.size *= 0.9f) < SmallestLetters) break;
    SDL_FreeSurface(surface);
    font = fontOf(smaller);
    surface = renderText(font, text_, style_.color, wrap);
  }
  if (outline > 0) {
    // Render the text again, thickened by the outline, and put the plain text on top.
    TTF_SetFontOutline(font, outline);
    SDL_Surface* fat = renderText(font, text_, style_.outline, outlinedWrap);
    TTF_SetFontOutline(font, 0);
    // The outline widens the surface on each side, so the plain text starts that far in from the
    // top left.
    SDL_Rect inside{outline, outline, surface->w, surface->h};
    SDL_BlitSurface(surface, nullptr, fat, &inside);
    SDL_FreeSurface(surface);
    surface = fat;
  }
  texture_ = canvas.upload(*surface, {0, 0, surface->w, surface->h});
  painted_ = {surface->w / PixelsPerUnit, surface->h / PixelsPerUnit};
  SDL_FreeSurface(surface);
}

void Label::draw(Canvas& canvas) {
  if (stale_) paint(canvas);
  // In a box, the alignment splits the spare room: 60 of text in a width of 100 leaves 40, so an
  // alignX of 0.5 starts it at 20. `top` is measured downward, but y grows upward, hence the
  // subtraction in the call below.
  const float left = (size.width - painted_.width) * (style_.box.width > 0 ? style_.alignX : 0.5f);
  const float top = (size.height - painted_.height) * (style_.box.width > 0 ? style_.alignY : 0.5f);
  canvas.image(texture_, {left, size.height - painted_.height - top, painted_.width, painted_.height});
}
