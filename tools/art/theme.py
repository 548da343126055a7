#!/usr/bin/env python3
"""The few colours of the interface, and the list of what each skin shows under which name."""
import json

from svg import PICTURES

ACCENT = "#f6b73c"        # what can be done now, and nothing else
ON_ACCENT = "#2b1b06"
PANEL = "#0b100e"
GOOD, BAD = "#62cf8c", "#f2614e"
MUTED = "#3d3f3c"
SKIN_TONES = {"green": "#1f7452", "wood": "#8d5d36"}
QUIET_TEXT = {"green": "#c6d6ce", "wood": "#e0d0c0"}


def looks(name):
    path = "Pictures/Interface/" + name
    return {"default": path, "pressed": path + "-pressed", "disabled": path + "-disabled"}


def main():
    skins = []
    for skin in ("green", "wood"):                        # in the order of the skin numbers
        skins.append({
            "name": skin,
            "fontColors": ["#ffffff", QUIET_TEXT[skin], ON_ACCENT, ACCENT, GOOD, BAD],
            "spriteSets": {
                "normalButton": looks("button-" + skin),
                "toolButton": {"default": f"Pictures/Interface/button-{skin}", "pressed": f"Pictures/Interface/button-{skin}-pressed"},
                "primaryButton": looks("button-primary"),
                "roundButton": looks("round-" + skin),
                "roundPrimaryButton": looks("round-primary"),
                "rowButton": looks("row"),
                "inputField": {"default": "Pictures/Interface/field", "pressed": "Pictures/Interface/field-active", "disabled": "Pictures/Interface/field-disabled"},
            },
            "sprites": {
                "background": "Pictures/Backgrounds/" + skin,
                "board": "Pictures/Boards/" + skin,
                "tray": "Pictures/Boards/tray-" + skin,
                "panel": "Pictures/Interface/panel",
                "dialog": "Pictures/Interface/dialog",
                "playerBar": "Pictures/Interface/player-bar",
                **{f"rules-{page}": f"Pictures/Tutorial/{skin}-{page}" for page in ("place", "turn", "start", "win")},
            },
        })
    (PICTURES / "skins.json").write_text(json.dumps(skins, indent=1) + "\n")


if __name__ == "__main__":
    main()
