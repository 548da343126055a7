#!/usr/bin/env python3
"""Writes the pieces of the small sample games: white, to be tinted."""
from svg import Svg


def piece(name, lines):
    """A thick line of wood, rounded, lit from above."""
    svg = Svg(240, 240, origin=(120, 120))
    pen = ' stroke-linecap="round" stroke-linejoin="round"'
    for i in range(10):
        svg.path(lines, "none", f' transform="translate(0 {14 - 0.6 * i:.1f})" stroke="#000000" stroke-opacity="{0.02 + 0.008 * i:.3f}" stroke-width="{60 - 2 * i}"{pen}')
    svg.path(lines, "none", f' transform="translate(0 8)" stroke="#9a948a" stroke-width="40"{pen}')
    svg.path(lines, "none", f' stroke="{svg.vertical(-80, 80, [(0, "#ffffff"), (1, "#e4e0d8")])}" stroke-width="40"{pen}')
    svg.path(lines, "none", f' transform="translate(0 -1)" stroke="#ffffff" stroke-opacity="0.55" stroke-width="14"{pen}')
    svg.save("Samples/" + name)


def track():
    """Ten pits in a row, and the discs that fill them."""
    for name in ("track", "track-fill"):
        svg = Svg(600, 60)
        for i in range(10):
            x = 30 + 60 * i
            if name == "track":
                svg.ellipse(x, 30, 20, 20, svg.vertical(10, 50, [(0, "#000000", 0.6), (1, "#000000", 0.25)]))
                svg.ellipse(x, 30.8, 20, 20, "none", ' stroke="#ffffff" stroke-opacity="0.14" stroke-width="1.5"')
            else:
                svg.ellipse(x, 33, 22, 22, "#000000", ' opacity="0.3"')
                svg.ellipse(x, 30, 22, 22, svg.vertical(8, 52, [(0, "#ffffff"), (1, "#cfcbc1")]))
                svg.ellipse(x, 30, 14, 14, svg.vertical(16, 44, [(0, "#dedad0"), (1, "#fbfaf5")]))
        svg.save("Samples/" + name)


def main():
    track()
    piece("cross", "M-56 -56L56 56M56 -56L-56 56")
    piece("nought", "M-62 0A62 62 0 1 1 62 0A62 62 0 1 1 -62 0Z")


if __name__ == "__main__":
    main()
