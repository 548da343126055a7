#!/usr/bin/env python3
"""Writes every picture of the game anew."""
import avatars
import boards
import cards
import discs
import games
import icons
import interface
import logo
import match
import samples
import scenes
import share
import surfaces
import theme

surfaces.BORDERS.unlink(missing_ok=True)
for part in (theme, discs, boards, interface, match, avatars, icons, logo, scenes, share, games, cards, samples):
    part.main()
