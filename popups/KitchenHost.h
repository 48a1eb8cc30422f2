#pragma once

/// Interface through which the pause and rescue popups call back to the kitchen below them.
class KitchenHost {
 public:
  virtual ~KitchenHost() = default;
  virtual void ResumeView() = 0;         // resumes after a pause or with a second chance
  virtual void AddCustomerMethod() = 0;  // brings back the last customers
  virtual void AfterAddTimePopup() = 0;  // resumes with more time on the clock
};
