#pragma once

#include "engine/Node.h"

/// Tells the player, whatever is on the stage, that progress can't be stored just now. It watches over the store as
/// long as the game runs, has it try again, and goes once that works.
class StoreNotice : public Node {
 public:
  StoreNotice();

 protected:
  void draw(Canvas& canvas) override;

 private:
  void look();
};
