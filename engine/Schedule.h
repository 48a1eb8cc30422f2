#pragma once

#include <cstring>

class Node;

/// Rounding makes sums of frame times slightly too short, so anything due within this many seconds is due now.
constexpr float FrameRounding = 5e-4f;

/// A method of a node without arguments, stored so that it can be compared with others. It identifies a schedule: a
/// node has at most one for each method.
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

/// A delayed call of a method, once or repeatedly.
struct Schedule {
  Method method;
  float wait = 0;      // seconds until the next call
  float interval = 0;  // seconds between calls; 0 is every frame
  bool repeats = false;
  bool pending = true;
  int armedIn = 0;  // the frame in which it was scheduled; `wait` starts to run in the next one
};
