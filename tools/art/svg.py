"""Small helpers shared by the scripts that write the game's pictures as SVG."""
import colorsys
import math
from pathlib import Path

PICTURES = Path(__file__).resolve().parents[2] / "assets" / "Pictures"


def num(value):
    text = f"{value:.2f}".rstrip("0").rstrip(".")
    return "0" if text in ("-0", "") else text


def mix(a, b, t):
    pa, pb = ([int(c[i:i + 2], 16) for i in (1, 3, 5)] for c in (a, b))
    return "#" + "".join(f"{round(x + (y - x) * t):02x}" for x, y in zip(pa, pb))


def shade(colour, amount):
    """Lighter for a positive amount, darker for a negative one, both from -1 to 1."""
    return mix(colour, "#ffffff" if amount > 0 else "#000000", abs(amount))


def lift(colour, amount):
    """Lighter without turning milky: the hue keeps its strength."""
    hue, light, strength = colorsys.rgb_to_hls(*(int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    return "#" + "".join(f"{round(c * 255):02x}" for c in colorsys.hls_to_rgb(hue, light + (1 - light) * amount, strength))


def sink(colour, amount):
    """Darker without turning olive: yellow goes towards orange, as in the shade."""
    hue, light, strength = colorsys.rgb_to_hls(*(int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    hue = max(0, hue - 0.045 * amount) if hue < 0.17 else hue
    return "#" + "".join(f"{round(c * 255):02x}" for c in colorsys.hls_to_rgb(hue, light * (1 - amount), strength * (1 - amount * 0.45)))


class Svg:
    """Collects shapes and the gradients they use, and writes one picture."""

    def __init__(self, width, height, origin=None):
        self.width, self.height = width, height
        self.origin = origin
        self.defs, self.body, self.ids = [], [], {}

    def add(self, text):
        self.body.append(text)

    def define(self, text):
        """Adds a definition with {id} in it, once, and gives its reference."""
        if text not in self.ids:
            name = "g" + str(len(self.ids))
            self.ids[text] = name
            self.defs.append(text.replace("{id}", name))
        return f"url(#{self.ids[text]})"

    @staticmethod
    def stops(stops):
        out = []
        for offset, colour, *opacity in stops:
            alpha = f' stop-opacity="{num(opacity[0])}"' if opacity and opacity[0] != 1 else ""
            out.append(f'<stop offset="{num(offset)}" stop-color="{colour}"{alpha}/>')
        return "".join(out)

    def linear(self, x1, y1, x2, y2, stops, transform=""):
        transform = f' gradientTransform="{transform}"' if transform else ""
        return self.define(f'<linearGradient id="{{id}}" gradientUnits="userSpaceOnUse" x1="{num(x1)}" y1="{num(y1)}" '
                           f'x2="{num(x2)}" y2="{num(y2)}"{transform}>{self.stops(stops)}</linearGradient>')

    def vertical(self, top, bottom, stops):
        return self.linear(0, top, 0, bottom, stops)

    def radial(self, cx, cy, r, stops, transform=""):
        transform = f' gradientTransform="{transform}"' if transform else ""
        return self.define(f'<radialGradient id="{{id}}" gradientUnits="userSpaceOnUse" cx="{num(cx)}" cy="{num(cy)}" '
                           f'r="{num(r)}"{transform}>{self.stops(stops)}</radialGradient>')

    def ellipse(self, cx, cy, rx, ry, fill, extra=""):
        if abs(rx - ry) < 0.005:
            self.add(f'<circle cx="{num(cx)}" cy="{num(cy)}" r="{num(rx)}" fill="{fill}"{extra}/>')
        else:
            self.add(f'<ellipse cx="{num(cx)}" cy="{num(cy)}" rx="{num(rx)}" ry="{num(ry)}" fill="{fill}"{extra}/>')

    def rect(self, x, y, w, h, r, fill, extra=""):
        radius = f' rx="{num(r)}"' if r else ""
        self.add(f'<rect x="{num(x)}" y="{num(y)}" width="{num(w)}" height="{num(h)}"{radius} fill="{fill}"{extra}/>')

    def path(self, d, fill="none", extra=""):
        self.add(f'<path d="{d}" fill="{fill}"{extra}/>')

    def text(self):
        w, h = num(self.width), num(self.height)
        body = "".join(self.body)
        if self.origin:
            body = f'<g transform="translate({num(self.origin[0])} {num(self.origin[1])})">{body}</g>'
        defs = f"<defs>{''.join(self.defs)}</defs>" if self.defs else ""
        return f'<svg xmlns="http://www.w3.org/2000/svg" width="{w}" height="{h}" viewBox="0 0 {w} {h}">{defs}{body}</svg>'

    def save(self, name):
        target = PICTURES / (name + ".svg")
        target.parent.mkdir(parents=True, exist_ok=True)
        target.write_text(self.text() + "\n")


def arc_point(cx, cy, r, degrees):
    a = math.radians(degrees)
    return cx + r * math.cos(a), cy + r * math.sin(a)
