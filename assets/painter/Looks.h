#pragma once

#include "Figure.h"

/// Returns the look of a customer, from 1 to 6.
const Look& lookOfCustomer(int who);

const Look& lookOfCook();
