#!/usr/bin/env python3
"""Writes the playing cards, each deck as a bundle of its own, and the round board that they are played on.

A card is a narrow spine with its rank and suit, all that a fanned hand shows, and a picture beside it. The second deck
is the first one turned over, as a disc: dark paper, light signs.
"""
import json
import math

from boards import clipped, grain, surface
from svg import PICTURES, Svg, lift, num, shade
from theme import ACCENT, SKINS

HEIGHT = 324
SPINE = 68
MARGIN = 14
SUITS = {"club": "black", "diamond": "red", "heart": "red", "spade": "black"}
COURTS = ("jack", "queen", "king")
RANKS = ("ace", "2", "3", "4", "5", "6", "7", "8", "9", "10", *COURTS)

# Of every suit's colour: the signs, then the ground of a picture and the tones of its figure.
DECKS = {
    "ivory": dict(width=240, paper="#faf7ef", edge="#000000",
                  red=dict(ink="#c5352c", ground="#c5352c", deep="#86201d", middle="#e9917f", light="#fbf3e2"),
                  black=dict(ink="#24282e", ground="#2a2f37", deep="#14171b", middle="#8f9aa6", light="#fbf3e2")),
    "night": dict(width=211, paper="#2b3037", edge="#ffffff",
                  red=dict(ink="#ff7d68", ground="#d9523f", deep="#7f241d", middle="#f5a996", light="#fff4e1"),
                  black=dict(ink="#f6eedd", ground="#7d8995", deep="#22272d", middle="#c3cbd3", light="#fff4e1")),
}
# One deck comes with the game, in an atlas. The other is downloaded, and its pictures lie in the bundle as they are.
BUNDLES = {"ivory": ("Bundles", "cards"), "night": ("Feeds/server/Duvanto/cards", None)}
BACKS = {"blue": "#35618f", "red": "#a8423a"}
GROOVE = 351              # radius, in the frame of the round board: there the light runs

# Lines of one weight in a box 100 high: its width, the path.
WEIGHT = 16
LETTERS = {
    "ace": (70, "M9 92L35 9L61 92M20 66H50"),
    "2": (62, "M9 30C9 16 18 8 31 8S53 17 53 31C53 47 41 57 10 92H54"),
    "3": (60, "M10 8H50L28 40C43 40 52 50 52 66C52 82 42 92 29 92C19 92 11 87 8 78"),
    "4": (66, "M43 92V9L9 69H58"),
    "5": (60, "M49 8H16L12 46C17 41 23 39 30 39C43 39 52 49 52 65C52 82 42 92 28 92C19 92 12 88 8 80"),
    "6": (62, "M43 8C29 20 9 44 9 67M31 92A22 25 0 1 0 31 42A22 25 0 1 0 31 92Z"),
    "7": (60, "M8 8H52L24 92"),
    "8": (62, "M31 8A19 19 0 1 0 31 46A19 19 0 1 0 31 8ZM31 46A23 23 0 1 0 31 92A23 23 0 1 0 31 46Z"),
    "9": (62, "M19 92C33 80 53 56 53 33M31 8A22 25 0 1 0 31 58A22 25 0 1 0 31 8Z"),
    "10": (84, "M8 22L22 9V92M59 8C46 8 42 24 42 50S46 92 59 92S76 76 76 50S72 8 59 8Z"),
    "jack": (52, "M22 8H43V67C43 83 36 92 24 92C15 92 9 87 7 78"),
    "queen": (72, "M35 8C18 8 9 26 9 50S18 92 35 92S61 74 61 50S52 8 35 8ZM41 68L62 93"),
    "king": (64, "M10 8V92M54 8L12 57M27 41L56 92"),
}

# Around (0, 0), 100 high.
SIGNS = {
    "heart": "M0 46C-12 30 -47 10 -47 -16C-47 -34 -35 -45 -22 -45C-12 -45 -4 -39 0 -30C4 -39 12 -45 22 -45C35 -45 47 -34 47 -16C47 10 12 30 0 46Z",
    "diamond": "M0 -50C8 -31 22 -13 38 0C22 13 8 31 0 50C-8 31 -22 13 -38 0C-22 -13 -8 -31 0 -50Z",
    "spade": "M0 -48C12 -31 45 -12 45 13C45 29 34 38 22 38C15 38 9 35 5 29C6 38 10 45 17 49H-17C-10 45 -6 38 -5 29C-9 35 -15 38 -22 38C-34 38 -45 29 -45 13C-45 -12 -12 -31 0 -48Z",
    "club": "M-11 -6A22 22 0 1 1 11 -6A22 22 0 1 1 6 27C7 37 10 44 17 48H-17C-10 44 -7 37 -6 27A22 22 0 1 1 -11 -6Z",
}

# Columns and rows from -1 to 1.
PIPS = {
    "2": [(0, -1), (0, 1)],
    "3": [(0, -1), (0, 0), (0, 1)],
    "4": [(-1, -1), (1, -1), (-1, 1), (1, 1)],
    "5": [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)],
    "6": [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)],
    "7": [(-1, -1), (1, -1), (0, -0.5), (-1, 0), (1, 0), (-1, 1), (1, 1)],
    "8": [(-1, -1), (1, -1), (0, -0.5), (-1, 0), (1, 0), (0, 0.5), (-1, 1), (1, 1)],
    "9": [(-1, -1), (1, -1), (-1, -1 / 3), (1, -1 / 3), (0, 0), (-1, 1 / 3), (1, 1 / 3), (-1, 1), (1, 1)],
    "10": [(-1, -1), (1, -1), (0, -2 / 3), (-1, -1 / 3), (1, -1 / 3), (-1, 1 / 3), (1, 1 / 3), (0, 2 / 3), (-1, 1), (1, 1)],
}


def sign(svg, suit, x, y, size, fill):
    svg.path(SIGNS[suit], fill, f' transform="translate({num(x)} {num(y)}) scale({num(size / 100)})"')


def letter(svg, rank, x, y, height, room, ink):
    """Centred; one that is wider than its room is drawn narrower."""
    wide, lines = LETTERS[rank]
    down = height / 100
    across = min(down, room / wide)
    svg.path(lines, "none", f' transform="translate({num(x - wide * across / 2)} {num(y - height / 2)}) scale({across:.3f} {num(down)})" '
             f'stroke="{ink}" stroke-width="{WEIGHT}" stroke-linecap="round" stroke-linejoin="round"')


def paper(deck):
    w, h, tone = deck["width"], HEIGHT, deck["paper"]
    svg = Svg(w, h, origin=(w / 2, h / 2))
    svg.rect(-w / 2, -h / 2, w, h, 20, svg.vertical(-h / 2, h / 2, [(0, lift(tone, 0.05)), (0.6, tone), (1, shade(tone, -0.07))]))
    svg.rect(-w / 2 + 0.75, -h / 2 + 0.75, w - 1.5, h - 1.5, 19.25, "none", f' stroke="{deck["edge"]}" stroke-width="1.5" stroke-opacity="0.28"')
    return svg


# Figures stand on the lower edge of a picture 162 wide and 296 high, seen from its middle.

def king(svg, suit, t):
    svg.path("M-81 150V70A81 66 0 0 1 81 70V150Z", t["middle"])
    svg.path("M-26 10H26V150H-26Z", t["light"])
    svg.ellipse(0, -34, 36, 34, t["light"])
    svg.path("M-46 -36H-35C-33 -18 -17 -8 0 -19C17 -8 33 -18 35 -36H46C46 12 20 40 0 52C-20 40 -46 12 -46 -36Z", t["deep"])
    svg.path("M-44 -58L-54 -116L-25 -90L0 -126L25 -90L54 -116L44 -58Z", t["light"], f' stroke="{t["light"]}" stroke-width="6" stroke-linejoin="round"')
    svg.path("M-44 -66H44", "none", f' stroke="{t["deep"]}" stroke-width="7"')
    sign(svg, suit, 0, 102, 48, t["ground"])


def queen(svg, suit, t):
    svg.path("M0 -10L81 96V150H-81V96Z", t["light"])
    svg.path("M-56 -34A56 56 0 0 1 56 -34V10C40 26 -40 26 -56 10Z", t["deep"])
    svg.path("M-15 -20H15V14L0 34L-15 14Z", t["light"])
    svg.ellipse(0, -36, 33, 35, t["light"])
    svg.path("M-33 -36C-33 -62 -14 -72 0 -72S33 -62 33 -36C26 -50 12 -56 0 -60C-12 -56 -26 -50 -33 -36Z", t["deep"])
    for degrees in range(-150, 0, 30):
        svg.ellipse(70 * math.cos(math.radians(degrees)), -36 + 70 * math.sin(math.radians(degrees)), 9, 9, t["middle"])
    sign(svg, suit, 0, 100, 52, t["ground"])


def jack(svg, suit, t):
    svg.path("M-62 150V58A38 38 0 0 1 -24 20H0V150Z", t["middle"])
    svg.path("M62 150V58A38 38 0 0 0 24 20H0V150Z", t["light"])
    svg.rect(-42, -70, 84, 82, 20, t["deep"])
    svg.path("M-14 -10H14V20L0 34L-14 20Z", t["light"])
    svg.ellipse(0, -36, 31, 34, t["light"])
    svg.path("M-50 -56C-50 -84 -20 -96 8 -96C36 -96 50 -80 50 -56Z", t["middle"])
    svg.path("M10 -78C20 -112 46 -126 70 -128C72 -104 52 -80 10 -78Z", t["light"])
    sign(svg, suit, 31, 92, 38, t["ground"])


def front(deck, suit, rank):
    t = deck[SUITS[suit]]
    if suit in ("diamond", "club"):                       # two suits of a colour differ in their clothes too
        t = {**t, "deep": t["middle"], "middle": t["deep"]}
    svg = paper(deck)
    left, top = -deck["width"] / 2, -HEIGHT / 2
    letter(svg, rank, left + 34, top + 48, 62, 47, t["ink"])
    sign(svg, suit, left + 34, top + 107, 42, t["ink"])
    wide, high = deck["width"] - SPINE - MARGIN, HEIGHT - 2 * MARGIN
    svg.add(f'<g transform="translate({num(left + SPINE + wide / 2)} 0)">')
    if rank in PIPS:
        for x, y in PIPS[rank]:
            sign(svg, suit, x * 0.27 * wide, y * 108, 0.33 * wide, t["ink"])
    else:
        shape = f'<rect x="{-wide / 2}" y="{-high / 2}" width="{wide}" height="{high}" rx="11"/>'
        svg.add(f"<g{clipped(svg, shape)}>")
        svg.rect(-wide / 2, -high / 2, wide, high, 0, svg.vertical(-high / 2, high / 2, [(0, lift(t["ground"], 0.06)), (1, shade(t["ground"], -0.12))]))
        if rank == "ace":
            sign(svg, suit, 0, 0, 0.74 * wide, t["light"])
        else:
            scale = wide / 158
            svg.add(f'<g transform="translate(0 {num(high / 2 * (1 - scale))}) scale({scale:.3f})">')
            {"jack": jack, "queen": queen, "king": king}[rank](svg, suit, t)
            svg.add("</g>")
        svg.add("</g>")
    svg.add("</g>")
    return svg


def back(deck, colour):
    """Discs that turn, a little more from place to place."""
    tone = BACKS[colour]
    svg = paper(deck)
    wide, high, columns, rows = deck["width"] - 20, HEIGHT - 20, 5, 7
    svg.rect(-wide / 2, -high / 2, wide, high, 12, svg.vertical(-high / 2, high / 2, [(0, lift(tone, 0.08)), (1, shade(tone, -0.12))]))
    for i in range(columns):
        for j in range(rows):
            turn = math.cos(math.radians(30 * (i + j - (columns + rows) / 2 + 1)))
            x, y = (i - (columns - 1) / 2) * (wide - 12) / columns, (j - (rows - 1) / 2) * (high - 12) / rows
            r = 0.4 * (wide - 12) / columns
            svg.ellipse(x, y, max(abs(turn) * r, 1.5), r, lift(tone, 0.42) if turn > 0 else shade(tone, -0.42))
    return svg


def marks():
    """The light in the board's frame, a card's shadow, and what surrounds a chosen card."""
    svg = Svg(840, 840, origin=(420, 420))
    x, y = GROOVE * math.sin(math.radians(32)), GROOVE * math.cos(math.radians(32))
    arc = f"M{num(-x)} {num(y)}A{GROOVE} {GROOVE} 0 0 0 {num(x)} {num(y)}"
    for i in range(14):
        svg.path(arc, "none", f' stroke="{ACCENT}" stroke-width="{62 - 4 * i}" stroke-opacity="{0.006 + 0.004 * i:.3f}" stroke-linecap="round"')
    svg.path(arc, "none", f' stroke="{ACCENT}" stroke-width="10" stroke-linecap="round"')
    svg.path(arc, "none", f' transform="translate(0 -1.5)" stroke="{shade(ACCENT, 0.5)}" stroke-width="3" stroke-linecap="round"')
    svg.save("Cards/turn")

    svg = Svg(300, 405, origin=(150, 202.5))
    for i in range(12):
        grow = 24 - 2 * i
        svg.rect(-120 - grow, -HEIGHT / 2 - grow, 240 + 2 * grow, HEIGHT + 2 * grow, 20 + grow, "#000000", f' opacity="{0.015 + 0.004 * i:.3f}"')
    svg.save("Cards/shadow")

    svg = Svg(240, HEIGHT)
    svg.rect(0, 0, 240, HEIGHT, 24, ACCENT)
    svg.save("Cards/selected")


def bundle(name, deck):
    pictures = {f"{suit}-{rank}": front(deck, suit, rank) for suit in SUITS for rank in RANKS}
    pictures |= {f"back-{colour}": back(deck, colour) for colour in BACKS}
    folder, atlas = BUNDLES[name]
    texts = {key + ("" if atlas else ".svg"): picture.text() for key, picture in pictures.items()}
    content = {"name": "cards-" + name, **({"atlases": {atlas: texts}} if atlas else {"sprites": texts})}
    target = PICTURES.parent / folder / "Android" / content["name"]
    target.parent.mkdir(parents=True, exist_ok=True)
    target.write_text(json.dumps(content, indent=1) + "\n")


def board(skin):
    """A round board with the frame and the field of the square one."""
    s = SKINS[skin]
    outer, inner = 372, 330
    svg = Svg(900, 900, origin=(450, 450))
    for i in range(12):
        svg.ellipse(0, 20 - 1.4 * i, outer + 32 - 2.7 * i, outer + 32 - 2.7 * i, "#000000", f' opacity="{0.035 + 0.006 * i:.3f}"')
    svg.add(f"""<g{clipped(svg, f'<circle cx="0" cy="0" r="{outer}"/>')}>""")
    svg.rect(-outer, -outer, 2 * outer, 2 * outer, 0, svg.vertical(-outer, outer, [(0, shade(s["frame"], 0.08)), (1, shade(s["frame"], -0.20))]))
    grain(svg, -outer, -outer, 2 * outer, 2 * outer, 44, s["frame_dark"], s["frame_light"], 1.5, "x", 1.3, 0.35)
    svg.add("</g>")
    svg.ellipse(0, 0, outer - 1.5, outer - 1.5, "none", f' stroke-width="3" stroke="{svg.vertical(-outer, outer, [(0, "#ffe9cf", 0.55), (0.3, "#ffe9cf", 0.1), (0.8, "#000000", 0.2), (1, "#000000", 0.55)])}"')
    svg.ellipse(0, 1.5, GROOVE, GROOVE, "none", ' stroke="#ffdcb0" stroke-opacity="0.16" stroke-width="11"')
    svg.ellipse(0, 0, GROOVE, GROOVE, "none", ' stroke="#0d0603" stroke-opacity="0.62" stroke-width="10"')
    svg.ellipse(0, 0, inner + 4, inner + 4, svg.vertical(-inner, inner, [(0, "#000000", 0.62), (0.5, "#000000", 0.42), (0.97, "#000000", 0.25), (1, "#ffdcb0", 0.55)]))
    svg.add(f"""<g{clipped(svg, f'<circle cx="0" cy="0" r="{inner}"/>')}>""")
    svg.rect(-inner, -inner, 2 * inner, 2 * inner, 0, svg.radial(0, 0, 1, [(0, lift(s["field"], 0.13)), (0.45, lift(s["field"], 0.03)), (1, s["deep"])], f"translate(0 -90) scale({inner * 1.5} {inner * 1.5})"))
    surface(svg, skin, -inner, -inner, 2 * inner, 2 * inner)
    for i in range(9):                                    # the frame's own shadow on the field
        svg.ellipse(0, 10 - i, inner + 8, inner + 8, "none", f' stroke="#000000" stroke-opacity="0.06" stroke-width="{44 - 4 * i}"')
    svg.add("</g>")
    svg.save(f"Cards/board-{skin}")


def main():
    marks()
    for skin in SKINS:
        board(skin)
    for name, deck in DECKS.items():
        bundle(name, deck)


if __name__ == "__main__":
    main()
