#pragma once

#include <string>
#include <vector>

/// One member of a series such as `Name_{1..8}`.
struct Member {
  std::string name;    // the full name
  std::string number;  // its own entry in the last braces
  int index = 0;       // its position in that series, from 0
  int count = 1;       // how many members the series has
};

/// Expands a name with braces into all members of the series. The last braces vary fastest.
std::vector<Member> membersOf(const std::string& name, const std::string& origin);

/// Expands the text of a series for one member: [a | b | c] becomes its own choice, 10~80 its own step, @ its number.
std::string textFor(const Member& member, const std::string& text, const std::string& origin);
