/*
 * Answers the game's calls to a host activity from the routing table and an environment variable,
 * or by writing to the log. The functions keep no state, so each call looks afresh. They are
 * reached only through the bridge, once registered.
 */
#include "host/HostActivity.h"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <cstdlib>

#include "host/EasyJNI.h"
#include "host/Log.h"

namespace {

/// Connecting a datagram socket only looks the route up; nothing is sent.
template <class Address>
bool hasRoute(int family, const Address& address) {
  const int probe = socket(family, SOCK_DGRAM, 0);
  // A system without this address family counts as having no route.
  if (probe < 0) return false;
  const bool found = connect(probe, reinterpret_cast<const sockaddr*>(&address), sizeof address) == 0;
  close(probe);
  return found;
}

bool isConnected() {
  // Any public address will do.
  sockaddr_in ipv4{};
  ipv4.sin_family = AF_INET;
  ipv4.sin_port = htons(80);
  inet_pton(AF_INET, "1.1.1.1", &ipv4.sin_addr);
  sockaddr_in6 ipv6{};
  ipv6.sin6_family = AF_INET6;
  ipv6.sin6_port = htons(80);
  inet_pton(AF_INET6, "2606:4700:4700::1111", &ipv6.sin6_addr);
  // IPv6 is tried only if IPv4 has no route; either one is enough.
  return hasRoute(AF_INET, ipv4) || hasRoute(AF_INET6, ipv6);
}

std::string isMessage() {
  const char* news = std::getenv("TWENTY_TABLES_UPDATE");
  return news ? news : "";
}

// A variable that is set but empty counts as no update, just like an unset one.
bool isAvailble() { return !isMessage().empty(); }

void CallReview() { logLine("Do you like Twenty Tables? Tell your friends about it."); }

}  // namespace

void registerHostActivity(const std::string& className, EasyJNI& bridge) {
  // The wrapper names the return type, because a function that returns bool fits VoidMethod too
  // and the variant couldn't choose.
  bridge.registerMethod(className, "isConnected", EasyJNI::BooleanMethod(isConnected));
  bridge.registerMethod(className, "isAvailble", EasyJNI::BooleanMethod(isAvailble));
  bridge.registerMethod(className, "isMessage", EasyJNI::StringMethod(isMessage));
  bridge.registerMethod(className, "CallReview", EasyJNI::VoidMethod(CallReview));
}
