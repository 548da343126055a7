#!/usr/bin/env python3
"""Writes what shows the games that come along: their icons, banners and full-screen pictures. No words stand in them."""
import math
import random
import shutil

from boards import clipped
from cards import DECKS, LETTERS, PIPS, SIGNS, SUITS, letter, sign
from svg import PICTURES, Svg, lift, num, shade


def place(svg, x, y, scale, degrees, draw):
    svg.add(f'<g transform="translate({num(x)} {num(y)}) rotate({num(degrees)}) scale({scale:.4f})">')
    draw()
    svg.add("</g>")


def light(svg, x, y, r, colour, alpha):
    svg.ellipse(x, y, r, r, svg.radial(x, y, r, [(0, colour, alpha), (0.35, colour, alpha * 0.55), (0.7, colour, alpha * 0.14), (1, colour, 0)]))


def ground(svg, w, h, top, bottom):
    svg.rect(0, 0, w, h, 0, svg.vertical(0, h, [(0, top), (1, bottom)]))


# Nine of Hearts: a hand of cards on dark red velvet

def card(svg, x, y, high, degrees, suit, rank):
    """Its middle stands at x, y."""
    deck = DECKS["ivory"]
    ink = deck[SUITS[suit]]["ink"]

    def draw():
        for i in range(7):
            svg.rect(-118 - 2 * i, -158 - 2 * i + 8, 236 + 4 * i, 316 + 4 * i, 20 + 2 * i, "#000000", ' opacity="0.05"')
        svg.rect(-120, -162, 240, 324, 20, svg.vertical(-162, 162, [(0, "#fffdf6"), (0.6, "#faf5ea"), (1, "#e6ddcb")]))
        letter(svg, rank, -86, -114, 62, 47, ink)
        sign(svg, suit, -86, -55, 42, ink)
        for px, py in PIPS[rank] if rank in PIPS else [(0, 0)]:
            size = 52 if rank in PIPS else 118
            sign(svg, suit, 34 + px * 46, py * 108, size, ink)
    place(svg, x, y, high / 324, degrees, draw)


def hand(svg, x, y, high, cards, spread):
    """A fan, held below its middle."""
    reach = high * 1.5
    for i, (suit, rank) in enumerate(cards):
        degrees = (i - (len(cards) - 1) / 2) * spread
        angle = math.radians(degrees)
        card(svg, x + reach * math.sin(angle), y + reach * (1 - math.cos(angle)), high, degrees, suit, rank)


def velvet(svg, w, h, x, y, r):
    ground(svg, w, h, "#6d1d2e", "#2a0a14")
    light(svg, x, y, r, "#ff8f7a", 0.42)


def hearts_icon(svg, w, h):
    velvet(svg, w, h, 128, 90, 170)
    hand(svg, 128, 148, 190, [("spade", "king"), ("heart", "9")], 20)


def hearts_banner(svg, w, h):
    velvet(svg, w, h, 760, 60, 330)
    hand(svg, 762, 128, 196, [("club", "10"), ("spade", "queen"), ("diamond", "jack"), ("spade", "ace"), ("heart", "9")], 13)


def hearts_box(svg, w, h):
    velvet(svg, w, h, 450, 420, 560)
    hand(svg, 450, 500, 380, [("club", "10"), ("spade", "queen"), ("diamond", "jack"), ("spade", "ace"), ("heart", "9")], 11)


def hearts_screen(svg, w, h):
    velvet(svg, w, h, 540, 1300, 900)
    rnd = random.Random(9)
    for _ in range(26):                                   # hearts rise like sparks
        y = rnd.uniform(500, 2200)
        size = rnd.uniform(14, 46)
        place(svg, rnd.uniform(60, 1020), y, 1, rnd.uniform(-24, 24), lambda: sign(svg, "heart", 0, 0, size, "#ff8f7a"))
        svg.body[-2] = svg.body[-2].replace("/>", f' opacity="{rnd.uniform(0.08, 0.34):.2f}"/>')
    hand(svg, 540, 1400, 470, [("club", "10"), ("spade", "queen"), ("diamond", "jack"), ("spade", "ace"), ("heart", "9")], 11)


# Tic-tac-toe: chalk lines on deep teal, marks of painted wood

def mark(svg, x, y, size, is_cross, degrees=0):
    colour = "#f0705a" if is_cross else "#f7ecd6"
    lines = "M-56 -56L56 56M56 -56L-56 56" if is_cross else "M-62 0A62 62 0 1 1 62 0A62 62 0 1 1 -62 0Z"
    pen = ' stroke-linecap="round" stroke-linejoin="round"'

    def draw():
        for i in range(8):
            svg.path(lines, "none", f' transform="translate(0 {14 - 0.6 * i:.1f})" stroke="#000000" stroke-opacity="{0.02 + 0.01 * i:.3f}" stroke-width="{60 - 2 * i}"{pen}')
        svg.path(lines, "none", f' transform="translate(0 7)" stroke="{shade(colour, -0.4)}" stroke-width="40"{pen}')
        svg.path(lines, "none", f' stroke="{svg.vertical(-80, 80, [(0, lift(colour, 0.25)), (1, colour)])}" stroke-width="40"{pen}')
        svg.path(lines, "none", f' transform="translate(0 -3)" stroke="#ffffff" stroke-opacity="0.22" stroke-width="12"{pen}')
    place(svg, x, y, size / 170, degrees, draw)


def chalk(svg, x, y, size, width):
    """Two lines down and two across, drawn by hand."""
    third = size / 3
    for i, (a, b) in enumerate(((-0.5, 0.02), (0.5, -0.015))):
        svg.path(f"M{num(x + a * third)} {num(y - size / 2)}Q{num(x + (a + b) * third)} {num(y)} {num(x + a * third + 2)} {num(y + size / 2)}", "none",
                 f' stroke="#ffffff" stroke-opacity="0.5" stroke-width="{num(width)}" stroke-linecap="round"')
        svg.path(f"M{num(x - size / 2)} {num(y + a * third)}Q{num(x)} {num(y + (a - b) * third)} {num(x + size / 2)} {num(y + a * third - 2)}", "none",
                 f' stroke="#ffffff" stroke-opacity="0.5" stroke-width="{num(width)}" stroke-linecap="round"')


def teal(svg, w, h, x, y, r):
    ground(svg, w, h, "#1c5a66", "#0b2a35")
    light(svg, x, y, r, "#7fd8d2", 0.3)


def tic_icon(svg, w, h):
    teal(svg, w, h, 128, 80, 170)
    mark(svg, 92, 96, 108, True, -4)
    mark(svg, 164, 164, 108, False)


def tic_banner(svg, w, h):
    teal(svg, w, h, 740, 50, 330)
    for i in range(5):
        mark(svg, 552 + i * 86, 75 + (-8 if i % 2 else 8), 74, i % 2 == 0, (-6, 0, 5, 0, -3)[i])


def tic_game(svg, x, y, size):
    chalk(svg, x, y, size, size / 60)
    third = size / 3
    for row, line in enumerate(("X.O", ".XO", "..X")):
        for column, it in enumerate(line):
            if it != ".":
                mark(svg, x + (column - 1) * third, y + (row - 1) * third, third * 0.66, it == "X", (row * 5 + column * 3) % 9 - 4)


def tic_box(svg, w, h):
    teal(svg, w, h, 450, 400, 560)
    tic_game(svg, 450, 462, 500)


def tic_screen(svg, w, h):
    teal(svg, w, h, 540, 1350, 900)
    tic_game(svg, 540, 1400, 860)


# First to ten: lights that go on one after another

def pit(svg, x, y, r, is_on):
    if is_on:
        light(svg, x, y, r * 2.6, "#ffd9a0", 0.5)
        svg.ellipse(x, y + r * 0.1, r, r, "#000000", ' opacity="0.3"')
        svg.ellipse(x, y, r, r, svg.vertical(y - r, y + r, [(0, "#fffaf0"), (1, "#e8cfa6")]))
        svg.ellipse(x, y, r * 0.64, r * 0.64, svg.vertical(y - r * 0.64, y + r * 0.64, [(0, "#f0dcb9"), (1, "#fffaf0")]))
    else:
        svg.ellipse(x, y, r, r, svg.vertical(y - r, y + r, [(0, "#000000", 0.55), (1, "#000000", 0.22)]))
        svg.ellipse(x, y + r * 0.03, r, r, "none", f' stroke="#ffffff" stroke-opacity="0.16" stroke-width="{num(max(1.5, r * 0.04))}"')


def plum(svg, w, h, x, y, r):
    ground(svg, w, h, "#4b2f78", "#1a1030")
    light(svg, x, y, r, "#b98cff", 0.3)


def ten_icon(svg, w, h):
    plum(svg, w, h, 128, 90, 170)
    for i in range(10):
        a = math.radians(-90 + i * 36)
        pit(svg, 128 + 82 * math.cos(a), 128 + 82 * math.sin(a), 20, i < 7)


def ten_banner(svg, w, h):
    plum(svg, w, h, 760, 60, 330)
    for i in range(10):
        pit(svg, 540 + i * 41, 94 - 34 * math.sin(math.pi * i / 12), 15, i < 7)


def ring(svg, x, y, r, size):
    for i in range(10):
        a = math.radians(-90 + i * 36)
        pit(svg, x + r * math.cos(a), y + r * math.sin(a), size, i < 7)


def ten_box(svg, w, h):
    plum(svg, w, h, 450, 430, 560)
    ring(svg, 450, 460, 190, 48)


def ten_screen(svg, w, h):
    plum(svg, w, h, 540, 1350, 900)
    ring(svg, 540, 1400, 350, 88)


# The pictures

def framed(name, w, h, r, draw, edge=0.22):
    svg = Svg(w, h)
    shape = f'<rect width="{w}" height="{h}" rx="{r}"/>'
    svg.add(f"<g{clipped(svg, shape)}>")
    draw(svg, w, h)
    svg.add("</g>")
    if edge:
        svg.rect(1, 1, w - 2, h - 2, r - 1, "none", f' stroke-width="2" stroke="{svg.vertical(0, h, [(0, "#ffffff", edge), (0.4, "#ffffff", 0.08), (1, "#ffffff", 0.05)])}"')
    svg.save(name)


GAMES = {
    "nine-of-hearts": (hearts_icon, hearts_banner, hearts_box, hearts_screen),
    "tic-tac-toe": (tic_icon, tic_banner, tic_box, tic_screen),
    "first-to-ten": (ten_icon, ten_banner, ten_box, ten_screen),
}


def main():
    for name, (icon, banner, box, screen) in GAMES.items():
        framed(f"../Feeds/server/Duvanto/{name}", 256, 256, 58, icon, 0.3)
        framed(f"../Feeds/server/Duvanto/{name}-pressed", 256, 256, 58, lambda svg, w, h, icon=icon: (icon(svg, w, h), svg.rect(0, 0, w, h, 0, "#000000", ' opacity="0.3"')), 0.3)
        framed(f"Games/{name}-banner", 960, 150, 24, banner)
        framed(f"Games/{name}-box", 900, 750, 40, box)
        svg = Svg(1080, 2600)                             # ordinary screens show its middle
        screen(svg, 1080, 2600)
        svg.save(f"Games/{name}-screen")
    feed = PICTURES.parent / "Feeds/server/Duvanto"
    for state, disc in (("empty", "black"), ("full", "white")):
        star = (PICTURES / f"Signs/star-{disc}.svg").read_text()
        # Larger, because the feed sends it as PNG.
        (feed / f"star-{state}.svg").write_text(star.replace('width="128" height="128"', 'width="256" height="256"', 1))
    build_in(feed)


def build_in(feed):
    """What the game knows of the feed before it has asked for it."""
    for folder, names in {
        "DefaultRecApps": ["star-empty.svg", "star-full.svg"],
        "DefaultRecApps/Icons": [f"{game}{state}.svg" for game in GAMES for state in ("", "-pressed")],
        "Hints": ["hintsHeader.json", "hintsFile.json"],
    }.items():
        (PICTURES.parent / folder).mkdir(exist_ok=True)
        for name in names:
            shutil.copy(feed / name, PICTURES.parent / folder)
    shutil.copy(feed / "appsInfoConfig.json", PICTURES.parent / "DefaultRecApps/default_rec_apps_config.json")


if __name__ == "__main__":
    main()
