#include "app/Shape.h"

#include "app/GameState.h"
#include "engine/Stage.h"

float horizontalScaleIn(const Node& node) {
  const Transform place = node.toStage();
  return place.d / place.a * (Stage::Width / Stage::Height) / game().ratio;
}
