#pragma once

#include "app/Screen.h"
#include "kitchen/Customers.h"
#include "kitchen/Guide.h"
#include "kitchen/Hud.h"
#include "kitchen/RuleNotice.h"
#include "kitchen/Service.h"
#include "kitchen/Stations.h"
#include "kitchen/Till.h"
#include "popups/KitchenBelow.h"

/// The kitchen in which a level is played. A world derives from it and brings its table. The parts know their
/// own matters: Customers who comes and goes, Stations what cooks, Service who gets a dish, Till what it pays.
/// Here stands how a level begins, pauses and ends, and where a tap goes.
class Kitchen : public Screen, public KitchenBelow {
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

  /// The middle of something that stands in the kitchen, on its floor.
  Vec2 onFloor(const Node& node) const;
  /// How much larger a veil has to be to cover the floor.
  Vec2 veilSize() const;
  /// Does something after some seconds of play; a pause counts for none.
  void later(float seconds, std::function<void()> what);

  /// The first customer comes in and the machines start.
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

  /// A customer's thanks.
  void ServedSound();

  /// How long a station takes.
  float stationTime(const Station& station) const;
  /// How long ready food lasts; 0 if it never burns.
  float burnTime() const;
  /// The sound of food that goes on the fire.
  virtual std::string frySound(const Station& station) const { return station.startSound; }

  void onTouchesEnded(Vec2 point) override;
  void onReshape() override {
    hud_->keepToSides();
    guide_.keepPointing();
  }

 protected:
  virtual void boosterUsed(Booster booster) { guide_.used(booster); }
  /// How the goal card and the start of play follow each other, in seconds.
  struct Opening {
    float cardRests = 1;
    float playStarts = 3;
  };
  virtual Opening opening() const { return {}; }
  /// Lets the goal fly from its card to its place at the top.
  virtual void flyGoal(const GoalCard& card);

 private:
  /// What has come of the level. Only a rescue lets play go on once it is done.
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
  void startWaitingAnew();
  void bringSomebodyToServe();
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

  bool playing_ = false;  // the goal card has gone
  Judged judged_ = Judged::No;
  int secondsLeft_;
};
