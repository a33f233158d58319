#!/bin/sh
# Cuts the CJK faces of the npm packages down to the characters of the everyday standards (GB 2312, Big5 level 1,
# JIS level 1, KS X 1001) and copies the small faces whole. Debian packages: libharfbuzz-bin python3. Usage: cut-fonts.sh node_modules
set -e
src=$1/@expo-google-fonts
out=$(dirname "$0")/../../content/Fonts
sets=$(mktemp -d)
python3 - "$sets" <<'P'
import sys
def chars(codec, leads, trails):
    for lead in leads:
        for trail in trails:
            try: yield bytes([lead, trail]).decode(codec)
            except UnicodeDecodeError: pass
euc = range(0xa1, 0xff)
common = set(map(chr, range(0x20, 0x7f))) | set("×−·…–—‘’“”«»€£¥％：；！？。、，「」『』（）・ー〜～＋")
for name, s in {
    "zh-hans": chars("gb2312", range(0xb0, 0xf8), euc), "ko": chars("euc_kr", range(0xb0, 0xc9), euc),
    "ja": chars("euc_jp", [0xa4, 0xa5, *range(0xb0, 0xd0)], euc),
    "zh-hant": chars("big5", range(0xa4, 0xc7), [*range(0x40, 0x7f), *range(0xa1, 0xff)]),
}.items():
    open(f"{sys.argv[1]}/{name}", "w", encoding="utf-8").write("".join(sorted(common | set(s))))
P
cut() { hb-subset --text-file="$sets/$1" --layout-features=kern --no-hinting --output-file="$out/$3.ttf" "$src/$2"; cp "$src/${2%%/*}/LICENSE_FONT" "$out/$3.LICENSE.txt"; }
whole() { cp "$src/$1" "$out/$2.ttf"; cp "$src/${1%%/*}/LICENSE_FONT" "$out/$2.LICENSE.txt"; }
whole lilita-one/400Regular/LilitaOne_400Regular.ttf LilitaOne
whole nunito/900Black/Nunito_900Black.ttf Nunito-Black
cut ja m-plus-rounded-1c/900Black/MPLUSRounded1c_900Black.ttf MPlusRounded-ja
cut ko noto-sans-kr/900Black/NotoSansKR_900Black.ttf NotoSans-ko
cut zh-hans noto-sans-sc/900Black/NotoSansSC_900Black.ttf NotoSans-zh-hans
cut zh-hant noto-sans-tc/900Black/NotoSansTC_900Black.ttf NotoSans-zh-hant
rm -r "$sets"
