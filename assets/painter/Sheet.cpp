/*
 * Picks the recipes that match a pattern, gives each a box on a sheet of fixed width, and writes
 * the painted sheet as a PNG. All boxes are laid out before anything is painted, because the
 * sheet's height follows from the lowest box. Each cell only points to its recipe, so the caller's
 * vector must stay unchanged until the sheet is done.
 */
#include "Sheet.h"

#include <algorithm>

#include "Elements.h"
#include "Ink.h"
#include "PngFile.h"
#include "Roles.h"
#include "engine/Fail.h"

namespace {

constexpr double Width = 1600, Gap = 12, NameHeight = 16, MaxHeight = 400;

struct Cell {
  const PictureRecipe* recipe;
  Box box;
};

/// Arranges the pictures in rows, each as high as its tallest picture. Very large pictures are scaled down.
std::vector<Cell> arrange(const std::vector<PictureRecipe>& recipes, const std::string& pattern) {
  std::vector<Cell> cells;
  double x = Gap, y = Gap, rowHeight = 0;
  for (const PictureRecipe& recipe : recipes) {
    if (recipe.file.find(pattern) == std::string::npos && !recipe.origin.starts_with(pattern)) continue;
    // The smallest factor wins, and 1.0 keeps small pictures from being enlarged: 1400 by 1000
    // gives min(1, 0.4, 0.5) = 0.4, so 560 by 400.
    const double scale = std::min({1.0, MaxHeight / recipe.size.height, 700 / recipe.size.width});
    const double width = recipe.size.width * scale, height = recipe.size.height * scale;
    // y must grow by the old rowHeight before that is reset for the new row.
    if (x + width + Gap > Width) x = Gap, y += rowHeight + NameHeight + Gap, rowHeight = 0;
    cells.push_back({&recipe, {x, y, width, height}});
    // Narrow pictures still take 60 units, the same minimum that drawCell gives the name below.
    x += std::max(width, 60.0) + Gap;
    rowHeight = std::max(rowHeight, height);
  }
  return cells;
}

void drawCell(cairo_t* ink, const Cell& cell) {
  cairo_surface_t* picture = paintPicture(*cell.recipe);
  cairo_rectangle(ink, cell.box.x, cell.box.y, cell.box.width, cell.box.height);
  strokePath(ink, {1, 1, 1, 0.35}, 0.5);
  clearPath(ink);
  cairo_save(ink);
  cairo_translate(ink, cell.box.x, cell.box.y);
  // Measured on the painted surface, so the picture fills its box at whatever resolution it was
  // painted.
  const double scale = cell.box.width / cairo_image_surface_get_width(picture);
  cairo_scale(ink, scale, scale);
  cairo_set_source_surface(ink, picture, 0, 0);
  cairo_paint(ink);
  cairo_restore(ink);
  cairo_surface_destroy(picture);
  const std::string name = cell.recipe->file.substr(0, cell.recipe->file.rfind('.'));
  Element label{.name = "text", .words = {"white", "plain"}, .texts = {name}, .numbers = {11}};
  drawText({ink, label, {cell.box.x, cell.box.bottom(), std::max(cell.box.width, 60.0), NameHeight}});
}

}  // namespace

void paintSheet(const std::vector<PictureRecipe>& recipes, const std::string& pattern,
                const std::filesystem::path& file) {
  const std::vector<Cell> cells = arrange(recipes, pattern);
  if (cells.empty()) fail("No picture or recipe file matches \"" + pattern + "\".");
  double bottom = 0;
  for (const Cell& cell : cells) bottom = std::max(bottom, cell.box.bottom());
  cairo_surface_t* sheet = cairo_image_surface_create(CAIRO_FORMAT_RGB24, static_cast<int>(Width),
                                                      static_cast<int>(bottom + NameHeight + Gap));
  cairo_t* ink = cairo_create(sheet);
  setColor(ink, colorNamed("#8a9a90"));
  cairo_paint(ink);
  for (const Cell& cell : cells) drawCell(ink, cell);
  cairo_destroy(ink);
  writePng(sheet, 1, file);
  cairo_surface_destroy(sheet);
}
