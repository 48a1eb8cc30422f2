/*
 * Walks a kitchen's table once and collects the names of its pictures, turning each pattern into
 * one name per place. Background, counter and curtain come first, then the shared pictures, the
 * customers' faces and the dishes, and finally sources, scenery and stations. Names are not
 * checked for duplicates, so a picture used by two stations is listed twice.
 */
#include "kitchen/KitchenPictures.h"

#include "kitchen/Customer.h"
#include "kitchen/Film.h"

namespace {

/// Pictures that every kitchen uses.
constexpr const char* Common[] = {
    "BlackBG_2.png", "Customer_Popup.png", "IndicationBG.png", "IndicationRing.png", "Kachori_oil_Progress_1.png",
    "Kachori_oil_Progress_2.png", "Kachori_oil_Progress_BG_1.png", "Kachori_oil_Progress_BG_2.png", "PA_Hand_1.png",
    "PA_Hand_2.png", "PA_Temp_Candy.png", "PA_Temp_Dish.png", "SF_LevelStart_Popup.png", "SF_PA_Panel.png",
    "SF_PA_Progress_Green.png", "SF_PA_Progress_Red.png", "SF_PA_Progress_Yellow.png",
    "SF_PA_Temp_InstantServe.png", "SF_Popup_Right_Icon.png",
};

}  // namespace

std::vector<std::string> picturesOf(const KitchenTable& table) {
  std::vector<std::string> names;
  const auto add = [&](const std::string& pattern, size_t count = 1) {
    // An empty pattern adds nothing, so optional pictures can be passed in without a check.
    for (size_t i = 1; i <= count && !pattern.empty(); ++i) names.push_back(numbered(pattern, static_cast<int>(i)));
  };
  // A film of 4 pictures at a station with 3 places adds 12 names.
  const auto addFilm = [&](const Film& film, size_t count = 1) {
    for (const std::string& picture : film.pictures) add(picture, count);
  };
  // Large pictures come first, because a stutter is hardly noticed while the loading bar is still empty.
  add(table.background);
  add(table.counter);
  if (table.curtain) add("Curten_Ani_%d.png", CurtainFrames);
  names.insert(names.end(), std::begin(Common), std::end(Common));
  for (const std::string& face : Customer::faces()) add(face);
  for (const Dish& dish : table.dishes) names.push_back(numbered(table.orderPicture, dish.id));
  for (const Source& source : table.sources) add(source.picture);
  for (const Scenery& scenery : table.scenery) addFilm(scenery.picture);
  for (const Station& station : table.stations) {
    const size_t count = station.spots.size();
    for (size_t i = 0; i < count; ++i) {
      // Each spot has its own lock pattern, so only its own number is filled in: index 0 gives
      // place 1.
      if (!station.spots[i].lock.empty()) names.push_back(numbered(station.spots[i].lock, static_cast<int>(i + 1)));
    }
    for (const std::string* picture : {&station.under, &station.over}) add(*picture, count);
    for (const Film* film : {&station.lid, &station.jug}) addFilm(*film, count);
    for (const Food& food : station.foods) {
      for (const Film* film : {&food.picture, &food.working, &food.burnt, &food.emptyPlate}) addFilm(*film, count);
      add(food.flight, count);
    }
  }
  return names;
}
