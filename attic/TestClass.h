#pragma once

#include "app/Screen.h"

/// Reads all levels of the seventh world, so that a broken entry shows at once. The screen stays empty.
class TestClass : public Screen {
 public:
  TestClass();
};
