#!/usr/bin/env python3
"""Writes the game's name, its emblem and the two together."""
from discs import Disc, Pose
from svg import Svg, num

# centre lines of the letters between y 0 and 116, and how far each reaches
LETTERS = (
    ("M0 0H38A58 58 0 0 1 38 116H0Z", 96),
    ("M0 0V71A45 45 0 0 0 90 71V0", 90),
    ("M0 0L51 116L102 0", 102),
    ("M0 116L51 0L102 116M21 84H81", 102),
    ("M0 116V0L88 116V0", 88),
    ("M0 0H94M47 0V116", 94),
    ("M0 58A60 60 0 1 1 120 58A60 60 0 1 1 0 58Z", 120),
)
PEN = 30
GAPS = (52, 44, 12, 50, 42, 37, 0)


def place(svg, disc, x, y):
    disc.svg = svg
    svg.add(f'<g transform="translate({num(x)} {num(y)})">')
    disc.body()
    disc.top()
    svg.add("</g>")


def disc_shadow(svg, x, y, r):
    svg.ellipse(x, y + r * 0.12, r * 1.16, r * 1.14, svg.radial(x, y + r * 0.12, r * 1.15, [(0, "#000000", 0.5), (0.8, "#000000", 0.42), (1, "#000000", 0)]))


def wordmark(svg, left, top):
    """Solid ivory letters with a thick lower edge; the last one is a disc."""
    x, paths = left + PEN / 2, []
    for (d, width), gap in zip(LETTERS, GAPS):
        paths.append((x, d))
        x += width + gap
    y = top + PEN / 2

    def layer(dy, stroke, extra=""):
        for px, d in paths:
            svg.add(f'<path transform="translate({num(px)} {num(y + dy)})" d="{d}" fill="none" stroke="{stroke}" '
                    f'stroke-width="{PEN}" stroke-linejoin="round" stroke-linecap="round"{extra}/>')

    for dy, alpha in ((20, 0.10), (17, 0.12), (14, 0.16)):
        layer(dy, "#000000", f' stroke-opacity="{alpha}"')
    cx, cy = x - 60, y + 58                               # the disc lies a step lower, in the last letter
    place(svg, Disc(1, "black", Pose(0, 47.5 / 51)), cx, cy + 3)
    layer(9, "#8a6a3c")
    layer(0, svg.vertical(-PEN / 2, 116 + PEN / 2, [(0, "#fffdf7"), (0.5, "#f6ecd6"), (1, "#e2cda4")]))


def emblem(svg, size):
    """Four discs crossed on a piece of the board."""
    k = size / 512
    svg.add(f'<g transform="scale({num(k)})">')
    svg.rect(0, 0, 512, 512, 112, svg.vertical(0, 512, [(0, "#2c9a6c"), (0.45, "#1f7a55"), (1, "#0f5039")]))
    svg.path("M256 6V506M6 256H506", "none", ' transform="translate(2 3)" stroke="#7fd6ab" stroke-width="4" stroke-opacity="0.3"')
    svg.path("M256 6V506M6 256H506", "none", ' stroke="#0a3a29" stroke-width="6" stroke-opacity="0.8"')
    scale = 1.92
    for x, y, face in ((145, 145, "white"), (367, 145, "black"), (145, 367, "black"), (367, 367, "white")):
        disc_shadow(svg, x, y, 51 * scale)
        place(svg, Disc(1, face, Pose(0, scale)), x, y)
    svg.rect(3, 3, 506, 506, 109, "none", f' stroke-width="6" stroke="{svg.vertical(0, 512, [(0, "#ffffff", 0.5), (0.3, "#ffffff", 0.06), (1, "#000000", 0.25)])}"')
    svg.add("</g>")


def main():
    width = PEN + sum(width for _, width in LETTERS) + sum(GAPS)
    svg = Svg(width + 20, 188)
    wordmark(svg, 10, 10)
    svg.save("Logo/duvanto")
    svg = Svg(512, 512)
    emblem(svg, 512)
    svg.save("Logo/emblem")


if __name__ == "__main__":
    main()
