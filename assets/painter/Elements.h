/*
 * Declares the drawing functions behind one signature: each takes just a `Brush` and returns
 * nothing, so a single type of function pointer fits them all. Whatever a function needs must
 * therefore come through the brush. Customer.cpp shows how: it takes the box, the cairo context,
 * the words, the text and the element's origin from there, and restores the context after drawing.
 * A definition whose parameters differ from its declaration here compiles as a separate overload,
 * and calls to the declared one then fail to link.
 */
#pragma once

#include "Brush.h"

// The drawing functions of the vocabulary, grouped by the file that defines them.

// Shapes.cpp
void drawGroup(const Brush& brush);
void drawCrop(const Brush& brush);
// The parser turns each use of a definition into an element named "drawing". It holds the parsed
// body inside, the common modifiers as its words, and the size of the definition as the value
// "canvas".
void drawDrawing(const Brush& brush);
void drawOval(const Brush& brush);
void drawBox(const Brush& brush);
void drawShape(const Brush& brush);
void drawLine(const Brush& brush);
void drawStar(const Brush& brush);
void drawHeart(const Brush& brush);
void drawDrop(const Brush& brush);
void drawRing(const Brush& brush);
void drawWedge(const Brush& brush);
void drawHole(const Brush& brush);
void drawNothing(const Brush& brush);

// Text.cpp
void drawText(const Brush& brush);
void drawEmoji(const Brush& brush);

// Food.cpp
void drawDrizzle(const Brush& brush);
void drawBlob(const Brush& brush);
void drawSprinkle(const Brush& brush);
void drawNoodles(const Brush& brush);
void drawBall(const Brush& brush);
void drawDisc(const Brush& brush);
void drawBun(const Brush& brush);
void drawSpiral(const Brush& brush);

// Arrangements.cpp
void drawHeap(const Brush& brush);
void drawRows(const Brush& brush);
void drawStack(const Brush& brush);
void drawAround(const Brush& brush);

// Vessels.cpp
void drawPlate(const Brush& brush);
void drawBowl(const Brush& brush);
void drawPan(const Brush& brush);
void drawPot(const Brush& brush);
void drawTray(const Brush& brush);
void drawBasket(const Brush& brush);

// Glasses.cpp
void drawGlass(const Brush& brush);
void drawJug(const Brush& brush);
void drawBottle(const Brush& brush);
void drawJar(const Brush& brush);

// Boards.cpp
void drawButton(const Brush& brush);
void drawRoundButton(const Brush& brush);
void drawPanel(const Brush& brush);
void drawRibbon(const Brush& brush);
void drawBar(const Brush& brush);
void drawBarFill(const Brush& brush);

// Customer.cpp
void drawCustomer(const Brush& brush);
// Chooses the pose from the element's words: "cheer" wins over "sad", and without either the cook
// points.
void drawCook(const Brush& brush);

// Icons.cpp
void drawCoin(const Brush& brush);
void drawGem(const Brush& brush);
void drawLock(const Brush& brush);
void drawClock(const Brush& brush);
void drawCap(const Brush& brush);
void drawTick(const Brush& brush);
void drawCross(const Brush& brush);
void drawArrow(const Brush& brush);
void drawPlus(const Brush& brush);
void drawBolt(const Brush& brush);
void drawShield(const Brush& brush);
void drawCloche(const Brush& brush);

// Stations.cpp
void drawFlame(const Brush& brush);
void drawSteam(const Brush& brush);
void drawBubbles(const Brush& brush);
void drawStove(const Brush& brush);
void drawGrill(const Brush& brush);
void drawLid(const Brush& brush);

// Machines.cpp
void drawOven(const Brush& brush);
void drawMachine(const Brush& brush);
void drawGriddle(const Brush& brush);
void drawHollows(const Brush& brush);
void drawTandoor(const Brush& brush);
void drawSteamer(const Brush& brush);

// MovingMachines.cpp
void drawSoftServe(const Brush& brush);
void drawShaver(const Brush& brush);
void drawSpit(const Brush& brush);
void drawChurn(const Brush& brush);

// Scenery.cpp
void drawSky(const Brush& brush);
// Face.h declares an overload that takes a cairo context, a box and a color. Where both are
// visible, the arguments decide, and taking the address needs a target type that selects one.
void drawGlow(const Brush& brush);
void drawRays(const Brush& brush);
void drawCloud(const Brush& brush);
void drawRain(const Brush& brush);
void drawHills(const Brush& brush);
void drawSea(const Brush& brush);
void drawIsland(const Brush& brush);
void drawTree(const Brush& brush);
void drawPalm(const Brush& brush);

// Buildings.cpp
void drawHouse(const Brush& brush);
void drawAwning(const Brush& brush);
void drawStall(const Brush& brush);
void drawSign(const Brush& brush);
void drawBunting(const Brush& brush);
void drawShelf(const Brush& brush);
void drawWindow(const Brush& brush);
void drawCurtain(const Brush& brush);

// Surfaces.cpp
void drawTiles(const Brush& brush);
void drawBricks(const Brush& brush);
void drawPlanks(const Brush& brush);
void drawCounter(const Brush& brush);
void drawMat(const Brush& brush);
