#pragma once

#include <cairo.h>

#include <filesystem>

/// Writes a picture that loads quickly, and how many pixels it has for each design unit. The file appears whole or not
/// at all.
void writePng(cairo_surface_t* surface, double pixelsPerUnit, const std::filesystem::path& file);
