#pragma once

#include <filesystem>
#include <map>
#include <string>

/// Opens font files once for each size and keeps them.
class Fonts {
 public:
  explicit Fonts(std::filesystem::path folder);
  ~Fonts();
  Fonts(const Fonts&) = delete;
  Fonts& operator=(const Fonts&) = delete;

  /// A TTF_Font, which can't be declared here because that differs between the versions of its library. Stops the
  /// game with a sentence that names the file if it is missing.
  void* get(const std::string& name, int pixels);

 private:
  std::filesystem::path folder_;
  std::map<std::pair<std::string, int>, void*> open_;
};
