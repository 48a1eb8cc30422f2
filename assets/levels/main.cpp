// Writes the level file of the game from the plan: levels PLAN REACHED FILE

#include <fstream>
#include <iostream>

#include "assets/levels/Level.h"

namespace {

// Writes property list entries straight to the stream. Keys go out unescaped, so they must not
// contain markup characters, and each `open` needs its own `close`. The stream is only referenced
// and must outlive the writer.
class Writer {
 public:
  explicit Writer(std::ostream& out) : out_(out) {}

  void flag(const char* key, bool value) { out_ << "<key>" << key << (value ? "</key><true/>" : "</key><false/>"); }
  void number(const std::string& key, int value) {
    out_ << "<key>" << key << "</key><integer>" << value << "</integer>";
  }
  void open(const std::string& key) { out_ << "<key>" << key << "</key><dict>"; }
  void close() { out_ << "</dict>"; }

 private:
  std::ostream& out_;
};

// Writes one tier as a dictionary with one nested dictionary per customer. Goals and twists become
// separate flags: coins are the goal if both goal flags are false, and `Twist::None` leaves all
// four twist flags false. The target goes under the same key whatever the goal is. Customers and
// items are numbered from 1.
void write(Writer& writer, const Level& level) {
  writer.open("Level_" + std::to_string(level.level) + "_" + std::to_string(level.tier));
  writer.flag("isKeyAvailble", level.hasCap);
  writer.flag("TotalDishAvailable", level.goal == Level::Goal::Dishes);
  writer.flag("SmileyAvailble", level.goal == Level::Goal::Thumbs);
  writer.number("TotalGetCoin", level.target);
  writer.number("TotalCustomer", static_cast<int>(level.orders.size()));
  writer.flag("UseBurn", level.twist == Level::Twist::NoBurning);
  writer.flag("UseDustbin", level.twist == Level::Twist::NoDustbin);
  writer.flag("DontloseCustomer", level.twist == Level::Twist::NoLostCustomer);
  writer.flag("TimeAvailable", level.twist == Level::Twist::Clock);
  writer.number("TotalTime", level.seconds);
  for (size_t customer = 0; customer < level.orders.size(); ++customer) {
    writer.open("Customer_" + std::to_string(customer + 1));
    for (size_t item = 0; item < level.orders[customer].size(); ++item) {
      writer.number("Item_" + std::to_string(item + 1), level.orders[customer][item]);
    }
    writer.close();
  }
  writer.close();
}

}  // namespace

// The `try` spans the whole body, so an error from any step ends up as a message and exit code 1.
int main(int count, char** arguments) try {
  if (count != 4) throw std::runtime_error("Usage: levels PLAN REACHED FILE");
  // Written under a temporary name until it is complete, so that a running game keeps the old file.
  const std::filesystem::path file = arguments[3];
  const std::filesystem::path unfinished = file.string() + ".new";
  std::ofstream out(unfinished);
  out << "<?xml version=\"1.0\" encoding=\"UTF-8\"?><plist version=\"1.0\"><dict>";
  Writer writer(out);
  writer.open("Dazada_Daro_Data");
  std::vector<PlannedWorld> worlds = readPlan(arguments[1]);
  readReached(arguments[2], worlds);
  for (const Level& level : designLevels(worlds)) write(writer, level);
  writer.close();
  out << "</dict></plist>\n";
  // Flushing brings out write errors that buffering would hide, such as a full disk. It has to
  // come before the rename, or an incomplete file could replace the old one.
  if (!out.flush()) throw std::runtime_error("The level file can't be written: " + unfinished.string());
  std::filesystem::rename(unfinished, file);
} catch (const std::exception& error) {
  std::cerr << error.what() << '\n';
  return 1;
}
