/*
 * Sets words and emojis with Pango and paints them with cairo. Words become a path, so one outline
 * can be stroked as a rim, repeated as a thick edge and filled. An emoji is a bitmap instead: it
 * is rendered once per thread, kept with the bounds of its visible pixels, and scaled into each
 * box from there. Both start from layoutOf, whose result the caller has to release with
 * g_object_unref.
 */
#include <pango/pangocairo.h>

#include <algorithm>
#include <string>
#include <unordered_map>

#include "Elements.h"
#include "Ink.h"

namespace {

PangoLayout* layoutOf(cairo_t* ink, const std::string& text, const char* font, double height) {
  PangoLayout* layout = pango_cairo_create_layout(ink);
  PangoFontDescription* description = pango_font_description_from_string(font);
  pango_font_description_set_absolute_size(description, height * PANGO_SCALE);
  pango_layout_set_font_description(layout, description);
  pango_font_description_free(description);
  pango_layout_set_alignment(layout, PANGO_ALIGN_CENTER);
  pango_layout_set_text(layout, text.c_str(), -1);
  return layout;
}

/// An emoji as a bitmap, and the box of its visible pixels. The font's bitmaps are 136 pixels wide, so each emoji is
/// rendered once at that size and scaled from there.
struct EmojiPicture {
  cairo_surface_t* surface = nullptr;
  Box visible;
};

EmojiPicture renderEmoji(const std::string& name) {
  constexpr int Side = 150;
  cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, Side, Side);
  cairo_t* ink = cairo_create(surface);
  PangoLayout* layout = layoutOf(ink, name, "Noto Color Emoji", 109);
  cairo_move_to(ink, 4, 4);
  pango_cairo_show_layout(ink, layout);
  g_object_unref(layout);
  cairo_destroy(ink);
  cairo_surface_flush(surface);
  // Walking on by 4 bytes without looking at the stride works because a row of 150 ARGB32 pixels
  // takes 600 bytes with no padding.
  const unsigned char* pixel = cairo_image_surface_get_data(surface);
  int left = Side, top = Side, right = 0, bottom = 0;
  for (int y = 0; y < Side; ++y) {
    for (int x = 0; x < Side; ++x, pixel += 4) {
      // Byte 3 is alpha on little-endian machines; what is almost clear doesn't count as visible.
      if (pixel[3] < 8) continue;
      left = std::min(left, x), right = std::max(right, x + 1);
      top = std::min(top, y), bottom = std::max(bottom, y + 1);
    }
  }
  // If nothing is visible, left is still Side and right 0. Returning the whole surface then keeps
  // drawEmoji from dividing by a negative size.
  if (right <= left) return {surface, {0, 0, Side, Side}};
  return {surface, {double(left), double(top), double(right - left), double(bottom - top)}};
}

EmojiPicture emojiNamed(const std::string& name) {
  thread_local std::unordered_map<std::string, EmojiPicture> cache;
  const auto found = cache.find(name);
  return found != cache.end() ? found->second : cache.emplace(name, renderEmoji(name)).first->second;
}

std::string withLineBreaks(std::string text) {
  for (std::size_t at; (at = text.find("\\n")) != std::string::npos;) text.replace(at, 2, "\n");
  return text;
}

/// Draws the lower side of thick letters by repeating their rim, shifted down by up to `depth`.
void drawEdge(const Brush& brush, double rim, double depth) {
  cairo_path_t* letters = cairo_copy_path(brush.ink);
  const Color color = darker(brush.color(1, "darkbrown"), 0.3);
  // The copied path is in user coordinates, so the translation shifts it as it is appended, and
  // cairo_restore doesn't take the path away. A depth of 2.1 gives the shifts 2.1, 1.1 and 0.1.
  for (double down = depth; down > 0; down -= 1) {
    cairo_new_path(brush.ink);
    cairo_save(brush.ink);
    cairo_translate(brush.ink, 0, down);
    cairo_append_path(brush.ink, letters);
    cairo_restore(brush.ink);
    strokePath(brush.ink, color, rim);
  }
  // drawText goes on to stroke and fill the letters, so the unshifted path is put back.
  cairo_new_path(brush.ink);
  cairo_append_path(brush.ink, letters);
  cairo_path_destroy(letters);
}

}  // namespace

void drawEmoji(const Brush& brush) {
  // An emoji that stands by itself is the element's name.
  const EmojiPicture emoji = emojiNamed(brush.element.name == "emoji" ? brush.text() : brush.element.name);
  const double scale = std::min(brush.box.width / emoji.visible.width, brush.box.height / emoji.visible.height);
  cairo_save(brush.ink);
  cairo_translate(brush.ink, brush.box.middleX() - emoji.visible.width * scale / 2,
                  brush.box.middleY() - emoji.visible.height * scale / 2);
  cairo_scale(brush.ink, scale, scale);
  cairo_set_source_surface(brush.ink, emoji.surface, -emoji.visible.x, -emoji.visible.y);
  cairo_pattern_set_filter(cairo_get_source(brush.ink), CAIRO_FILTER_BEST);
  cairo_paint(brush.ink);
  cairo_restore(brush.ink);
}

void drawText(const Brush& brush) {
  const std::string text = withLineBreaks(brush.text());
  const Color color = brush.color(0, "white");
  const double height = brush.number(0, 30);
  PangoLayout* layout = layoutOf(brush.ink, text, "Dosis ExtraBold", height);
  PangoRectangle shape;
  pango_layout_get_pixel_extents(layout, nullptr, &shape);
  // Shrink a text that doesn't fit into its box.
  const double scale = std::min({1.0, brush.box.width / shape.width, brush.box.height * 1.3 / shape.height});
  cairo_save(brush.ink);
  cairo_translate(brush.ink, brush.box.middleX(), brush.box.middleY());
  cairo_scale(brush.ink, scale, scale);
  cairo_move_to(brush.ink, -shape.width / 2.0, -shape.height / 2.0);
  pango_cairo_layout_path(brush.ink, layout);
  const double rim = brush.value("rim", brush.is("plain") ? 0 : height * 0.16);
  if (brush.is("thick")) drawEdge(brush, rim, height * 0.07);
  // The fill comes later and covers the inner half of the stroke: a height of 30 gives a default
  // rim of 4.8, of which 2.4 shows around the letters.
  if (rim > 0) strokePath(brush.ink, brush.color(1, "darkbrown"), rim);
  rim > 0 ? fillLit(brush.ink, color, 0.3) : fillPlain(brush.ink, color);
  clearPath(brush.ink);
  cairo_restore(brush.ink);
  g_object_unref(layout);
}
