/*
 * Keeps the host's functions in a list and calls them for the game by class name, method name and
 * return type. A failed lookup is logged and gives false, an empty string or no call.
 */
#include "host/EasyJNI.h"

#include "host/Log.h"

void EasyJNI::registerMethod(const std::string& className, const std::string& methodName, AnyMethod method) {
  methods_.push_back({className, methodName, std::move(method)});
}

// `signature` is only for the log. The result points into `methods_`, so it is valid only until
// the next registration, which may move the elements.
template <class Method>
const Method* EasyJNI::find(const std::string& className, const std::string& methodName, const char* signature) const {
  for (const RegisteredMethod& registered : methods_) {
    const Method* method = std::get_if<Method>(&registered.method);
    // The first match wins, so registering the same names and type again has no effect on calls.
    if (method && registered.className == className && registered.methodName == methodName) return method;
  }
  logError("EasyJNI", "Failed to find static java method. Class name: " + className + ", method name: " + methodName +
                          ", signature: " + signature + " ");
  return nullptr;
}

bool EasyJNI::callStaticBooleanMethod(const std::string& className, const std::string& methodName) {
  const auto* method = find<BooleanMethod>(className, methodName, "()Z");
  return method && (*method)();
}

std::string EasyJNI::callStaticStringMethod(const std::string& className, const std::string& methodName) {
  const auto* method = find<StringMethod>(className, methodName, "()Ljava/lang/String;");
  return method ? (*method)() : "";
}

void EasyJNI::callStaticVoidMethod(const std::string& className, const std::string& methodName) {
  if (const auto* method = find<VoidMethod>(className, methodName, "()V")) (*method)();
}
