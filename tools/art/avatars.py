#!/usr/bin/env python3
"""Writes the portraits of players: an animal online, and a person or the computer elsewhere. They fill a square; the screen cuts them round."""
from animals import badger, cat, dog, owl, panda, penguin, rabbit, zebra
from svg import Svg, lift, shade, sink
from theme import ACCENT

SKY = {"red": "#ad4238", "blue": "#3567a3"}
FRIENDS = {"1001": "#2f7f6f", "1002": "#8a5a2b", "1003": "#7a4a9c", "1004": "#b0486a", "1005": "#4a6a34"}   # on the social network
PLAYERS = {                                               # of the multiplayer SDK, whose libraries know the same colours
    badger: "#269080", cat: "#7a52b8", zebra: "#a9683c", panda: "#64953a", rabbit: "#c44c78", penguin: "#2f8fc0", owl: "#a34a9c", dog: "#787c80"}
SHELL = [(0, "#ffffff"), (0.55, "#eceae4"), (1, "#c2beb4")]
GOLD = [(0.1, shade(ACCENT, 0.38)), (0.7, shade(ACCENT, -0.05))]


def sky(tone):
    svg = Svg(192, 192)
    svg.rect(0, 0, 192, 192, 0, svg.radial(84, 40, 170, [(0, lift(tone, 0.3)), (0.55, tone), (1, shade(tone, -0.42))]))
    return svg


def person(tone):
    """A calm bust, in the tone of the light discs."""
    svg, dark = sky(tone), sink(tone, 0.7)
    shoulders = "M30 192C30 148 58 120 96 120S162 148 162 192Z"
    svg.path("M24 196C24 148 55 117 97 117S171 148 171 196Z", dark, ' fill-opacity="0.2"')
    svg.path(shoulders, svg.linear(76, 118, 100, 200, [(0, "#fbfaf7"), (0.5, "#e6e2d9"), (1, "#b9b3a6")]))
    clip = svg.define(f'<clipPath id="{{id}}"><path d="{shoulders}"/></clipPath>')
    svg.ellipse(96, 86, 50, 50, svg.radial(96, 84, 50, [(0.72, dark, 0.42), (1, dark, 0)]), f' clip-path="{clip}"')
    svg.ellipse(96, 74, 37, 37, svg.radial(84, 52, 62, [(0, "#ffffff"), (0.6, "#f1efe9"), (1, "#cfcbc1")]))
    return svg


def computer(tone):
    svg = sky(tone)
    svg.path("M50 192C50 168 66 154 96 154S142 168 142 192Z", svg.vertical(152, 192, [(0, "#a9a59b"), (0.5, "#dedbd3"), (1, "#b5b1a6")]))
    svg.rect(82, 142, 28, 16, 0, "#7d7a72")
    svg.rect(40, 62, 114, 92, 32, sink(tone, 0.75), ' fill-opacity="0.28"')
    svg.rect(92, 38, 8, 24, 0, "#c2beb4")
    svg.ellipse(96, 34, 10, 10, svg.vertical(0, 192, GOLD))
    svg.rect(26, 88, 20, 34, 9, "#b5b1a6")
    svg.rect(146, 88, 20, 34, 9, "#a39f94")
    svg.rect(38, 56, 116, 92, 32, svg.linear(80, 56, 104, 146, SHELL))
    svg.rect(52, 72, 88, 60, 22, svg.vertical(72, 130, [(0, "#1d2126"), (1, "#3a3f47")]))
    for x in (78, 114):
        svg.ellipse(x, 96, 9, 9, svg.vertical(0, 192, GOLD))
    svg.path("M83 114Q96 123 109 114", "none", f' stroke="{shade(ACCENT, 0.2)}" stroke-width="5" stroke-linecap="round"')
    return svg


def main():
    for name, tone in SKY.items():
        person(tone).save("Avatars/" + name)
    computer(SKY["blue"]).save("Avatars/computer")
    for number, tone in FRIENDS.items():
        person(tone).save(f"../Feeds/people/{number}/picture")
    for number, (animal, tone) in enumerate(PLAYERS.items()):
        svg = sky(tone)
        animal(svg, tone)
        svg.save(f"../QuilloSDK/avatar_{number}")
    # the multiplayer SDK has its own names for two of them
    person(SKY["red"]).save("../QuilloSDK/avatar_small_none")
    computer(SKY["blue"]).save("../QuilloSDK/avatar_small_ai")


if __name__ == "__main__":
    main()
