#pragma once

#include <cairo.h>

#include <filesystem>

/// Writes a picture that loads quickly. The file appears whole or not at all.
void writePng(cairo_surface_t* surface, const std::filesystem::path& file);
