#pragma once

#include <string>

class EasyJNI;

/// Registers the methods of a phone's host activity, implemented for a desktop:
/// - "isConnected": whether this machine has a route to the internet;
/// - "isAvailble" and "isMessage": whether there is an update, and what is new in it. There is one only if the
///   environment variable TWENTY_TABLES_UPDATE contains the news;
/// - "CallReview": asks for a review. There is no app store to send it to, so this only writes to the terminal.
void registerHostActivity(const std::string& className, EasyJNI& bridge);
