#include "ChangedPictures.h"

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <fstream>
#include <map>
#include <mutex>
#include <set>
#include <sstream>
#include <thread>

#include "PngFile.h"
#include "Roles.h"
#include "engine/Fail.h"

namespace {

namespace fs = std::filesystem;

/// The pictures in the folder, each with a hash of the recipe that it was painted from.
using Manifest = std::map<std::string, std::string>;

constexpr const char* ManifestName = "pictures.list";

std::string hashOf(const std::string& text) {
  unsigned long long hash = 14695981039346656037ull;
  for (const unsigned char character : text) hash = (hash ^ character) * 1099511628211ull;
  char digits[17];
  std::snprintf(digits, sizeof digits, "%016llx", hash);
  return digits;
}

/// Returns a hash of the painter's sources, as pictures also depend on the painter. The executable itself won't do,
/// since every build folder has its own.
std::string painterHash() {
  std::set<fs::path> sources;
  for (const auto& file : fs::directory_iterator(PAINTER_SOURCES)) sources.insert(file.path());
  std::ostringstream text;
  for (const fs::path& source : sources) text << std::ifstream(source).rdbuf();
  return hashOf(text.str());
}

Manifest readManifest(const fs::path& folder) {
  Manifest manifest;
  std::ifstream stream(folder / ManifestName);
  std::string hash, file;
  while (stream >> hash && std::getline(stream >> std::ws, file)) manifest[file] = hash;
  return manifest;
}

void writeManifest(const fs::path& folder, const Manifest& manifest) {
  const fs::path unfinished = folder / (std::string(ManifestName) + ".part");
  std::ofstream stream(unfinished);
  for (const auto& [file, hash] : manifest) stream << hash << ' ' << file << '\n';
  stream.close();
  if (!stream) fail("The file \"" + unfinished.string() + "\" can't be written.");
  fs::rename(unfinished, folder / ManifestName);
}

/// Fails if the picture is empty. Elements outside its bounds are an easy mistake, and hard to notice in the game.
void checkNotEmpty(cairo_surface_t* picture, const PictureRecipe& recipe) {
  if (recipe.elements[0].name == "nothing" || cairo_image_surface_get_format(picture) != CAIRO_FORMAT_ARGB32) return;
  const unsigned char* first = cairo_image_surface_get_data(picture);
  const unsigned char* last = first + cairo_image_surface_get_stride(picture) * cairo_image_surface_get_height(picture);
  if (std::all_of(first, last, [](unsigned char byte) { return byte == 0; })) {
    fail(recipe.origin + ": \"" + recipe.file + "\" shows nothing.");
  }
}

/// Calls `job(i)` for each i below `count`, on all cores. The first failure stops the rest and is rethrown.
template <typename Job>
void onAllCores(std::size_t count, Job job) {
  std::atomic<std::size_t> next = 0;
  std::exception_ptr failure;
  std::mutex mutex;
  const auto work = [&] {
    try {
      for (std::size_t i; (i = next++) < count;) job(i);
    } catch (...) {
      const std::lock_guard guard(mutex);
      if (!failure) failure = std::current_exception();
      next = count;
    }
  };
  std::vector<std::thread> threads;
  for (unsigned i = 1; i < std::thread::hardware_concurrency(); ++i) threads.emplace_back(work);
  work();
  for (std::thread& thread : threads) thread.join();
  if (failure) std::rethrow_exception(failure);
}

}  // namespace

void paintChanged(const std::vector<PictureRecipe>& recipes, const fs::path& folder) {
  fs::create_directories(folder);
  Manifest before = readManifest(folder);
  const std::string painter = painterHash();
  Manifest after;
  std::vector<const PictureRecipe*> changed;
  for (const PictureRecipe& recipe : recipes) {
    const std::string hash = hashOf(painter + serialize(recipe));
    after[recipe.file] = hash;
    std::string& known = before[recipe.file];
    if (known == hash && fs::exists(folder / recipe.file)) continue;
    changed.push_back(&recipe);
    known = "unfinished";
  }
  // If this run is interrupted and the recipes are then reverted, its pictures must not pass as up to date.
  writeManifest(folder, before);
  // Largest first, so that no core is still busy with one of them when the others are done.
  std::sort(changed.begin(), changed.end(), [](const PictureRecipe* one, const PictureRecipe* other) {
    return one->size.width * one->size.height > other->size.width * other->size.height;
  });
  onAllCores(changed.size(), [&](std::size_t i) {
    cairo_surface_t* picture = paintPicture(*changed[i]);
    checkNotEmpty(picture, *changed[i]);
    writePng(picture, pixelsPerUnitOf(*changed[i]), folder / changed[i]->file);
    cairo_surface_destroy(picture);
  });
  for (const auto& [file, hash] : before) {
    if (!after.contains(file)) fs::remove(folder / file);
  }
  writeManifest(folder, after);
  if (!changed.empty()) std::printf("Painted %zu of %zu pictures.\n", changed.size(), recipes.size());
}
