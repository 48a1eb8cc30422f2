/*
 * Gives a node the stage's size and puts its middle on Stage::Middle.
 */
#include "engine/Layer.h"

#include "engine/Stage.h"

Layer::Layer() : Node({Stage::Width, Stage::Height}) { position = Stage::Middle; }
