#!/usr/bin/env python3
"""Writes every picture of the game anew."""
import boards
import discs
import icons
import interface
import logo
import theme

for part in (theme, discs, boards, interface, icons, logo):
    part.main()
