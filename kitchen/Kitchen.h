#pragma once

#include "app/Screen.h"
#include "kitchen/Customers.h"
#include "kitchen/Guide.h"
#include "kitchen/Hud.h"
#include "kitchen/RuleNotice.h"
#include "kitchen/Service.h"
#include "kitchen/Stations.h"
#include "kitchen/Till.h"
#include "popups/KitchenHost.h"

/// The kitchen in which a level is played. Each world derives its own and provides the table. This class starts, pauses
/// and ends the level, and passes taps on. `Customers` controls who comes and goes, `Stations` what cooks, `Service`
/// who gets a dish, and `Till` what it pays.
class Kitchen : public Screen, public KitchenHost {
 public:
  explicit Kitchen(const KitchenTable& table);

  const KitchenTable& table() const { return table_; }
  const LevelEntry& level() const { return level_; }
  Layer& floor() { return *floor_; }
  Hud& hud() { return *hud_; }
  Till& till() { return till_; }
  Customers& customers() { return *customers_; }
  Stations& stations() { return *stations_; }
  const Guide& guide() const { return guide_; }

  /// Returns the middle of a node in floor coordinates.
  Vec2 onFloor(const Node& node) const;
  /// Returns the scale at which a veil on the floor covers the whole window.
  Vec2 veilSize() const;
  /// Calls `what` after `seconds` of play. Time spent in a pause doesn't count.
  void callAfter(float seconds, std::function<void()> what);

  /// Lets the first customer in and starts the machines and the clock.
  void letCustomersIn();
  void PauseView();
  void ResumeView() override;
  void AddCustomerMethod() override;
  void AfterAddTimePopup() override;
  void OpenSecondChancePopup();

  bool ItemValidation(int dish, const Place& place) { return service_.ItemValidation(dish, place); }
  void BurnItemCall(const Place& place);
  void isDustbinUseCall(const Place& place);
  void CustomerLost(Customer& customer);
  void customerLeft();

  /// Plays the sound of a grateful customer.
  void ServedSound();

  /// Returns how long a station takes, in seconds.
  float stationTime(const Station& station) const;
  /// Returns how long ready food lasts until it burns, in seconds; 0 if it never burns.
  float burnTime() const;
  /// Returns the sound of food that starts cooking at `station`.
  virtual std::string frySound(const Station& station) const { return station.startSound; }

  void onTouchesEnded(Vec2 point) override;
  void onReshape() override {
    hud_->keepToSides();
    guide_.keepPointing();
  }

 protected:
  virtual void boosterUsed(Booster booster) { guide_.used(booster); }

  /// Timing of the goal card and the start of play, in seconds.
  struct Opening {
    float cardTime = 1;
    float playDelay = 3;
  };
  virtual Opening opening() const { return {}; }
  /// Makes the goal fly from the card to the top of the kitchen.
  virtual void flyGoal(const GoalCard& card);

 private:
  /// Whether the level has been decided. Only a rescue sets it back to No.
  enum class Judged { No, RuleBroken, Done };

  Customers* addFloor();
  void OpenLevelStartPopup();
  void StartPlayArea();
  void startMachines() { stations_->SoupReady(); }
  void startClock();
  void cook();
  void showCustomers();
  void showBoosters() { hud_->showBoosters(); }
  void TimeScheduleMethod();
  void LevelComplete();
  void stopJudging();
  void celebrate();
  void OpenLevelCompletePopup();
  void OpenExtraCustomerPopup();
  void restoreWaitingTimes();
  void ensureCustomers();
  void handOverResult() const;
  void breakRule(bool LevelEntry::*rule, Vec2 place, const char* text, float spotSize);

  const KitchenTable& table_;
  const LevelEntry& level_;

  Layer* floor_;
  Sprite* curtain_ = nullptr;  // between the customers and the counter, in kitchens that have one
  Customers* customers_;
  Hud* hud_;
  Stations* stations_;
  Till till_;
  Guide guide_;
  Service service_;
  RuleNotice notice_;

  bool playing_ = false;  // true once the goal card is gone
  Judged judged_ = Judged::No;
  int secondsLeft_;
};
