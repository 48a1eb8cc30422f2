#include "app/Doors.h"

Doors& doors() {
  static Doors doors;
  return doors;
}
