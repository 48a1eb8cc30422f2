#pragma once

#include "Figure.h"

/// What the customers 1 to 6 look like.
const Look& lookOfCustomer(int who);

/// What the game's own cook looks like.
const Look& lookOfCook();
