#pragma once

#include <string>
#include <vector>

#include "kitchen/Machine.h"
#include "kitchen/Place.h"

class Kitchen;

/// The sources and stations at the counter, with the scenery. Built from the kitchen's table and operated by taps.
class Stations : public Node {
 public:
  Stations(Kitchen& kitchen, const KitchenTable& table);

  /// Shows what the player owns.
  void UnLockItem();
  /// Gives the player what `level` unlocks, and animates its appearance.
  void unlockFor(int level);

  /// Gives a tap to the nearest source or place under the finger that can use it. Returns true if there was one.
  /// `thing` limits the search to the source or station with that name. `point` is in floor coordinates.
  bool tap(Vec2 point, const std::string& thing = "");

  /// Starts the machines.
  void SoupReady() { machinesWork_ = true; }
  /// Advances everything that cooks by one frame.
  void cook();
  /// Restarts the time until ready food burns, on all places.
  void keepFresh();

  /// Puts food on a place, where it cooks if the station needs time.
  void lay(Place& place, const Food& food);
  float timeFor(const Station& station, const Food& food) const;

  // For lessons and the automatic player.
  /// Returns all places, in the order in which the table lists the stations and their spots.
  const std::vector<Place*>& places() const { return places_; }
  const Sprite* source(const std::string& part) const;
  /// Returns the source of a part or, for a station, the place whose food is furthest along.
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

  void playFoodSound(const Place& place, const std::string& otherwise);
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
  const Place* tapped_ = nullptr;  // the last tapped place whose food can be thrown away
  float sinceTap_ = 0;             // seconds
};
