#!/usr/bin/env python3
"""Cuts the Noto fonts down to what the game shows and writes them to assets/Fonts.

Needs Debian's fonttools, fontconfig, fonts-noto-core and fonts-noto-cjk. Run it again when a string table
gains a character that the test of the string tables reports as missing.
"""
import subprocess
import sys
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

ASSETS = Path(__file__).resolve().parent.parent / "assets"
LIMIT = 1_600_000

# Latin with all its accents, Greek and Cyrillic (player names), punctuation, currency and letter-like signs.
WESTERN = "0020-007E,00A0-052F,1E00-1FFF,2000-206F,2070-20BF,2100-218F,25CC,FB00-FB06,FEFF,FFFD"
THAI = "0020-007E,00A0,0E00-0E7F,200B-200D,2010,25CC"
# Arrows, shapes, stars, card suits, notes and ticks: the western font has none, so the Japanese one lends them.
SYMBOLS = "2190-21FF,2212,221E,2260-2265,2460-2473,25A0-25FF,2600-27BF,2B00-2BFF"
EAST_ASIAN = "0020-007E,00A0-00FF,2010-2027,2030-203B,3000-30FF,FF01-FF9F,FFE0-FFE6"

# Also what is seen only while a name is typed: rare syllables, and the letters of both scripts by themselves.
KOREAN = "3131-318E,AC00-D7A3"
BOPOMOFO = "3105-312F"


def common(codec, first_row, last_row):
    """The commonly used characters of a national standard: its double-byte rows in the order of frequency or sound."""
    found = []
    for row in range(first_row, last_row + 1):
        for cell in range(0xA1, 0xFF):
            try:
                found.append(bytes([row, cell]).decode(codec))
            except UnicodeDecodeError:
                pass  # an empty cell
    return "".join(found)


def table_texts(*codes):
    """Everything written in the tables and mails of these languages; the language list is shown in all of them."""
    files = [path for code in codes for path in ASSETS.glob(f"*/{code}_*")]
    return "".join(sorted(set("".join(path.read_text("utf-8") for path in files))))


def jobs():
    for style in ("Regular", "Bold"):
        yield "Noto Sans", style, f"NotoSans-{style}.ttf", WESTERN, ""
        yield "Noto Sans Thai", style, f"NotoSansThai-{style}.ttf", THAI, ""
        yield "Noto Sans CJK JP", style, f"NotoSansJP-{style}.otf", f"{EAST_ASIAN},{SYMBOLS}", \
            common("euc_jp", 0xB0, 0xCF) + table_texts("ja")
        yield "Noto Sans CJK KR", style, f"NotoSansKR-{style}.otf", f"{EAST_ASIAN},{KOREAN}", table_texts("ko")
        yield "Noto Sans CJK SC", style, f"NotoSansSC-{style}.otf", f"{EAST_ASIAN},{BOPOMOFO}", \
            common("gb2312", 0xB0, 0xF7) + table_texts("zh-rCN")


def cut(job):
    family, style, name, ranges, characters = job
    match = subprocess.run(["fc-match", "-f", "%{family[0]}|%{index}|%{file}", f"{family}:style={style}"],
                           check=True, capture_output=True, text=True).stdout
    found, index, source = match.split("|", 2)
    if found != family:
        sys.exit(f"{family} is not installed")
    target = ASSETS / "Fonts" / name
    # Vertical, historic and small-capital forms would double the glyphs; marks, kerning and ligatures stay.
    # So would the other countries' forms in the East Asian fonts, each of which is cut for one country already.
    features = "ccmp,liga,calt,kern,mark,mkmk,ljmo,vjmo,tjmo,tnum" + ("" if "CJK" in family else ",locl")
    subprocess.run(["pyftsubset", source, f"--font-number={index}", f"--unicodes={ranges}", f"--text={characters}",
                    f"--layout-features={features}",
                    "--no-hinting", "--drop-tables+=vhea,vmtx,VORG", "--notdef-outline", "--name-IDs=*", f"--output-file={target}"], check=True)
    size = target.stat().st_size
    if size > LIMIT:
        sys.exit(f"{name} has {size} bytes, more than {LIMIT}")
    return f"{name} {size}"


if __name__ == "__main__":
    (ASSETS / "Fonts").mkdir(parents=True, exist_ok=True)
    with ThreadPoolExecutor(3) as pool:
        for line in pool.map(cut, jobs()):
            print(line)
