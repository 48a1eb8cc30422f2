#pragma once

#include "app/Screen.h"

/// An empty screen that reads all levels of world 7, so that a broken entry is found at once.
class TestClass : public Screen {
 public:
  TestClass();
};
