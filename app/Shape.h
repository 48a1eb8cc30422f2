#pragma once

class Node;

/// Returns the horizontal scale at which a child of `node` keeps its proportions although the window stretches the
/// stage. Some nodes already compensate for that, which is taken into account.
float horizontalScaleIn(const Node& node);
