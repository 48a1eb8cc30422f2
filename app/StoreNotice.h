#pragma once

#include "engine/Node.h"

/// A warning over all scenes that progress can't be saved at the moment. It exists for as long as the game runs, makes
/// the store retry every second, and is visible only while that fails.
class StoreNotice : public Node {
 public:
  StoreNotice();

 protected:
  void draw(Canvas& canvas) override;

 private:
  void check();
};
