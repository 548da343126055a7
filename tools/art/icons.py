#!/usr/bin/env python3
"""Writes the icons: white lines of one weight on a grid of 96, to be tinted by the screens."""
import math

from svg import Svg, arc_point, num

WEIGHT = 7


def dot(x, y, r=5):
    return circle(x, y, r)


def circle(x, y, r):
    return f"M{x - r} {y}a{r} {r} 0 1 0 {2 * r} 0a{r} {r} 0 1 0 {-2 * r} 0Z"


def gear():
    d, teeth = "", 8
    for i in range(teeth):
        a = i * 360 / teeth - 90
        for turn, r in ((-14, 26), (-8.5, 35), (8.5, 35), (14, 26)):
            x, y = arc_point(48, 48, r, a + turn)
            d += f"{'L' if d else 'M'}{num(x)} {num(y)}"
    return d + "Z" + circle(48, 48, 10.5)


def star():
    points = [arc_point(48, 51, 37 if i % 2 == 0 else 16.5, -90 + i * 36) for i in range(10)]
    return "M" + "L".join(f"{num(x)} {num(y)}" for x, y in points) + "Z"


SPEAKER = "M15 38H30L48 22V74L30 58H15Z"
NOTE = "M34 70V26L76 17V61M34 42L76 33"
NOTE_HEADS = dot(27.5, 70, 10) + dot(69.5, 61, 10)
PERSON = circle(48, 31, 15) + "M19 81C19 63 31 55 48 55S77 63 77 81"

# name: lines, then what is filled, then "slash" when it is struck out
ICONS = {
    "menu": ("M17 27H79M17 48H79M17 69H79",),
    "new": (circle(48, 48, 34) + "M48 33V63M33 48H63",),
    "undo": ("M31 19L15 35L31 51M17 35H57A21 21 0 0 1 57 77H33",),
    "draw": ("M48 14V80M32 80H64M20 27L48 20L76 27M20 27L9 54H31ZM76 27L65 54H87ZM9 54A11 9 0 0 0 31 54M65 54A11 9 0 0 0 87 54",),
    "hint": ("M36 66C36 58 23 52 23 36A25 25 0 0 1 73 36C73 52 60 58 60 66ZM38 79H58",),
    "settings": (gear(),),
    "sound-on": (SPEAKER + "M60 36A17 17 0 0 1 60 60M70 24A34 34 0 0 1 70 72",),
    "sound-off": (SPEAKER + "M62 38L82 58M82 38L62 58",),
    "music-on": (NOTE, NOTE_HEADS),
    "music-off": (NOTE, NOTE_HEADS, "slash"),
    "play": ("M32 20L77 48L32 76Z", "M32 20L77 48L32 76Z"),
    "continue": ("M44 22L79 48L44 74ZM19 22V74", "M44 22L79 48L44 74Z"),
    "tutorial": ("M48 20L87 39L48 58L9 39ZM26 49V67C26 73 37 78 48 78S70 73 70 67V49M87 39V62",),
    "rules": ("M48 27C39 20 26 18 13 20V74C26 72 39 74 48 81C57 74 70 72 83 74V20C70 18 57 20 48 27ZM48 27V81",),
    "statistics": ("M17 78V55H31V78M41 78V19H55V78M65 78V37H79V78M9 78H87",),
    "share": (circle(25, 48, 11) + circle(70, 23, 11) + circle(70, 73, 11) + "M35 42.5L60 28.5M35 53.5L60 67.5",),
    "star": (star(),),
    "star-full": (star(), star()),
    "info": (circle(48, 48, 35) + "M48 47V67", dot(48, 31, 5)),
    "person": (PERSON,),
    "people": (circle(37, 33, 14) + "M11 79C11 63 21 55 37 55S63 63 63 79M63 20A14 14 0 0 1 63 46M72 57C81 61 86 68 86 79",),
    "computer": ("M30 33H66A11 11 0 0 1 77 44V65A11 11 0 0 1 66 76H30A11 11 0 0 1 19 65V44A11 11 0 0 1 30 33ZM48 33V22M9 50V60M87 50V60M41 64H55", dot(37, 51, 4.5) + dot(59, 51, 4.5) + dot(48, 17, 5)),
    "online": (circle(48, 48, 35) + "M13 48H83M48 13C62 24 62 72 48 83C34 72 34 24 48 13",),
    "clock": (circle(48, 48, 35) + "M48 27V48L62 57",),
    "crown": ("M17 66L12 29L32 45L48 18L64 45L84 29L79 66ZM19 79H77",),
    "win": ("M30 15H66V39A18 18 0 0 1 30 39ZM30 22H14C14 37 20 43 31 43M66 22H82C82 37 76 43 65 43M48 58V79M31 80H65",),
    "lose": (circle(48, 48, 35) + "M33 67C37 58 59 58 63 67", dot(36, 40, 4.5) + dot(60, 40, 4.5)),
    "tie": (circle(48, 48, 35) + "M33 40H63M33 56H63",),
    "flag": ("M22 84V17C34 10 45 22 57 18S74 15 78 17V52C68 48 60 58 48 54S34 50 22 54",),
    "home": ("M11 47L48 15L85 47M23 38V80H39V58H57V80H73V38",),
    "back": ("M59 19L30 48L59 77",),
    "next": ("M37 19L66 48L37 77",),
    "up": ("M19 61L48 32L77 61",),
    "down": ("M19 35L48 64L77 35",),
    "close": ("M23 23L73 73M73 23L23 73",),
    "check": ("M17 51L39 72L79 27",),
    "plus": ("M48 18V78M18 48H78",),
    "minus": ("M18 48H78",),
    "edit": ("M17 79L22 59L63 18L78 33L37 74ZM53 28L68 43",),
    "mail": ("M21 23H75A9 9 0 0 1 84 32V65A9 9 0 0 1 75 74H21A9 9 0 0 1 12 65V32A9 9 0 0 1 21 23ZM15 28L48 54L81 28",),
    "invite": (circle(39, 32, 14) + "M12 79C12 63 22 55 39 55C46 55 51 56.5 55 59M74 54V80M61 67H87",),
    "leaderboard": ("M11 79V53H35V79M35 79V31H61V79M61 79V62H85V79M7 79H89", dot(48, 16, 5)),
    "history": ("M16 22V41H35M18 40A33 33 0 1 1 16 55M49 31V50L62 58",),
    "achievements": (circle(48, 35, 21) + "M35 52L28 83L48 72L68 83L61 52", dot(48, 35, 6.5)),
    "profile": (circle(48, 48, 36) + circle(48, 39, 12) + "M25 74C30 63 38 60 48 60S66 63 71 74",),
    "time-up": ("M25 14H71M25 82H71M32 14V26C32 37 44 41 44 48S32 59 32 70V82M64 14V26C64 37 52 41 52 48S64 59 64 70V82", "M40 76L48 66L56 76Z"),
    "connection-lost": ("M13 40A49 49 0 0 1 83 40M27 55A30 30 0 0 1 69 55M38 66L58 84M58 66L38 84",),
    "level": ("M20 78V60M39 78V47M58 78V33M77 78V18",),
    "first-move": (circle(27, 48, 16) + "M55 48H84M70 33L85 48L70 63", dot(27, 48, 8)),
    "speed": ("M20 73A37 37 0 1 1 76 73M48 52L64 33", dot(48, 52, 6)),
    "board": ("M24 14H72A10 10 0 0 1 82 24V72A10 10 0 0 1 72 82H24A10 10 0 0 1 14 72V24A10 10 0 0 1 24 14ZM14 37H82M14 59H82M37 14V82M59 14V82",),
    "discs": (circle(25, 48, 17), dot(70, 48, 20.5)),
    "formation": (circle(31, 31, 14) + circle(65, 65, 14) + circle(65, 31, 14) + circle(31, 65, 14), dot(31, 31, 14) + dot(65, 65, 14)),
    "moves": ("M37.2 14.7A35 35 0 0 1 58.8 14.7M71.4 22A35 35 0 0 1 82.2 40.7M82.2 55.3A35 35 0 0 1 71.4 74M58.8 81.3A35 35 0 0 1 37.2 81.3M24.6 74A35 35 0 0 1 13.8 55.3M13.8 40.7A35 35 0 0 1 24.6 22.0", dot(48, 48, 13)),
    "warning": ("M48 15L86 79H10ZM48 39V56", dot(48, 67, 4.5)),
    "message": ("M22 18H74A10 10 0 0 1 84 28V58A10 10 0 0 1 74 68H46L28 82V68H22A10 10 0 0 1 12 58V28A10 10 0 0 1 22 18Z",),
    "bell": ("M48 15C32 15 27 28 27 42C27 58 17 61 17 69H79C79 61 69 58 69 42C69 28 64 15 48 15ZM39 79A10 10 0 0 0 57 79",),
    "chat": ("M42 16C62 16 77 28 77 44S62 72 42 72C38 72 34 71.500 30 70.500L15 78L19 64C11 59 7 52 7 44C7 28 22 16 42 16ZM80 40C86 44 89 49 89 55C89 61 86 66 81 70L83 81L71 75", dot(27, 44, 4.5) + dot(42, 44, 4.5) + dot(57, 44, 4.5)),
    "talk": ("M48 16C69 16 85 28 85 44S69 72 48 72C45 72 42 71.700 39 71.200L25 82V66.500C16 61.500 11 53 11 44C11 28 27 16 48 16ZM33 38H63M33 51H53",),
    "call": ("M48 13A35 35 0 1 1 30 78L13 83L18 66A35 35 0 0 1 48 13Z", "M37 31C33 33 31 37 32 42C34 54 43 63 55 65C60 66 64 63 65 59C65 57 64.500 56 63 55L56 51C54.500 50.300 53 50.600 52 52L50 54.500C46.500 53 44 50.500 42.500 47L45 45C46.300 44 46.700 42.500 46 41L42 33C41 31 39 30.300 37 31Z"),
    "plane": ("M13 45L83 16L67 79L43 60ZM43 60L83 16M43 60V80L53 68",),
    "hash": ("M38 16L31 80M65 16L58 80M18 36H82M14 60H78",),
    "thumb": ("M34 44L46 15C53 15 57 20 56 27L54 39H73C79 39 83 44 82 50L78 70C77 75 73 78 68 78H34ZM14 44H34V78H14Z",),
    "page": ("M30 13H56L72 29V75A8 8 0 0 1 64 83H30A8 8 0 0 1 22 75V21A8 8 0 0 1 30 13ZM55 14V30H71M36 47H58M36 62H58",),
    "shield": ("M48 12L79 23V46C79 64 66 78 48 85C30 78 17 64 17 46V23ZM34 48L45 59L63 38",),
    "cards": ("M44 17H72A8 8 0 0 1 80 25V65A8 8 0 0 1 72 73H44A8 8 0 0 1 36 65V25A8 8 0 0 1 44 17ZM24 30L17 32A8 8 0 0 0 12 42L22 76A8 8 0 0 0 32 81L58 83",
              "M58 57C51 50 47 47 47 41.500A5.800 5.800 0 0 1 58 39A5.800 5.800 0 0 1 69 41.500C69 47 65 50 58 57Z"),
    "take": ("M38 55H33A8 8 0 0 1 25 47V19A8 8 0 0 1 33 11H63A8 8 0 0 1 71 19V47A8 8 0 0 1 63 55H58M48 31V84M29 66L48 84L67 66",),
    "depth": ("M48 12L80 29V67L48 84L16 67V29ZM16 29L48 47L80 29M48 47V84",),
    "flat": ("M24 16H72A8 8 0 0 1 80 24V72A8 8 0 0 1 72 80H24A8 8 0 0 1 16 72V24A8 8 0 0 1 24 16Z",),
    "link": ("M40 22H22A8 8 0 0 0 14 30V74A8 8 0 0 0 22 82H66A8 8 0 0 0 74 74V56M55 14H82V41M80 16L44 52",),
}


def draw(name, lines, filled="", slash=""):
    svg = Svg(96, 96)
    pen = f' stroke="#fff" stroke-width="{WEIGHT}" stroke-linecap="round" stroke-linejoin="round"'
    if slash:
        cut = svg.define('<mask id="{id}" maskUnits="userSpaceOnUse" x="0" y="0" width="96" height="96"><path d="M0 0H96V96H0Z" fill="#fff"/>'
                         '<path d="M12 20L77 85" stroke="#000" stroke-width="16"/></mask>')
        svg.add(f'<g mask="{cut}">')
    if filled:
        svg.path(filled, "#fff")
    svg.path(lines, "none", pen)
    if slash:
        svg.add("</g>")
        svg.path("M16 16L80 80", "none", pen)
    svg.save("Icons/" + name)


def main():
    for name, parts in ICONS.items():
        draw(name, *parts)


if __name__ == "__main__":
    main()
