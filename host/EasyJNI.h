#pragma once

#include <functional>
#include <string>
#include <variant>
#include <vector>

#include "engine/Platform.h"

/// The bridge through which the game calls static methods of its host activity. The host registers them with
/// registerMethod(). A call to a method that isn't registered, or has another return type, is logged.
class EasyJNI : public StaticCalls {
 public:
  using VoidMethod = std::function<void()>;
  using BooleanMethod = std::function<bool()>;
  using StringMethod = std::function<std::string()>;
  using AnyMethod = std::variant<VoidMethod, BooleanMethod, StringMethod>;

  void registerMethod(const std::string& className, const std::string& methodName, AnyMethod method);

  bool callStaticBooleanMethod(const std::string& className, const std::string& methodName) override;
  std::string callStaticStringMethod(const std::string& className, const std::string& methodName) override;
  void callStaticVoidMethod(const std::string& className, const std::string& methodName) override;

 private:
  struct RegisteredMethod {
    std::string className;
    std::string methodName;
    AnyMethod method;
  };

  template <class Method>
  const Method* find(const std::string& className, const std::string& methodName, const char* signature) const;

  std::vector<RegisteredMethod> methods_;
};
