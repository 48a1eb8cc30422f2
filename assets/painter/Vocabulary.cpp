/*
 * Holds the table of words a recipe can use and checks elements against it. Each row ties a name
 * to its drawing function, to the modifiers and keys it understands and to a line of help, so
 * checking, looking up and printing all read the same data. checkWords has to accept an element
 * before rowOf is asked for its row, because rowOf doesn't handle an unknown name. A new modifier
 * or key that a drawing function reads through its brush must also be added to its row or to
 * Common, or checkWords rejects it.
 */
#include "Vocabulary.h"

#include <cstdio>
#include <sstream>

#include "Color.h"
#include "Elements.h"
#include "engine/Fail.h"

namespace {

// Modifiers and keys that each element accepts on top of its own. This row isn't in Rows, so find
// never returns it and its null drawing function is never handed out. The lists are plain strings
// with a space between the words, the form that holds expects; a comma would become part of a
// word. In Rows, "emoji" must stay, since find sends names that start with a non-ASCII byte there.
// If a name occurred twice, the first row would win. Only shape and line set the last field, and
// both take x,y points.
constexpr VocabularyRow Common{
    "any element", nullptr, "raw burnt gray flip",
    "turn alpha blur line shadow glow cook tint",
    "turn=degrees, alpha=0..1, blur=units, line=width of an outline, shadow=softness, glow=color, cook=0 (raw)..1, tint=color"};

// To add a word: write its drawing function, declare it in Elements.h, add a row here.
constexpr VocabularyRow Rows[] = {
    // shapes
    {"oval",     drawOval,        "flat hollow",          "edge width",          "an ellipse; edge=width of a darker rim"},
    {"box",      drawBox,         "flat hollow",          "edge width round",    "a box with rounded corners"},
    {"shape",    drawShape,       "flat hollow soft",     "edge width",          "a closed shape through x,y x,y x,y ...; soft: without corners", true},
    {"line",     drawLine,        "soft",                 "width edge",          "a line through x,y x,y ...", true},
    {"star",     drawStar,        "flat hollow",          "edge width points waist round", "a star"},
    {"heart",    drawHeart,       "flat hollow",          "edge width",          "a heart"},
    {"drop",     drawDrop,        "flat hollow",          "edge width",          "a drop"},
    {"ring",     drawRing,        "",                     "width from to",       "a ring or, from and to degrees, a part of one"},
    {"wedge",    drawWedge,       "flat hollow",          "edge width from to",  "a slice of an ellipse, from and to degrees"},
    {"group",    drawGroup,       "",                     "",                    "holds elements, to place or change them together"},
    {"crop",     drawCrop,        "",                     "round",               "cuts off everything outside its box"},
    {"drawing",  drawDrawing,     "",                     "canvas",              "holds elements made for canvas=100x100, and scales them to its size"},
    {"hole",     drawHole,        "",                     "",                    "erases what was painted before it, in an oval with a soft edge"},
    {"contents", drawNothing,     "",                     "",                    "in a definition: the elements in braces where it is used"},
    {"nothing",  drawNothing,     "",                     "",                    "leaves the picture clear"},
    // writing
    {"text",     drawText,        "plain thick",          "rim",                 "\"words\" height color rimcolor; plain: no rim; thick: letters that stand out"},
    {"emoji",    drawEmoji,       "",                     "",                    "\"x\"; an emoji can also stand by itself"},
    // food
    {"drizzle",  drawDrizzle,     "",                     "width",               "sauce in a wavy line; number of waves"},
    {"blob",     drawBlob,        "",                     "seed uneven",         "a dollop"},
    {"sprinkle", drawSprinkle,    "round",                "seed bit",            "number of small bits in one or two colors; bit=size"},
    {"noodles",  drawNoodles,     "",                     "seed width",          "a tangle of noodles, shreds or strips"},
    {"ball",     drawBall,        "matte",                "",                    "a round thing"},
    {"disc",     drawDisc,        "",                     "seed thick",          "a flat round thing (roti, patty, pancake) with a number of spots"},
    {"bun",      drawBun,         "",                     "",                    "the domed top of a bun or loaf"},
    {"spiral",   drawSpiral,      "",                     "width",               "a spiral with a number of turns"},
    // arrangements
    {"heap",     drawHeap,        "",                     "seed each tumble high", "a number of copies of what is in the braces, piled up"},
    {"rows",     drawRows,        "",                     "each",                "copies in rows: across, down"},
    {"stack",    drawStack,       "",                     "seed step",           "a number of copies on top of each other"},
    {"around",   drawAround,      "upright",              "each",                "a number of copies in a ring, turned outward unless upright"},
    // vessels
    {"plate",    drawPlate,       "",                     "",                    "plate, color of its band"},
    {"bowl",     drawBowl,        "back front",           "",                    "bowl, color of what fills it; back and front draw only that half"},
    {"pan",      drawPan,         "left right toward ears", "",                  "pan, color of its oil or sauce; left, right, toward the cook: where its handle is; ears: a wide pan with two"},
    {"pot",      drawPot,         "",                     "",                    "pot, color of what fills it"},
    {"tray",     drawTray,        "",                     "",                    "a flat tray"},
    {"glass",    drawGlass,       "ice foam whipped straw back drink front", "", "a glass; colors of the drink from the top down, how full (0..1); whipped: with whipped cream; back, drink, front: only that part; what is in the braces lies on top"},
    {"jug",      drawJug,         "pour",                 "",                    "a jug, color of what is in it; pour: tilted, how far its stream reaches (0..1)"},
    {"bottle",   drawBottle,      "",                     "",                    "a syrup bottle: content, cap; what is in the braces is on its label"},
    {"jar",      drawJar,         "",                     "",                    "a jar: content, lid; what is in the braces is on its label"},
    {"basket",   drawBasket,      "",                     "",                    "a woven basket"},
    // cooking
    {"flame",    drawFlame,       "",                     "",                    "a number of flames in a row"},
    {"steam",    drawSteam,       "",                     "",                    "a number of curls of steam"},
    {"bubbles",  drawBubbles,     "",                     "seed",                "a number of bubbles on what boils or fries; how far they have grown (0..1), for animations"},
    {"stove",    drawStove,       "",                     "",                    "a stove; what is in the braces stands on it"},
    {"grill",    drawGrill,       "",                     "",                    "a charcoal grill with a number of bars"},
    {"oven",     drawOven,        "open cold front",      "lean",                "an oven, seen from above; open: its door hangs down; front: only the front, through whose window food can be seen; lean=how far its top leans to the right"},
    {"machine",  drawMachine,     "left right front",     "lean",                "a drinks machine: body, drink; left, right: where the glass stands; front: only what is in front of the glass; an icon in the braces"},
    {"griddle",  drawGriddle,     "round",                "lean",                "a flat hot plate"},
    {"hollows",  drawHollows,     "",                     "",                    "a pan with a number of hollows, color of the batter; what is in the braces lies in each"},
    {"tandoor",  drawTandoor,     "",                     "",                    "the glowing mouth of a clay oven"},
    {"steamer",  drawSteamer,     "closed",               "",                    "a steamer with a number of baskets"},
    {"softserve", drawSoftServe,  "",                     "",                    "a soft-serve machine: body, ice cream; a number (0..1) puts a cone under it, filled that far; an icon in the braces"},
    {"shaver",   drawShaver,      "",                     "",                    "an ice shaver: body, ice; how far it has turned (0..1), how full its bowl is (0..1)"},
    {"spit",     drawSpit,        "",                     "",                    "meat on an upright spit in front of its fire; how far it has turned (0..1); slices fall as soon as it turns"},
    {"churn",    drawChurn,       "",                     "",                    "a churn: pot, what is in it; how far its whisk has turned (0..1)"},
    {"lid",      drawLid,         "",                     "",                    "a lid"},
    // scenery
    {"sky",      drawSky,         "",                     "",                    "fills its box with a gradient from the first color at the top to the second"},
    {"glow",     drawGlow,        "",                     "",                    "soft light"},
    {"rays",     drawRays,        "",                     "",                    "a number of rays that fade outward"},
    {"cloud",    drawCloud,       "",                     "",                    "a cloud"},
    {"rain",     drawRain,        "",                     "seed",                "a number of streaks of rain"},
    {"hills",    drawHills,       "peaks",                "seed",                "hills or dunes, number of bends; peaks: mountains, color of their snow"},
    {"sea",      drawSea,         "",                     "seed",                "water with waves"},
    {"island",   drawIsland,      "",                     "seed",                "green, beach"},
    {"tree",     drawTree,        "pine",                 "",                    "a tree"},
    {"palm",     drawPalm,        "",                     "",                    "a palm"},
    // buildings
    {"house",    drawHouse,       "",                     "roof",                "wall, roof, window panes; floors, windows across; roof=gable, flat, dome, onion, curved, pagoda, steps or thatch"},
    {"awning",   drawAwning,      "",                     "",                    "a striped awning"},
    {"stall",    drawStall,       "",                     "",                    "a market stall: two stripes, wood; goods in the braces, on a canvas of 100 by 40; \"name\""},
    {"sign",     drawSign,        "",                     "",                    "a painted board with a \"text\""},
    {"bunting",  drawBunting,     "lights lanterns",      "",                    "a string of flags, lights or lanterns"},
    {"shelf",    drawShelf,       "",                     "",                    "a shelf on which all that is in the braces stands in a row"},
    {"window",   drawWindow,      "open",                 "round",               "frame, view; what is in the braces is seen through it"},
    {"curtain",  drawCurtain,     "",                     "",                    "a stage curtain, how far it is closed (0..1)"},
    // surfaces
    {"tiles",    drawTiles,       "",                     "seed",                "tiles of a size"},
    {"bricks",   drawBricks,      "",                     "seed",                "bricks of a size"},
    {"planks",   drawPlanks,      "upright",              "seed",                "planks of a width"},
    {"counter",  drawCounter,     "",                     "seed",                "the top of a kitchen's counter: boards, far edge; number of boards"},
    {"mat",      drawMat,         "",                     "thick width",         "a cloth, plate or pit in the counter's top, in its perspective: border, middle; number of bars over it"},
    // boards and buttons
    {"button",   drawButton,      "",                     "round icon",          "a wide button; \"text\" height, an icon in the braces"},
    {"round",    drawRoundButton, "",                     "icon",                "a round button with an icon in the braces"},
    {"panel",    drawPanel,       "",                     "round frame",         "a board: frame, paper"},
    {"ribbon",   drawRibbon,      "",                     "icon",                "a ribbon with a \"text\" height"},
    {"bar",      drawBar,         "",                     "frame",               "the empty frame of a progress bar: frame, inside"},
    {"filling",  drawBarFill,     "",                     "",                    "the full bar"},
    // people
    {"customer", drawCustomer,    "",                     "",                    "a customer, 1 to 6, in a \"Mood_1\""},
    {"cook",     drawCook,        "point cheer sad", "",                    "the game's own cook"},
    // icons
    {"coin",     drawCoin,        "",                     "",                    "a gold coin"},
    {"gem",      drawGem,         "",                     "",                    "a diamond"},
    {"lock",     drawLock,        "",                     "",                    "a padlock"},
    {"clock",    drawClock,       "",                     "",                    "a clock"},
    {"cap",      drawCap,         "",                     "",                    "a chef's cap, color of its band"},
    {"tick",     drawTick,        "",                     "",                    "a check mark"},
    {"cross",    drawCross,       "",                     "",                    "a cross"},
    {"plus",     drawPlus,        "",                     "",                    "a plus"},
    {"arrow",    drawArrow,       "",                     "",                    "an arrow to the right"},
    {"bolt",     drawBolt,        "",                     "",                    "a lightning bolt"},
    {"shield",   drawShield,      "",                     "",                    "a shield with what is in the braces"},
    {"bell",     drawCloche,      "",                     "",                    "a covered dish, served"},
};

// Tells whether word is in the list as a whole word. Each place where the letters occur is tested
// for a space or an end of the list on both sides. In "left right toward ears", "ear" is found at
// 18, but an "s" follows at 21, so the search goes on from there, finds nothing more and returns
// false. An empty list holds no word, which is how rows without modifiers or keys refuse all but
// the common ones.
bool holds(std::string_view list, std::string_view word) {
  // word must not be empty: the search moves on by its length and would stay in one place.
  // Skipping the whole length loses no match, since a word without spaces can't begin inside an
  // earlier match and have a space before it.
  for (std::size_t at = 0; (at = list.find(word, at)) != std::string_view::npos; at += word.size()) {
    const std::size_t end = at + word.size();
    if ((at == 0 || list[at - 1] == ' ') && (end == list.size() || list[end] == ' ')) return true;
  }
  return false;
}

// Returns the row for a name, or null if there is none. The name must not be empty, because its
// first byte is read at once. The cast is needed where char is signed: the first byte of an emoji
// in UTF-8, such as 0xF0, would be negative there and never reach 0x80. Only the local name is
// changed to "emoji"; element.name keeps the emoji itself, and drawEmoji takes it from there. The
// pointer goes into the constant table, so it stays valid for the whole run.
const VocabularyRow* find(std::string_view name) {
  // All words of the vocabulary are ASCII, so a name that starts with anything else is an emoji.
  if (static_cast<unsigned char>(name[0]) >= 0x80) name = "emoji";
  for (const VocabularyRow& row : Rows) {
    if (row.name == name) return &row;
  }
  return nullptr;
}

}  // namespace

// Follows the pointer without a test, so it is only for elements whose name find knows, such as
// those that passed checkWords. The reference is to the table's own row and needs no release.
const VocabularyRow& rowOf(const Element& element) { return *find(element.name); }

bool isCommonModifier(const std::string& word) { return holds(Common.modifiers, word); }

// Goes through the element in three steps: its name, its words, its values. Each failed test
// reports the element's origin, so that the place in the recipe can be found. Texts, numbers and
// most values aren't looked at here, so a drawing function can't conclude from this check that
// they are in range.
void checkWords(const Element& element) {
  const VocabularyRow* row = find(element.name);
  // The name has to be settled first, because both loops read the lists in row. They don't test it
  // again, so they count on fail not returning.
  if (!row) fail(element.origin + ": there is no element or definition \"" + element.name + "\".");
  // A bare word may be a color, a common modifier or one of the element's own. On "oven", "open"
  // is found in its row; on "lid", whose list is empty, the same word fails unless a color has
  // that name. The order of the three tests doesn't change the outcome.
  for (const std::string& word : element.words) {
    if (!findColor(word) && !isCommonModifier(word) && !holds(row->modifiers, word)) {
      fail(element.origin + ": \"" + element.name + "\" doesn't know \"" + word + "\", and no color has that name.");
    }
  }
  // Keys are checked against the same two kinds of list, but not against colors. "seed" passes on
  // "bubbles" and fails on "bowl", while "turn" passes on both, because it is in Common.
  for (const auto& [key, value] : element.values) {
    if (!holds(Common.keys, key) && !holds(row->keys, key)) {
      fail(element.origin + ": \"" + element.name + "\" doesn't know \"" + key + "=\".");
    }
    // These two keys take the name of a color. The key was accepted above, so here just the value
    // can be wrong.
    if (holds("glow tint", key) && !findColor(value)) {
      fail(element.origin + ": there is no color \"" + value + "\".");
    }
  }
}

// Prints the common row and then the table in its own order, so moving a row also moves it in the
// help. Each row takes one to three lines: name and help, then the modifiers and the keys if it
// has any.
void printVocabulary() {
  const auto print = [](const VocabularyRow& row) {
    // These texts are views with a length and need not end in a zero byte, so each is printed with
    // its length as the precision. printf reads that from an int, hence the conversions.
    std::printf("%-12.*s %.*s\n", int(row.name.size()), row.name.data(), int(row.help.size()), row.help.data());
    // An empty text padded to 14 makes the indent. It puts the modifiers one column further in
    // than the help, which starts after 12 columns and a space.
    if (!row.modifiers.empty()) std::printf("%14s%.*s\n", "", int(row.modifiers.size()), row.modifiers.data());
    // Splits the keys at the spaces and adds "= " to each, so "edge width" is printed as "edge=
    // width= ". With no keys the stream yields nothing, all stays empty and the line is left out.
    std::istringstream keys{std::string(row.keys)};
    std::string all;
    for (std::string key; keys >> key;) all += key + "= ";
    if (!all.empty()) std::printf("%14s%s\n", "", all.c_str());
  };
  print(Common);
  for (const VocabularyRow& row : Rows) print(row);
}
