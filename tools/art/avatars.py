#!/usr/bin/env python3
"""Writes the portraits of players who have no picture of their own. They fill a square; the screen cuts them round."""
from svg import Svg, lift, shade

SKY = {"blue": "#3f78b5", "red": "#c0574a", "computer": "#5b6470"}


def person(svg, sky, light="#fbf4e6"):
    """A calm bust, in the tone of the light discs."""
    svg.path("M18 192C20 152 52 134 96 134S172 152 174 192Z", svg.vertical(134, 192, [(0, light), (1, shade(light, -0.13))]))
    svg.ellipse(96, 84, 45, 45, svg.radial(96, 88, 47, [(0.78, shade(sky, -0.45), 0.5), (1, shade(sky, -0.45), 0)]))
    svg.ellipse(96, 80, 38, 40, svg.vertical(40, 120, [(0, "#ffffff"), (0.5, light), (1, shade(light, -0.14))]))


def computer(svg):
    metal = "#e9edf0"
    svg.rect(92, 26, 8, 26, 4, shade(metal, -0.25))
    svg.ellipse(96, 25, 9, 9, "#f6b73c")
    svg.rect(30, 80, 132, 34, 14, shade(metal, -0.32))
    svg.rect(80, 130, 32, 40, 6, shade(metal, -0.48))
    svg.rect(42, 48, 108, 92, 28, svg.vertical(48, 140, [(0, "#ffffff"), (0.5, metal), (1, shade(metal, -0.16))]))
    svg.rect(54, 66, 84, 50, 20, svg.vertical(66, 116, [(0, "#171c22"), (1, "#2c343d")]))
    for x in (78, 114):
        svg.ellipse(x, 91, 9, 9, "#f6b73c")
        svg.ellipse(x, 88.5, 4, 4, "#ffe7b3")
    svg.path("M84 106C90 111 102 111 108 106", "none", ' stroke="#f6b73c" stroke-width="5" stroke-linecap="round"')
    svg.path("M62 192V176A22 22 0 0 1 84 154H108A22 22 0 0 1 130 176V192Z", svg.vertical(154, 192, [(0, shade(metal, -0.12)), (1, shade(metal, -0.34))]))


def main():
    for name, sky in SKY.items():
        svg = Svg(192, 192)
        svg.rect(0, 0, 192, 192, 0, svg.vertical(0, 192, [(0, lift(sky, 0.16)), (1, shade(sky, -0.30))]))
        if name == "computer":
            computer(svg)
        else:
            person(svg, sky)
        svg.save("Avatars/" + name)


if __name__ == "__main__":
    main()
