/*
 * Parses property lists with pugixml and looks up values by key. The constructors find the
 * outermost dict; the typed getters of Map all go through find() and use the fallback only if it
 * returns a null node.
 */
#include "engine/PropertyList.h"

#include "engine/Fail.h"

namespace {

// Storing text in its element instead of in a separate node halves the time to load a large file.
constexpr unsigned Parsing = pugi::parse_minimal | pugi::parse_escapes | pugi::parse_embed_pcdata;

}  // namespace

PropertyList::PropertyList(const std::filesystem::path& file) : document_(std::make_unique<pugi::xml_document>()) {
  const pugi::xml_parse_result result = document_->load_file(file.c_str(), Parsing);
  if (result.status == pugi::status_file_not_found) fail("The file \"" + file.string() + "\" is missing.");
  if (!result) fail("The file \"" + file.string() + "\" can't be read: " + result.description() + ".");
  root_ = document_->child("plist").child("dict");
  if (!root_) fail("The file \"" + file.string() + "\" is not a property list.");
}

PropertyList::PropertyList(std::string_view map) : document_(std::make_unique<pugi::xml_document>()) {
  // The buffer is copied, so the text needn't outlive this call.
  document_->load_buffer(map.data(), map.size(), Parsing);
  root_ = document_->child("dict");
}

pugi::xml_node PropertyList::Map::find(std::string_view key) const {
  // Keys and values alternate as siblings, hence two steps at a time. Of duplicate keys, the first
  // wins.
  for (pugi::xml_node node = dict_.first_child(); node; node = node.next_sibling().next_sibling()) {
    if (key == node.child_value()) return node.next_sibling();
  }
  return {};
}

std::string PropertyList::Map::text(std::string_view key, const std::string& fallback) const {
  const pugi::xml_node value = find(key);
  // A key with an empty value gives an empty string, not the fallback.
  return value ? value.child_value() : fallback;
}

double PropertyList::Map::real(std::string_view key, double fallback) const {
  const pugi::xml_node value = find(key);
  return value ? value.text().as_double() : fallback;
}

bool PropertyList::Map::flag(std::string_view key, bool fallback) const {
  const pugi::xml_node value = find(key);
  // A boolean is the name of its element, not text inside it. Any name other than "true" counts as
  // false.
  return value ? std::string_view(value.name()) == "true" : fallback;
}
