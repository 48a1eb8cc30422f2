/*
 * Turns recipe text into a tree of elements by recursive descent. `list` reads elements up to a
 * closing brace or the end, `element` collects a name with its arguments, and `resolve` replaces
 * the use of a definition by a drawing that a nested `Parser` reads from the definition's body.
 * The methods of a parser share the position `at_`, which only moves forward. Inner elements are
 * resolved before the one that holds them, so contents are already expanded when they are put into
 * a definition.
 */
#include "ElementParser.h"

#include <algorithm>
#include <cstdlib>

#include "Vocabulary.h"
#include "engine/Fail.h"

namespace {

// Moves `at` behind the number. If there is none, `strtod` sets `end` to the start and `at` stays
// where it was.
bool readNumber(const char*& at, double& number) {
  char* end = nullptr;
  number = std::strtod(at, &end);
  const bool found = end != at;
  at = end;
  return found;
}

// The whole word must match: "30x20" gives 30 and 20, but "30x20x" fails at the final check. The
// outputs may be overwritten even if the result is false.
bool readNumbers(const std::string& word, char separator, double& first, double& second) {
  const char* at = word.c_str();
  return readNumber(at, first) && *at++ == separator && readNumber(at, second) && !*at;
}

/// Parses a recipe's text into elements. A definition is parsed again at each use, because its body may contain words
/// that the use supplies.
class Parser {
 public:
  // Keeps references to the text and the definitions, so both must outlive the parser. The depth
  // limit ends the recursion of a definition that leads back to itself.
  Parser(const std::string& text, const std::string& origin, const Definitions& definitions, int depth)
      : text_(text), origin_(origin), definitions_(definitions), depth_(depth) {
    if (depth > 40) fail(origin + ": a definition uses itself.");
  }

  // At the top level no brace is open, so if `list` stops before the end, it has met a surplus
  // one.
  std::vector<Element> elements() {
    std::vector<Element> found = list();
    if (at_ < text_.size()) fail(here() + ": there is one } too many.");
    return found;
  }

 private:
  std::vector<Element> list() {
    std::vector<Element> found;
    while (true) {
      skip(" \t\n;");
      // Leaves the brace unread: the caller decides whether it closes something.
      if (at_ >= text_.size() || text_[at_] == '}') return found;
      found.push_back(resolve(element()));
    }
  }

  Element element() {
    Element element{.name = word(), .origin = here()};
    while (true) {
      skip(" \t");
      if (at_ >= text_.size() || text_[at_] == '\n' || text_[at_] == ';' || text_[at_] == '}') return element;
      if (text_[at_] == '{') {
        ++at_;
        // Braces end the element. What follows them starts a new one, even on the same line.
        element.inside = list();
        if (at_ >= text_.size()) fail(here() + ": a { is never closed.");
        ++at_;
        return element;
      }
      if (text_[at_] == '"') {
        element.texts.push_back(quoted());
      } else {
        take(element, word());
      }
    }
  }

  // The order of the tests matters: "at=3,4" is a value because the equals sign is looked for
  // first, while "3,4" alone is a place. A later size or value with the same key replaces the
  // earlier one; places, numbers and words accumulate.
  static void take(Element& element, const std::string& word) {
    Point place;
    Size size;
    const char* at = word.c_str();
    double number = 0;
    if (const std::size_t equals = word.find('='); equals != std::string::npos) {
      element.values[word.substr(0, equals)] = word.substr(equals + 1);
    } else if (readNumbers(word, ',', place.x, place.y)) {
      element.places.push_back(place);
    } else if (readSize(word, size)) {
      element.size = size;
    } else if (readNumber(at, number) && !*at) {
      element.numbers.push_back(number);
    } else {
      element.words.push_back(word);
    }
  }

  /// Checks the name and words of an element, and expands it if it names a definition.
  Element resolve(Element element) const {
    const auto found = definitions_.find(element.name);
    if (found == definitions_.end()) {
      checkWords(element);
      return element;
    }
    const Definition& definition = found->second;
    std::string body = definition.body;
    std::vector<std::string> modifiers;
    int given = 0;
    // Common modifiers stay with the resulting element. The other words fill $1, $2 and so on in
    // order: with the body "oval $1", the use "dot red" yields "oval red". A word without a
    // matching placeholder is an error.
    for (const std::string& word : element.words) {
      if (isCommonModifier(word)) {
        modifiers.push_back(word);
      } else if (!replaceAll(body, "$" + std::to_string(++given), word)) {
        fail(element.origin + ": \"" + element.name + "\" doesn't know \"" + word + "\".");
      }
    }
    if (!element.texts.empty()) replaceAll(body, "$text", element.texts[0]);
    // Any $ left now stands for something that the use didn't supply.
    if (body.find('$') != std::string::npos) {
      fail(element.origin + ": \"" + element.name + "\" needs " + (given ? "one more word." : "a word to say which."));
    }
    Parser parser(body, element.origin + " (" + definition.origin + ")", definitions_, depth_ + 1);
    std::vector<Element> drawing = parser.elements();
    // Must follow the nested parse, which produces the `contents` elements to fill.
    fillContents(drawing, element.inside);
    element.name = "drawing";
    element.words = modifiers;
    element.inside = std::move(drawing);
    // `to_string` writes six decimals, so 40x30 becomes "40.000000x30.000000", which `readSize`
    // can still read.
    element.values["canvas"] = std::to_string(definition.size.width) + "x" + std::to_string(definition.size.height);
    checkWords(element);
    return element;
  }

  /// Replaces each `contents` in a definition with what its use has in braces.
  static void fillContents(std::vector<Element>& drawing, const std::vector<Element>& contents) {
    for (Element& element : drawing) {
      if (element.name == "contents") {
        element.name = "group";
        // Each placeholder gets its own copy, and the copy isn't searched. A `contents` passed on
        // by an enclosing definition thus survives until that definition is filled itself.
        element.inside = contents;
      } else {
        fillContents(element.inside, contents);
      }
    }
  }

  /// Returns false if the text doesn't contain `from`.
  static bool replaceAll(std::string& text, const std::string& from, const std::string& to) {
    bool found = false;
    // Continues behind the inserted text, so a replacement that contains `from` can't cause an
    // endless loop.
    for (std::size_t at = 0; (at = text.find(from, at)) != std::string::npos; at += to.size()) {
      text.replace(at, from.size(), to);
      found = true;
    }
    return found;
  }

  /// Returns the file and line of the current position. The origin ends with the line on which the text begins.
  std::string here() const {
    // Only the last line number is advanced: two lines into the text, "a:12 (b:3)" becomes "a:12
    // (b:5)". Without a closing parenthesis, `end` is the end of the origin.
    const std::size_t number = origin_.rfind(':') + 1, end = std::min(origin_.find(')', number), origin_.size());
    const auto lines = std::count(text_.begin(), text_.begin() + static_cast<std::ptrdiff_t>(at_), '\n');
    return origin_.substr(0, number) + std::to_string(std::atoi(origin_.c_str() + number) + lines) +
           origin_.substr(end);
  }

  /// Skips these characters, and line breaks after a backslash.
  void skip(const char* characters) {
    // The limit keeps `at_` a valid position for `compare`, which throws if it lies beyond the
    // end.
    at_ = std::min(text_.find_first_not_of(characters, at_), text_.size());
    if (text_.compare(at_, 2, "\\\n") == 0) {
      at_ += 2;
      skip(characters);
    }
  }

  std::string word() {
    const std::size_t end = std::min(text_.find_first_of(" \t\n;{}\"", at_), text_.size());
    if (end == at_) fail(here() + ": a name was expected before \"" + text_.substr(at_, 12) + "\".");
    const std::string word = text_.substr(at_, end - at_);
    at_ = end;
    return word;
  }

  // Takes everything up to the next quote as it stands, including line breaks; there are no
  // escapes.
  std::string quoted() {
    const std::size_t end = text_.find('"', at_ + 1);
    if (end == std::string::npos) fail(here() + ": a \" is never closed.");
    const std::string inner = text_.substr(at_ + 1, end - at_ - 1);
    at_ = end + 1;
    return inner;
  }

  const std::string& text_;
  const std::string origin_;
  const Definitions& definitions_;
  const int depth_;
  std::size_t at_ = 0;
};

}  // namespace

bool readSize(const std::string& word, Size& size) { return readNumbers(word, 'x', size.width, size.height); }

std::vector<Element> parseElements(const std::string& text, const std::string& origin, const Definitions& definitions) {
  return Parser(text, origin, definitions, 0).elements();
}
