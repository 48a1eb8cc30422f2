/*
 * Lets game() reach the one GameState, so it may be called only between that object's construction
 * and destruction.
 */
#include "app/GameState.h"

#include "engine/Stage.h"

namespace {

GameState* current = nullptr;

}  // namespace

GameState::GameState() {
  current = this;
  setAspectRatio(ratio);
}

GameState::~GameState() { current = nullptr; }

void GameState::setAspectRatio(float widthOverHeight) {
  ratio = widthOverHeight;
  stage().narrowing = wide() ? 0.65f : 0.8f;
}

GameState& game() { return *current; }
