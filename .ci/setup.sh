# What ./play, ./test and .ci/run need on a fresh machine. They source this file.

# The .NET SDK is not ours to install: say what is missing.
need_dotnet() {
  if ! command -v dotnet > /dev/null || ! dotnet --list-sdks | grep -q '^1[0-9]\.'; then
    echo "Dazidiro needs the .NET SDK 10: get it from https://dot.net/download, or with your system's packages (dotnet-sdk-10.0)." >&2
    exit 1
  fi
}

# On Debian and its relatives, as root, missing packages are installed; elsewhere they are named.
need_packages() {
  local missing=() package
  command -v dpkg-query > /dev/null || return 0
  for package in "$@"; do
    [ "$(dpkg-query -W -f '${db:Status-Status}' "$package" 2> /dev/null)" = installed ] || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  if [ "$(id -u)" != 0 ]; then
    echo "Missing packages: sudo apt-get install ${missing[*]}" >&2
    return 1
  fi
  echo "Installing ${missing[*]}" >&2
  { apt-get update -q && DEBIAN_FRONTEND=noninteractive apt-get install -yq --no-install-recommends "${missing[@]}"; } > /tmp/dazidiro-packages.log 2>&1 && return
  echo "They could not be installed; /tmp/dazidiro-packages.log says why. Is there a network?" >&2
  return 1
}

# A screen that nobody sees, for machines without one.
need_virtual_screen() {
  need_packages xvfb xauth libgl1 libgl1-mesa-dri libglx-mesa0 xdotool || return 1
  command -v xvfb-run > /dev/null && return
  echo "There is no display, and no xvfb-run, which would make one: install your system's Xvfb." >&2
  return 1
}

has_screen() { [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}" ] || [ -n "${WAYLAND_DISPLAY:-}" ]; }
