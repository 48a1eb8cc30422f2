#pragma once

#include <filesystem>
#include <memory>
#include <pugixml.hpp>
#include <string>
#include <string_view>

/// A property list file: nested maps of strings, numbers and booleans. Looking up a key is linear, so iterate over the
/// entries to read all of a large map.
class PropertyList {
 public:
  /// A view of a map, valid as long as the PropertyList exists.
  class Map {
   public:
    struct Entry;
    class Iterator;

    explicit Map(pugi::xml_node dict) : dict_(dict) {}

    Map map(std::string_view key) const { return Map(find(key)); }
    std::string text(std::string_view key, const std::string& fallback) const;
    double real(std::string_view key, double fallback) const;
    bool flag(std::string_view key, bool fallback) const;

    Iterator begin() const;
    Iterator end() const;

   private:
    pugi::xml_node find(std::string_view key) const;

    pugi::xml_node dict_;
  };

  /// Throws a Failure that names the file if it is missing or malformed.
  explicit PropertyList(const std::filesystem::path& file);
  /// Parses the XML text of a single map.
  explicit PropertyList(std::string_view map);

  Map root() const { return Map(root_); }

 private:
  std::unique_ptr<pugi::xml_document> document_;
  pugi::xml_node root_;
};

/// One key of a map with its value.
struct PropertyList::Map::Entry {
  std::string_view key;
  pugi::xml_node value;

  bool isFlag() const { return std::string_view(value.name()) == "true" || std::string_view(value.name()) == "false"; }
  bool isNumber() const { return std::string_view(value.name()) == "integer"; }
  Map map() const { return Map(value); }
  bool flag() const { return std::string_view(value.name()) == "true"; }
  int number() const { return value.text().as_int(); }
};

class PropertyList::Map::Iterator {
 public:
  explicit Iterator(pugi::xml_node key) : key_(key) {}
  Entry operator*() const { return {key_.child_value(), key_.next_sibling()}; }
  Iterator& operator++() {
    key_ = key_.next_sibling().next_sibling();
    return *this;
  }
  bool operator!=(const Iterator& other) const { return key_ != other.key_; }

 private:
  pugi::xml_node key_;
};

inline PropertyList::Map::Iterator PropertyList::Map::begin() const { return Iterator(dict_.first_child()); }
inline PropertyList::Map::Iterator PropertyList::Map::end() const { return Iterator({}); }
