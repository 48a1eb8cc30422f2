/*
 * Divides the stage's aspect ratio by the window's, after evening out the scales that the node
 * already has.
 */
#include "app/Shape.h"

#include "app/GameState.h"
#include "engine/Stage.h"

float horizontalScaleIn(const Node& node) {
  const Transform transform = node.toStage();
  return transform.d / transform.a * (Stage::Width / Stage::Height) / game().ratio;
}
