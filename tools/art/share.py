#!/usr/bin/env python3
"""Writes the pictures that go with what a player shares."""
import math

from boards import CENTRE, PITCH, board, clipped, felt, grain
from logo import wordmark
from scenes import standing
from svg import Svg, mix, num, shade
from theme import SKINS

TILT = 11
# One string for each row of cells, as on the start menu.
DISCS = ("........", ".bwwwwb.", "...b.w..", ".b.wwb..", "..b.w...", "...bw...", "..w..b..", "........")

# Centre lines of the digits, 60 wide and 90 high.
DIGITS = (
    "M30 0C50 0 58 20 58 45S50 90 30 90S2 70 2 45S10 0 30 0Z",
    "M10 18L36 0V90",
    "M4 24C4 8 16 0 30 0C46 0 56 10 56 25C56 48 4 68 4 90H58",
    "M5 14C12 4 20 0 30 0C46 0 55 9 55 22C55 36 44 43 28 43C46 43 58 52 58 66C58 81 46 90 30 90C18 90 8 85 2 75",
    "M44 90V0L2 62H60",
    "M54 0H13L8 40C14 35 22 33 30 33C47 33 58 45 58 61C58 79 46 90 29 90C17 90 8 85 2 76",
    "M50 8C44 2 38 0 32 0C12 0 2 20 2 52C2 78 13 90 30 90C47 90 58 78 58 62C58 46 47 35 31 35C17 35 5 45 3 58",
    "M2 0H58C42 26 28 54 24 90",
    "M30 0C46 0 54 9 54 21C54 33 46 42 30 42S6 33 6 21S14 0 30 0ZM30 42C48 42 58 52 58 66S48 90 30 90S2 80 2 66S12 42 30 42Z",
    "M10 82C16 88 22 90 28 90C48 90 58 70 58 38C58 12 47 0 30 0C13 0 2 12 2 28C2 44 13 55 29 55C43 55 55 45 57 32",
)


def banner(name, width, height, middle, scale, light):
    """A board on the table, so far to the right below that words have room above."""
    skin = SKINS["green"]
    svg = board("green", "green")
    table, svg.body = svg.body, []
    (svg.width, svg.height), svg.origin = (width, height), None
    x, y = light
    svg.rect(0, 0, width, height, 0, svg.radial(0, 0, 1, [(0, skin["back_light"]), (0.5, skin["back"]), (1, mix(skin["back"], skin["back_deep"], 0.8))],
                                               f"translate({x} {y}) scale({width * 0.8} {height * 1.1})"))
    felt(svg, 0, 0, width, height, 3, 0.5)
    svg.add(f'<g transform="translate({middle[0]} {middle[1]}) rotate({TILT}) scale({scale})">')
    svg.body += table
    svg.add("</g>")
    angle = math.radians(TILT)
    for row, line in enumerate(DISCS):
        for column, cell in enumerate(line):
            if cell == ".":
                continue
            u, v = (CENTRE[0] + (column - 3.5) * PITCH) * scale, (CENTRE[1] + (row - 3.5) * PITCH) * scale
            at = middle[0] + u * math.cos(angle) - v * math.sin(angle), middle[1] + u * math.sin(angle) + v * math.cos(angle)
            if -80 < at[0] < width + 80 and -80 < at[1] < height + 80:
                standing(svg, *at, "white" if cell == "w" else "black", scale=scale)
    svg.save(f"Share/{name}")


def plate():
    """The game's name on a piece of the board's frame, to be hung over a picture of the screen."""
    width, height, skin = 1120, 268, SKINS["green"]
    svg = Svg(width, height)
    shape = f'<rect x="4" y="4" width="{width - 8}" height="{height - 8}" rx="60"/>'
    svg.add(f"<g{clipped(svg, shape)}>")
    svg.rect(0, 0, width, height, 0, svg.vertical(0, height, [(0, shade(skin["frame"], 0.08)), (1, shade(skin["frame"], -0.3))]))
    grain(svg, 0, 0, width, height, 41, skin["frame_dark"], skin["frame_light"], 1.4, "x", 1.2, 0.35)
    svg.add("</g>")
    svg.rect(7, 7, width - 14, height - 14, 57, "none", f' stroke-width="6" stroke="{svg.vertical(0, height, [(0, "#ffe9cf", 0.55), (0.3, "#ffe9cf", 0.12), (1, "#000000", 0.5)])}"')
    wordmark(svg, 80, 48)
    svg.save("Share/plate")


def name(width, left, top):
    """The game's name alone, that wide and so far from the picture's upper left corner."""
    scale = width / 959
    svg = Svg(left + width + 8, top + 176 * scale)
    svg.add(f'<g transform="translate({left} {top}) scale({num(scale)})">')
    wordmark(svg, 0, 0)
    svg.add("</g>")
    return svg


def digits():
    """Ten discs, five in a row, with room between them in which nothing is."""
    size, gap = 128, 16
    svg = Svg(5 * size + 6 * gap, 2 * size + 3 * gap)
    for digit, line in enumerate(DIGITS):
        x, y = gap + size / 2 + digit % 5 * (size + gap), gap + size / 2 + digit // 5 * (size + gap)
        standing(svg, x, y, "white", scale=1.2, plain=True, shade_below=False)
        svg.path(line, "none", f' transform="translate({num(x - 18)} {num(y - 30)}) scale(0.6)" stroke="#2b1b06" stroke-width="17" stroke-linecap="round" stroke-linejoin="round"')
    svg.save("Share/digits")


def main():
    banner("twitter", 1024, 512, (730, 660), 0.8, (200, 60))
    banner("instagram", 1080, 1080, (575, 930), 1.08, (540, 160))
    name(430, 56, 14).save("Share/twitter-name")
    name(700, 0, 14).save("Share/instagram-name")
    plate()
    digits()


if __name__ == "__main__":
    main()
