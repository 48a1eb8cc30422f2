/*
 * Turns the text files of a folder into pictures to paint. entriesOf cuts a file into heads and
 * bodies, define and addPictures read the heads, and the body of a recipe goes through textFor to
 * parseElements. Definitions from all files are collected before the first picture is expanded, so
 * a recipe can use one that stands further down or in another file. The two serialize functions
 * turn a parsed recipe back into text.
 */
#include <fstream>
#include <set>
#include <sstream>

#include "ElementParser.h"
#include "Recipe.h"
#include "Roles.h"
#include "Series.h"
#include "engine/Fail.h"

namespace {

/// A recipe or definition, "head: body": an unindented line and the indented lines that follow it.
struct Entry {
  std::string head, body, origin;
};

// Blank lines count as comments too. The # needs a space or the end of the line behind it, so a
// line that starts with a color such as #ffe0a0 is still read as content.
bool isComment(const std::string& line) {
  const std::size_t first = line.find_first_not_of(" \t");
  return first == std::string::npos || line.compare(first, 2, "# ") == 0 || line.substr(first) == "#";
}

std::vector<Entry> entriesOf(const std::filesystem::path& file) {
  std::vector<Entry> entries;
  std::ifstream stream(file);
  std::string line;
  for (int number = 1; std::getline(stream, line); ++number) {
    if (isComment(line)) {
      if (!entries.empty()) entries.back().body += '\n';  // keeps the line numbers right
      continue;
    }
    const std::string origin = file.filename().string() + ":" + std::to_string(number);
    // isComment has taken the blank lines, so there is a first character to test.
    if (line[0] == ' ' || line[0] == '\t') {
      if (entries.empty()) fail(origin + ": the first recipe is indented.");
      entries.back().body += "\n" + line;
      continue;
    }
    const std::size_t colon = line.find(':');
    if (colon == std::string::npos)
      fail(origin + ": a recipe reads \"Name 100x80 role: elements\", but the : is missing.");
    entries.push_back({line.substr(0, colon), line.substr(colon + 1), origin});
  }
  return entries;
}

/// Splits the head of a recipe into words. A name in quotation marks may contain spaces.
std::vector<std::string> wordsOf(const std::string& head) {
  std::vector<std::string> words;
  std::istringstream stream(head);
  std::string word;
  // In the head "Egg cup" 60x40 dish the name has 7 characters, so reading goes on at 7 + 2 = 9,
  // just behind the closing mark. Without a closing mark the seek fails, no more words are read,
  // and the callers reject the head as too short.
  if (head[0] == '"') {
    words.push_back(head.substr(1, head.find('"', 1) - 1));
    stream.seekg(static_cast<std::streamoff>(words[0].size()) + 2);
  }
  while (stream >> word) words.push_back(word);
  return words;
}

void define(const Entry& entry, Definitions& definitions) {
  const std::vector<std::string> words = wordsOf(entry.head);
  Definition definition{{100, 100}, entry.body, entry.origin};
  if (words.size() < 2 || words.size() > 3 || (words.size() == 3 && !readSize(words[2], definition.size))) {
    fail(entry.origin + ": a definition reads \"define name 100x80: elements\".");
  }
  // emplace leaves an earlier entry alone, so for a duplicate the message can name the place of
  // the first definition.
  const auto [existing, inserted] = definitions.emplace(words[1], definition);
  if (!inserted) fail(entry.origin + ": \"" + words[1] + "\" is defined already at " + existing->second.origin + ".");
}

void addPictures(const Entry& entry, const Definitions& definitions, std::vector<PictureRecipe>& pictures) {
  const std::vector<std::string> words = wordsOf(entry.head);
  PictureRecipe picture{.origin = entry.origin};
  if (words.size() < 3 || !readSize(words[1], picture.size)) {
    fail(entry.origin + ": a recipe reads \"Name 100x80 role: elements\".");
  }
  picture.role = words[2];
  if (!isRole(picture.role)) fail(entry.origin + ": there is no role \"" + picture.role + "\".");
  // The values stay text here and are read as numbers when the picture is painted. A key that is
  // given twice keeps its last value.
  for (std::size_t i = 3; i < words.size(); ++i) {
    const std::size_t equals = words[i].find('=');
    const std::string key = words[i].substr(0, equals);
    if (equals == std::string::npos || !isSetting(key)) {
      fail(entry.origin + ": there is no setting \"" + words[i] + "\", only margin=, line=, shadow= and fine=.");
    }
    picture.values[key] = words[i].substr(equals + 1);
  }
  // One picture object serves the whole series: size, role and settings stay, while file and
  // elements are replaced before each copy is stored.
  for (const Member& member : membersOf(words[0], entry.origin)) {
    picture.file = member.name.find('.') == std::string::npos ? member.name + ".png" : member.name;
    picture.elements = parseElements(textFor(member, entry.body, entry.origin), entry.origin, definitions);
    if (picture.elements.empty()) fail(entry.origin + ": " + member.name + " shows nothing.");
    pictures.push_back(picture);
  }
}

// Works on expanded names, so it also finds a clash between a series and a single picture.
void checkNames(const std::vector<PictureRecipe>& pictures) {
  std::map<std::string, std::string> origins;
  for (const PictureRecipe& picture : pictures) {
    const auto [existing, inserted] = origins.emplace(picture.file, picture.origin);
    if (!inserted)
      fail(picture.origin + ": \"" + picture.file + "\" has a recipe already at " + existing->second + ".");
  }
}

// The braces mark where the contents of an element end, so moving a child out of its parent
// changes the text. A plate that holds an egg becomes {plate blue 40,30 60x40{egg 0x0}}.
void serialize(const std::vector<Element>& elements, std::ostream& text) {
  for (const Element& element : elements) {
    text << '{' << element.name;
    for (const std::string& word : element.words) text << ' ' << word;
    for (const std::string& words : element.texts) text << " \"" << words << '"';
    for (const double number : element.numbers) text << ' ' << number;
    for (const Point place : element.places) text << ' ' << place.x << ',' << place.y;
    for (const auto& [key, value] : element.values) text << ' ' << key << '=' << value;
    text << ' ' << element.size.width << 'x' << element.size.height;
    serialize(element.inside, text);
    text << '}';
  }
}

}  // namespace

std::vector<PictureRecipe> readRecipes(const std::filesystem::path& folder) {
  // The order of a directory_iterator is unspecified. The set sorts the paths, which keeps the
  // order of the pictures the same on every run.
  std::set<std::filesystem::path> files;
  for (const auto& file : std::filesystem::directory_iterator(folder)) {
    if (file.path().extension() == ".txt") files.insert(file.path());
  }
  std::vector<Entry> recipes;
  Definitions definitions;
  for (const std::filesystem::path& file : files) {
    for (Entry& entry : entriesOf(file)) {
      if (entry.head.starts_with("define ")) {
        define(entry, definitions);
      } else {
        recipes.push_back(std::move(entry));
      }
    }
  }
  std::vector<PictureRecipe> pictures;
  for (const Entry& recipe : recipes) addPictures(recipe, definitions, pictures);
  checkNames(pictures);
  return pictures;
}

// The file name and the origins are left out, so renaming a picture or moving its recipe does not
// change the text.
std::string serialize(const PictureRecipe& recipe) {
  std::ostringstream text;
  text << recipe.size.width << 'x' << recipe.size.height << ' ' << recipe.role;
  for (const auto& [key, value] : recipe.values) text << ' ' << key << '=' << value;
  serialize(recipe.elements, text);
  return text.str();
}
