/*
 * Saves a Cairo image surface as a PNG file. The picture is first encoded into a byte vector, row
 * by row through a buffer that converts the pixel layout, and then written to disk in one go under
 * a temporary name.
 */
#include "PngFile.h"

#include <png.h>

#include <fstream>
#include <vector>

#include "engine/Fail.h"

namespace {

/// Converts a row of pixels from Cairo's BGRA, premultiplied with alpha, to the plain RGB or RGBA of a PNG.
void copyRow(const unsigned char* from, int width, bool opaque, unsigned char* to) {
  for (int x = 0; x < width; ++x, from += 4) {
    if (opaque) {
      *to++ = from[2], *to++ = from[1], *to++ = from[0];
      continue;
    }
    // Undoes the premultiplication, rounded to nearest: a channel of 64 with alpha 128 becomes (64
    // * 255 + 64) / 128 = 128. Alpha 0 would divide by zero, so such pixels become black.
    const int alpha = from[3];
    for (const int channel : {2, 1, 0}) {
      *to++ = static_cast<unsigned char>(alpha ? (from[channel] * 255 + alpha / 2) / alpha : 0);
    }
    *to++ = static_cast<unsigned char>(alpha);
  }
}

// Called by libpng for each piece of output; the vector is the pointer given to png_set_write_fn.
void append(png_structp png, png_bytep bytes, png_size_t count) {
  auto& all = *static_cast<std::vector<char>*>(png_get_io_ptr(png));
  all.insert(all.end(), bytes, bytes + count);
}

/// Encodes the picture in memory, as libpng would abort the program if it failed to write to a file.
std::vector<char> encode(cairo_surface_t* surface, double pixelsPerUnit) {
  // Cairo may still hold back drawing, so the surface is flushed before its pixels are read.
  cairo_surface_flush(surface);
  const int width = cairo_image_surface_get_width(surface), height = cairo_image_surface_get_height(surface);
  const int stride = cairo_image_surface_get_stride(surface);
  const bool opaque = cairo_image_surface_get_format(surface) == CAIRO_FORMAT_RGB24;
  const unsigned char* data = cairo_image_surface_get_data(surface);

  std::vector<char> bytes;
  png_structp png = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
  png_infop info = png_create_info_struct(png);
  png_set_write_fn(png, &bytes, append, nullptr);
  png_set_compression_level(png, 2);
  png_set_filter(png, PNG_FILTER_TYPE_BASE, PNG_FILTER_UP);
  png_set_IHDR(png, info, static_cast<png_uint_32>(width), static_cast<png_uint_32>(height), 8,
               opaque ? PNG_COLOR_TYPE_RGB : PNG_COLOR_TYPE_RGB_ALPHA, PNG_INTERLACE_NONE, PNG_COMPRESSION_TYPE_DEFAULT,
               PNG_FILTER_TYPE_DEFAULT);
  // PNG files store pixels per meter, so a design unit counts as a millimeter.
  const auto perMeter = static_cast<png_uint_32>(pixelsPerUnit * 1000);
  png_set_pHYs(png, info, perMeter, perMeter, PNG_RESOLUTION_METER);
  png_write_info(png, info);
  // Four bytes per pixel are enough for both layouts; opaque rows use three.
  std::vector<unsigned char> row(static_cast<std::size_t>(width) * 4);
  for (int y = 0; y < height; ++y) {
    copyRow(data + static_cast<std::ptrdiff_t>(y) * stride, width, opaque, row.data());
    png_write_row(png, row.data());
  }
  png_write_end(png, nullptr);
  png_destroy_write_struct(&png, &info);
  return bytes;
}

}  // namespace

void writePng(cairo_surface_t* surface, double pixelsPerUnit, const std::filesystem::path& file) {
  const std::vector<char> bytes = encode(surface, pixelsPerUnit);
  const std::filesystem::path unfinished = file.string() + ".part";
  std::ofstream stream(unfinished, std::ios::binary);
  stream.write(bytes.data(), static_cast<std::streamsize>(bytes.size()));
  // Closing writes out what is still buffered, so the check after it also catches a late error
  // such as a full disk. The rename comes last: until then, an existing file keeps its old
  // content.
  stream.close();
  if (!stream) fail("The file \"" + unfinished.string() + "\" can't be written.");
  std::filesystem::rename(unfinished, file);
}
