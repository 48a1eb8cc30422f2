#pragma once

#include <string>

class EasyJNI;

/// Offers the game what a phone's host activity would tell it, answered for a desktop:
/// - "isConnected": whether this machine has a route to the world outside;
/// - "isAvailble" and "isMessage": whether there is an update, and what is new in it. There is one only if the
///   environment variable TWENTY_TABLES_UPDATE says what is new;
/// - "CallReview": asks for a review. No store would take one here, so the wish only reaches the terminal.
void offerHostActivity(const std::string& className, EasyJNI& bridge);
