/*
 * Sends a bare HTTP request over a socket on a thread of its own, trying the resolved addresses in
 * turn. Every failure just ends the attempt, and the caller learns nothing of it.
 */
#include "host/WebRequest.h"

#include <netdb.h>
#include <sys/socket.h>
#include <sys/time.h>
#include <unistd.h>

#include <algorithm>
#include <thread>

namespace {

// Limits each blocking send or receive, not the whole request; the name lookup isn't covered.
constexpr timeval Timeout{.tv_sec = 10, .tv_usec = 0};

int connectTo(const std::string& host, const std::string& port) {
  addrinfo hints{};
  hints.ai_socktype = SOCK_STREAM;
  addrinfo* found = nullptr;
  if (getaddrinfo(host.c_str(), port.c_str(), &hints, &found) != 0) return -1;
  int server = -1;
  for (const addrinfo* each = found; each && server < 0; each = each->ai_next) {
    server = socket(each->ai_family, each->ai_socktype, each->ai_protocol);
    setsockopt(server, SOL_SOCKET, SO_SNDTIMEO, &Timeout, sizeof Timeout);
    setsockopt(server, SOL_SOCKET, SO_RCVTIMEO, &Timeout, sizeof Timeout);
    if (server >= 0 && connect(server, each->ai_addr, each->ai_addrlen) != 0) {
      close(server);
      server = -1;
    }
  }
  freeaddrinfo(found);
  return server;
}

/// Requests http://HOST[:PORT][/PAGE] and waits only for the first byte of the response, which may never end.
void request(std::string_view address) {
  constexpr std::string_view Scheme = "http://";
  if (!address.starts_with(Scheme)) return;
  address.remove_prefix(Scheme.size());
  const std::string_view hostAndPort = address.substr(0, address.find('/'));
  const std::string page(address.substr(hostAndPort.size()));
  const std::string host(hostAndPort.substr(0, hostAndPort.find(':')));
  // Without a colon, min() keeps the offset inside the text: 4 instead of 5 for "host". substr()
  // would throw beyond the end.
  const std::string port(hostAndPort.substr(std::min(hostAndPort.size(), host.size() + 1)));
  const int server = connectTo(host, port.empty() ? "80" : port);
  if (server < 0) return;
  const std::string message =
      "GET " + (page.empty() ? "/" : page) + " HTTP/1.0\r\nHost: " + std::string(hostAndPort) + "\r\n\r\n";
  // Without MSG_NOSIGNAL, a connection closed by the server could raise SIGPIPE and end the game.
  send(server, message.data(), message.size(), MSG_NOSIGNAL);
  char response = 0;
  recv(server, &response, 1, 0);
  close(server);
}

}  // namespace

/// The thread is detached, so that a dead connection can't keep the game from quitting.
void requestPage(const std::string& address) {
  std::thread([address] { request(address); }).detach();
}
