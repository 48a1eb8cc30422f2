#pragma once

#include <cstring>

class Node;

/// Sums of frame times come out a little short, so what is due within so many seconds is due now.
constexpr float FrameRounding = 5e-4f;

/// A method of a node's class without arguments, kept in such a way that two of them can be compared.
/// Schedules are known by it: a node has at most one schedule for each of its methods.
class Method {
 public:
  template <class T>
  Method(void (T::*method)()) {
    static_assert(sizeof method <= sizeof bytes_);
    std::memcpy(bytes_, &method, sizeof method);
    call_ = [](Node& node, const Method& self) {
      void (T::*own)();
      std::memcpy(&own, self.bytes_, sizeof own);
      (static_cast<T&>(node).*own)();
    };
  }

  void operator()(Node& node) const { call_(node, *this); }

  friend bool operator==(const Method& one, const Method& other) {
    return one.call_ == other.call_ && std::memcmp(one.bytes_, other.bytes_, sizeof one.bytes_) == 0;
  }

 private:
  unsigned char bytes_[2 * sizeof(void*)] = {};
  void (*call_)(Node&, const Method&);
};

/// One pending call of a method, once or again and again.
struct Schedule {
  Method method;
  float wait = 0;      // seconds until the next call
  float interval = 0;  // seconds between calls; 0 is every frame
  bool repeats = false;
  bool pending = true;
  int armedIn = 0;  // the frame in which it was asked for; the waiting starts with the next one
};
