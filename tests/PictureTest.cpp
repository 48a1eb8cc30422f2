/*
 * Looks up three pictures by name and compares one side of each with a fixed number.
 */
#include "tests/GameTest.h"

class PictureTest : public GameTest {};

TEST_F(PictureTest, ALowResolutionVeilKeepsItsSize) {
  EXPECT_EQ(picture("BlackBG_2.png")->size.width, 1320);
  EXPECT_EQ(picture("IndicationBG.png")->size.height, 1540);
  EXPECT_EQ(picture("Setting_Close.png")->size.width, 62);
}
