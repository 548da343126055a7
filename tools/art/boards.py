#!/usr/bin/env python3
"""Writes the boards, the trays and the full-screen backgrounds of both skins."""
import math
import random

from svg import Svg, lift, mix, num, shade
from theme import SKINS

PITCH = 119.15            # distance of two cell centres
CENTRE = (1.95, 1.3)      # the cells' common centre, seen from the middle of the picture
FIELD = 4 * PITCH
FRAME = 522
HEIGHT = 2600             # backgrounds cover the tallest phones; ordinary screens show their middle


def smooth(points):
    """A path through points, as cubic curves."""
    d = [f"M{num(points[0][0])} {num(points[0][1])}"]
    for i in range(len(points) - 1):
        p0, p1, p2 = points[max(i - 1, 0)], points[i], points[i + 1]
        p3 = points[min(i + 2, len(points) - 1)]
        c1 = (p1[0] + (p2[0] - p0[0]) / 6, p1[1] + (p2[1] - p0[1]) / 6)
        c2 = (p2[0] - (p3[0] - p1[0]) / 6, p2[1] - (p3[1] - p1[1]) / 6)
        if i == 0:
            d.append("C{:.0f} {:.0f} {:.0f} {:.0f} {:.0f} {:.0f}".format(*c1, *c2, *p2))
        else:
            d.append("S{:.0f} {:.0f} {:.0f} {:.0f}".format(*c2, *p2))
    return "".join(d)


def grain(svg, x, y, w, h, seed, dark, light, strength=1.0, along="y", density=1.0, waviness=1.0):
    """The lines of a sawn board: they run side by side, and bend together around a few knots."""
    rnd = random.Random(seed)
    if along == "x":
        x, y, w, h = y, x, h, w
    waves = [(rnd.uniform(4, 16) * waviness, rnd.uniform(420, 1300), rnd.uniform(0, 6), rnd.uniform(150, 420)) for _ in range(4)]
    knots = [(x + rnd.uniform(0.1, 0.9) * w, y + rnd.uniform(0, 1) * h, rnd.uniform(20, 46) * waviness, rnd.uniform(110, 260)) for _ in range(max(1, int(w * h / 900000)))]
    step = min(150, h / 6)

    def at(u, v):
        out = u + sum(a * math.sin(v / l * math.tau + p + u / s) for a, l, p, s in waves)
        for kx, ky, size, length in knots:
            d = (u - kx) or 0.1
            out += math.copysign(size * math.exp(-abs(d) / (size * 2.4)) * math.exp(-((v - ky) / length) ** 2), d)
        return out

    groups = {}
    u = x - 30
    while u < x + w + 30:
        start, end = y - 20, y + h + 20
        if rnd.random() < 0.35:
            start += rnd.uniform(0, h * 0.6)
            end = min(end, start + rnd.uniform(0.25, 0.8) * h)
        count = max(2, int((end - start) / step))
        line = [(at(u, start + (end - start) * i / count), start + (end - start) * i / count) for i in range(count + 1)]
        if along == "x":
            line = [(b, a) for a, b in line]
        kind = rnd.choices([("l", 7, 0.05), ("d", 14, 0.055), ("d", 5, 0.08), ("d", 2.2, 0.13), ("d", 1.1, 0.2), ("l", 1.4, 0.12)],
                           [2, 2, 3, 4, 5, 3])[0]
        groups.setdefault(kind, []).append(smooth(line))
        u += rnd.expovariate(1) * 7 / density + 1.5
    for (tone, width, alpha), paths in sorted(groups.items(), key=lambda g: -g[0][1]):
        colour = dark if tone == "d" else light
        svg.path("".join(paths), "none", f' stroke="{colour}" stroke-width="{width}" stroke-opacity="{num(alpha * strength)}" stroke-linecap="round"')


def felt(svg, x, y, w, h, seed, strength=1.0, clip=""):
    """Short wool fibres on a small tile that repeats."""
    rnd = random.Random(seed)
    size = 160
    paths = {"#ffffff": "", "#000000": ""}
    for i in range(900):
        px, py = rnd.uniform(0, size), rnd.uniform(0, size)
        a, length = rnd.uniform(0, math.tau), rnd.uniform(2.5, 6)
        dx, dy = math.cos(a) * length, math.sin(a) * length
        bend = rnd.uniform(-1, 1)
        colour = "#ffffff" if i % 2 else "#000000"
        for ox in (-size, 0, size):
            for oy in (-size, 0, size):
                if -8 < px + ox < size + 8 and -8 < py + oy < size + 8:
                    paths[colour] += f"M{px + ox:.1f} {py + oy:.1f}q{dx / 2 - dy / length * bend:.1f} {dy / 2 + dx / length * bend:.1f} {dx:.1f} {dy:.1f}"
    tile = "".join(f'<path d="{d}" fill="none" stroke="{c}" stroke-width="0.8" stroke-opacity="{num(o * strength)}"/>'
                   for (c, d), o in zip(paths.items(), (0.055, 0.095)))
    fill = svg.define(f'<pattern id="{{id}}" patternUnits="userSpaceOnUse" width="{size}" height="{size}">{tile}</pattern>')
    svg.rect(x, y, w, h, 0, fill, clip)


def surface(svg, skin, x, y, w, h):
    """What the fields of a skin's board are made of."""
    if SKINS[skin]["felt"]:
        felt(svg, x, y, w, h, 5)
    else:
        grain(svg, x, y, w, h, 15, "#6b3712", "#ffe0b0", 0.95, "y", 1.1, 0.6)


def clipped(svg, shape):
    return f' clip-path="{svg.define(f"""<clipPath id="{{id}}">{shape}</clipPath>""")}"'


def board(skin, name, cells=8, frame=FRAME):
    """Its frame reaches that far from the middle."""
    s = SKINS[skin]
    rim = frame - 462                                     # the width of its pieces, which run on below the field
    pitch = 8 * PITCH / cells
    svg = Svg(1200, 1200, origin=(600, 600))
    # the shadow on the table: soft, and longer below
    for grow, drop, alpha in [(34 - 3 * i, 24 - 1.5 * i, 0.035 + 0.006 * i) for i in range(12)]:
        svg.rect(-frame - grow, -frame - grow + drop, 2 * (frame + grow), 2 * (frame + grow), 30 + grow, "#000000", f' opacity="{alpha}"')

    # the frame: four pieces of wood, mitred
    f, cx, cy = frame, *CENTRE
    shape = f'<rect x="{-f}" y="{-f}" width="{2 * f}" height="{2 * f}" rx="30"/>'
    svg.add(f"<g{clipped(svg, shape)}>")
    svg.rect(-f, -f, 2 * f, 2 * f, 0, s["frame"])
    pieces = (("x", -f, -f, 2 * f, rim, f"M{-f} {-f}H{f}L{f - rim} {-f + rim}H{-f + rim}Z", 0.06),
              ("x", -f, f - rim, 2 * f, rim, f"M{-f} {f}H{f}L{f - rim} {f - rim}H{-f + rim}Z", -0.20),
              ("y", -f, -f, rim, 2 * f, f"M{-f} {-f}V{f}L{-f + rim} {f - rim}V{-f + rim}Z", -0.05),
              ("y", f - rim, -f, rim, 2 * f, f"M{f} {-f}V{f}L{f - rim} {f - rim}V{-f + rim}Z", -0.07))
    for i, (along, x, y, w, h, outline, light) in enumerate(pieces):
        svg.add(f"""<g{clipped(svg, f'<path d="{outline}"/>')}>""")
        svg.rect(x, y, w, h, 0, shade(s["frame"], light))
        grain(svg, x, y, w, h, 40 + i, s["frame_dark"], s["frame_light"], 1.5, along, 1.3, 0.35)
        svg.add("</g>")
    svg.add("</g>")
    svg.rect(-f + 1.5, -f + 1.5, 2 * f - 3, 2 * f - 3, 28.5, "none", f' stroke-width="3" stroke="{svg.vertical(-f, f, [(0, "#ffe9cf", 0.5), (0.06, "#ffe9cf", 0.12), (0.9, "#000000", 0.2), (1, "#000000", 0.55)])}"')

    # the inner rim, then the field one step lower
    r = FIELD + 3
    svg.rect(cx - r - 4, cy - r - 4, 2 * r + 8, 2 * r + 8, 9, svg.vertical(-r, r, [(0, "#000000", 0.62), (0.5, "#000000", 0.42), (0.97, "#000000", 0.25), (1, "#ffdcb0", 0.55)]))
    inside = f'<rect x="{num(cx - r)}" y="{num(cy - r)}" width="{num(2 * r)}" height="{num(2 * r)}" rx="6"/>'
    svg.add(f"<g{clipped(svg, inside)}>")
    light = svg.radial(0, 0, 1, [(0, lift(s["field"], 0.13)), (0.45, lift(s["field"], 0.03)), (1, s["deep"])], f"translate(0 -120) scale({FIELD * 1.5} {FIELD * 1.5})")
    svg.rect(cx - r, cy - r, 2 * r, 2 * r, 0, light)
    surface(svg, skin, cx - r, cy - r, 2 * r, 2 * r)

    # every second cell is a breath darker; lines are pressed in: dark, with light on their lower edge
    checks = "".join(f"M{num(cx + (i - cells / 2) * pitch)} {num(cy + (j - cells / 2) * pitch)}h{num(pitch)}v{num(pitch)}h{num(-pitch)}z"
                     for i in range(cells) for j in range(cells) if (i + j) % 2)
    svg.path(checks, "#000000", f' opacity="{0.045 if s["felt"] else 0.06}"')
    lines = "".join(f"M{num(cx + (i - cells / 2) * pitch)} {num(cy - r)}v{num(2 * r)}M{num(cx - r)} {num(cy + (i - cells / 2) * pitch)}h{num(2 * r)}"
                    for i in range(1, cells))
    svg.path(lines, "none", f' transform="translate(1.3 1.6)" stroke="{s["glint"]}" stroke-width="1.6" stroke-opacity="{0.22 if s["felt"] else 0.42}"')
    svg.path(lines, "none", f' stroke="{s["line"]}" stroke-width="2.4" stroke-opacity="0.8"')
    for i in (-2, 2) if cells == 8 else ():
        for j in (-2, 2):
            x, y = cx + i * PITCH, cy + j * PITCH
            svg.ellipse(x + 0.6, y + 1.6, 8.2, 8.2, s["glint"], ' opacity="0.35"')
            svg.ellipse(x, y, 8, 8, s["line"])

    # the frame's own shadow on the field
    svg.rect(cx - r, cy - r, 2 * r, 26, 0, svg.vertical(cy - r, cy - r + 26, [(0, "#000000", 0.5), (0.4, "#000000", 0.2), (1, "#000000", 0)]))
    for x1, x2 in ((cx - r, cx - r + 13), (cx + r, cx + r - 13)):
        svg.rect(min(x1, x2), cy - r, 13, 2 * r, 0, svg.linear(x1, 0, x2, 0, [(0, "#000000", 0.28), (1, "#000000", 0)]))
    svg.add("</g>")
    svg.save("Boards/" + name)
    return svg


def start_board(svg, skin):
    """Larger and tilted: turned by the program it would be drawn anew in every frame. Whole, and what a screen shows of it."""
    svg.body = ['<g transform="rotate(11) scale(1.32)">', *svg.body, "</g>"]
    for name, size, origin in (("start-whole-", (1900, 1900), (950, 950)), ("start-", (1080, 1340), (470, 846))):
        svg.width, svg.height = size
        svg.origin = origin
        svg.save(f"Boards/{name}{skin}")


def background(skin, name="Backgrounds/", height=HEIGHT, width=1080):
    """The light falls on a place a little above the middle."""
    s = SKINS[skin]
    svg = Svg(width, height, origin=(width / 2, height / 2))
    left, top = -width / 2, -height / 2

    def cover(fill):
        svg.rect(left, top, width, height, 0, fill)

    light, place = ((0, 0.62), (0.5, 0.2), (1, 0)), "translate(0 -60) scale(900 1000)"    # soft light from above
    if s["felt"]:
        cover(svg.radial(0, 0, 1, [(o, mix(s["back"], s["back_light"], a)) for o, a in light], place))
    else:
        plank = 270
        planks = range(math.floor(left / plank), math.ceil(-left / plank))
        for i in planks:
            x = i * plank
            shape = f'<rect x="{x}" y="{-HEIGHT / 2}" width="{plank}" height="{HEIGHT}"/>'
            svg.add(f"<g{clipped(svg, shape)}>")
            svg.rect(x, top, plank, height, 0, shade(s["back"], (0.0, -0.09, 0.05, -0.06)[i % 4]))
            grain(svg, x, -HEIGHT / 2, plank, HEIGHT, 62 + i, "#2b1206", "#e3ab74", 1.1, "y", 0.8, 0.45)
            svg.add("</g>")
        for i in planks:
            svg.rect(i * plank - 1.5, top, 3, height, 0, "#140803", ' opacity="0.75"')
            svg.rect(i * plank + 1.5, top, 1.2, height, 0, "#ffd9ae", ' opacity="0.12"')
        cover(svg.radial(0, 0, 1, [(o, s["back_light"], a) for o, a in light], place))
    cover(svg.radial(0, 0, 1, [(0, s["back_deep"], 0.10), (0.45, s["back_deep"], 0.42), (0.8, s["back_deep"], 0.80), (1, s["back_deep"], 0.94)], "translate(0 -60) scale(900 1250)"))
    if s["felt"]:
        felt(svg, left, top, width, height, 3, 0.5)       # last: the fibres also hide the steps of the soft light
    svg.save(name + skin)


def tray(skin):
    """Two grooves for sixteen standing discs each."""
    s = SKINS[skin]
    w, h = 356, 188
    svg = Svg(w, h, origin=(w / 2, h / 2))
    outer = 176, 92
    svg.rect(-outer[0], -outer[1], 2 * outer[0], 2 * outer[1], 20, svg.vertical(-92, 92, [(0, shade(s["frame"], -0.42)), (1, shade(s["frame"], -0.22))]))
    shape = f'<rect x="{-outer[0]}" y="{-outer[1]}" width="{2 * outer[0]}" height="{2 * outer[1]}" rx="20"/>'
    svg.add(f"<g{clipped(svg, shape)}>")
    grain(svg, -w / 2, -h / 2, w, h, 81, s["frame_dark"], s["frame_light"], 1.2, "x", 1.2, 0.3)
    svg.rect(-outer[0], -outer[1], 2 * outer[0], 16, 0, svg.vertical(-92, -76, [(0, "#000000", 0.55), (1, "#000000", 0)]))
    for y in (-41.25, 41.25):
        svg.rect(-167, y - 36, 334, 72, 11, svg.vertical(y - 36, y + 36, [(0, "#000000", 0.62), (0.35, "#000000", 0.34), (1, "#000000", 0.22)]))
        svg.path(f"M-158 {num(y + 36.6)}H158", "none", ' stroke="#ffdcb0" stroke-width="1.4" stroke-opacity="0.3" stroke-linecap="round"')
    svg.add("</g>")
    svg.rect(-outer[0], -outer[1], 2 * outer[0], 2 * outer[1], 20, "none", f' stroke-width="2" stroke="{svg.vertical(-92, 92, [(0, "#000000", 0.5), (0.7, "#000000", 0.1), (1, "#ffdcb0", 0.4)])}"')
    svg.save(f"Boards/tray-{skin}")


def main():
    for skin in SKINS:
        start_board(board(skin, skin), skin)
        board(skin, "tall-" + skin, frame=500)            # tall screens show it larger, from edge to edge
        board(skin, "small-" + skin, 3)
        background(skin)
        background(skin, "Backgrounds/wide-", height=1920, width=4500)
        tray(skin)


if __name__ == "__main__":
    main()
