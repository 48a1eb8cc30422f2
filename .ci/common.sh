# Shared by ./play and ./test: installs missing packages, and builds.
set -e -o pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
# A build is only valid in the folder and on the system release where it was made. Otherwise start from scratch.
here=$(grep VERSION_ID /etc/os-release 2>/dev/null; pwd -P)
[ "$(cat build/place 2>/dev/null)" = "$here" ] || rm -rf build
mkdir -p build
echo "$here" >build/place

# show LABEL: reduces the build output on stdin to one progress line and the messages that matter.
show() {
  local clear=
  if [ -t 1 ]; then clear='\r\e[K'; else echo "$1"; fi
  while IFS= read -r line; do
    if [[ $line =~ ^\ *([0-9]+)% ]]; then
      [ -z "$clear" ] || printf '\r%s: %s%%' "$1" "${BASH_REMATCH[1]}"
    elif [[ ! $line =~ ^(--|ninja:) ]]; then
      printf "$clear%s\n" "$line"
    fi
  done
  printf "$clear"
}

# install PACKAGES: installs those that are missing, on systems with apt.
install() {
  command -v apt-get >/dev/null || return 0
  local installed missing root=
  # dpkg-query fails if it doesn't know one of the packages.
  installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "$@" 2>/dev/null | sed -n 's/^installed //p') || true
  missing=$(printf '%s\n' "$@" | grep -vxF "$installed") || return 0
  if [ "$(id -u)" != 0 ]; then
    root=sudo
    if ! command -v sudo >/dev/null; then
      echo "Some packages are missing. Please install them as root: apt-get install" $missing
      exit 1
    fi
  fi
  echo "Installing" $missing
  # The update fails if any package source is unreachable, but the packages may be available all the same. A system
  # update may hold the lock for minutes. apt reports its progress in lines like "pmstatus:package:23.5:what".
  $root env DEBIAN_FRONTEND=noninteractive sh -c 'apt-get -qq update
      exec apt-get -qq -o DPkg::Lock::Timeout=300 -o APT::Status-Fd=1 install --no-install-recommends "$@"' \
      sh $missing 2>build/install.log |
    sed -nu 's/^[a-z]*status:[^:]*:\([0-9]*\).*/\1%/p' | show Installing ||
    { cat build/install.log; exit 1; }
  rm -f build/*/build.ninja  # configure again, to find the new packages
}

# build FOLDER "TARGETS" OPTIONS: configures the folder when it is new, and builds the targets.
build() {
  local folder=$1 targets=$2
  shift 2
  ! command -v ccache >/dev/null || export CMAKE_CXX_COMPILER_LAUNCHER=ccache
  if [ ! -f "$folder/build.ninja" ] && ! cmake -S . -B "$folder" -G Ninja "$@" >build/configure.log 2>&1; then
    cat build/configure.log
    command -v apt-get >/dev/null ||
      echo "Some dependencies are missing. Please install a C++20 compiler, CMake, Ninja, pkg-config, SDL2 with" \
           "SDL2_image, SDL2_ttf and SDL2_mixer, SQLite, pugixml, Pango, libpng, and the fonts Dosis and Noto Color" \
           "Emoji; for ./test also GoogleTest, Google Benchmark, Box2D, and Xvfb with its fonts."
    exit 1
  fi
  NINJA_STATUS='%p ' ninja -C "$folder" $targets | show "Building ${folder#build/}"
}

# install_game PACKAGES: installs what is needed to build the game, and the given packages. The libdecor plugin draws
# the window frame on desktops that leave this to the application, such as GNOME on Wayland.
install_game() {
  install g++ cmake ninja-build pkgconf libsdl2-dev libsdl2-image-dev libsdl2-ttf-dev libsdl2-mixer-dev libsqlite3-dev \
          libpugixml-dev libpango1.0-dev libpng-dev fonts-dosis fonts-noto-color-emoji libgl1-mesa-dri \
          libdecor-0-plugin-1-cairo "$@"
}

# build_game TARGETS: builds the game with its pictures and sounds, and the given targets.
build_game() {
  build build/play "twenty-tables assets/all $*"
}
