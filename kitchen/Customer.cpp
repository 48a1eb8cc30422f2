/*
 * Runs one customer's order, patience and face. order() opens the items and schedules the bubble;
 * calm() refills the patience bar and lets it run down in stages, after each of which
 * checkPatience() changes the mood or reports the loss through onLost. Serving has two steps:
 * take() closes an item at once while its check mark still plays, and closeRanks() later moves the
 * remaining items together. The face is the customer's own picture, so feel() also ends a walk.
 */
#include "kitchen/Customer.h"

#include <algorithm>

#include "kitchen/Film.h"

namespace {

constexpr float BubbleOpens = 0.2f;
constexpr float MoodFrame = 0.2f;

// Positions of the open items in the bubble, from the bottom up. ItemY has a row for each number of open items.
constexpr float ItemX = 83;
constexpr float ItemY[3][3] = {{76}, {40, 120}, {6, 76, 146}};

// Percentages of patience at which the mood changes. At 0 the customer is lost.
constexpr float Restless = 93.75f;
constexpr float Sad = 50;
constexpr float Angry = 20;

// An animation of the face. The picture name takes the character and then the frame number; a
// number repeated in the list holds that frame longer. An empty list leaves the face as it is.
struct Face {
  const char* picture;
  std::vector<int> frames;
  bool loops = true;
  int from = 0;  // index of the frame that it loops back to
};

const Face& faceOf(Customer::Mood mood, int character) {
  static const Face happy{"PA_Character_%d_Happy_%d.png", {1, 1, 1, 2}};
  static const Face sad{"PA_Character_%d_Sad_%d.png", {1, 1, 1, 2}};
  // Plays 1, 2, 2, 2, 2, 3 once and then repeats it without the leading 1.
  static const Face angry{"PA_Character_%d_Angry_%d.png", {1, 2, 2, 2, 2, 3}, true, 1};
  static const Face calm{"PA_Character_%d_Normal_%d.png", {1}, false};
  static const Face unchanged{"", {}};
  static const Face watch{"PA_Character_%d_Activity_%d.png", {1, 2, 3, 4, 5, 5, 4, 3, 2, 1, 6}, false};
  static const Face fan{"PA_Character_%d_Activity_%d.png", {1, 2, 3, 4, 5, 4, 3, 6}, false};
  switch (mood) {
    case Customer::Mood::Happy: return happy;
    case Customer::Mood::Sad: return sad;
    case Customer::Mood::Angry: return angry;
    case Customer::Mood::Restless: return character == 1 ? watch : character == 6 ? fan : unchanged;
    default: return calm;
  }
}

std::vector<std::string> picturesOf(const Face& face, int character) {
  std::vector<std::string> pictures;
  for (int frame : face.frames) pictures.push_back(numbered(face.picture, character, frame));
  return pictures;
}

}  // namespace

Customer::Customer(int number, int character, const Order& order, const KitchenTable& table)
    : Sprite(numbered("PA_Character_%d_Normal_%d.png", character, 1)),
      number(number),
      character_(character),
      order_(order),
      bubbleSize_(table.bubbleSize) {
  scale = {table.figureSize, table.figureSize};
  bubble_ = add<Sprite>("Customer_Popup.png", table.bubblePlace);
  bubble_->anchor = {0, 0.1f};
  bubble_->visible = false;
  patienceFrame_ = bubble_->add<Sprite>("SF_PA_Progress_BG.png", Vec2{32, 110});
  patience_ = patienceFrame_->add<Progress>("SF_PA_Progress_Green.png", patienceFrame_->size.middle(),
                                            Progress::Kind::Column);
  patience_->setPercent(100);
  thumb_ = patienceFrame_->add<Sprite>("SF_PA_Customer_Smiley.png", patienceFrame_->size.middle());
  for (int i = 0; i < 3; ++i) {
    // Orders shorter than three repeat their last dish, so that each sprite has a picture: two
    // items give 0, 1, 1. order() hides the spare ones. The order must have at least one item, or
    // the index would be -1.
    const int dish = order.items[std::min(i, order.size - 1)];
    items_[i] = bubble_->add<Sprite>(numbered(table.orderPicture, dish));
    checkMarks_[i] = bubble_->add<Sprite>("SF_Popup_Right_Icon.png");
    items_[i]->anchor = checkMarks_[i]->anchor = {0.5f, 0};
    checkMarks_[i]->visible = false;
  }
}

void Customer::order(float bubbleDelay, bool patient) {
  ordering_ = true;
  // Reopens served items too, which lets a returning customer place the original order again.
  for (int i = 0; i < 3; ++i) items_[i]->visible = open_[i] = i < order_.size;
  closeRanks();
  thumb_->visible = hasThumb;
  patienceFrame_->visible = !patient;
  patient_ = patient;
  bubble_->stopActions();
  bubble_->visible = false;
  bubble_->scale = {0, 0};
  bubble_->run(sequence(delay(bubbleDelay), show(), scaleTo(BubbleOpens, bubbleSize_)));
}

void Customer::closeBubble() {
  ordering_ = false;
  // Otherwise the countdown could still report a loss while the customer walks out.
  patience_->stopActions();
  bubble_->stopActions();
  bubble_->visible = false;
}

int Customer::openItems() const { return static_cast<int>(std::count(open_.begin(), open_.end(), true)); }

int Customer::find(int dish) const {
  for (int i = 0; i < order_.size; ++i) {
    if (open_[i] && order_.items[i] == dish) return i;
  }
  return -1;
}

void Customer::take(int place) {
  // From here on the item counts as served, though its picture stays for 0.5 seconds and the check
  // mark shows from 0.55 to 1.05 seconds.
  open_[place] = false;
  checkMarks_[place]->run(sequence(delay(0.55f), show(), delay(0.5f), hide()));
  items_[place]->run(sequence(delay(0.5f), hide()));
}

void Customer::closeRanks() {
  const int count = openItems();
  int rank = 0;
  for (int i = 0; i < 3; ++i) {
    if (!open_[i]) continue;
    // With items 0 and 2 open, they move to heights 40 and 120. Served items keep their place, so
    // their check marks don't jump. With none open, this line isn't reached, and the table needs
    // no row for 0.
    items_[i]->position = checkMarks_[i]->position = {ItemX, ItemY[count - 1][rank++]};
  }
}

void Customer::calm(float wait) {
  patience_->stopActions();
  patience_->setPicture("SF_PA_Progress_Green.png");
  patience_->setPercent(100);
  if (patient_ || openItems() == 0) return;
  const auto check = [this] { return call([this] { checkPatience(); }); };
  // Every stage drains 5 points a second, for example 43.75 points in 8.75 seconds, so full
  // patience lasts 20 seconds. Each check runs as its stage ends on a limit, which is why
  // checkPatience() compares with <=.
  patience_->run(sequence(delay(wait),
                          progressFromTo(1.25f, 100, Restless), check(),
                          progressFromTo(8.75f, Restless, Sad), check(),
                          progressFromTo(6, Sad, Angry), check(),
                          progressFromTo(4, Angry, 0), check()));
}

void Customer::startLosingPatience() {
  // Customers whose patience already runs are skipped, because calm() would refill it.
  if (!patient_ || !waits()) return;
  patient_ = false;
  patienceFrame_->visible = true;
  calm(0);
}

void Customer::despair() {
  patience_->stopActions();
  patienceFrame_->visible = true;
  patience_->setPicture("SF_PA_Progress_Red.png");
  patience_->setPercent(10);
  // No countdown runs now, so the bar stays at 10. With this flag cleared, the next calm() starts
  // the usual countdown, and startLosingPatience() leaves the customer alone.
  patient_ = false;
  feel(Mood::Angry);
}

void Customer::checkPatience() {
  const float left = patience();
  if (left <= 0) {
    onLost();
  } else if (left <= Angry) {
    patience_->setPicture("SF_PA_Progress_Red.png");
    feel(Mood::Angry);
  } else if (left <= Sad) {
    patience_->setPicture("SF_PA_Progress_Yellow.png");
    feel(Mood::Sad);
  } else {
    feel(Mood::Restless);
  }
}

void Customer::feel(Mood mood) {
  // Comes before the check for frames, so a mood without pictures still stops the customer.
  stopActions();
  const Face& face = faceOf(mood, character_);
  if (face.frames.empty()) return;
  const std::vector<std::string> pictures = picturesOf(face, character_);
  setPicture(pictures.front());  // now, because a customer who is leaving stops the animation before it begins
  ActionPtr once = frames(pictures, MoodFrame);
  if (!face.loops) {
    run(std::move(once));
  } else {
    run(sequence(std::move(once), forever(frames({pictures.begin() + face.from, pictures.end()}, MoodFrame))));
  }
}

std::vector<std::string> Customer::faces() {
  std::vector<std::string> pictures;
  for (int character = 1; character <= Characters; ++character) {
    for (Mood mood : {Mood::Calm, Mood::Restless, Mood::Happy, Mood::Sad, Mood::Angry}) {
      // Pictures appear as often as they are played, so the list contains duplicates.
      std::ranges::move(picturesOf(faceOf(mood, character), character), std::back_inserter(pictures));
    }
  }
  return pictures;
}
