#pragma once

#include <string>
#include <vector>

#include "kitchen/Machine.h"
#include "kitchen/Place.h"

class Kitchen;

/// Everything at the counter that gives, cooks, holds or fills, built from the kitchen's table and worked by taps.
class Stations : public Node {
 public:
  Stations(Kitchen& kitchen, const KitchenTable& table);

  /// Shows what the player owns.
  void UnLockItem();
  /// Gives the player what the level brings, and shows it off.
  void unlockFor(int level);

  /// Lets a tap do its work; answers whether it did anything. Whatever lies nearest under the finger and can use the
  /// tap has it. With the name of a source or a station only that one may. Points are those of the kitchen's floor.
  bool tap(Vec2 point, const std::string& thing = "");

  /// From now on the machines work.
  void SoupReady() { machinesWork_ = true; }
  /// Lets time pass for everything that cooks.
  void cook();
  /// Gives all ready food its whole time again before it burns.
  void keepFresh();

  /// Puts food on a place, where it takes the time that it needs there.
  void lay(Place& place, const Food& food);
  float timeFor(const Station& station, const Food& food) const;

  // For whoever looks at the counter from outside.
  /// All places, station by station from the back, and in each from the first to the last.
  const std::vector<Place*>& places() const { return places_; }
  const Sprite* source(const std::string& part) const;
  /// The source of a part or, on a station, the place that has come furthest.
  const Node* find(const std::string& thing) const;

 private:
  struct SourceNode {
    const Source* source;
    Sprite* node;
  };
  struct SceneryNode {
    const Scenery* scenery;
    Sprite* node;
  };

  void addStation(const Station& station);
  std::vector<Place*> placesOf(const std::string& station) const;
  void popIn(const std::string& key);

  void playLaid(const Place& place, const std::string& otherwise);
  bool take(const SourceNode& source);
  bool use(Place& place);
  bool tappedTwice(const Place& place);
  bool hopeless(const Place& place) const;
  bool throwAway(Place& place);
  bool handOn(Place& place);
  bool serve(Place& place);

  Kitchen& kitchen_;
  const KitchenTable& table_;
  std::vector<SceneryNode> scenery_;
  std::vector<SourceNode> sources_;
  std::vector<Place*> places_;
  std::vector<std::pair<const Place*, Sprite*>> locks_;
  std::vector<Machine> machines_;
  bool machinesWork_ = false;
  const Place* tapped_ = nullptr;  // last, of those from which food can be thrown away
  float sinceTap_ = 0;             // seconds
};
