#!/usr/bin/env python3
"""Writes every picture of the game anew."""
import avatars
import boards
import discs
import games
import icons
import interface
import logo
import scenes
import theme

for part in (theme, discs, boards, interface, avatars, icons, logo, scenes, games):
    part.main()
