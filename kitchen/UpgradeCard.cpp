/*
 * Builds the card of one upgrade, with a button that shows its price, and tells whether a point
 * hits either of them. The constructor sets the price through showPrice; checkPrice compares that
 * stored price with the player's coins and darkens the button if they fall short.
 */
#include "kitchen/UpgradeCard.h"

namespace {

std::string pictureOf(const UpgradeTable& table, size_t index) {
  // A place without its own picture number uses its position counted from 1: index 2 gives 3,
  // unless picture is, say, 7.
  const int own = table.places[index].picture;
  return table.cards + std::to_string(own > 0 ? own : static_cast<int>(index) + 1) + ".png";
}

}  // namespace

UpgradeCard::UpgradeCard(const UpgradeTable& table, size_t index)
    : Sprite(pictureOf(table, index), table.places[index].card),
      item(table.items[index]),
      locked(item.locked()),
      skin_(table.skin) {
  // Converts the button's place to the card's own coordinates, which start at its corner: with the
  // card at x 300, 100 wide, a button at 320 gets 70.
  button_ = add<Sprite>(skin_.blueButton, table.places[index].button - position + size.middle());
  const Vec2 middle = button_->size.middle();
  coin_ = button_->add<Sprite>(skin_.coin, middle);
  label_ = button_->add<Label>("", middle + Vec2{13, 0},
                               TextStyle{.size = 28, .outline = table.priceOutline, .outlineWidth = 2});
  showPrice();
  if (locked) {
    setPicture(skin_.lockBox);
    position.y = table.places[index].button.y + 7 + size.height / 2;  // it stands on its shelf
    button_->visible = false;
  }
}

bool UpgradeCard::isAt(Vec2 point) const { return covers(point) || (button_->visible && button_->covers(point)); }

void UpgradeCard::showPrice() {
  const bool complete = item.complete();
  // A price of 0 also keeps checkPrice from replacing the three stars.
  price_ = complete ? 0 : item.price();
  label_->setText(std::to_string(price_));
  coin_->visible = label_->visible = !complete;
  if (complete) button_->setPicture(skin_.threeStars);
}

void UpgradeCard::checkPrice(int coins) {
  if (price_ > coins) button_->setPicture(skin_.blackButton);
}
