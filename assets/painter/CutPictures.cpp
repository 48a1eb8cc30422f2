/*
 * Paints each recipe that has a margin and inspects only the outermost rows and columns of its
 * pixels. One pixel that is opaque enough marks that edge as cut off, and pictures with no such
 * edge print nothing.
 */
#include "CutPictures.h"

#include <cstdio>

#include "Roles.h"

namespace {

/// Returns whether any pixel of a row or column is more than half opaque.
bool hasOpaquePixel(const unsigned char* pixel, int count, int stride) {
  for (int i = 0; i < count; ++i, pixel += stride) {
    // Byte 3 is the alpha of a four-byte ARGB32 pixel on a little-endian machine. A value of
    // exactly 128 doesn't count.
    if (pixel[3] > 128) return true;
  }
  return false;
}

std::string cutEdges(cairo_surface_t* picture) {
  const int width = cairo_image_surface_get_width(picture), height = cairo_image_surface_get_height(picture);
  const int stride = cairo_image_surface_get_stride(picture);
  const unsigned char* data = cairo_image_surface_get_data(picture);
  std::string edges;
  // A step of 4 bytes walks along a row, a step of `stride` down a column. A corner pixel belongs
  // to two edges and reports both.
  if (hasOpaquePixel(data, width, 4)) edges += " top";
  if (hasOpaquePixel(data + static_cast<std::ptrdiff_t>(height - 1) * stride, width, 4)) edges += " bottom";
  if (hasOpaquePixel(data, height, stride)) edges += " left";
  if (hasOpaquePixel(data + static_cast<std::ptrdiff_t>(width - 1) * 4, height, stride)) edges += " right";
  return edges;
}

}  // namespace

void listCutPictures(const std::vector<PictureRecipe>& recipes) {
  for (const PictureRecipe& recipe : recipes) {
    if (!hasMargin(recipe)) continue;
    cairo_surface_t* picture = paintPicture(recipe);
    const std::string edges = cutEdges(picture);
    cairo_surface_destroy(picture);
    if (!edges.empty())
      std::printf("%s: %s is cut off at the%s\n", recipe.origin.c_str(), recipe.file.c_str(), edges.c_str());
  }
}
