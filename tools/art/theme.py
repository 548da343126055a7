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
GOOD, BAD, FOOT = from_code("Good"), from_code("Bad"), from_code("Foot")
MUTED = "#3d3f3c"

# All that tells one skin from another, in the order of their numbers. A board is of dark felt or of light wood.
SKINS = {
    "green": dict(
        felt=True, field="#1f7a55", deep="#0f5039", line="#0a3a29", glint="#7fd6ab", board_text="#ffffff",
        frame="#4a2d1d", frame_dark="#1c0f08", frame_light="#b98a5e", back="#12503a", back_deep="#062419", back_light="#1c7150",
        button="#17513b", panel="#0b100e", dialog=("#282d2a", "#1d211f", "#171a18"), quiet_text="#c6d6ce"),
    "wood": dict(
        felt=False, field="#c98f54", deep="#a66a35", line="#5c3013", glint="#ffe2b4", board_text=ON_ACCENT,
        frame="#53301b", frame_dark="#1d0d05", frame_light="#bb8552", back="#6b4226", back_deep="#27140a", back_light="#8f5d38",
        button="#5b3a22", panel="#140c07", dialog=("#342a23", "#271e18", "#1e1712"), quiet_text="#e0d0c0"),
}

# Pieces of the board that choices are shown on: columns, lines, and the size of a field.
PIECES = {"shelf": (3, 2, 94), "small": (6, 4, 47), "square": (2, 2, 215), "line": (6, 1, 150), "strip": (6, 2, 150), "wide": (6, 4, 150), "rules": (4, 4, 150)}


# What the main menu's discs carry.
MENU = ("profile", "people", "leaderboard", "history", "achievements", "statistics", "settings", "rules", "info")


def looks(name):
    path = "Pictures/Interface/" + name
    return {"default": path, "pressed": path + "-pressed", "disabled": path + "-disabled"}


def main():
    skins = []
    for skin, tones in SKINS.items():
        skins.append({
            "name": skin,
            "fontColors": ["#ffffff", tones["quiet_text"], ON_ACCENT, ACCENT, GOOD, BAD, tones["board_text"]],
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
