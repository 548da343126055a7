"""What panels, buttons and bars have in common: an edge lit from above, shadows, and light around them."""
import json

from svg import PICTURES

BORDERS = PICTURES / "borders.json"


def save(svg, name, border=None):
    """Below "Interface". A border keeps its width when the picture is stretched."""
    svg.save("Interface/" + name)
    if border:
        borders = json.loads(BORDERS.read_text()) if BORDERS.exists() else {}
        borders["Pictures/Interface/" + name] = border
        BORDERS.write_text(json.dumps(dict(sorted(borders.items())), indent=1) + "\n")


def outline(svg, x, y, w, h, r, width, stops):
    """A line inside the edge, lit from above."""
    half = width / 2
    svg.rect(x + half, y + half, w - width, h - width, r - half, "none", f' stroke-width="{width}" stroke="{svg.vertical(y, y + h, stops)}"')


def soft_shadow(svg, x, y, w, h, r, reach, drop, strength):
    """Thin layers, one for each two units: quick to draw, and soft at every scale."""
    layers = max(3, round(reach / 2))
    left = 1.0
    for i in range(layers):
        grow = reach * (1 - i / layers)
        wanted = strength * ((i + 1) / layers) ** 1.6        # how dark it is from here inwards
        alpha = 1 - (1 - wanted) / left
        left *= 1 - alpha
        svg.rect(x - grow, y - grow + drop, w + 2 * grow, h + 2 * grow, r + grow, "#000000", f' opacity="{alpha:.3f}"')


def glow(svg, x, y, w, h, r, reach, colour, strength):
    """Light on both sides of an edge."""
    for i in range(reach, 0, -1):
        alpha = strength * 2.2 / reach * (1 - i / (reach + 1)) ** 1.2
        svg.rect(x, y, w, h, r, "none", f' stroke="{colour}" stroke-width="{2 * i}" stroke-opacity="{alpha:.3f}"')
