#pragma once

class Node;

/// How much narrower than high a thing in this node is to be drawn, so that it keeps its shape in the window. For a wide
/// window stretches the stage, and some nodes narrow already what is in them.
float narrowIn(const Node& node);
