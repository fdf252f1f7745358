# What ./play, ./test and .ci/run ask of the system. Sourced, not run.

# Nothing here depends on a culture, so the SDK needs no ICU library either.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

# The libraries that the SDK, the window and its pictures load, and the packages that bring them on Debian and its relatives.
libraries="
  libGL.so.1:libgl1          libGLX_mesa.so.0:libglx-mesa0  libEGL.so.1:libegl1                libfontconfig.so.1:libfontconfig1
  libX11.so.6:libx11-6       libXext.so.6:libxext6          libXcursor.so.1:libxcursor1        libXi.so.6:libxi6
  libXrandr.so.2:libxrandr2  libXfixes.so.3:libxfixes3      libXss.so.1:libxss1                libxkbcommon.so.0:libxkbcommon0
  libasound.so.2:libasound2  libpulse.so.0:libpulse0        libwayland-client.so.0:libwayland-client0
  libwayland-egl.so.1:libwayland-egl1  libwayland-cursor.so.0:libwayland-cursor0  libdecor-0.so.0:libdecor-0-0
  libssl.so.3:libssl3"

# Installs what is missing; more may be named as "program:package" or "library:package".
prepare_system() {
  command -v dotnet >/dev/null || { echo "The .NET 10 SDK is missing: 'dotnet' was not found." >&2; exit 1; }
  command -v apt-get >/dev/null || return 0

  local missing=() known entry
  known=$(/sbin/ldconfig -p)
  for entry in $libraries; do
    [[ $known == *"${entry%%:*} "* ]] || missing+=("${entry#*:}")
  done
  [ -e /usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc ] || missing+=(fonts-noto-cjk)
  [ -e "${SSL_CERT_FILE:-/etc/ssl/certs/ca-certificates.crt}" ] || missing+=(ca-certificates) # the SDK fetches packages only from whom it can trust
  # Some Wayland desktops leave title and borders to the program.
  [ -z "${WAYLAND_DISPLAY:-}" ] || compgen -G '/usr/lib/*/libdecor/plugins-1/*.so' >/dev/null || missing+=(libdecor-0-plugin-1-cairo)
  for entry in "$@"; do
    [[ -n $(command -v "${entry%%:*}") || $known == *"${entry%%:*} "* ]] || missing+=("${entry#*:}")
  done
  [ ${#missing[@]} -gt 0 ] || return 0

  local as_root=()
  if [ "$(id -u)" != 0 ]; then
    command -v sudo >/dev/null || { echo "Missing packages; install them as root: apt-get install ${missing[*]}" >&2; exit 1; }
    as_root=(sudo)
  fi
  echo "Installing ${missing[*]}" >&2
  apt update
  # Newer releases have the sound library under another name.
  if apt-cache show libasound2t64 >/dev/null 2>&1; then missing=("${missing[@]/%libasound2/libasound2t64}"); fi
  apt install --no-install-recommends "${missing[@]}"
}

# Waits while another apt is at work, as on a fresh Debian. Its own option for that knows only one of three locks.
apt() {
  local problem waiting=
  until problem=$("${as_root[@]}" env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -qq "$@" 2>&1 >/dev/null); do
    [[ $problem == *"Could not get lock"* ]] || { echo "$problem" >&2; return 1; }
    [ "$waiting" ] || echo "Waiting for another apt to end" >&2
    waiting=yes
    sleep 2
  done
}

has_screen() { [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; }

# Starts a screen in memory and makes it this shell's display, until the shell ends.
virtual_screen() {
  local number
  exec {screen}< <(exec Xvfb -displayfd 1 -screen 0 1920x1200x24 -noreset -nolisten tcp 2>/dev/null)
  trap "kill $! 2>/dev/null" EXIT
  read -r -t 20 -u "$screen" number || { echo "The virtual screen did not start." >&2; exit 1; }
  export DISPLAY=:$number SDL_VIDEO_DRIVER=x11
}
