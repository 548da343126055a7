#!/usr/bin/env python3
"""Writes the discs of the four stone sets, their shadows and the list of their clips.

A disc is a thick round solid seen straight from above, lit from the top of the screen. It turns about the
screen's vertical axis, so every frame is an ellipse between two faces with a two-coloured edge.
"""
import json
import math
import random
from functools import partial

from svg import PICTURES, Svg, lift, mix, num, shade

R = 51            # radius of a disc on the board; 100 picture units are one world unit
TRAY_SCALE = 0.75
CANVAS, SHADOW_CANVAS = 128, 168
TURN_FRAMES = 21
RISE_FRAMES = 20
LEVELS = 9                                            # of height above the board; a disc leaves its tray at the fifth
FLIGHT_FRAMES = 24

SETS = {
    1: dict(name="plastic", white="#f1efe9", black="#26292e", half=12.5, edge=6.5),
    2: dict(name="pebble", white="#e4dfd4", black="#33373d", half=14.5, edge=14.5),
    3: dict(name="legacy", white="#f6f4ee", black="#1d1c1f", half=12, edge=4),
    4: dict(name="ivory", white="#f0dfba", black="#45291c", half=12, edge=5),
}

# The colours of the two sides, in place of the sets' own, by the folder that they lie in. Told apart by their lightness, too.
COLOURS = {"": None, "red-green/": dict(white="#72bb42", black="#b3261e"), "red-blue/": dict(white="#4f95e8", black="#b3261e")}


def tone_of(number, face, colours=""):
    """Stone is duller than plastic, and ivory keeps some of its warmth."""
    own = SETS[number][face]
    return mix(COLOURS[colours][face], own, {1: 0, 2: 0.22, 3: 0.04, 4: 0.16}[number]) if colours else own


def lightness(colour):
    return sum(share * int(colour[i:i + 2], 16) / 255 for share, i in ((0.3, 1), (0.59, 3), (0.11, 5)))


class Pose:
    """How far the disc is turned (0: flat, 90: on its edge), and how large it looks."""

    def __init__(self, degrees=0.0, scale=1.0):
        self.c = max(math.cos(math.radians(degrees)), 0)
        self.s = math.sin(math.radians(degrees))
        self.scale = scale


class Disc:
    """Draws one set's disc in a pose. `side` is +1 when the upper face leans to the right, else -1."""

    def __init__(self, number, face, pose, side=1, canvas=(CANVAS, CANVAS), plain=False, colours=""):
        self.set = SETS[number]
        self.number = number
        self.face = face
        self.colours = colours
        self.colour = tone_of(number, face, colours)
        self.other = tone_of(number, "black" if face == "white" else "white", colours)
        self.dark = lightness(self.colour) < 0.4
        self.pose, self.side = pose, side
        self.svg = Svg(*canvas, origin=(canvas[0] / 2, canvas[1] / 2))
        self.k = pose.scale
        self.plain = plain                                # without ornament, to carry a number

    def tone(self, colour, amount):
        """Dark stones need much more light than white ones before it shows, and less shade."""
        light = min(1, max(0, (lightness(colour) - 0.24) / 0.25))
        if amount > 0:
            return (lift if self.colours else shade)(colour, amount * (0.55 + 0.45 * light))
        return shade(colour, amount * (1.5 - 0.5 * light))

    def lit(self, colour, radius, *amounts):
        """A vertical gradient over a circle of this radius: one amount of light for each stop."""
        r = radius * self.k
        last = len(amounts) - 1
        return self.svg.vertical(-r, r, [(i / last, self.tone(colour, a)) for i, a in enumerate(amounts)])

    def ring(self, radius, height, fill, extra=""):
        """A circle parallel to the face, at a height above the disc's middle."""
        self.svg.ellipse(self.side * height * self.pose.s * self.k, 0, radius * self.pose.c * self.k, radius * self.k, fill, extra)

    def half_outline(self, reach):
        """The outline on one side of a tilted disc with a rounded rim, from its top to its bottom."""
        p, k, e = self.pose, self.k, self.set["edge"]
        a, b = (R - e) * p.c, R - e
        steps = [i / 16 * math.pi - math.pi / 2 for i in range(1, 16)]
        angles = sorted({round(t, 4) for t in steps} | {round(math.atan2(math.sin(t) * a, math.cos(t) * b), 4) for t in steps if a > 0.5})
        points = [(0, -R)]
        for angle in angles:
            nx, ny = math.cos(angle), math.sin(angle)
            length = math.hypot(a * nx, b * ny) or 1
            points.append((a * a * nx / length + e * nx, b * b * ny / length + e * ny))
        points.append((0, R))
        return [(reach + x * k, y * k) for x, y in points]

    def body(self):
        p, k, e = self.pose, self.k, self.set["edge"]
        r, seam = R * k, R * p.c * k
        sweep = 1 if self.side > 0 else 0
        back = self.lit(self.other, R, 0.30, 0.02, -0.10, -0.42)
        front = self.lit(self.colour, R, 0.34, 0.04, -0.08, -0.40)
        if p.s < 0.02:
            if self.plain:                                # stands on a dark ground, not on the board
                self.svg.ellipse(0, 1.4 * k, r + 2.6 * k, r + 3.6 * k, self.lit(self.other, R, 0.1, 0.0, -0.05, -0.30))
            self.svg.ellipse(0, 5.5 * k, r, r, self.lit(self.other, R, 0.1, 0.0, -0.05, -0.30))
            self.svg.ellipse(0, 2.2 * k, r, r, self.tone(self.colour, -0.34))
            self.svg.ellipse(0, 0, r, r, self.lit(self.colour, R, 0.34, 0.0, -0.08, -0.30))
            return
        if e >= self.set["half"]:                         # a pebble is an ellipsoid
            wide = math.hypot(R * p.c, e * p.s) * k
            self.svg.ellipse(0, 0, wide, r, back)
            edge = f"M0 {num(-r)}A{num(wide)} {num(r)} 0 0 {sweep} 0 {num(r)}"
        else:
            half = self.half_outline((self.set["half"] - e) * p.s * k)
            line = "L".join(f"{num(self.side * x)} {num(y)}" for x, y in half)
            mirrored = "L".join(f"{num(-self.side * x)} {num(y)}" for x, y in reversed(half))
            self.svg.path(f"M{line}L{mirrored}Z", back)
            edge = f"M0 {num(-r)}L{line}L0 {num(r)}"
        self.svg.path(f"{edge}A{num(seam)} {num(r)} 0 0 {sweep} 0 {num(-r)}Z", front)

    def top(self):
        getattr(self, "top_" + self.set["name"])()

    def glow(self, radius, height, opacity, y=-0.45, size=0.75):
        """Soft reflected light on the upper part of a face."""
        r = radius * self.k
        opacity *= 0.6 if self.colours and not self.dark else 1
        cx = self.side * height * self.pose.s * self.k
        c = max(self.pose.c, 0.05)
        fill = self.svg.radial(0, 0, 1, [(0, "#ffffff", opacity), (0.45, "#ffffff", opacity * 0.45), (1, "#ffffff", 0)],
                               f"translate({num(cx)} {num(r * y)}) scale({num(r * size * 1.25 * c)} {num(r * size)})")
        self.ring(radius, height, fill)

    def top_plastic(self):
        h, col, dark = self.set["half"], self.colour, self.dark
        dim = -0.10 * self.pose.s
        self.ring(R - 3.2, h * 0.8, self.lit(col, R - 3, 0.55, 0.16 + dim, 0.02 + dim, -0.16))
        self.ring(R - 6.2, h, self.lit(col, R - 6, 0.22 + dim, 0.10 + dim, dim, -0.06 + dim))
        hollow = R - (9 if self.plain else 14)
        self.ring(hollow, h, self.lit(col, hollow, -0.30, -0.14, 0.10, 0.50))
        self.ring(hollow - 2, h - 1.5, self.lit(col, hollow - 2, -0.09 + dim, 0.0 + dim, 0.05 + dim, 0.10 + dim))
        self.glow(hollow - 2, h - 1.5, 0.16 if dark else 0.5, y=-0.2, size=0.9)

    def top_pebble(self):
        p, k = self.pose, self.k
        dark = self.dark
        # the dome: soft light that follows the face as it leans
        wide = math.hypot(R * p.c, self.set["half"] * p.s) * k
        cx = self.side * self.set["half"] * p.s * k * 0.7
        if p.c < 0.06:
            return
        r = R * k
        sweep = 1 if self.side > 0 else 0
        dome = f"M0 {num(-r)}A{num(wide)} {num(r)} 0 0 {sweep} 0 {num(r)}A{num(R * p.c * k)} {num(r)} 0 0 {sweep} 0 {num(-r)}Z"
        fill = self.svg.radial(0, 0, 1, [(0, self.tone(self.colour, 0.62 if not dark else 0.42)), (0.35, self.tone(self.colour, 0.28)),
                                         (0.7, self.tone(self.colour, -0.02)), (0.9, self.tone(self.colour, -0.17)),
                                         (1, self.tone(self.colour, -0.33))],
                               f"translate({num(cx)} {num(-r * 0.30)}) scale({num(wide * 1.28)} {num(r * 1.34)})")
        self.svg.path(dome, fill)
        speck = random.Random(7 if dark else 11)
        light, deep = ("#ffffff", "#000000")
        dots = {light: "", deep: ""}
        for i in range(38):
            a, d = speck.uniform(0, math.tau), math.sqrt(speck.random()) * (R - 5)
            size = speck.uniform(0.35, 0.95)
            z = self.set["half"] * math.sqrt(1 - (d / R) ** 2)
            x = (math.cos(a) * d * p.c + self.side * z * p.s) * k
            y = math.sin(a) * d * k
            w = size * k * max(p.c, 0.3)
            dots[light if i % 3 == 0 else deep] += f"M{num(x - w)} {num(y)}a{num(w)} {num(size * k)} 0 1 0 {num(2 * w)} 0a{num(w)} {num(size * k)} 0 1 0 {num(-2 * w)} 0"
        self.svg.path(dots[deep], deep, f' opacity="{0.3 if dark else 0.12}"')
        self.svg.path(dots[light], light, f' opacity="{0.16 if dark else 0.5}"')

    def top_legacy(self):
        h, col, dark = self.set["half"], self.colour, self.dark
        dim = -0.12 * self.pose.s
        self.ring(R - 2.2, h * 0.85, self.lit(col, R - 2, 0.50, 0.14 + dim, 0.0 + dim, -0.18))
        self.ring(R - 4.4, h, self.lit(col, R - 4, 0.14 + dim, 0.06 + dim, 0.0 + dim, -0.05 + dim))
        for radius in (42,) if self.plain else (37, 29.5, 22):
            self.ring(radius, h, self.lit(col, radius, -0.26, -0.20, -0.02, 0.40))
            self.ring(radius - 1.9, h, self.lit(col, radius, 0.13 + dim, 0.06 + dim, 0.0 + dim, -0.04 + dim))
        self.glow(R - 5, h, 0.10 if dark else 0.35, y=-0.55, size=0.9)

    def top_ivory(self):
        h, col, dark = self.set["half"], self.colour, self.dark
        p, k = self.pose, self.k
        dim = -0.10 * p.s
        self.ring(R - 3, h * 0.8, self.lit(col, R - 3, 0.60, 0.18 + dim, 0.0 + dim, -0.18))
        self.ring(R - 5.5, h, self.lit(col, R - 5, 0.20 + dim, 0.08 + dim, 0.0 + dim, -0.08 + dim))
        cx = self.side * h * p.s * k
        if p.c < 0.06:
            return
        cut = "#c89a4b" if dark else shade(col, -0.5) if self.colours else "#a9803f"
        petals = 0 if self.plain else 8
        petal = "M0 -31C7.5 -24 8.5 -13 0 -5C-8.5 -13 -7.5 -24 0 -31Z"
        flower = "".join(f'<path d="{petal}" transform="rotate({i * 45})"/>' for i in range(petals))
        lines = "".join(f'<circle r="{r}" fill="none" stroke-width="{w}"/>' for r, w in (((42, 1.7),) if self.plain else ((39.5, 1.7), (35.5, 0.9))))
        for dy, tone, alpha in ((0.9, "#ffffff", 0.16 if dark else 0.75), (0, cut, 0.9 if dark else 0.8)):
            self.svg.add(f'<g transform="translate({num(cx)} {num(dy * k)}) scale({num(p.c * k)} {num(k)})" stroke="{tone}" '
                         f'stroke-opacity="{alpha}" fill="{tone}" fill-opacity="{num(alpha * 0.16)}" stroke-width="1.1">{flower}{lines}'
                         f'<circle r="{3 if petals else 0}" fill-opacity="{alpha}" stroke="none"/></g>')
        self.glow(R - 5, h, 0.12 if dark else 0.45, y=-0.5, size=0.85)

    def save(self, name):
        self.body()
        if self.pose.c > 0.02:
            self.top()
        self.svg.save(f"Discs/{self.colours}duvanto{self.number}/{name}")


def shadow(name, lift, pose, canvas=SHADOW_CANVAS, half=13):
    """What light from above leaves below the disc: near and dark at rest, wide and pale when it is lifted."""
    svg = Svg(canvas, canvas, origin=(canvas / 2, canvas / 2))
    k = pose.scale
    blur = 8 + 15 * lift
    drop = 9 + 20 * lift
    rx = (math.hypot(R * pose.c, half * pose.s) * k) + blur * 0.55
    ry = R * k + blur * 0.55
    strength = 0.58 / (1 + 0.55 * lift)
    core = 1 - blur * 1.35 / ry
    stops = [(0, "#000000", strength), (core, "#000000", strength), (core + (1 - core) * 0.35, "#000000", strength * 0.66),
             (core + (1 - core) * 0.7, "#000000", strength * 0.2), (1, "#000000", 0)]
    svg.ellipse(0, drop, rx, ry, svg.radial(0, 0, 1, stops, f"translate(0 {num(drop)}) scale({num(rx)} {num(ry)})"))
    svg.save(f"Discs/shadow/{name}")


def tray_shadow(name, scale):
    """Below a disc that stands on its edge: a soft strip."""
    w, h = 40 * scale, 136 * scale
    svg = Svg(w, h, origin=(w / 2, h / 2))
    svg.rect(-15 * scale, -49 * scale, 33 * scale, 108 * scale, 13 * scale, "#000000", ' opacity="0.16"')
    svg.rect(-13.5 * scale, -49 * scale, 29 * scale, 104 * scale, 10 * scale, "#000000", ' opacity="0.28"')
    svg.save(f"Discs/shadow/{name}")


def ease(t):
    return t * t * (3 - 2 * t)


def flight():
    """The levels of a thrown disc: up from where it left its tray, down ever faster, and on the board at the end."""
    heights = [1 + 4 * t - 5 * t * t for t in ((i + 1) / FLIGHT_FRAMES for i in range(FLIGHT_FRAMES))]
    return [min(round(h * 5), LEVELS) for h in heights]


def draw(colours, turn, rise, lifted):
    """All discs in these colours, and the list of their clips."""
    clips = {}
    for number in SETS:
        folder = f"Pictures/Discs/{colours}duvanto{number}/"
        disc = partial(Disc, number, colours=colours)
        for face in ("white", "black"):
            disc(face, Pose()).save(face)
            disc(face, Pose(), plain=True).save("plain-" + face)
            for i, degrees, size, lift in rise:
                disc(face, Pose(degrees, size), -1 if face == "white" else 1).save(f"rise-{face}-{i:02}")
            for i, size, lift in lifted:
                disc(face, Pose(0, size)).save(f"lifted-{face}-{i:02}")
        for name, scale, canvas in (("side", 1, (40, CANVAS)), ("tray", TRAY_SCALE, (30, 96))):
            shaded = disc("white", Pose(90, scale), -1, canvas)
            shaded.colour, shaded.other = shade(shaded.colour, -0.42), shade(shaded.other, -0.25)
            shaded.save(name)
        for i, degrees, lift in turn:
            scale = 1 + 0.10 * lift
            if degrees <= 90:
                disc("white", Pose(degrees, scale), -1).save(f"turn-{i:02}")
            else:
                disc("black", Pose(180 - degrees, scale), 1).save(f"turn-{i:02}")

        def clip(name, pictures, shadows):
            clips[f"piece_duvanto{number}_{name}"] = {
                "frames": [folder + p for p in pictures],
                "shadows": ["Pictures/Discs/shadow/" + s for s in shadows],
            }

        turns = [f"turn-{i:02}" for i, *_ in turn]
        clip("idle_tray", ["tray"], ["tray"])
        for letter, face, other in (("A", "white", "black"), ("B", "black", "white")):
            ups = [f"rise-{face}-{i:02}" for i, *_ in rise]
            clip("idle-" + letter, [face], ["rest"])
            clip("tray-to-" + letter, ups, [f"rise-{i:02}" for i, *_ in rise])
            clip(letter + "-to-tray", [f"lifted-{face}-02", f"lifted-{face}-04"] + ups[::-1] + ["tray"],
                 ["lifted-02", "lifted-04"] + [f"rise-{i:02}" for i, *_ in rise[::-1]] + ["tray"])
            clip("move-" + letter, [f"lifted-{face}-{i:02}" if i else face for i in flight()],
                 [f"lifted-{i:02}" if i else "rest" for i in flight()])
        clip("A-to-B", turns + ["black"], turns + ["rest"])
        clip("B-to-A", turns[::-1] + ["white"], turns[::-1] + ["rest"])
    (PICTURES / "Discs" / colours / "clips.json").write_text(json.dumps(clips, indent=1) + "\n")


def main():
    turn = []                                             # (frame, degrees from the white face, lift)
    for i in range(1, TURN_FRAMES + 1):
        t = i / (TURN_FRAMES + 1)
        turn.append((i, 180 * (0.35 * t + 0.65 * ease(t)), math.sin(math.pi * t)))
    rise = []                                             # (frame, degrees from its edge to flat, size, lift)
    for i in range(1, RISE_FRAMES + 1):
        t = i / RISE_FRAMES
        rise.append((i, 90 * (1 - ease(t)), TRAY_SCALE + (1.1 - TRAY_SCALE) * ease(min(1, t * 1.15)), min(1, t * 1.2)))
    lifted = [(i, 1 + 0.02 * i, i / 5) for i in range(1, LEVELS + 1)]

    shadow("rest", 0, Pose(), 128)
    tray_shadow("side", 1)
    tray_shadow("tray", TRAY_SCALE)
    for i, degrees, lift in turn:
        shadow(f"turn-{i:02}", lift * 0.8, Pose(degrees if degrees <= 90 else 180 - degrees, 1 + 0.10 * lift))
    for i, degrees, size, lift in rise:
        shadow(f"rise-{i:02}", lift, Pose(degrees, size))
    for i, size, lift in lifted:
        shadow(f"lifted-{i:02}", lift, Pose(0, size), 232)

    for colours in COLOURS:
        draw(colours, turn, rise, lifted)


if __name__ == "__main__":
    main()
