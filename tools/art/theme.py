#!/usr/bin/env python3
"""The few colours of the interface, and the list of what each skin shows under which name."""
import json

from svg import PICTURES

ACCENT = "#f6b73c"        # what can be done now, and nothing else
ON_ACCENT = "#2b1b06"
PANEL = {"green": "#0b100e", "wood": "#140c07"}
GOOD, BAD = "#62cf8c", "#f2614e"
MUTED = "#3d3f3c"
SKIN_TONES = {"green": "#1f7452", "wood": "#8d5d36"}
QUIET_TEXT = {"green": "#c6d6ce", "wood": "#e0d0c0"}
BOARD_TEXT = {"green": "#ffffff", "wood": "#2b1b06"}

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
