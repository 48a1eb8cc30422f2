/*
 * Draws buildings and their fittings from recipe elements. Each public function reads its settings
 * through a `Brush`, with fallbacks for what the recipe leaves out, and paints from back to front,
 * so that later shapes cover the joins of earlier ones. Larger things reuse smaller ones: a house
 * gets its roof from `drawRoof`, and stalls and curtains call `drawAwning` with a `Brush` built on
 * the spot. Cairo keeps one current path per context, so a shape traced here is filled and edged,
 * then cleared before the next one starts.
 */
#include <algorithm>
#include <cmath>

#include "Elements.h"
#include "Ink.h"

// Houses, stalls, and fittings such as awnings, shelves and curtains.

namespace {

/// Traces the outline of a roof that fills `box` from the eaves to the top.
void roofPath(cairo_t* ink, const std::string& kind, Box box) {
  const double middle = box.middleX(), height = box.height;
  // Each kind starts at the lower left corner and ends at the lower right one, so closing the path
  // draws the eaves.
  cairo_move_to(ink, box.x, box.bottom());
  if (kind == "dome") {
    cairo_curve_to(ink, box.x - 4, box.y + height * 0.35, middle - height * 0.3, box.y + height * 0.2, middle, box.y);
    cairo_curve_to(ink, middle + height * 0.3, box.y + height * 0.2, box.right() + 4, box.y + height * 0.35,
                   box.right(), box.bottom());
  } else if (kind == "onion") {
    // The widths follow the height, not the box. At a height of 100, `half` is 36, the neck is
    // 21.6 from the middle, and the control points at 61.2 make the bulb swell out above it.
    const double half = height * 0.36;
    cairo_curve_to(ink, box.x + box.width * 0.2, box.bottom(), middle - half * 0.6, box.y + height * 0.82,
                   middle - half * 0.6, box.y + height * 0.72);
    cairo_curve_to(ink, middle - half * 1.7, box.y + height * 0.42, middle - half * 0.5, box.y + height * 0.3, middle,
                   box.y);
    cairo_curve_to(ink, middle + half * 0.5, box.y + height * 0.3, middle + half * 1.7, box.y + height * 0.42,
                   middle + half * 0.6, box.y + height * 0.72);
    cairo_curve_to(ink, middle + half * 0.6, box.y + height * 0.82, box.right() - box.width * 0.2, box.bottom(),
                   box.right(), box.bottom());
  } else if (kind == "curved") {
    cairo_curve_to(ink, middle - height * 0.9, box.bottom() - 8, middle - height * 0.5, box.y, middle - height * 0.4,
                   box.y);
    cairo_line_to(ink, middle + height * 0.4, box.y);
    cairo_curve_to(ink, middle + height * 0.5, box.y, middle + height * 0.9, box.bottom() - 8, box.right(),
                   box.bottom());
  } else if (kind == "steps") {
    constexpr int Steps = 4;
    // The 0.6 keeps the top step wide. In a box 100 wide, the steps start 43 from the middle and
    // move in by 9.35 each, so the fourth is still 15 from it and the top is 30 wide.
    const double inset = box.width * 0.07, stepWidth = (box.width / 2 - inset) / (Steps + 0.6);
    for (int side : {-1, 1}) {
      for (int i = 0; i < Steps; ++i) {
        // The left side climbs from step 0 to 3 and the right side goes down from 3 to 0, which
        // keeps the outline in one piece.
        const int step = side < 0 ? i : Steps - 1 - i;
        const double x = middle + side * (box.width / 2 - inset - step * stepWidth);
        const double bottom = box.bottom() - height * step / Steps, top = box.bottom() - height * (step + 1) / Steps;
        cairo_line_to(ink, x, side < 0 ? bottom : top);
        cairo_line_to(ink, x, side < 0 ? top : bottom);
      }
    }
    cairo_line_to(ink, box.right(), box.bottom());
  } else if (kind == "thatch") {
    cairo_curve_to(ink, box.x + box.width * 0.1, box.y + height * 0.6, box.x + box.width * 0.18, box.y, middle, box.y);
    cairo_curve_to(ink, box.right() - box.width * 0.18, box.y, box.right() - box.width * 0.1, box.y + height * 0.6,
                   box.right(), box.bottom());
  } else {
    // A gable, and also any word not handled above, becomes a plain triangle.
    cairo_line_to(ink, middle, box.y);
    cairo_line_to(ink, box.right(), box.bottom());
  }
  cairo_close_path(ink);
}

// Puts the roof on top of `house`, sized by the house's width alone. A house 200 wide gets a
// sloped roof 68 high that sticks out 14 on both sides.
void drawRoof(const Brush& brush, Box house, Color color) {
  const std::string kind = brush.word("roof", "gable");
  const double height = house.width * 0.34, overhang = house.width * 0.07;
  if (kind == "flat") {
    drawSlab(brush.ink, {house.x - overhang, house.y - 8, house.width + 2 * overhang, 12}, color, 3);
    return;
  }
  // The fill and the edge share one path, so it may be cleared only after both.
  const auto cover = [&](const std::string& shape, Box box) {
    roofPath(brush.ink, shape, box);
    fillLit(brush.ink, color, 0.25);
    strokeEdge(brush.ink, color, 1.5);
    clearPath(brush.ink);
  };
  // The eaves end 4 below the top of the wall, so that no gap shows between them.
  const Box whole{house.x - overhang, house.y + 4 - height, house.width + 2 * overhang, height};
  if (kind == "pagoda") {
    // Two roofs with upturned corners, the upper one on a low story of its own.
    drawSlab(brush.ink, whole.part(0.28, 0.3, 0.72, 0.8), lighter(color, 0.5), 0);
    cover("curved", whole.part(0.17, -0.16, 0.83, 0.38));
    cover("curved", whole.part(-0.04, 0.42, 1.04, 1));
    return;
  }
  cover(kind, whole);
  if (kind != "thatch") return;
  Random random(7);
  // Straws are spaced 7 apart. They lean away from the middle by 5% of their distance to it, and
  // end up to 7 below the eaves for a ragged edge.
  for (double x = whole.x + 14; x < whole.right() - 12; x += 7) {
    const double top = whole.bottom() - height * random.between(0.2, 0.42);
    cairo_move_to(brush.ink, x, top);
    cairo_line_to(brush.ink, x + (x - whole.middleX()) * 0.05, whole.bottom() + random.between(0, 7));
    strokePath(brush.ink, darker(color, random.between(0.1, 0.3)), 2.4);
    clearPath(brush.ink);
  }
}

}  // namespace

// Color 0 is for the wall, 1 for the roof and 2 for the glass; number 0 gives the floors and 1 the
// windows on each. The roof comes last because it overlaps the wall.
void drawHouse(const Brush& brush) {
  const Color wall = brush.color(0, "cream"), roof = brush.color(1, "brick"), glass = brush.color(2, "teal");
  // This must leave room for what `drawRoof` adds above the wall. In a box 100 wide, the house is
  // 86 wide and a gable rises about 25 above it, within the 42 kept free. A flat roof rises
  // exactly 8.
  const double roofHeight = brush.word("roof", "gable") == "flat" ? 8 : brush.box.width * 0.42;
  const Box house{brush.box.x + brush.box.width * 0.07, brush.box.y + roofHeight, brush.box.width * 0.86,
                  brush.box.height - roofHeight};
  drawSlab(brush.ink, house, wall, 2, 0.15);
  const int floors = brush.count(0, 2), across = brush.count(1, 3);
  // The extra 0.3 of a floor leaves a strip of bare wall below the lowest windows.
  const double width = house.width / across, height = house.height / (floors + 0.3);
  for (int floor = 0; floor < floors; ++floor) {
    for (int column = 0; column < across; ++column) {
      const Box window{house.x + (column + 0.24) * width, house.y + (floor + 0.28) * height, width * 0.52,
                       height * 0.56};
      drawSlab(brush.ink, window, darker(wall, 0.3), window.width * 0.3);
      drawSlab(brush.ink, window.inset(window.width * 0.1), glass, window.width * 0.24, 0.5);
      drawSlab(brush.ink, {window.x - 3, window.bottom(), window.width + 6, height * 0.06}, lighter(wall, 0.3), 1);
    }
  }
  drawRoof(brush, house, roof);
}

void drawAwning(const Brush& brush) {
  const Color one = brush.color(0, "red"), other = brush.color(1, "white");
  const Box box = brush.box;
  // The default is odd, so that both ends get the same color: a width of 340 gives 10 * 2 + 1 = 21
  // stripes. A number in the recipe is used as it is, even or odd.
  const int stripes = brush.count(0, std::max(5.0, std::round(box.width / 34) * 2 + 1));
  // The top edge is shorter than the bottom one by `lean` at both ends, so the stripes fan out
  // towards the viewer.
  const double width = box.width / stripes, lean = std::min(width * 0.6, box.height * 0.5),
               topWidth = (box.width - 2 * lean) / stripes;
  const double edge = box.bottom() - std::min(width * 0.5, box.height * 0.35);
  for (int i = 0; i < stripes; ++i) {
    const Color color = i % 2 ? other : one;
    const double left = box.x + i * width, top = box.x + lean + i * topWidth;
    cairo_move_to(brush.ink, top, box.y);
    cairo_line_to(brush.ink, top + topWidth, box.y);
    cairo_line_to(brush.ink, left + width, edge);
    // A curve like this covers three quarters of the way to its control points. With scallops 9
    // deep, that is 0.75 * (9 + 3) = 9, just the bottom of the box.
    cairo_curve_to(brush.ink, left + width, box.bottom() + 3, left, box.bottom() + 3, left, edge);
    cairo_close_path(brush.ink);
    fillLit(brush.ink, color, 0.22);
    strokeEdge(brush.ink, color, 0.8);
    clearPath(brush.ink);
  }
  // A faint dark band marks the fold where the scallops begin. It has to follow the loop, or the
  // stripes would cover it.
  cairo_rectangle(brush.ink, box.x, edge - 2, box.width, 3);
  fillPlain(brush.ink, faded(colorNamed("darkbrown"), 0.18));
  clearPath(brush.ink);
}

// The order matters here: backdrop, posts, goods, desk, awning, text. The awning hides the tops of
// the posts.
void drawStall(const Brush& brush) {
  const Color wood = brush.color(2, "wood");
  const Box box = brush.box;
  const Box shade = box.part(0, 0, 1, 0.3), desk = box.part(0.03, 0.62, 0.97, 1);
  drawSlab(brush.ink, box.part(0.1, 0.2, 0.9, 0.7), darker(wood, 0.5), 0);
  for (const double x : {0.07, 0.89}) drawSlab(brush.ink, box.part(x, 0.16, x + 0.04, 1), darker(wood, 0.15), 2);
  // The goods reach down to 0.655, while the desk starts at 0.62 and is drawn afterwards, so they
  // seem to stand behind it.
  drawFitted(brush.ink, brush.inside(), {100, 40}, box.part(0.12, 0.3, 0.88, 0.655));
  drawSlab(brush.ink, desk, wood, 3);
  const int boards = std::max(3, static_cast<int>(desk.width / 26));
  for (int i = 1; i < boards; ++i) {
    cairo_move_to(brush.ink, desk.x + desk.width * i / boards, desk.y + desk.height * 0.2);
    cairo_line_to(brush.ink, desk.x + desk.width * i / boards, desk.bottom());
    strokePath(brush.ink, darker(wood, 0.25), 1);
    clearPath(brush.ink);
  }
  drawSlab(brush.ink, {desk.x - 5, desk.y - 2, desk.width + 10, desk.height * 0.2}, lighter(wood, 0.2), 3);
  // The awning reads the stall's own element: colors 0 and 1 and the first number of the recipe
  // set its stripes, which is why the wood is color 2.
  drawAwning({brush.ink, brush.element, shade});
  if (!brush.text().empty()) {
    // The text needs an element of its own, since the stall's colors and numbers mean other
    // things. `Brush` only refers to its element, so this variable must live until `drawText`
    // returns.
    Element text{
        .name = "text", .words = {"cream", "darkbrown"}, .texts = brush.element.texts, .numbers = {desk.height * 0.5}};
    drawText({brush.ink, text, desk.part(0.08, 0.2, 0.92, 1)});
  }
}

void drawSign(const Brush& brush) {
  const Color board = brush.color(0, "darkwood");
  drawSlab(brush.ink, brush.box, darker(board, 0.3), brush.box.height * 0.2);
  drawSlab(brush.ink, brush.box.inset(brush.box.height * 0.07), board, brush.box.height * 0.16, 0.25);
  // The contents are drawn before the text, so the text stays on top, and they appear even on a
  // sign without any.
  drawElements(brush.ink, brush.inside(), brush.box);
  if (brush.text().empty()) return;
  const double height = brush.number(0, brush.box.height * 0.58);
  Element text{.name = "text", .texts = brush.element.texts, .numbers = {height}};
  // Values are kept as strings, hence the conversion. The rim grows with the letters: a tenth of
  // their height.
  text.values["rim"] = std::to_string(height * 0.1);
  drawText({brush.ink, text, brush.box.part(0.08, 0, 0.92, 1)});
}

void drawBunting(const Brush& brush) {
  const Box box = brush.box;
  const int count = brush.count(0, std::max(5.0, box.width / 40));
  // This parabola must match the string drawn below. Its lowest point is 0.55 of the height; the
  // curve's is 0.75 * 0.73 = 0.5475. Change both together, or the flags come off the string.
  const auto sag = [&](double share) { return box.y + 4 * share * (1 - share) * box.height * 0.55; };
  cairo_move_to(brush.ink, box.x, box.y);
  cairo_curve_to(brush.ink, box.x + box.width / 3, box.y + box.height * 0.73, box.x + box.width * 2 / 3,
                 box.y + box.height * 0.73, box.right(), box.y);
  strokePath(brush.ink, colorNamed("brown"), 1.6);
  clearPath(brush.ink);
  constexpr const char* Colors[] = {"red", "yellow", "teal", "orange", "pink", "blue"};
  // In a box 100 high, the middle flag hangs from 55 and is 42 long, so it ends at 97, still
  // inside.
  const double width = box.width / count * 0.8, height = box.height * 0.42;
  for (int i = 0; i < count; ++i) {
    const double share = (i + 0.5) / count, x = box.x + share * box.width, y = sag(share);
    // Colors from the recipe alternate. Without any, the six defaults take turns; with just one,
    // every second item still gets a default.
    const Color color = brush.color(i % 2, Colors[i % 6]);
    if (brush.is("lights")) {
      // The glow is finished before the bulb is traced, because the fill after these branches
      // works on the current path.
      Element glow{.name = "glow", .words = {"yellow"}};
      drawGlow({brush.ink, glow, {x - height * 0.7, y - height * 0.2, height * 1.4, height * 1.4}});
      oval(brush.ink, {x - height * 0.18, y + height * 0.2, height * 0.36, height * 0.44});
    } else if (brush.is("lanterns")) {
      oval(brush.ink, {x - height * 0.45, y + 2, height * 0.9, height * 0.8});
    } else {
      polygon(brush.ink, {{x - width / 2, y - 1}, {x + width / 2, y - 1}, {x, y + height}});
    }
    fillLit(brush.ink, color, 0.35);
    strokeEdge(brush.ink, color, 1);
    clearPath(brush.ink);
  }
}

void drawShelf(const Brush& brush) {
  const Color wood = brush.color(0, "wood");
  const Box box = brush.box;
  const double thickness = std::min(14.0, box.height * 0.18);
  for (const double x : {0.1, 0.86}) {
    // The brackets start level with the board and reach half its thickness below the box. The
    // board is drawn last and covers their tops.
    drawSlab(brush.ink, {box.x + box.width * x, box.bottom() - thickness, box.width * 0.03, thickness * 1.5},
             darker(wood, 0.3));
  }
  const int count = static_cast<int>(brush.inside().size());
  for (int i = 0; i < count; ++i) {
    // Everything on the shelf gets an equal slot, with 4 left free between neighbors. An empty
    // shelf never gets to this division.
    const double width = box.width * 0.94 / count;
    drawFitted(brush.ink, {brush.inside()[i]}, {100, 100},
               {box.x + box.width * 0.03 + i * width + 2, box.y, width - 4, box.height - thickness});
  }
  drawSlab(brush.ink, {box.x, box.bottom() - thickness, box.width, thickness * 0.8}, wood, 3, 0.3);
}

void drawWindow(const Brush& brush) {
  const Color frame = brush.color(0, "wood"), view = brush.color(1, "sky");
  const Box box = brush.box;
  const double width = std::min(box.width, box.height) * 0.07, round = brush.value("round", 6);
  drawSlab(brush.ink, box, frame, round);
  const Box pane = box.inset(width);
  cairo_save(brush.ink);
  // The inner corners are rounded less than the outer ones, by the width of the frame. For a
  // window of 200 by 100, the frame is 7 wide, so the default of 6 leaves square corners.
  roundedBox(brush.ink, pane, std::max(0.0, round - width));
  fillLit(brush.ink, view, 0.4);
  // Clipping also uses up the path, so it isn't cleared here. The clip keeps the contents inside
  // the pane until `cairo_restore` lifts it.
  cairo_clip(brush.ink);
  drawElements(brush.ink, brush.inside(), pane);
  cairo_restore(brush.ink);
  if (!brush.is("open")) {
    drawSlab(brush.ink, {box.middleX() - width * 0.3, pane.y, width * 0.6, pane.height}, frame, 1);
    drawSlab(brush.ink, {pane.x, box.middleY() - width * 0.3, pane.width, width * 0.6}, frame, 1);
  }
}

void drawCurtain(const Brush& brush) {
  const Color cloth = brush.color(0, "red");
  const Box box = brush.box;
  const double closed = brush.number(0, 1), fold = box.width / 22;
  for (const int side : {-1, 1}) {
    // At 0, a strip of 6% of each half stays visible; at 1, the two sides meet in the middle.
    const double reach = box.width / 2 * (0.06 + 0.94 * closed), start = side < 0 ? box.x : box.right();
    // The number of folds follows the reach, but never drops below 2. In a box 440 wide, a closed
    // side has 11 folds of 20 and an open one has 2 of 6.6.
    const int folds = std::max(2, static_cast<int>(reach / fold + 0.5));
    const double width = reach / folds;
    // Drawn from the inner fold to the outer one, each fold overlapping its neighbors by 1 so that
    // no gaps show.
    for (int i = folds - 1; i >= 0; --i) {
      const double left = side < 0 ? start + i * width : start - (i + 1) * width;
      const double hem = box.bottom() - (i % 2 ? 6 : 0);
      // Starting 20 above the box keeps the rounded upper corners out of it.
      roundedBox(brush.ink, {left - 1, box.y - 20, width + 2, hem - box.y + 20}, width * 0.3);
      cairo_pattern_t* pattern = cairo_pattern_create_linear(left, 0, left + width, 0);
      addStop(pattern, 0, darker(cloth, 0.42));
      addStop(pattern, 0.45, lighter(cloth, 0.2));
      addStop(pattern, 1, darker(cloth, 0.42));
      fillWith(brush.ink, pattern);
      clearPath(brush.ink);
    }
  }
  Element valance{.name = "awning", .words = {brush.colorCount() ? brush.element.words[0] : "red", "gold"}};
  // The valance comes last, to cover the upper part of the folds. Without a number, `drawAwning`
  // derives the stripes from the width.
  drawAwning({brush.ink, valance, {box.x - 20, box.y - 8, box.width + 40, 86}});
}
