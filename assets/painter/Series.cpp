/*
 * Expands one recipe into the members of a series. membersOf turns the braces in a name into
 * members, and textFor then fits the body to one of them, using its index, count and number.
 * Broken braces or brackets, and lists of the wrong length, fail with the origin of the recipe.
 */
#include "Series.h"

#include <cstdlib>

#include "engine/Fail.h"

namespace {

// Separators inside brackets do not split, so "a|[b|c]" has two parts. Empty parts are kept, and
// the result has at least one part.
std::vector<std::string> split(const std::string& text, char separator) {
  std::vector<std::string> parts(1);
  int depth = 0;
  for (const char character : text) {
    if (character == '[') ++depth;
    if (character == ']') --depth;
    if (character == separator && depth == 0) {
      parts.emplace_back();
    } else {
      parts.back() += character;
    }
  }
  return parts;
}

/// Lists the entries of "1..8" or "1,2,5".
std::vector<std::string> numbersOf(const std::string& braces) {
  // atoi stops at the dots, so "1..8" starts at 1. A range that runs backward, such as "8..1",
  // stays empty, and membersOf rejects it.
  const std::size_t dots = braces.find("..");
  if (dots == std::string::npos) return split(braces, ',');
  std::vector<std::string> numbers;
  const int last = std::atoi(braces.c_str() + dots + 2);
  for (int number = std::atoi(braces.c_str()); number <= last; ++number) numbers.push_back(std::to_string(number));
  return numbers;
}

std::string choose(const Member& member, const std::string& text, const std::string& origin) {
  std::string chosen;
  for (std::size_t at = 0; at < text.size(); ++at) {
    if (text[at] != '[') {
      chosen += text[at];
      continue;
    }
    // Finds the bracket that closes this one: depth is 1 after the first character and returns to
    // 0 at its partner.
    std::size_t end = at;
    for (int depth = 0; end < text.size(); ++end) {
      depth += (text[end] == '[') - (text[end] == ']');
      if (depth == 0) break;
    }
    if (end == text.size()) fail(origin + ": a [ is never closed.");
    const std::vector<std::string> choices = split(text.substr(at + 1, end - at - 1), '|');
    if (static_cast<int>(choices.size()) != member.count) {
      fail(origin + ": [ ] lists " + std::to_string(choices.size()) + " choices, but the series has " +
           std::to_string(member.count) + " pictures.");
    }
    // A choice can hold brackets of its own, which need one choice per member as well.
    chosen += choose(member, choices[member.index], origin);
    at = end;
  }
  return chosen;
}

bool belongsToNumber(char character) {
  return (character >= '0' && character <= '9') || character == '.' || character == '-';
}

/// Replaces each "from~to" with a number between the two, interpolated by the member's position in the series.
std::string interpolate(const Member& member, std::string text) {
  std::size_t tilde;
  while ((tilde = text.find('~')) != std::string::npos) {
    std::size_t begin = tilde, end = tilde + 1;
    while (begin > 0 && belongsToNumber(text[begin - 1])) --begin;
    while (end < text.size() && belongsToNumber(text[end])) ++end;
    const double from = std::atof(text.c_str() + begin), to = std::atof(text.c_str() + tilde + 1);
    // For 10~80 in a series of 8, the member with index 2 gets 10 + 70 * 2 / 7 = 30, written as
    // "30.000". A picture without a series gets the first number.
    const double progress = member.count > 1 ? static_cast<double>(member.index) / (member.count - 1) : 0;
    std::string number = std::to_string(from + (to - from) * progress);
    number.erase(number.find('.') + 4);
    text.replace(begin, end - begin, number);
  }
  return text;
}

}  // namespace

std::vector<Member> membersOf(const std::string& name, const std::string& origin) {
  const std::size_t open = name.find('{');
  if (open == std::string::npos) return {{.name = name}};
  const std::size_t close = name.find('}', open);
  if (close == std::string::npos) fail(origin + ": a { in the name is never closed.");
  const std::vector<std::string> numbers = numbersOf(name.substr(open + 1, close - open - 1));
  if (numbers.empty()) fail(origin + ": the series " + name.substr(open, close - open + 1) + " has no pictures.");
  const std::string rest = name.substr(close + 1);
  std::vector<Member> members;
  for (int i = 0; i < static_cast<int>(numbers.size()); ++i) {
    for (Member member : membersOf(rest, origin)) {
      // Only the last braces set number, index and count. A{1,2}_{1..3} makes six members, but
      // their count is 3, so a [ ] lists three choices and the same ones serve A1 and A2.
      if (rest.find('{') == std::string::npos) {
        member = {member.name, numbers[i], i, static_cast<int>(numbers.size())};
      }
      member.name = name.substr(0, open) + numbers[i] + member.name;
      members.push_back(member);
    }
  }
  return members;
}

std::string textFor(const Member& member, const std::string& text, const std::string& origin) {
  // Choices come first, so a ~ inside brackets is worked out only for the chosen part. @ is filled
  // in last and therefore cannot be an end of a ~.
  std::string own = interpolate(member, choose(member, text, origin));
  for (std::size_t at = 0; (at = own.find('@', at)) != std::string::npos;) own.replace(at, 1, member.number);
  return own;
}
