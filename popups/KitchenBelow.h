#pragma once

/// The kitchen under a level-flow popup, as far as the popups talk to it. A kitchen hands itself over when it
/// opens one.
class KitchenBelow {
 public:
  virtual ~KitchenBelow() = default;
  virtual void ResumeView() = 0;         // play goes on after a pause or a second chance
  virtual void AddCustomerMethod() = 0;  // the last customers come back
  virtual void AfterAddTimePopup() = 0;  // the clock gets more time
};
