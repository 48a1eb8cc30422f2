#include "app/GameState.h"

#include "engine/Stage.h"

namespace {

GameState* current = nullptr;

}  // namespace

GameState::GameState() {
  current = this;
  fit(ratio);
}

GameState::~GameState() { current = nullptr; }

void GameState::fit(float shape) {
  ratio = shape;
  stage().narrowing = wide() ? 0.65f : 0.8f;
}

GameState& game() { return *current; }
