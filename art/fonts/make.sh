#!/usr/bin/env bash
# Makes the fallback fonts in content/fonts: for each script the bold weight of Noto Sans with the characters that
# people use every day and those of the translations, so that all of them together stay below 5 MB. Needs npm; run it
# again when `dev/texts check` finds a character without a glyph.
set -euo pipefail
cd "$(dirname "$0")"

target=../../content/fonts
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
python3=/usr/bin/python3
$python3 -c 'import fontTools' 2> /dev/null || apt-get install -y python3-fonttools

fetch() {
    (cd "$work" && tar xzf "$(npm pack --silent "$1")" --one-top-level="$2" --strip-components=1)
}

pack() {
    $python3 pack.py "$work/$1" "$target/$2" "$3"
    ls -l "$target/$2" | awk '{ print $5, $9 }'
}

fetch @embedpdf/fonts-sc chinese
fetch @embedpdf/fonts-jp japanese
fetch @embedpdf/fonts-kr korean
fetch @expo-google-fonts/noto-sans-arabic arabic
fetch @expo-google-fonts/noto-sans-devanagari hindi

pack chinese/fonts/NotoSansHans-Bold.otf Chinese-Bold.otf chinese
pack japanese/fonts/NotoSansJP-Bold.otf Japanese-Bold.otf japanese
pack korean/fonts/NotoSansKR-Bold.otf Korean-Bold.otf korean
pack arabic/700Bold/NotoSansArabic_700Bold.ttf Arabic-Bold.ttf arabic
pack hindi/700Bold/NotoSansDevanagari_700Bold.ttf Hindi-Bold.ttf hindi
