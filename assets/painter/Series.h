#pragma once

#include <string>
#include <vector>

/// One member of a numbered series such as `Name_{1..8}`.
struct Member {
  std::string name;    // the full name
  std::string number;  // what stands in the last braces
  int index = 0;       // its place in that series
  int count = 1;       // how many members the series has
};

/// All names that a name with braces stands for, the last braces running fastest.
std::vector<Member> membersOf(const std::string& name, const std::string& origin);

/// A series' text as it reads for one member: of [a | b | c] its own choice, of 10~80 its own step, for @ its number.
std::string textFor(const Member& member, const std::string& text, const std::string& origin);
