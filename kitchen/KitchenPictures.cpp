#include "kitchen/KitchenPictures.h"

#include "kitchen/Customer.h"
#include "kitchen/Gestures.h"

namespace {

/// Those that every kitchen has.
constexpr const char* Common[] = {
    "BlackBG_2.png", "Customer_Popup.png", "IndicationBG.png", "Kachori_oil_Progress_1.png",
    "Kachori_oil_Progress_2.png", "Kachori_oil_Progress_BG_1.png", "Kachori_oil_Progress_BG_2.png", "PA_Hand_1.png",
    "PA_Hand_2.png", "PA_Temp_Candy.png", "PA_Temp_Dish.png", "SF_LevelStart_Popup.png", "SF_PA_Panel.png",
    "SF_PA_Progress_Green.png", "SF_PA_Progress_Red.png", "SF_PA_Progress_Yellow.png",
    "SF_PA_Temp_InstantServe.png", "SF_Popup_Right_Icon.png",
};

}  // namespace

std::vector<std::string> picturesOf(const KitchenTable& table) {
  std::vector<std::string> names;
  const auto add = [&](const std::string& pattern, size_t count = 1) {
    for (size_t i = 1; i <= count && !pattern.empty(); ++i) names.push_back(numbered(pattern, static_cast<int>(i)));
  };
  // The large ones come first, because nobody sees a bar stand still that has hardly begun.
  add(table.background);
  add(table.counter);
  names.insert(names.end(), std::begin(Common), std::end(Common));
  for (const std::string& face : Customer::faces()) add(face);
  for (const Dish& dish : table.dishes) names.push_back(numbered(table.orderPicture, dish.id));
  for (const Source& source : table.sources) add(source.picture);
  for (const CookBank& bank : table.cookBanks) {
    add(bank.pan, bank.spots.size());
    for (const Spot& spot : bank.spots) add(spot.lock);
    for (const Recipe& recipe : bank.recipes) {
      for (const std::string* picture : {&recipe.rawPicture, &recipe.readyPicture, &recipe.burntPicture}) add(*picture);
    }
  }
  for (const Rack& rack : table.racks) {
    add(rack.vessel, rack.spots.size());
    add(rack.rim);
    for (const Content& content : rack.contents) {
      add(content.picture, rack.spots.size());
      add(content.flight, rack.spots.size());
    }
  }
  for (const Filler& filler : table.fillers) {
    add(filler.machine);
    add(filler.inside);
  }
  for (const Kettle& kettle : table.kettles) {
    add(kettle.standing);
    add(kettle.pouring);
    for (const std::string& picture : kettle.stream) add(picture);
  }
  for (const Scenery& scenery : table.scenery) add(scenery.picture);
  return names;
}
