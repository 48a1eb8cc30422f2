/*
 * Shows a small box with either a message or the explanation of a booster. Both public
 * constructors first run the private one, which starts the opening wobble, and then add their
 * pictures and texts to the moving content.
 */
#include "shop/ShopBox.h"

#include "engine/Label.h"
#include "shop/Catalog.h"

ShopBox::ShopBox() : Popup({.size = 1, .veil = 120}) {
  drawnLast = true;  // also over the veil of an introduction
  Touch_Enable();
  // Starts from nothing, so that the first step of the wobble makes the box grow.
  content().scale = {0, 0};
  wobble();
}

ShopBox::ShopBox(const std::string& message) : ShopBox() {
  content().add<Sprite>("NotEnoughPopup.png", Vec2{566, 416});
  content().add<Label>(message, Vec2{566, 440},
                       TextStyle{.size = 36, .outline = {0, 112, 21}, .outlineWidth = 2, .box = {344, 160}});
  content().add<Button>("NotEnoughOK.png", Vec2{566, 315}, [this] { close(); });
}

ShopBox::ShopBox(Booster explained) : ShopBox() {
  content().add<Sprite>("SS_Icon_Popup.png", Vec2{532, 404});
  content().add<Sprite>(iconOf(explained), Vec2{532, 404});
  content().add<Label>(shopItemOf(explained).text, Vec2{532, 286},
                       TextStyle{.size = 26, .color = Orange, .box = {370, 80}});
  content().add<Label>(nameOf(explained), Vec2{532, 560},
                       TextStyle{.size = 26, .outline = {203, 34, 59}, .outlineWidth = 1});
  content().add<Button>("Setting_Close.png", Vec2{748, 545}, [this] { close(); });
}

void ShopBox::wobble() {
  // Ends a wobble that is still running, as two at once would both set the scale.
  content().stopActions();
  content().run(sequence(scaleTo(0.2f, Vec2{1.1f, 0.9f}), scaleTo(0.2f, Vec2{0.9f, 1.1f}), scaleTo(0.2f, 1)));
}

void ShopBox::close() {
  // A repeated close must not start the wobble again. The 0.6 seconds below match its three steps
  // of 0.2.
  if (!leaving()) wobble();
  leave(0.6f);
}
