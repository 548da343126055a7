#!/usr/bin/env python3
"""The few colours of the interface, and the list of what each skin shows under which name."""
import json
import re

from svg import PICTURES

CODE = (PICTURES.parents[1] / "src/Look/Theme.cs").read_text()


def from_code(name):
    """A colour that pictures and code share stands in the code."""
    return "#" + re.search(rf"\b{name} = Color\.Hex\(0x(\w{{6}})\)", CODE)[1]


ACCENT, ON_ACCENT = from_code("Accent"), from_code("OnAccent")
PANEL = {"green": "#0b100e", "wood": "#140c07"}
GOOD, BAD = from_code("Good"), from_code("Bad")
MUTED = "#3d3f3c"
SKIN_TONES = {"green": "#1f7452", "wood": "#8d5d36"}
QUIET_TEXT = {"green": "#c6d6ce", "wood": "#e0d0c0"}
BOARD_TEXT = {"green": "#ffffff", "wood": ON_ACCENT}

# Pieces of the board that choices are shown on: columns, lines, and the size of a field.
PIECES = {"shelf": (3, 2, 94), "small": (6, 4, 47), "square": (2, 2, 215), "line": (6, 1, 150), "strip": (6, 2, 150), "wide": (6, 4, 150), "rules": (4, 4, 150)}


# What the main menu's discs carry.
MENU = ("profile", "people", "leaderboard", "history", "achievements", "statistics", "settings", "rules", "info")


def looks(name):
    path = "Pictures/Interface/" + name
    return {"default": path, "pressed": path + "-pressed", "disabled": path + "-disabled"}


def main():
    skins = []
    for skin in ("green", "wood"):                        # in the order of the skin numbers
        skins.append({
            "name": skin,
            "fontColors": ["#ffffff", QUIET_TEXT[skin], ON_ACCENT, ACCENT, GOOD, BAD, BOARD_TEXT[skin]],
            "spriteSets": {
                "normalButton": looks("button-" + skin),
                "toolButton": {"default": f"Pictures/Interface/button-{skin}", "pressed": f"Pictures/Interface/button-{skin}-pressed"},
                "primaryButton": looks("button-primary"),
                "roundButton": looks("round-" + skin),
                "roundPrimaryButton": looks("round-primary"),
                "cornerButton": {"default": "Pictures/Interface/corner", "pressed": "Pictures/Interface/corner-pressed"},
                **{f"disc-{sign}": {"default": f"Pictures/Signs/{sign}-black", "pressed": f"Pictures/Signs/{sign}-white"} for sign in MENU},
                "rowButton": looks("row"),
                "listRow": {"default": "Pictures/Interface/row-open", "pressed": "Pictures/Interface/row-pressed"},
                "pictureButton": {"default": "Pictures/Interface/row-open"},
                "inputField": {"default": "Pictures/Interface/field", "pressed": "Pictures/Interface/field-active", "disabled": "Pictures/Interface/field-disabled"},
            },
            "sprites": {
                "background": "Pictures/Backgrounds/" + skin,
                "wideBackground": "Pictures/Backgrounds/wide-" + skin,
                "board": "Pictures/Boards/" + skin,
                "tallBoard": "Pictures/Boards/tall-" + skin,
                "smallBoard": "Pictures/Boards/small-" + skin,
                "startBoard": "Pictures/Boards/start-" + skin,
                "wholeStartBoard": "Pictures/Boards/start-whole-" + skin,
                "cardBoard": "Pictures/Cards/board-" + skin,
                "tray": "Pictures/Boards/tray-" + skin,
                "panel": "Pictures/Interface/panel-" + skin,
                "dialog": "Pictures/Interface/dialog-" + skin,
                "playerBar": "Pictures/Interface/player-bar-" + skin,
                "hint": "Pictures/Interface/hint-" + skin,
                "touch": "Pictures/Interface/touch-" + skin,
                **{f"piece-{name}": f"Pictures/Boards/{skin}-{name}" for name in PIECES},
            },
        })
    (PICTURES / "skins.json").write_text(json.dumps(skins, indent=1) + "\n")


if __name__ == "__main__":
    main()
