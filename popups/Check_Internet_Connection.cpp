#include "popups/Check_Internet_Connection.h"

#include "app/Addresses.h"
#include "app/MainScreen.h"
#include "engine/Platform.h"
#include "engine/Stage.h"

Check_Internet_Connection::Check_Internet_Connection(MainScreen& title) : Popup({}), title_(title) {
  // Wakes a connection that only comes up when it is used. The response is ignored; the player decides when to go on.
  platform().httpGet(probeAddress());
  popIn(add<Sprite>("CheckInternet_Popup.png", Stage::Middle), {.in = 0.1f, .out = 0.3f})->keepsShape = true;
  popIn(content().add<Button>("CheckInternet_OK.png", Vec2{Stage::Middle.x, 257}, [this] { OKAction(); }),
        {.in = 0.2f, .out = 0.2f});
  auto* signal =
      popIn(content().add<Sprite>("CheckInternet_Signal_1.png", Vec2{Stage::Middle.x, 407}), {.in = 0.3f, .out = 0.1f});
  signal->run(forever(
      frames({"CheckInternet_Signal_1.png", "CheckInternet_Signal_2.png", "CheckInternet_Signal_3.png"}, 0.2f)));
}

void Check_Internet_Connection::OKAction() {
  leaveWithSound(0.5f, [this] { title_.ResumeScreen(); });
}
