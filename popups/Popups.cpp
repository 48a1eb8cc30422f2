/*
 * Fills three entries of Doors, so that code elsewhere can open these popups without including
 * their headers.
 */
#include "popups/Popups.h"

#include "popups/Check_Internet_Connection.h"
#include "popups/Quit_Game_Popup.h"
#include "popups/Setting_Popup.h"

void registerPopups(Doors& doors) {
  doors.Check_Internet_Connection = leadsTo<Check_Internet_Connection>;
  doors.Setting_Popup = leadsTo<Setting_Popup>;
  doors.Quit_Game_Popup = leadsTo<Quit_Game_Popup>;
}
