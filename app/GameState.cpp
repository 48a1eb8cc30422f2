#include "app/GameState.h"

namespace {

GameState* current = nullptr;

}  // namespace

GameState::GameState() { current = this; }
GameState::~GameState() { current = nullptr; }

GameState& game() { return *current; }
