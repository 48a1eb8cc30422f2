#pragma once

#include <string>
#include <utility>

#include "popups/KitchenHost.h"
#include "tests/GameTest.h"

/// Fixture for the popups that interrupt or end a level. They open on a kitchen that only records what they ask of it,
/// and the doors lead to empty screens that tests recognize by their tags.
class FlowTest : public GameTest {
 protected:
  enum Tag { Map = 1, Map_2, Shop };

  class RecordingKitchen : public Screen, public KitchenHost {
   public:
    void ResumeView() override { calls_ += "ResumeView"; }
    void AddCustomerMethod() override { calls_ += "AddCustomerMethod"; }
    void AfterAddTimePopup() override { calls_ += "AfterAddTimePopup"; }
    std::string takeCalls() { return std::exchange(calls_, ""); }

   private:
    std::string calls_;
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
