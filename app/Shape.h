#pragma once

class Node;

/// How much narrower a thing in this node is to be drawn, so that it keeps its shape in the window: a wide window
/// stretches the stage, and some nodes narrow already what is in them.
float narrowIn(const Node& node);
