/*
 * Draws the stage into a surface in memory and checks the pixels. The fixture saves its own
 * pictures, starts an engine that finds them, and offers drawnBox, which turns the bright pixels
 * back into a box in stage space. Most tests place a picture or text and compare that box with one
 * worked out by hand, to within one unit.
 */
#include <SDL.h>
#include <SDL_image.h>

#include "engine/Canvas.h"
#include "engine/Progress.h"
#include "tests/GameTest.h"

namespace {

constexpr Size Picture{400, 400};
constexpr Rect Mark{100, 250, 50, 100};  // the only part of the picture that isn't transparent, in design units
constexpr Size Large{600, 2000};         // too large for one texture

/// Fixture that draws the stage into memory. Its assets are a mostly transparent picture and a very large one.
class DrawTest : public GameTest {
 protected:
  DrawTest() {
    const std::filesystem::path assets = store().parent_path();
    savePicture(assets / "Mark.png", Picture, Mark);
    savePicture(assets / "Large.png", Large, {0, 0, Large.width, Large.height});
    // The new engine looks for its assets in this folder, so the font that labels use by default
    // must be there too.
    std::filesystem::create_symlink(std::filesystem::path(ASSETS_DIR) / TextStyle{}.font, assets / TextStyle{}.font);
    quit();
    engine_.emplace(Engine::Options{.assets = assets, .store = store(), .platform = &platform_, .canvas = &canvas_});
    stage().replace(std::make_unique<Layer>());
  }
  // The engine has a pointer to the canvas, which draws through the renderer into the surface, so
  // they go in this order. Left to its own destructor, the engine would go only after the other
  // two.
  ~DrawTest() override {
    engine_.reset();
    SDL_DestroyRenderer(renderer_);
    SDL_FreeSurface(window_);
  }

  // Reads the lowest byte of a pixel, which is blue. That is enough for white, black and the greys
  // between them. Here y counts from the top, unlike in stage space.
  Uint8 brightness(int x, int y) const {
    const auto* row = static_cast<const Uint8*>(window_->pixels) + y * window_->pitch;
    return reinterpret_cast<const Uint32*>(row)[x] & 0xff;
  }

  /// Draws the stage and returns the bounding box of everything bright, in stage space.
  Rect drawnBox() {
    stage().draw(canvas_);
    // The box starts inside out. If no pixel is bright, its width stays negative, at 0 minus the
    // width of the window, and tests take that as a sign that nothing was drawn.
    int left = window_->w, right = 0, top = window_->h, bottom = 0;
    for (int y = 0; y < window_->h; ++y) {
      for (int x = 0; x < window_->w; ++x) {
        if (brightness(x, y) < 0x80) continue;
        left = std::min(left, x);
        right = std::max(right, x + 1);
        top = std::min(top, y);
        bottom = std::max(bottom, y + 1);
      }
    }
    // Rows count downward but stage space counts upward: in a window 768 high, a box that ends at
    // row 318 has its lower edge at 768 - 318 = 450.
    return {float(left), float(window_->h - bottom), float(right - left), float(bottom - top)};
  }

 private:
  static SDL_Surface* surface(Size size) {
    return SDL_CreateRGBSurfaceWithFormat(0, int(size.width), int(size.height), 32, SDL_PIXELFORMAT_ARGB8888);
  }
  /// Saves a transparent picture with a white box in it.
  static void savePicture(const std::filesystem::path& file, Size size, const Rect& white) {
    SDL_Surface* drawn = surface({size.width * 2, size.height * 2});
    // The file has two pixels per design unit and its rows start at the top. Mark thus becomes a
    // box at x 200, y (400 - 250 - 100) * 2 = 100, 100 wide and 200 high.
    const SDL_Rect box{int(white.x * 2), int((size.height - white.y - white.height) * 2), int(white.width * 2),
                       int(white.height * 2)};
    SDL_FillRect(drawn, &box, 0xffffffff);
    IMG_SavePNG(drawn, file.c_str());
    SDL_FreeSurface(drawn);
  }

  // The order of these members matters, because the renderer needs the surface and the canvas
  // needs the renderer.
  SDL_Surface* window_ = surface({Stage::Width, Stage::Height});
  SDL_Renderer* renderer_ = SDL_CreateSoftwareRenderer(window_);
  Canvas canvas_{renderer_};
  std::optional<Engine> engine_;
};

void expectNear(const Rect& actual, const Rect& expected) {
  EXPECT_NEAR(actual.x, expected.x, 1);
  EXPECT_NEAR(actual.y, expected.y, 1);
  EXPECT_NEAR(actual.width, expected.width, 1);
  EXPECT_NEAR(actual.height, expected.height, 1);
}

TEST_F(DrawTest, TransparentMarginsDoNotMoveAPicture) {
  auto* sprite = stage().scene()->add<Sprite>("Mark.png", Vec2{500, 400});
  // The picture's lower left corner is at (500 - 200, 400 - 200) = (300, 200), and the mark begins
  // 100 to the right of it and 250 above it.
  expectNear(drawnBox(), {400, 450, 50, 100});
  sprite->mirrored = true;
  expectNear(drawnBox(), {550, 450, 50, 100});
  sprite->mirrored = false;
  sprite->rotation = 90;
  expectNear(drawnBox(), {550, 450, 100, 50});
  sprite->rotation = 0;
  sprite->scale = {2, -0.5f};
  expectNear(drawnBox(), {300, 325, 100, 50});
  sprite->remove();

  auto* bar = stage().scene()->add<Progress>("Mark.png", Vec2{500, 400});
  bar->setPercent(30);  // up to 120 of 400 units
  expectNear(drawnBox(), {400, 450, 20, 100});
}

TEST_F(DrawTest, PicturesFarLargerThanTheWindowStayInPlace) {
  auto* sprite = stage().scene()->add<Sprite>("Mark.png", Vec2{3500, -1100});
  sprite->scale = {30, 30};
  // At scale 30 the mark covers x 500 to 2000 and y 400 to 3400. The window cuts that off at 1024
  // and 768, which leaves 524 by 368.
  expectNear(drawnBox(), {500, 400, 524, 368});
  sprite->position = {2000, -3400};
  expectNear(drawnBox(), {0, 0, 500, 768});
}

TEST_F(DrawTest, LargePicturesHaveNoSeams) {
  auto* sprite = stage().scene()->add<Sprite>("Large.png", Stage::Middle + Vec2{0, 0.4f});
  // White at this opacity over black has brightness 180. A row covered by two overlapping pieces
  // would be brighter, and a gap between them darker.
  sprite->opacity = 180;
  for (const float size : {0.39f, 0.77f, 1.21f}) {
    sprite->scale = {size, size};
    const Rect box = drawnBox();
    // Without this check, a picture that isn't drawn at all would pass, because the loop would
    // have no rows to look at.
    ASSERT_GT(box.height, 0);
    for (int y = Stage::Height - int(box.y + box.height); y < Stage::Height - int(box.y); ++y) {
      ASSERT_NEAR(brightness(500, y), 180, 1) << "at size " << size << ", y " << y;
    }
  }
}

TEST_F(DrawTest, ASceneAppearsOnceItsPicturesAreLoaded) {
  const Node* before = stage().scene();
  auto scene = std::make_unique<Layer>();
  // The picture is kept apart from the scene, which is moved away in the next line, so that its
  // state can still be asked at the end.
  const PicturePtr mark = scene->add<Sprite>("Mark.png", Stage::Middle)->picture();
  stage().replace(std::move(scene));
  // The limit keeps a picture that never loads from hanging the test; the check after the loop
  // fails instead.
  for (int frame = 0; frame < 5000 && stage().scene() == before; ++frame) {
    EXPECT_LT(drawnBox().width, 0) << "the old scene is still shown";
    play(1.0f / 60);
  }
  EXPECT_NE(stage().scene(), before);
  EXPECT_TRUE(mark->finished());
}

TEST_F(DrawTest, OutlinesSurroundLettersEvenly) {
  constexpr Color Black{0, 0, 0}, White;
  std::vector<Size> boxes{{}};
  for (float width = 100; width < 300; width += 5) boxes.push_back({width, 400});  // some just fit another letter
  for (const Size box : boxes) {
    const auto drawnBoxWith = [&](Color letters, Color outline) {
      const TextStyle style{.size = 60, .color = letters, .outline = outline, .outlineWidth = 5, .box = box};
      auto* label = stage().scene()->add<Label>("H H H\nH", Stage::Middle, style);
      const Rect drawn = drawnBox();
      label->remove();
      return drawn;
    };
    // Only white counts as bright, so this measures the letters alone, and the swapped colors
    // below measure the outline. An outline of 5 on each side adds 10 to the width and height.
    const Rect letters = drawnBoxWith(White, Black);
    expectNear(drawnBoxWith(Black, White), {letters.x - 5, letters.y - 5, letters.width + 10, letters.height + 10});
  }
}

TEST_F(DrawTest, BlankTextDrawsNothing) {
  // The last two texts aren't empty, but they hold only characters without width and a line break.
  for (const char* text : {"", " ", "\u200b", "\u200b\n\u2060"}) {
    stage().scene()->add<Label>(text, Stage::Middle, TextStyle{.outlineWidth = 2, .box = {300, 200}});
    EXPECT_LT(drawnBox().width, 0) << "nothing is drawn";
  }
}

}  // namespace
