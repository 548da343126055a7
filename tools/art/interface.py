#!/usr/bin/env python3
"""Writes the pictures that all screens are built from: buttons, panels, rows, fields and marks."""
from surfaces import glow, outline, save, soft_shadow
from svg import Svg, lift, mix, shade, sink
from theme import ACCENT, BAD, FOOT, GOOD, MUTED, SKINS


def face_stops(tone, pressed):
    if tone != ACCENT:                                    # quiet, and a dark tone must sink further before it shows
        return [(0, sink(tone, 0.18)), (1, sink(tone, 0.24))] if pressed else [(0, lift(tone, 0.05)), (1, tone)]
    if pressed:
        return [(0, sink(tone, 0.17)), (0.42, sink(tone, 0.13)), (0.58, sink(tone, 0.13)), (1, sink(tone, 0.16))]
    return [(0, lift(tone, 0.16)), (0.42, tone), (0.58, tone), (1, sink(tone, 0.12))]


def button(name, tone, state):
    """The shape stands 8 inside the picture; a thick lower edge makes it something to press."""
    svg = Svg(128, 128)
    x, y, w, h, r, lip = 8, 6, 112, 114, 32, 7
    if state == "disabled":
        tone = mix(tone, MUTED, 0.86 if tone == ACCENT else 0.72)
        svg.rect(x, y, w, h, r, svg.vertical(y, y + h, [(0, shade(tone, 0.05)), (1, shade(tone, -0.08))]))
        save(svg, name, 52)
        return
    down = 4 if state == "pressed" else 0
    soft_shadow(svg, x, y + 4, w, h - 4, r, 6 if not down else 3, 2, 0.42)
    svg.rect(x, y + down, w, h - down, r, sink(tone, 0.45))
    face = h - lip
    svg.rect(x, y + down, w, face + (lip - down - 2 if down else 0), r, svg.vertical(
        y, y + face, face_stops(tone, down)))
    outline(svg, x, y + down, w, face + (lip - down - 2 if down else 0), r, 2,
            [(0, "#ffffff", 0.20 if down else 0.55 if tone == ACCENT else 0.26), (0.28, "#ffffff", 0.10), (1, "#ffffff", 0.06)])
    save(svg, name, 52)


def round_button(name, tone, state):
    svg = Svg(128, 128)
    if state == "disabled":
        tone = mix(tone, MUTED, 0.86 if tone == ACCENT else 0.72)
        svg.ellipse(64, 63, 55, 55, svg.vertical(8, 118, [(0, shade(tone, 0.05)), (1, shade(tone, -0.08))]))
        save(svg, name)
        return
    down = 4 if state == "pressed" else 0
    svg.ellipse(64, 67, 60, 60, svg.radial(64, 67, 60, [(0.86, "#000000", 0.34), (1, "#000000", 0)]))
    svg.ellipse(64, 65, 55, 55, sink(tone, 0.45))
    cy = 60 + down
    svg.ellipse(64, cy, 55, 54, svg.vertical(cy - 54, cy + 54, face_stops(tone, down)))
    svg.ellipse(64, cy, 54, 53, "none", f' stroke-width="2" stroke="{svg.vertical(cy - 54, cy + 54, [(0, "#ffffff", 0.2 if down else 0.55), (0.35, "#ffffff", 0.06), (1, "#ffffff", 0.02)])}"')
    save(svg, name)


def corner():
    """Nothing, and a dark round place while it is pressed."""
    svg = Svg(112, 112)
    save(svg, "corner")
    svg.ellipse(56, 56, 54, 54, "#000000", ' opacity="0.34"')
    save(svg, "corner-pressed")


def panel(skin):
    svg = Svg(96, 96)
    svg.rect(0, 0, 96, 96, 32, SKINS[skin]["panel"], ' opacity="0.62"')
    outline(svg, 0, 0, 96, 96, 32, 2, [(0, "#ffffff", 0.20), (0.4, "#ffffff", 0.07), (1, "#ffffff", 0.04)])
    save(svg, "panel-" + skin, 40)


def dialog(skin):
    """Stands 32 inside the picture, which leaves room for its shadow."""
    svg = Svg(208, 208)
    soft_shadow(svg, 32, 32, 144, 144, 44, 28, 8, 0.55)
    svg.rect(32, 32, 144, 144, 44, svg.vertical(32, 176, [(i, tone) for i, tone in zip((0, 0.4, 1), SKINS[skin]["dialog"])]))
    outline(svg, 32, 32, 144, 144, 44, 2, [(0, "#ffffff", 0.30), (0.4, "#ffffff", 0.08), (1, "#ffffff", 0.05)])
    save(svg, "dialog-" + skin, 92)


def sheet():
    """For what lies above the game: flat, and without its colours."""
    svg = Svg(160, 160)
    svg.rect(0, 0, 160, 160, 64, "#1d2022")
    outline(svg, 0, 0, 160, 160, 64, 2, [(0, "#ffffff", 0.24), (0.4, "#ffffff", 0.05), (1, "#ffffff", 0)])
    save(svg, "sheet", 72)
    for name, tone, alpha in (("light", "#f1efe9", 1), ("open", "#ffffff", 0), ("round", "#ffffff", 0.08)):
        for state in ("", "-pressed"):
            svg = Svg(112, 112)
            r = 56 if name == "round" else 36
            if state:
                tone, alpha = (shade(tone, -0.14), alpha) if alpha == 1 else (tone, alpha + 0.1)
            if alpha:
                svg.rect(0, 0, 112, 112, r, tone, f' opacity="{alpha}"')
            save(svg, f"sheet-{name}{state}", None if name == "round" else 40)
    for name, track, alpha, dot, x in (("sheet-switch", "#ffffff", 0.14, "#b4bab8", 42), ("sheet-switch-on", "#f1efe9", 1, "#1d2022", 102)):
        svg = Svg(144, 96)
        svg.rect(8, 14, 128, 68, 34, track, f' opacity="{alpha}"')
        svg.ellipse(x, 48, 25, 25, dot)
        save(svg, name)
    svg = Svg(232, 232)                                   # a notice, 32 inside its picture
    soft_shadow(svg, 32, 32, 168, 168, 84, 28, 8, 0.5)
    svg.rect(32, 32, 168, 168, 84, "#1d2022")
    outline(svg, 32, 32, 168, 168, 84, 2, [(0, "#ffffff", 0.3), (0.4, "#ffffff", 0.08), (1, "#ffffff", 0.04)])
    save(svg, "notice", 115)
    svg = Svg(160, 160)                                   # around a disc of 128, to be filled by progress
    svg.ellipse(80, 80, 73, 73, "none", ' stroke="#ffffff" stroke-width="8"')
    save(svg, "sheet-ring")


def rows():
    svg = Svg(80, 80)                                     # rows of a list are seen only while they are pressed
    save(svg, "row-open", 32)
    for state, alpha in (("", 0.09), ("-pressed", 0.2), ("-disabled", 0.04)):
        svg = Svg(80, 80)
        svg.rect(0, 0, 80, 80, 26, "#ffffff", f' opacity="{alpha}"')
        outline(svg, 0, 0, 80, 80, 26, 1.5, [(0, "#ffffff", 0.14), (0.4, "#ffffff", 0.02), (1, "#ffffff", 0)])
        save(svg, "row" + state, 32)


def field():
    for state in ("", "-active", "-disabled"):
        svg = Svg(80, 80)
        svg.rect(0, 0, 80, 80, 24, "#000000", f' opacity="{0.2 if state == "-disabled" else 0.42}"')
        if state == "-active":
            svg.rect(2, 2, 76, 76, 22, "none", f' stroke="{ACCENT}" stroke-width="4"')
        else:
            outline(svg, 0, 0, 80, 80, 24, 2, [(0, "#000000", 0.5), (0.4, "#ffffff", 0.05), (1, "#ffffff", 0.22)])
        save(svg, "field" + state, 32)


def time_bar(name, tone=None):
    svg = Svg(400, 20)
    if tone:
        svg.rect(0, 0, 400, 20, 10, svg.vertical(0, 20, [(0, shade(tone, 0.32)), (0.5, tone), (1, shade(tone, -0.14))]))
    else:
        svg.rect(0, 0, 400, 20, 10, "#000000", ' opacity="0.48"')
        outline(svg, 0, 0, 400, 20, 10, 1.5, [(0, "#000000", 0.5), (0.6, "#ffffff", 0.03), (1, "#ffffff", 0.24)])
    save(svg, name)


def choices():
    svg = Svg(96, 96)                                     # what is chosen is white: gold is for what to do next
    svg.ellipse(48, 51, 38, 38, svg.radial(48, 51, 38, [(0.8, "#000000", 0.45), (1, "#000000", 0)]))
    svg.ellipse(48, 48, 34, 34, svg.vertical(14, 82, [(0, "#ffffff"), (1, "#d9dcd8")]))
    svg.path("M31 49L43 61L66 36", "none", ' stroke="#17241d" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"')
    save(svg, "check")
    svg = Svg(112, 112)                                   # around a picture, 8 outside it
    svg.rect(3, 3, 106, 106, 43, "none", ' stroke="#ffffff" stroke-width="6"')
    save(svg, "chosen", 48)
    svg = Svg(96, 96)                                     # where the disc of a switch lies
    svg.rect(0, 4, 96, 88, 44, "#000000", ' opacity="0.5"')
    outline(svg, 0, 4, 96, 88, 44, 2, [(0, "#000000", 0.6), (0.6, "#ffffff", 0.04), (1, "#ffffff", 0.26)])
    save(svg, "groove", 46)
    svg = Svg(96, 96)
    knob(svg, 48, 47, 36)
    save(svg, "knob")


def knob(svg, cx, cy, r):
    svg.ellipse(cx, cy + r * 0.12, r * 1.14, r * 1.14, svg.radial(cx, cy + r * 0.12, r * 1.14, [(0.8, "#000000", 0.4), (1, "#000000", 0)]))
    svg.ellipse(cx, cy, r, r, svg.vertical(cy - r, cy + r, [(0, "#ffffff"), (1, "#d9dcd8")]))


def foot():
    """Where the dark at the lower edge begins."""
    svg = Svg(64, 250)
    svg.rect(0, 0, 64, 250, 0, svg.vertical(0, 250, [(i / 10, FOOT, (i / 10) ** 2 * (3 - i / 5)) for i in range(11)]))
    save(svg, "foot")


def frame_ends():
    """Where an inscription on the start menu's board fades away. On the left that is just at the screen's edge."""
    for name, hidden, whole in (("left", -50, 35), ("right", 50, -90)):
        svg = Svg(220, 130, origin=(110, 65))
        svg.add('<g transform="rotate(11)">')
        svg.rect(-100, -36, 200, 72, 0, svg.linear(hidden, 0, whole, 0, [(0, "#ffffff", 1), (1, "#ffffff", 0)]))
        svg.add("</g>")
        save(svg, "frame-end-" + name)


def scrolled():
    svg = Svg(64, 36)
    svg.rect(0, 0, 64, 36, 0, svg.vertical(0, 36, [(0, "#000000", 0.42), (0.4, "#000000", 0.14), (1, "#000000", 0)]))
    save(svg, "scrolled")


def counter():
    """A small pill for a number."""
    svg = Svg(72, 72)
    svg.rect(0, 0, 72, 72, 36, "#000000", ' opacity="0.45"')
    outline(svg, 0, 0, 72, 72, 36, 1.5, [(0, "#000000", 0.4), (0.6, "#ffffff", 0.03), (1, "#ffffff", 0.2)])
    save(svg, "counter", 35)


def main():
    for state in ("", "pressed", "disabled"):
        suffix = "-" + state if state else ""
        button("button-primary" + suffix, ACCENT, state)
        round_button("round-primary" + suffix, ACCENT, state)
        for skin, tones in SKINS.items():
            button(f"button-{skin}{suffix}", tones["button"], state)
            round_button(f"round-{skin}{suffix}", tones["button"], state)
    for skin in SKINS:
        panel(skin)
        dialog(skin)
    corner()
    sheet()
    rows()
    field()
    time_bar("time-bar")
    time_bar("time-bar-green", GOOD)
    time_bar("time-bar-red", BAD)
    choices()
    foot()
    frame_ends()
    scrolled()
    counter()


if __name__ == "__main__":
    main()
