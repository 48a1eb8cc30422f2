/*
 * Checks that settings outlive kills, damaged files, full disks and a second game. A test usually
 * writes and flushes, closes the store with quit(), harms the files, and lets start() open them
 * again, so what it then reads comes from disk. Beside the store lie its copy, ending in ".copy",
 * and SQLite's log, ending in "-wal". Damaged files are looked for under new names, and messages
 * to the player in the calls that the test platform records.
 */
#include "engine/Settings.h"

#include <sqlite3.h>
#include <sys/resource.h>
#include <sys/wait.h>

#include <csignal>
#include <fstream>

#include "app/StoreNotice.h"
#include "engine/Fail.h"
#include "tests/GameTest.h"

namespace {

using SettingsTest = GameTest;

// The 999 is set after the flush, so start() must drop it and read 100 again.
TEST_F(SettingsTest, KeepsWhatWasFlushedAndReadsUnknownKeysAsZero) {
  settings().setInt("TotalCoin", 100);
  settings().setBool("Open", true);
  settings().flush();
  settings().setInt("TotalCoin", 999);
  start();
  EXPECT_EQ(settings().getInt("TotalCoin"), 100);
  EXPECT_TRUE(settings().getBool("Open"));
  EXPECT_EQ(settings().getInt("Unknown"), 0);
  EXPECT_FALSE(settings().getBool("Unknown"));
}

TEST_F(SettingsTest, ABatchIsStoredWholeOrNotAtAllIfTheGameIsKilled) {
  constexpr int Keys = 200;
  // The store admits one game at a time, so this one has to let go before the child can open it.
  quit();
  for (int round = 0; round < 20; ++round) {
    const pid_t child = fork();
    if (child == 0) {
      Settings own(store());
      // Counting on from the stored value makes each batch differ from the last one; equal values
      // would hide a batch stored in part.
      for (int value = own.getInt("Key0") + 1;; ++value) {
        for (int key = 0; key < Keys; ++key) own.setInt("Key" + std::to_string(key), value);
        own.flush();
      }
    }
    usleep(2000 + 1700 * round);
    kill(child, SIGKILL);
    // The kill takes effect at some later moment. Only when the child is gone is the store free to
    // be opened here.
    waitpid(child, nullptr, 0);
    Settings own(store());
    for (int key = 1; key < Keys; ++key) {
      ASSERT_EQ(own.getInt("Key" + std::to_string(key)), own.getInt("Key0")) << "after kill " << round;
    }
  }
}

// Runs a statement on a store or copy directly through SQLite, without the checks and the copying
// that Settings does.
void alter(const char* sql, const std::filesystem::path& store) {
  sqlite3* file = nullptr;
  sqlite3_open(store.c_str(), &file);
  EXPECT_EQ(sqlite3_exec(file, sql, nullptr, nullptr, nullptr), SQLITE_OK);
  sqlite3_close(file);
}

/// Whatever happens to the store, the game goes on with everything that was flushed. Unreadable files are put aside.
TEST_F(SettingsTest, RecoversADamagedStoreFromItsCopy) {
  const std::filesystem::path file = store();
  const std::filesystem::path old = file.string() + ".old";
  settings().setInt("TotalCoin", 100);
  settings().flush();
  quit();
  std::filesystem::copy_file(file, old);
  start();
  // Brings back a store that is sound but outdated: it holds 100 coins, while the copy has the
  // latest count.
  const auto forget = [&] {
    std::filesystem::copy_file(old, file, std::filesystem::copy_options::overwrite_existing);
  };
  const auto damagePage = [&] {
    const auto size = std::filesystem::file_size(file);
    // With more than two pages of 4096 bytes, overwriting the last one leaves the first whole, so
    // the file still looks like a store when it is opened.
    ASSERT_GT(size, 2u * 4096);
    std::fstream(file, std::ios::in | std::ios::out | std::ios::binary).seekp(size - 4096) << std::string(4000, 'x');
  };
  const auto changeByte = [&] {  // the file can still be read, but its checksum is wrong
    std::fstream bytes(file, std::ios::in | std::ios::out | std::ios::binary);
    const std::string all{std::istreambuf_iterator<char>(bytes), {}};
    bytes.seekp(static_cast<std::streamoff>(all.find("TotalCoin"))).put('t');
  };
  // A directory in the file's place can't be opened as a store even by root, whom file permissions
  // would not stop.
  const auto makeUnreadable = [&] {
    std::filesystem::remove(file);
    std::filesystem::create_directory(file);
  };
  // The file stays a valid database, but a query for the column "value" fails.
  const auto changeDefinition = [&] { alter("ALTER TABLE settings RENAME COLUMN value TO valve", file); };
  const auto leaveOnlyText = [&] { std::ofstream(file) << "This was a store once, but a disk went bad."; };
  const auto empty = [&] { std::filesystem::resize_file(file, 0); };
  const auto lose = [&] { std::filesystem::remove(file); };
  struct Case {
    std::function<void()> harm;
    const char* aside;  // the new name of the damaged file; empty if it isn't put aside
  };
  int coins = 0;
  // The order matters. Files put aside by earlier cases stay in the folder, so the numbers at the
  // end of the names count up. The cases that put nothing aside use up no number.
  for (const Case& one : {Case{damagePage, "progress.db.damaged"}, Case{leaveOnlyText, "progress.db.damaged2"},
                          Case{makeUnreadable, "progress.db.damaged3"},
                          Case{changeDefinition, "progress.db.damaged4"}, Case{changeByte, ""}, Case{empty, ""},
                          Case{lose, ""}, Case{forget, ""}}) {
    // This many keys make the store large enough for damagePage, and Key499 shows later that more
    // than the coins came back.
    for (int key = 0; key < 500; ++key) settings().setInt("Key" + std::to_string(key), key);
    // The count rises with each case, so a copy left from an earlier case would show by its lower
    // number.
    settings().setInt("TotalCoin", ++coins);
    settings().flush();
    platform_.calls.clear();
    quit();
    one.harm();
    start();
    EXPECT_EQ(settings().getInt("TotalCoin"), coins);
    EXPECT_EQ(settings().getInt("Key499"), 499);
    // The platform must have recorded something exactly when a file is put aside; the other
    // repairs go unannounced.
    EXPECT_EQ(platform_.calls.empty(), !*one.aside);
    if (!platform_.calls.empty()) {
      EXPECT_NE(platform_.calls.back().find(one.aside), std::string::npos);
      EXPECT_TRUE(std::filesystem::exists(file.parent_path() / one.aside));
    }
  }

  // Now the copy is unreadable too. The first case finds four damaged stores already put aside, so
  // its store becomes number 5. It also puts the first copy aside, which is why the copy in the
  // second case gets number 2.
  for (const Case& one : {Case{leaveOnlyText, "progress.db.damaged5"}, Case{lose, "progress.db.copy.damaged2"}}) {
    quit();
    one.harm();
    std::ofstream(file.string() + ".copy") << "And this was its copy.";
    platform_.calls.clear();
    start();
    EXPECT_EQ(settings().getInt("TotalCoin"), 0) << "with both damaged it starts fresh";
    settings().setInt("TotalCoin", 5);
    settings().flush();
    // This start must find the new store in order: the coins are there, and no second message
    // joins the first.
    start();
    EXPECT_EQ(settings().getInt("TotalCoin"), 5);
    ASSERT_EQ(platform_.calls.size(), 1u) << "the player is told once";
    EXPECT_TRUE(platform_.calls[0].starts_with("tell "));
    EXPECT_NE(platform_.calls[0].find(one.aside), std::string::npos);
  }
}

// The start and quit in the middle give the game its chance to replace the directory with a real
// copy. Then the store is removed, so the 7 can only come from that copy.
TEST_F(SettingsTest, ReplacesACopyThatCannotBeRead) {
  const std::filesystem::path copy = store().string() + ".copy";
  settings().setInt("TotalCoin", 7);
  settings().flush();
  quit();
  std::filesystem::remove(copy);
  std::filesystem::create_directory(copy);
  start();
  quit();
  std::filesystem::remove(store());
  start();
  EXPECT_EQ(settings().getInt("TotalCoin"), 7);
}

// Leaving with _exit skips the destructor of Settings, so the store is never closed and its log
// stays behind. The log must then be put aside with the damaged store, under a matching name.
TEST_F(SettingsTest, KeepsTheLogOfADamagedStore) {
  quit();
  const pid_t child = fork();
  if (child == 0) {
    Settings own(store());
    own.setInt("TotalCoin", 7);
    own.flush();
    _exit(0);  // the changes are still in the log beside the store
  }
  waitpid(child, nullptr, 0);
  // Measured before the start, to show afterwards that the log was put aside whole.
  const auto length = std::filesystem::file_size(store().string() + "-wal");
  ASSERT_GT(length, 0u);
  std::ofstream(store()) << "This was a store once, but a disk went bad.";
  start();
  EXPECT_EQ(settings().getInt("TotalCoin"), 7);
  EXPECT_EQ(std::filesystem::file_size(store().string() + ".damaged-wal"), length);
}

/// While it exists, no file can grow beyond `room` bytes. To the store that looks like a full disk.
class FullDisk {
 public:
  explicit FullDisk(rlim_t room) {
    // By default this signal ends the process when a file reaches the limit. Ignored, it lets the
    // write fail with an error, as on a full disk.
    std::signal(SIGXFSZ, SIG_IGN);
    getrlimit(RLIMIT_FSIZE, &before_);
    // Only the soft limit is lowered. With the hard limit kept, the destructor may raise it again
    // without special rights.
    const rlimit full{room, before_.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full);
  }
  ~FullDisk() { setrlimit(RLIMIT_FSIZE, &before_); }

 private:
  rlimit before_{};
};

TEST_F(SettingsTest, KeepsPlayingOnAFullDiskAndStoresLater) {
  auto made = std::make_unique<StoreNotice>();
  // The stage owns the notice from here on; this pointer only looks at it.
  const StoreNotice* notice = made.get();
  stage().showNotice(std::move(made));
  settings().setInt("TotalCoin", 1);
  settings().flush();
  {
    // The room is exactly the present size of the log, so the log can't grow.
    const FullDisk disk(std::filesystem::file_size(store().string() + "-wal"));
    // Two flushes fail in a row. Level2 belongs to the first and TotalCoin 3 to the second, so the
    // checks at the end show that neither batch was lost.
    for (int coins : {2, 3}) {
      settings().setInt("TotalCoin", coins);
      settings().setInt("Level" + std::to_string(coins), coins);
      settings().flush();
      play(1.1f);
      EXPECT_TRUE(notice->visible);
      EXPECT_EQ(settings().getInt("TotalCoin"), coins);
    }
    settings().setInt("TotalCoin", 99);  // not flushed, so it must not be stored
  }
  // Nothing flushes again here: the waiting batches must be stored as time passes, without the 99
  // that was set after them.
  play(1.1f);
  EXPECT_FALSE(notice->visible);
  start();
  EXPECT_EQ(settings().getInt("TotalCoin"), 3);
  EXPECT_EQ(settings().getInt("Level2"), 2);
}

// Each round puts an outdated copy beside a newer store and lets the game run with little room.
// The store is then removed, so the coins must come from the copy. Either the old or the new count
// will do, but a copy broken off halfway would lose them.
TEST_F(SettingsTest, AnOutdatedCopySurvivesAFullDisk) {
  const std::filesystem::path copy = store().string() + ".copy";
  const std::filesystem::path old = copy.string() + ".old";
  for (int key = 0; key < 2000; ++key) settings().setInt("Key" + std::to_string(key), key);
  settings().setInt("TotalCoin", 1);
  settings().flush();
  quit();
  std::filesystem::copy_file(copy, old);
  // The room grows from 20 to 76 kilobytes in steps of 4, so that writing can break off at
  // different points.
  for (rlim_t room = 20; room < 80; room += 4) {
    start();
    settings().setInt("TotalCoin", settings().getInt("TotalCoin") + 1);
    settings().flush();
    quit();
    std::filesystem::copy_file(old, copy, std::filesystem::copy_options::overwrite_existing);
    {
      const FullDisk disk(room * 1024);
      start();
      quit();
    }
    std::filesystem::remove(store());
    start();
    EXPECT_GT(settings().getInt("TotalCoin"), 0) << "with room for " << room << " kilobytes";
  }
}

/// Opens the store and adds a coin. Returns the error message, or an empty string if all went well.
std::string errorOpening(const std::filesystem::path& store) {
  try {
    Settings own(store);
    // Adding a coin tries out writing as well as reading. The settings live inside the try block,
    // so the store is closed again before the caller goes on, even after a failure.
    own.setInt("TotalCoin", own.getInt("TotalCoin") + 1);
    own.flush();
    return "";
  } catch (const Failure& problem) {
    return problem.what();
  }
}

TEST_F(SettingsTest, OnlyOneGameCanOpenTheStore) {
  EXPECT_EQ(errorOpening(store()), "The game is already running.");
  quit();
  EXPECT_EQ(errorOpening(store()), "");
}

TEST_F(SettingsTest, LeavesTheStoreOfANewerVersionAlone) {
  const auto change = [this](const char* sql) {
    // Both files are changed, since a copy with the old columns could be used to restore the
    // store.
    for (const char* ending : {"", ".copy"}) alter(sql, store().string() + ending);
  };
  quit();
  change("ALTER TABLE settings ADD COLUMN since INTEGER");
  EXPECT_EQ(errorOpening(store()), "") << "another column makes no difference to an older version";
  change("ALTER TABLE settings RENAME COLUMN value TO number");
  EXPECT_NE(errorOpening(store()).find("no such column: value"), std::string::npos);
  alter("ALTER TABLE settings RENAME COLUMN number TO value", store());
  // The one coin comes from the first opening above. The second failed and added none, and must
  // not have replaced the store with a fresh one.
  EXPECT_EQ(Settings(store()).getInt("TotalCoin"), 1) << "nothing is lost";
}

TEST_F(SettingsTest, ReportsAReadOnlyStoreAtTheStart) {
  quit();
  std::filesystem::permissions(store(), std::filesystem::perms{0444});
  const uid_t user = geteuid();
  if (user == 0) {
    // Permissions don't hold root back, so the test goes on as another user. The last line
    // switches back, or the tests after this one would run without root's rights.
    ASSERT_EQ(seteuid(65534), 0) << "root could write to it anyway";
  }
  EXPECT_NE(errorOpening(store()).find("the file can't be written"), std::string::npos);
  ASSERT_EQ(seteuid(user), 0);
}

}  // namespace
