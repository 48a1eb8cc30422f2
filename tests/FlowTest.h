#pragma once

#include <string>
#include <utility>

#include "popups/KitchenBelow.h"
#include "tests/GameTest.h"

/// Fixture for the popups that interrupt or end a level. They open on a kitchen that only records what they ask of it,
/// and the doors lead to empty screens that tests recognize by their tags.
class FlowTest : public GameTest {
 protected:
  enum Tag { Map = 1, Map_2, Shop };

  class RecordingKitchen : public Screen, public KitchenBelow {
   public:
    void ResumeView() override { asked_ += "ResumeView"; }
    void AddCustomerMethod() override { asked_ += "AddCustomerMethod"; }
    void AfterAddTimePopup() override { asked_ += "AfterAddTimePopup"; }
    std::string takeCalls() { return std::exchange(asked_, ""); }

   private:
    std::string asked_;
  };

  FlowTest() {
    doors().MainLevelScreen = bareScreen<Map>;
    doors().MainLevelScreen_2 = bareScreen<Map_2>;
    doors().MainShopScreen = bareScreen<Shop>;
    showKitchen();
  }

  void showKitchen() {
    kitchen = showScene<RecordingKitchen>();
    play(1.1f);
  }

  Node* findScreen(Tag tag) const {
    return search<Screen>(*stage().scene(), [tag](Screen& one) { return one.tag == tag; });
  }

  RecordingKitchen* kitchen = nullptr;
};
