#pragma once

#include <cairo.h>

#include <string_view>

/// Draws one of the six customers (1 to 6) into a box of 200 x 260 units. The frame is the end of the picture's name,
/// such as "Happy_2" or "Activity_4".
void drawCustomer(cairo_t* ink, int who, std::string_view frame);

/// Draws the game's own cook into such a box: "point", "wave", "cheer" or "sad".
void drawCook(cairo_t* ink, std::string_view pose);
