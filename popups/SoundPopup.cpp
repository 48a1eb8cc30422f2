/*
 * Builds the board with its two switches and leaves closing to the subclass. The close button and
 * the back key both call the virtual CloseMethod(), so a subclass defines what closing means in
 * one place. The switches keep no state of their own: they read it through isOn() and change it
 * through switchSound().
 */
#include "popups/SoundPopup.h"

#include "engine/Stage.h"

namespace {

constexpr float MusicY = 470;
constexpr float EffectsY = 400;

const char* pictureOf(Sound sound) { return isOn(sound) ? "Setting_Sound_ON.png" : "Setting_Sound_OFF.png"; }

}  // namespace

SoundPopup::SoundPopup(const Look& look, const Board& board) : Popup(look) {
  constexpr float Middle = Stage::Middle.x;
  popIn(content().add<Sprite>(board.picture, Vec2{Middle, board.y}), {.in = 0.05f, .out = 0.4f});
  popIn(content().add<Sprite>("Setting_Music_BG.png", Vec2{Middle, MusicY}), {.in = 0.1f, .out = 0.35f});
  addSwitch(Sound::Music, MusicY, {.in = 0.15f, .out = 0.3f});
  popIn(content().add<Sprite>("Setting_Sound_BG.png", Vec2{Middle, EffectsY}), {.in = 0.2f, .out = 0.25f});
  addSwitch(Sound::Effects, EffectsY, {.in = 0.25f, .out = 0.2f});
  popIn(content().add<Button>("Setting_Close.png", Vec2{730, board.closeY}, [this] { CloseMethod(); }),
        {.in = 0.4f, .out = 0.05f});
}

void SoundPopup::addSwitch(Sound sound, float y, Pop pop) {
  Button* button = popIn(content().add<Button>(pictureOf(sound), Vec2{584, y}), std::move(pop));
  button->action = [sound, button] {
    // Switched before the picture is chosen, because pictureOf() reads the current state and would
    // otherwise show the old one.
    switchSound(sound, !isOn(sound));
    button->setPicture(pictureOf(sound));
    // Not relative to the current scale, which may still be reduced by the previous tap.
    button->run(scaleThrough({1, 1}, {0.9f, 1}));
  };
}
