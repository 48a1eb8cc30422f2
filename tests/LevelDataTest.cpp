/*
 * Checks how LevelData reads the level file: quickly enough, and with messages that name the entry
 * and the key at fault. The speed test uses the real file, while the other test cuts out its first
 * entry, damages one spot at a time and reads the result from a temporary file.
 */
#include "app/LevelData.h"

#include <ctime>
#include <fstream>
#include <sstream>

#include "engine/Fail.h"
#include "tests/GameTest.h"

namespace {

const std::filesystem::path File = std::filesystem::path(ASSETS_DIR) / "Customer_Item_DazadaDaro.plist";

/// The first screen that needs a level has to wait for the file.
TEST(LevelDataTest, OpensInNoTime) {
  // The clock counts processor time, so waiting for other programs doesn't matter. The limit is a
  // twentieth of a second, or 50 ms.
  const std::clock_t start = std::clock();
  LevelData(File).entry(570, 3);
  EXPECT_LT(std::clock() - start, CLOCKS_PER_SEC / 20);
}

TEST(LevelDataTest, NamesTheBrokenEntryAndKey) {
  std::stringstream whole;
  whole << std::ifstream(File).rdbuf();
  // Keeps the head of the file and the entry of level 1-1, and stops where the next entry begins.
  const std::string first = whole.str().substr(0, whole.str().find("<key>Level_1_2</key>"));
  // The process number keeps test runs that overlap from writing to the same file.
  const std::filesystem::path broken =
      std::filesystem::temp_directory_path() / ("twenty-tables-" + std::to_string(getpid()) + ".plist");
  // Put in front of an existing order, these three items make it one item too long.
  const std::string fullOrder = "<key>Item_1</key><integer>1</integer><key>Item_2</key><integer>1</integer>"
                                "<key>Item_3</key><integer>1</integer>";
  const struct {
    std::string from, to, message;
  } cases[] = {
      {"<key>Level_1_1</key>", "<key>Level_1_9</key>", "\"Level_1_1\" is missing"},
      {"<key>TotalGetCoin</key>", "<key>TotalGotCoin</key>", "\"TotalGetCoin\" of \"Level_1_1\" is missing"},
      {"<key>Customer_3</key>", "<key>Customer_99</key>", "\"Customer_99\" of \"Level_1_1\""},
      {"<key>Customer_3</key>", "<key>Customer_40</key>", "\"Customer_3\" of \"Level_1_1\" is missing or empty"},
      {"<key>Item_1</key>", "<key>Item_2</key>", "\"Customer_1\" of \"Level_1_1\" has a gap"},
      {"<key>Item_1</key>", fullOrder + "<key>Item_1</key>", "\"Customer_1\" of \"Level_1_1\" holds more than"},
  };
  for (const auto& each : cases) {
    std::string text = first;
    // Replaces the first match only. If the level file no longer holds the text, replace() throws
    // outside the try block, so an outdated case can't pass unnoticed.
    text.replace(text.find(each.from), each.from.size(), each.to);
    // The temporary stream closes at the end of this statement, so the file is complete before it
    // is read.
    std::ofstream(broken) << text;
    try {
      LevelData(broken).entry(1, 1);
      ADD_FAILURE() << each.message;
    } catch (const Failure& failure) {
      EXPECT_NE(std::string(failure.what()).find(each.message), std::string::npos) << failure.what();
    }
  }
  std::filesystem::remove(broken);
}

}  // namespace
