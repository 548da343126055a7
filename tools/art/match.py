#!/usr/bin/env python3
"""Writes what only a match shows: the players' bars, lights on the board, draw offers, and what flies about the winner."""
import math

from surfaces import glow, outline, save
from svg import Svg, lift, num, shade
from theme import ACCENT, SKINS

FURROW = "#32160a"         # around what must be seen on light wood


def player_bar(skin):
    """The whole bar: a round place for the portrait on the left, the tray's side on the right."""
    svg = Svg(1040, 236)
    svg.rect(0, 0, 1040, 236, 36, SKINS[skin]["panel"], ' opacity="0.56"')
    outline(svg, 0, 0, 1040, 236, 36, 2, [(0, "#ffffff", 0.22), (0.35, "#ffffff", 0.07), (1, "#ffffff", 0.04)])
    save(svg, "player-bar-" + skin, 44)


def bar_highlight():
    svg = Svg(160, 160)                                   # stands 16 inside the picture
    glow(svg, 17, 17, 126, 126, 35, 16, lift(ACCENT, 0.2), 0.8)
    svg.rect(17.5, 17.5, 125, 125, 34.5, "none", f' stroke="{svg.vertical(16, 144, [(0, shade(ACCENT, 0.35)), (1, ACCENT)])}" stroke-width="5"')
    save(svg, "bar-highlight", 60)


def portraits():
    """Frames around a round avatar of 152: a quiet one, and one for the side to move."""
    svg = Svg(200, 200, origin=(100, 100))
    svg.ellipse(0, 5, 92, 92, svg.radial(0, 5, 92, [(0.80, "#000000", 0), (0.87, "#000000", 0.4), (1, "#000000", 0)]))
    svg.ellipse(0, 0, 79, 79, "none", f' stroke-width="7" stroke="{svg.vertical(-82, 82, [(0, "#f3f5f3"), (1, "#a9b3ad")])}"')
    save(svg, "portrait-frame")
    svg = Svg(200, 200, origin=(100, 100))
    svg.ellipse(0, 0, 99, 99, svg.radial(0, 0, 99, [(0.80, ACCENT, 0), (0.84, ACCENT, 0.6), (1, ACCENT, 0)]))
    svg.ellipse(0, 0, 80, 80, "none", f' stroke-width="10" stroke="{svg.vertical(-85, 85, [(0, shade(ACCENT, 0.45)), (1, ACCENT)])}"')
    save(svg, "portrait-highlight")


def hint(skin):
    """Where a disc may go. Light wood is almost as bright as gold: there it lies in the dark."""
    svg = Svg(120, 120, origin=(60, 60))
    if not SKINS[skin]["felt"]:
        svg.ellipse(0, 0, 34, 34, svg.radial(0, 0, 34, [(0.4, FURROW, 0.6), (0.62, FURROW, 0.3), (1, FURROW, 0)]))
        svg.ellipse(0, 0, 20, 20, FURROW)
    else:
        svg.ellipse(0, 0, 42, 42, svg.radial(0, 0, 42, [(0, ACCENT, 0.32), (0.62, ACCENT, 0.18), (1, ACCENT, 0)]))
        svg.ellipse(0, 1, 18.5, 18.5, "#000000", ' opacity="0.45"')
    svg.ellipse(0, 0, 16, 16, svg.vertical(-16, 16, [(0, shade(ACCENT, 0.4)), (1, ACCENT)]))
    save(svg, "hint-" + skin)


def touch(skin):
    """Around the place where the held finger would put a disc."""
    svg = Svg(120, 120, origin=(60, 60))
    if not SKINS[skin]["felt"]:
        svg.ellipse(0, 0, 56, 56, svg.radial(0, 0, 56, [(0, FURROW, 0.08), (0.7, FURROW, 0.2), (0.87, FURROW, 0.6), (1, FURROW, 0)]))
        svg.ellipse(0, 0, 49, 49, "none", f' stroke="{FURROW}" stroke-width="9"')
    else:
        svg.ellipse(0, 0, 52, 52, svg.radial(0, 0, 52, [(0, ACCENT, 0.05), (0.6, ACCENT, 0.16), (0.95, ACCENT, 0.38), (1, ACCENT, 0)]))
    svg.ellipse(0, 0, 49, 49, "none", f' stroke="{shade(ACCENT, 0.3)}" stroke-width="{3.5 if SKINS[skin]["felt"] else 4.5}"')
    save(svg, "touch-" + skin)


def particles():
    svg = Svg(64, 64, origin=(32, 32))
    svg.path("M0 -30C2.5 -8 8 -2.5 30 0C8 2.5 2.5 8 0 30C-2.5 8 -8 2.5 -30 0C-8 -2.5 -2.5 -8 0 -30Z", svg.radial(0, 0, 30, [(0, "#ffffff"), (0.4, "#fff2cf"), (1, ACCENT)]))
    save(svg, "particles/spark")
    for name, tone in (("gold", ACCENT), ("white", "#f3f1ea"), ("dark", "#2b2f34")):
        svg = Svg(48, 48, origin=(24, 24))
        svg.ellipse(0, 0, 21, 21, svg.vertical(-21, 21, [(0, shade(tone, 0.35)), (0.5, tone), (1, shade(tone, -0.3))]))
        svg.ellipse(0, 0, 13, 13, svg.vertical(-13, 13, [(0, shade(tone, -0.16)), (1, shade(tone, 0.22))]))
        save(svg, "particles/disc-" + name)
    svg = Svg(1000, 1000, origin=(500, 500))              # slow rays behind the winner
    rays = "".join(f"M0 0L{num(490 * math.cos(math.radians(a - 5)))} {num(490 * math.sin(math.radians(a - 5)))}L{num(490 * math.cos(math.radians(a + 5)))} {num(490 * math.sin(math.radians(a + 5)))}Z" for a in range(0, 360, 24))
    svg.path(rays, svg.radial(0, 0, 490, [(0, ACCENT, 0.42), (0.5, ACCENT, 0.14), (1, ACCENT, 0)]))
    save(svg, "particles/rays")


def offers():
    """How many of three draw offers are left."""
    for left in range(4):
        svg = Svg(168, 48)
        for i in range(3):
            x = 28 + i * 56
            svg.ellipse(x, 24, 17, 17, "#000000", ' opacity="0.45"')
            if i < left:
                svg.ellipse(x, 24, 16, 16, svg.vertical(8, 40, [(0, shade(ACCENT, 0.4)), (1, ACCENT)]))
            else:
                svg.ellipse(x, 24, 15, 15, "none", ' stroke="#ffffff" stroke-opacity="0.35" stroke-width="2"')
        save(svg, f"offers-{left}")


def main():
    for skin in SKINS:
        player_bar(skin)
        hint(skin)
        touch(skin)
    bar_highlight()
    portraits()
    offers()
    particles()


if __name__ == "__main__":
    main()
