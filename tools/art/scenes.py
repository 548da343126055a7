#!/usr/bin/env python3
"""Writes the pictures that tell something: pieces of the board, results and signs."""
import math
from itertools import product

from boards import PITCH, clipped, surface
from discs import COLOURS, R, SETS, Disc, Pose
from icons import ICONS, WEIGHT, dot
from svg import Svg, lift, num, shade
from theme import ACCENT, MENU, ON_ACCENT, PIECES, SKINS

CELL = 150


def place(svg, disc, x, y):
    disc.svg = svg
    svg.add(f'<g transform="translate({num(x)} {num(y)})">')
    disc.body()
    if disc.pose.c > 0.02:
        disc.top()
    svg.add("</g>")


def standing(svg, x, y, face, degrees=0, scale=CELL / PITCH, plain=False, number=1, shade_below=True, colours=""):
    r = R * scale
    if shade_below:
        drop, wide = r * (0.11 + degrees / 400), r * (0.15 + math.cos(math.radians(degrees)))
        svg.ellipse(x, y + drop, wide, r * 1.13, svg.radial(0, 0, 1, [(0, "#000000", 0.5), (0.8, "#000000", 0.42), (1, "#000000", 0)], f"translate({num(x)} {num(y + drop)}) scale({num(wide)} {num(r * 1.13)})"))
    place(svg, Disc(number, face, Pose(degrees, scale), -1 if face == "white" else 1, plain=plain, colours=colours), x, y)


def piece(skin, columns, lines, cell=CELL):
    """A framed piece of the board. It stands 20 inside the picture."""
    w, h, s = columns * cell, lines * cell, SKINS[skin]
    svg = Svg(w + 40, h + 40, origin=(20, 20))
    svg.rect(-18, -14, w + 36, h + 32, 40, "#000000", ' opacity="0.22"')
    svg.rect(-14, -14, w + 28, h + 28, 36, svg.vertical(-14, h + 14, [(0, lift(s["frame"], 0.12)), (1, shade(s["frame"], -0.25))]))
    svg.add(f"""<g{clipped(svg, f'<rect width="{w}" height="{h}" rx="22"/>')}>""")
    svg.rect(0, 0, w, h, 0, svg.radial(0, 0, 1, [(0, lift(s["field"], 0.07)), (0.5, s["field"]), (1, s["deep"])], f"translate({w / 2} {h * 0.3}) scale({w * 0.8} {h * 0.85})"))
    surface(svg, skin, 0, 0, w, h)
    grid = "".join(f"M{i * cell} 0V{h}" for i in range(1, columns)) + "".join(f"M0 {i * cell}H{w}" for i in range(1, lines))
    if grid:
        svg.path(grid, "none", f' transform="translate(1.5 2)" stroke="{s["glint"]}" stroke-width="2" stroke-opacity="0.22"')
        svg.path(grid, "none", f' stroke="{s["line"]}" stroke-width="3" stroke-opacity="0.8"')
    svg.rect(0, 0, w, 26, 0, svg.vertical(0, 26, [(0, "#000000", 0.45), (1, "#000000", 0)]))
    svg.add("</g>")
    return svg


def crown(svg):
    """Of gold, on the icons' grid."""
    body = "M17 66L11 31L32 45L48 17L64 45L85 31L79 66ZM18 73H78V83H18Z"
    pearls = "".join(dot(x, y, 5.5) for x, y in ((11, 28), (48, 14), (85, 28)))
    svg.path(body + pearls, "#000000", ' transform="translate(0 4)" opacity="0.3" stroke="#000000" stroke-width="5" stroke-linejoin="round"')
    gold = svg.vertical(10, 84, [(0, "#fff0b8"), (0.35, "#ffcf5c"), (0.7, ACCENT), (1, "#dc9420")])
    for shape in (body, pearls):
        svg.path(shape, "#a8690f", ' stroke="#a8690f" stroke-width="5" stroke-linejoin="round"')
        svg.path(shape, gold)


def result(number, name, icon, face, colours):
    """A disc of the set with a sign on it, for the end of a match."""
    svg = Svg(128, 128, origin=(64, 64))
    standing(svg, 0, -2, face, scale=1.08, plain=True, number=number, colours=colours)
    if name == "tie":                                     # the lower right half shows the other colour
        r = R * 1.08 + 10
        svg.add(f"""<g{clipped(svg, f'<path d="M{num(r)} {num(-r)}V{num(r)}H{num(-r)}Z" transform="translate(0 -2)"/>')}>""")
        standing(svg, 0, -2, "black", scale=1.08, plain=True, number=number, shade_below=False, colours=colours)
        svg.add("</g>")
    else:
        svg.add('<g transform="translate(-31 -33.5) scale(0.645)">')
        if icon == "crown":
            crown(svg)
        else:
            svg.path(ICONS[icon][0], "none", f' stroke="{ON_ACCENT if face == "white" else "#ffffff"}" stroke-opacity="0.9" stroke-width="{WEIGHT}" stroke-linecap="round" stroke-linejoin="round"')
        svg.add("</g>")
    svg.save(f"Results/{colours}{name}{number}")


def sign(name, icon, face, ink, opacity=0.9, scale=0.62):
    """A disc that carries a sign, whatever the player's own discs look like."""
    svg = Svg(128, 128, origin=(64, 64))
    standing(svg, 0, -2, face, scale=1.08, plain=True)
    lines, *filled = ICONS[icon]
    svg.add(f'<g transform="translate({num(-48 * scale)} {num(-48 * scale - 2.5)}) scale({scale})" opacity="{opacity}">')
    if filled:
        svg.path(filled[0], ink)
    svg.path(lines, "none", f' stroke="{ink}" stroke-width="{WEIGHT}" stroke-linecap="round" stroke-linejoin="round"')
    svg.add("</g>")
    svg.save(f"Signs/{name}")


SIGNS = (*MENU, "message", "new", "computer", "online", "clock", "speed", "crown", "tie", "board", "flag", "thumb", "shield")


def main():
    for skin in SKINS:
        for name, measures in PIECES.items():
            piece(skin, *measures).save(f"Boards/{skin}-{name}")
    for colours, number in product(COLOURS, SETS):
        for face in ("white", "black"):
            result(number, f"win-{face}", "crown", face, colours)
            result(number, f"lose-{face}", "flag", face, colours)
        result(number, "tie", "", "white", colours)
    sign("star-black", "star", "black", "#ffffff", 0.5)
    sign("star-white", "star-full", "white", ON_ACCENT)
    for icon in SIGNS:
        sign(icon + "-black", icon, "black", "#ffffff")
        sign(icon + "-white", icon, "white", ON_ACCENT)


if __name__ == "__main__":
    main()
