#include <iostream>

#include "engine/Engine.h"
#include "engine/Fail.h"
#include "host/Window.h"

int main() {
  try {
    Window window("Twenty Tables", 1024, 768);
  } catch (const Failure& failure) {
    std::cerr << failure.what() << '\n';
    return 1;
  }
}
