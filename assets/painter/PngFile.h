#pragma once

#include <cairo.h>

#include <filesystem>

/// Writes a PNG file that loads quickly and also stores the picture's pixels per design unit. The file appears complete
/// or not at all.
void writePng(cairo_surface_t* surface, double pixelsPerUnit, const std::filesystem::path& file);
