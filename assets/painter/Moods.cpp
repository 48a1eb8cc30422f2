/*
 * Turns the name of a mood into the face, arms and marks that a figure shows. The moods are rows
 * of one table, which is built on the first lookup and then shared by all callers. A row is either
 * for anybody or for one person, so the same name can occur several times with different content.
 * Fields that a row leaves out keep the defaults of Mood, which is why the rows list only what
 * differs from a neutral figure.
 */
#include "Moods.h"

#include <string>

#include "Accessories.h"
#include "Marks.h"
#include "engine/Fail.h"

namespace {

// Ties a mood to its name and to the person it is for. As `who` comes last and has a default, rows
// for anybody simply leave it out.
struct Row {
  std::string_view name;
  Mood mood;
  int who = 0;  // 0: anybody
};

// The two points of an arm are its elbow and its hand, in that order. Smaller y is higher up:
// HandUp goes from an elbow at 184 to a hand at 132, while Wringing keeps both near 200. Some of
// these serve as left and right arm alike.
constexpr Arm Clasped{{62, 196}, {10, 176}};
constexpr Arm HandUp{{70, 184}, {78, 132}, Hand::Open};
constexpr Arm FistUp{{74, 190}, {72, 142}, Hand::Fist};
constexpr Arm OnHip{{82, 196}, {48, 222}, Hand::Fist};
constexpr Arm ToTheRight{{58, 200}, {90, 182}, Hand::Pointing};
constexpr Arm Wringing{{62, 200}, {8, 204}};

// Makes an arm whose fist holds a fan. The fan is open unless `closedFan` is passed, as the first
// picture of the grandmother does before she opens it.
constexpr Arm withFan(Point elbow, Point hand, DrawPart fan = openFan) { return {elbow, hand, Hand::Fist, fan}; }

// Angry and Sad use the same amount of slant with opposite signs, 0.7 and -0.7. The other three
// change nothing but the lids.
constexpr Eyes Angry{.droop = 0.16, .slant = 0.7}, Sad{.droop = 0.12, .slant = -0.7, .gaze = {0, 0.5}};
constexpr Eyes Blink{.lids = Lids::Blink}, Laughing{.lids = Lids::Arched}, Squeezed{.lids = Lids::Squeezed};

// The table is a local static, so it is built once, when the first mood is looked up, and stays at
// the same address until the program ends. References into it depend on that: it must not be
// changed or copied on return.
const std::vector<Row>& rows() {
  // The numbers of a mouth are half its width, its corners, and its upper and lower curve.
  static const std::vector<Row> Rows = {
      {"Normal_1", {}},
      {"Normal_2", {.eyes = Blink}},
      {"Happy_1", {.brows = {.lift = 3}, .mouth = {15, -5, 1, 13}, .blush = 0.6,
                   .left = Clasped, .right = Clasped, .marks = {{drawSparkle, {-80, 34}}}}},
      {"Happy_2", {.eyes = Laughing, .brows = {.lift = 4}, .mouth = {17, -6, 0, 16}, .blush = 0.7, .tilt = -4,
                   .left = HandUp, .right = HandUp, .marks = {{drawHeartMark, {-78, 40}}}}},
      {"Sad_1",   {.eyes = Sad, .brows = {.lift = 2, .slant = -1}, .mouth = {10, 4, -2, -2}, .blush = 0.15,
                   .tilt = 3, .sink = 6, .marks = {{drawTear, {-32, 127}, 0.8}}}},
      {"Sad_2",   {.eyes = Blink, .brows = {.lift = 1, .slant = -1.1}, .mouth = {6, 2, -2, 7}, .blush = 0.15,
                   .tilt = 5, .sink = 9, .marks = {{drawBreath, {-34, 146}, 1.2}}}},
      {"Angry_1", {.eyes = Angry, .brows = {.lift = -4, .slant = 0.9}, .mouth = {11, 4, -1, -1}, .redness = 0.35,
                   .left = OnHip, .right = OnHip}},
      {"Angry_2", {.eyes = Angry, .brows = {.lift = -5, .slant = 1.2}, .mouth = {15, 3, -4, 7, true}, .redness = 0.9,
                   .left = OnHip, .right = OnHip,
                   .marks = {{drawSteam, {62, 76}, 0.9}, {drawSteam, {-62, 76}, -0.9}, {drawAngerMark, {-78, 30}}}}},
      {"Angry_3", {.eyes = Squeezed, .brows = {.lift = -3, .slant = 1.3}, .mouth = {17, 3, -9, 15}, .redness = 1,
                   .left = FistUp, .right = FistUp,
                   .marks = {{drawSteam, {60, 66}}, {drawSteam, {-60, 66}, -1}, {drawAngerMark, {-78, 22}, 1.2}}}},

      // The young man lifts his watch, looks at it, frowns, and lets it go.
      {"Activity_1", {.eyes = {.gaze = {-0.6, 0.4}}, .left = {{68, 200}, {30, 204}}}, 1},
      {"Activity_2", {.eyes = {.droop = 0.16, .gaze = {-0.4, 0.7}}, .tilt = -2,
                      .left = {{68, 198}, {6, 190}}}, 1},
      {"Activity_3", {.eyes = {.droop = 0.24, .gaze = {-0.3, 0.9}}, .mouth = {8, 0, 0, 0}, .tilt = -3, .sink = 2,
                      .left = {{70, 194}, {-8, 178}}}, 1},
      {"Activity_4", {.eyes = {.droop = 0.28, .gaze = {-0.3, 1}}, .brows = {.lift = -1, .slant = 0.5},
                      .mouth = {9, 2, -1, -1}, .tilt = -4, .sink = 3, .left = {{70, 190}, {-14, 172}}}, 1},
      {"Activity_5", {.eyes = {.droop = 0.1, .gaze = {-0.3, 1}}, .brows = {.lift = 4, .slant = -0.3},
                      .mouth = {7, 1, -3, 7}, .tilt = -4, .sink = 2, .left = {{70, 188}, {-14, 170}},
                      .marks = {{drawTear, {-74, 56}}}}, 1},
      {"Activity_6", {}, 1},

      // The grandmother opens her fan, waves it to and fro, and puts it away.
      {"Activity_1", {.eyes = {.gaze = {-0.6, 0.5}}, .left = withFan({72, 204}, {58, 172}, closedFan)}, 6},
      {"Activity_2", {.eyes = {.droop = 0.2}, .brows = {.slant = -0.5}, .mouth = {6, 1, -2, 5}, .blush = 0.8,
                      .left = withFan({64, 208}, {59, 169}), .marks = {{drawTear, {34, 66}, 0.8}}}, 6},
      {"Activity_3", {.eyes = Blink, .brows = {.lift = 2, .slant = -0.5}, .blush = 0.8, .tilt = -2,
                      .left = withFan({66, 207}, {56, 167}), .marks = {{drawTear, {34, 70}, 0.8}}}, 6},
      {"Activity_4", {.eyes = Blink, .brows = {.lift = 3, .slant = -0.5}, .blush = 0.7, .tilt = -3,
                      .left = withFan({70, 206}, {53, 167})}, 6},
      {"Activity_5", {.eyes = Blink, .brows = {.lift = 4, .slant = -0.5}, .mouth = {12, -4, 4, 4}, .blush = 0.6,
                      .tilt = -4, .left = withFan({74, 206}, {49, 168})}, 6},
      {"Activity_6", {}, 6},

      // The cook.
      {"point", {.eyes = {.gaze = {0.6, 0}}, .brows = {.lift = 3}, .mouth = {14, -4, 4, 14}, .blush = 0.6, .tilt = 3,
                 .left = OnHip, .right = ToTheRight}},
      {"cheer", {.eyes = Laughing, .brows = {.lift = 5}, .mouth = {16, -5, 4, 17}, .blush = 0.7,
                 .left = HandUp, .right = HandUp}},
      {"sad",   {.eyes = Sad, .brows = {.lift = 2, .slant = -1}, .mouth = {9, 9, 4, 4}, .blush = 0.2, .tilt = 4,
                 .sink = 6, .left = Wringing, .right = Wringing, .marks = {{drawTear, {-42, 134}, 0.8}}}},
  };
  return Rows;
}

}  // namespace

// Searches from the top and returns the first row that fits, so a row for anybody would hide a
// later one with the same name for one person. "Activity_1" with `who` 6 skips the row of person 1
// and finds the grandmother's; with the default 0, or a person without such rows, it ends in
// `fail`. Nothing is returned after that call, so `fail` must not come back.
const Mood& moodNamed(std::string_view name, int who) {
  for (const Row& row : rows()) {
    if (row.name == name && (row.who == 0 || row.who == who)) return row.mood;
  }
  fail("there is no mood \"" + std::string(name) + "\".");
}
