#pragma once

#include <filesystem>
#include <map>
#include <string>

typedef struct _TTF_Font TTF_Font;

/// Opens font files once for each size and keeps them.
class Fonts {
 public:
  explicit Fonts(std::filesystem::path folder);
  ~Fonts();
  Fonts(const Fonts&) = delete;
  Fonts& operator=(const Fonts&) = delete;

  /// Stops the game with a sentence that names the file if it is missing.
  TTF_Font* get(const std::string& name, int pixels);

 private:
  std::filesystem::path folder_;
  std::map<std::pair<std::string, int>, TTF_Font*> open_;
};
