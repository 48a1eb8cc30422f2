#pragma once

#include <filesystem>
#include <map>
#include <string>

/// Opens each font once per size and keeps it open.
class Fonts {
 public:
  explicit Fonts(std::filesystem::path folder);
  ~Fonts();
  Fonts(const Fonts&) = delete;
  Fonts& operator=(const Fonts&) = delete;

  /// Returns a TTF_Font, which can't be declared here because its declaration differs between versions of SDL_ttf.
  /// Throws a Failure that names the file if it can't be read.
  void* get(const std::string& name, int pixels);

 private:
  std::filesystem::path folder_;
  std::map<std::pair<std::string, int>, void*> open_;
};
