"""Draws the animals that stand for online players, black and white as the discs are. Each looks out of a square of 192."""
from svg import num, shade, sink
from theme import ACCENT

WHITE = [(0, "#ffffff"), (0.6, "#f1efe9"), (1, "#cdc8bd")]
BLACK = [(0, "#565d66"), (0.5, "#30353c"), (1, "#1b1e23")]
GOLD = [(0, shade(ACCENT, 0.38)), (1, shade(ACCENT, -0.08))]
INK = "#15181c"
PINK = "#cf938b"


def lit(svg, coat, x, y, r):
    """A coat with light from above. The circle is about as large as what wears it."""
    return svg.radial(x - r * 0.2, y - r * 0.5, r * 1.65, coat)


def both(svg, draw):
    """What is drawn on the left stands on the right, too."""
    for place in ("", ' transform="translate(192 0) scale(-1 1)"'):
        svg.add(f"<g{place}>")
        draw()
        svg.add("</g>")


def body(svg, coat, tone, chin):
    """Shoulders in the shadow of a head."""
    shoulders = "M34 196C34 156 58 134 96 134S158 156 158 196Z"
    svg.path(shoulders, lit(svg, coat, 96, 176, 58))
    clip = svg.define(f'<clipPath id="{{id}}"><path d="{shoulders}"/></clipPath>')
    dark = sink(tone, 0.8)
    svg.ellipse(96, chin, 62, 26, svg.radial(0, 0, 1, [(0.4, dark, 0.4), (1, dark, 0)], f"translate(96 {num(chin)}) scale(62 26)"), f' clip-path="{clip}"')


def eyes(svg, apart, y, r, iris=None):
    """The light in them comes from the same side, so they aren't mirrored."""
    for x in (96 - apart, 96 + apart):
        if iris:
            svg.ellipse(x, y, r * 1.65, r * 1.65, iris)
        svg.ellipse(x, y, r, r, INK)
        svg.ellipse(x - r * 0.32, y - r * 0.36, r * 0.36, r * 0.36, "#ffffff")


def nose(svg, y, r, colour=INK):
    svg.path(f"M{num(96 - r)} {num(y - r * 0.4)}Q96 {num(y - r * 0.9)} {num(96 + r)} {num(y - r * 0.4)}Q{num(96 + r * 0.9)} {num(y + r * 0.7)} 96 {num(y + r)}"
             f"Q{num(96 - r * 0.9)} {num(y + r * 0.7)} {num(96 - r)} {num(y - r * 0.4)}Z", colour)
    svg.ellipse(96 - r * 0.3, y - r * 0.3, r * 0.35, r * 0.18, "#ffffff", ' opacity="0.45"')


def mouth(svg, y):
    svg.path(f"M84 {y}Q90 {y + 7} 96 {y}Q102 {y + 7} 108 {y}", "none", f' stroke="{INK}" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"')


def badger(svg, tone):
    body(svg, BLACK, tone, 146)
    both(svg, lambda: (svg.ellipse(47, 61, 16, 16, lit(svg, WHITE, 47, 61, 16)), svg.ellipse(49, 65, 11, 11, lit(svg, BLACK, 49, 65, 11))))
    svg.path("M96 38C136 38 162 66 159 96C156 116 133 124 121 138C113 150 105 155 96 155S79 150 71 138C59 124 36 116 33 96C30 66 56 38 96 38Z", lit(svg, WHITE, 96, 96, 62))
    both(svg, lambda: svg.path("M64 46C50 56 43 76 49 98C55 114 72 122 83 138C91 112 90 74 83 39.5Q72 41 64 46Z", lit(svg, BLACK, 66, 90, 44)))
    eyes(svg, 26, 96, 7.5)
    nose(svg, 138, 14)


def cat(svg, tone):
    body(svg, BLACK, tone, 144)
    svg.path("M74 141Q96 152 118 141L107 196H85Z", svg.vertical(144, 170, [(0, "#a8a49c"), (1, "#f1efe9")]))
    both(svg, lambda: (svg.path("M38 90C34 62 36 40 42 28Q44 24 49 27C62 34 76 46 84 58Z", lit(svg, BLACK, 60, 60, 34)),
                       svg.path("M48 68C46 55 47 46 50 40C58 45 66 52 71 59Z", PINK)))
    svg.ellipse(96, 96, 60, 51, lit(svg, BLACK, 96, 96, 58))
    svg.path("M96 60C99 84 106 98 122 108C136 118 126 140 96 143C66 140 56 118 70 108C86 98 93 84 96 60Z", lit(svg, WHITE, 96, 118, 40))
    for x in (67, 125):
        svg.ellipse(x, 91, 13, 12.5, svg.vertical(79, 103, GOLD))
        svg.ellipse(x, 91, 5, 10.5, INK)
        svg.ellipse(x - 4, 86, 3, 3, "#ffffff")
    nose(svg, 114, 8, PINK)
    mouth(svg, 125)


def zebra(svg, tone):
    body(svg, WHITE, tone, 150)
    both(svg, lambda: (svg.path("M62 64C45 51 41 29 47 17Q49 15 52 17C66 24 77 36 81 54Z", lit(svg, WHITE, 62, 40, 26)),
                       svg.path("M60 50C53 42 51 33 52.5 27C61 32 68 40 71 50Z", INK)))
    svg.path("M83 62C79 32 86 15 96 9C106 15 113 32 109 62Z", lit(svg, BLACK, 96, 34, 28))
    head = "M96 40C126 40 141 58 137 84C135 104 127 116 127 134C127 152 113 161 96 161S65 152 65 134C65 116 57 104 55 84C51 58 66 40 96 40Z"
    svg.path(head, lit(svg, WHITE, 96, 96, 58))
    clip = svg.define(f'<clipPath id="{{id}}"><path d="{head}"/></clipPath>')
    svg.add(f'<g clip-path="{clip}">')
    svg.path("M60 128Q96 112 132 128V166H60Z", lit(svg, BLACK, 96, 140, 36))
    both(svg, lambda: svg.path("M93 36Q85 62 88.5 94Q77 66 81 36ZM50 62Q66 65 77 54Q67 75 50 75ZM50 103Q70 106 83 93Q73 117 54 115Z", INK))
    svg.add("</g>")
    eyes(svg, 26, 86, 7.5)
    both(svg, lambda: svg.ellipse(84, 140, 4, 5, "#08090b"))


def panda(svg, tone):
    body(svg, BLACK, tone, 142)
    both(svg, lambda: svg.ellipse(50, 50, 21, 21, lit(svg, BLACK, 50, 50, 21)))
    svg.ellipse(96, 94, 62, 54, lit(svg, WHITE, 96, 94, 58))
    both(svg, lambda: svg.ellipse(71, 92, 15.5, 21, lit(svg, BLACK, 71, 92, 18), ' transform="rotate(34 71 92)"'))
    eyes(svg, 23, 90, 7.5)
    nose(svg, 113, 11)
    mouth(svg, 126)


def rabbit(svg, tone):
    body(svg, WHITE, tone, 150)
    both(svg, lambda: (svg.path("M60 86C44 56 42 22 54 12C66 6 82 28 87 74Z", lit(svg, BLACK, 64, 44, 40)),
                       svg.path("M65 68C56 49 54 31 58 24C66 27 73 47 75 66Z", PINK)))
    svg.ellipse(96, 106, 54, 46, lit(svg, BLACK, 96, 106, 52))
    svg.path("M96 60C100 84 108 96 122 108C148 130 122 152 96 152S44 130 70 108C84 96 92 84 96 60Z", lit(svg, WHITE, 96, 120, 40))
    eyes(svg, 31, 101, 8.5)
    nose(svg, 121, 7.5, PINK)
    mouth(svg, 132)


def penguin(svg, tone):
    svg.path("M24 200C24 124 34 26 96 26S168 124 168 200Z", lit(svg, BLACK, 96, 100, 80))
    svg.path("M50 200C44 160 56 146 52 120C44 80 78 62 96 86C114 62 148 80 140 120C136 146 148 160 142 200Z", lit(svg, WHITE, 96, 130, 70))
    eyes(svg, 23, 99, 8.5)
    svg.path("M79 113Q96 98 113 113Q108 131 96 135Q84 131 79 113Z", svg.vertical(104, 134, GOLD))
    svg.path("M83 114.5Q96 120 109 114.5", "none", f' stroke="{shade(ACCENT, -0.42)}" stroke-width="3" stroke-linecap="round"')


def owl(svg, tone):
    svg.path("M34 200C30 168 26 130 28 100C29 76 33 54 35 34Q36 30 40 31.5C54 36 64 41 73 47Q96 39 119 47C128 41 138 36 152 31.5Q156 30 157 34C159 54 163 76 164 100C166 130 162 168 158 200Z", lit(svg, WHITE, 96, 100, 80))
    flecks = "".join(f"M{x - 7} {y}Q{x} {y + 10} {x + 7} {y}Q{x} {y + 4} {x - 7} {y}Z" for x, y in
                     ((96, 50), (84, 59), (108, 59), (58, 152), (83, 160), (109, 160), (134, 152), (70, 174), (96, 180), (122, 174)))
    svg.path(flecks, "#4a5058")
    both(svg, lambda: svg.ellipse(67, 98, 31, 31, svg.radial(67, 98, 31, [(0, "#ffffff"), (0.72, "#ebe7de"), (1, "#b4aea1")])))
    eyes(svg, 27, 98, 12.5, iris=svg.vertical(78, 118, GOLD))
    svg.path("M86 110Q96 102 106 110Q104 127 96 135Q88 127 86 110Z", lit(svg, BLACK, 96, 118, 14))


def dog(svg, tone):
    body(svg, WHITE, tone, 148)
    svg.path("M96 36C130 36 148 60 148 92C148 126 128 148 96 148S44 126 44 92C44 60 62 36 96 36Z", lit(svg, WHITE, 96, 92, 56))
    svg.ellipse(121, 86, 21, 25, lit(svg, BLACK, 121, 86, 24))
    both(svg, lambda: svg.path("M71 39C44 33 26 54 24 84C23 105 30 119 40 117C53 112 50 90 56 74Q60 53 71 39Z", lit(svg, BLACK, 46, 74, 40)))
    eyes(svg, 23, 91, 7.5)
    nose(svg, 114, 15)
    mouth(svg, 133)
