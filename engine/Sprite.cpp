/*
 * Draws the whole picture across the node's size, flipped if `mirrored`.
 */
#include "engine/Sprite.h"

#include "engine/Canvas.h"

void Sprite::draw(Canvas& canvas) { canvas.image(*picture_, {0, 0, size.width, size.height}, {0, 0, 1, 1}, mirrored); }
