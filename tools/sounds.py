#!/usr/bin/env python3
"""Makes the game's sounds: python3 tools/sounds.py

All of them are one material: a small wooden bar on felt. A strike is a few dying tones, as such a bar has them, the dull
noise of the felt under it, and the tick of the contact: phones and laptops play little more than that, so without it they
would be silent. Effects are heard hundreds of times in a match, so they are short, soft and without sharp highs.
Their tones belong to the key of the music.
"""
import math
import random
import struct
import wave
from pathlib import Path

FOLDER = Path(__file__).parent.parent / "assets" / "Sounds"

# Overtones of a free bar: how many times the ground tone, how loud, how long against it.
WOOD = [(1.0, 1.0, 1.0), (2.76, 0.30, 0.45), (5.40, 0.07, 0.22)]
# A marimba's bars are cut so that their second tone is two octaves up; it sings instead of knocking.
SINGING = [(1.0, 1.0, 1.0), (3.98, 0.16, 0.30), (9.2, 0.02, 0.12)]

# What is heard of the moment of contact: tones of a hard edge, with their shares and the seconds in which they die to a third.
CONTACT = [(2300, 1.0, 0.0046), (3550, 0.55, 0.0030)]


def note(name):
    """The frequency of a note such as "A4" or "Bb3"."""
    step = {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}[name[0]]
    step += name.count("#") - name.count("b")
    return 440 * 2 ** ((step - 9) / 12 + int(name[-1]) - 4)


class Tape:
    """Samples that sounds are laid on. On an endless one, what rings over the end goes on at the beginning."""

    def __init__(self, seconds, rate, endless=False):
        self.rate = rate
        self.samples = [0.0] * round(seconds * rate)
        self.endless = endless

    def lay(self, start, sound):
        place = round(start * self.rate)
        count = len(self.samples)
        for i, value in enumerate(sound):
            if place + i < count or self.endless:
                self.samples[(place + i) % count] += value

    def strike(self, start, tone, loudness, ring, felt=0.3, bar=WOOD, contact=0.0):
        """A bar struck: ring is the time in seconds in which its ground tone dies to a third."""
        count = round(ring * 7 * self.rate)
        sound = [0.0] * count
        for ratio, share, life in bar:
            turn = 2 * math.pi * tone * ratio / self.rate
            if turn > 2.5:
                continue
            fade = math.exp(-1 / (ring * life * self.rate))
            level = loudness * share
            for i in range(count):
                sound[i] += level * math.sin(turn * i)
                level *= fade
        # Felt: noise through two gentle low-passes, gone after some milliseconds.
        dice = random.Random(round(tone * 100))
        soft = softer = 0.0
        level, fade = loudness * felt * 6, math.exp(-1 / (0.006 * self.rate))
        opening = 1 - math.exp(-2 * math.pi * 900 / self.rate)
        for i in range(min(count, round(0.05 * self.rate))):
            soft += opening * (dice.uniform(-1, 1) - soft)
            softer += opening * (soft - softer)
            sound[i] += level * softer
            level *= fade
        attack = round(0.0015 * self.rate)
        for i in range(attack):
            sound[i] *= 0.5 - 0.5 * math.cos(math.pi * i / attack)
        self.lay(start, sound)
        if contact:
            self.touch(start, tone, loudness * contact)

    def touch(self, start, tone, loudness):
        """The tick as two hard things meet: a little higher for a higher bar."""
        for pitch, share, life in CONTACT:
            turn = 2 * math.pi * pitch * (tone / 330) ** 0.25 / self.rate
            self.lay(start, [
                loudness * share * math.sin(turn * i) * math.exp(-i / (life * self.rate)) * min(1, i / (0.0005 * self.rate))
                for i in range(round(life * 7 * self.rate))])

    def slide(self, start, seconds, loudness):
        """Felt that something is pushed over: noise that swells and goes."""
        dice = random.Random(1)
        soft = softer = 0.0
        sound = []
        count = round(seconds * self.rate)
        for i in range(count):
            share = i / count
            opening = 1 - math.exp(-2 * math.pi * (450 + 500 * share) / self.rate)
            soft += opening * (dice.uniform(-1, 1) - soft)
            softer += opening * (soft - softer)
            sound.append(loudness * 4 * softer * math.sin(math.pi * share) ** 2)
        self.lay(start, sound)

    def breathe(self, start, tone, loudness, seconds):
        """A soft tone that comes and goes slowly, two voices a trace apart."""
        count = round(seconds * self.rate)
        low, high = (2 * math.pi * tone * (1 + part) / self.rate for part in (-0.0012, 0.0012))
        self.lay(start, [
            loudness * math.sin(math.pi * i / count) ** 2 * (math.sin(low * i) + math.sin(high * i) + 0.18 * math.sin(2 * low * i))
            for i in range(count)])

    def save(self, name, peak):
        """Writes the file with its loudest sample at that share of the full range."""
        samples = self.samples
        if not self.endless:
            # Nothing may break off: the last moments fade out.
            end = round(0.012 * self.rate)
            samples = samples[:-end] + [value * (end - i) / end for i, value in enumerate(samples[-end:])]
        scale = 32767 * peak / max(map(abs, samples))
        with wave.open(str(FOLDER / f"{name}.wav"), "wb") as file:
            file.setnchannels(1)
            file.setsampwidth(2)
            file.setframerate(self.rate)
            file.writeframes(struct.pack(f"<{len(samples)}h", *(round(value * scale) for value in samples)))


def effect(name, seconds, peak, draw):
    tape = Tape(seconds, 44100)
    draw(tape)
    tape.save(name, peak)


def effects():
    effect("press", 0.11, 0.22, lambda t: t.strike(0, note("E4"), 1, 0.018, felt=0.5, contact=0.7))
    effect("release", 0.09, 0.14, lambda t: t.strike(0, note("G4"), 1, 0.014, felt=0.35, contact=0.6))
    effect("bigPress", 0.20, 0.32, lambda t: (t.strike(0, note("C4"), 1, 0.034, felt=0.5, contact=0.9), t.strike(0, note("C3"), 0.5, 0.030, felt=0)))

    # A disc touched, a disc that has turned and lies, a disc set down by hand, a disc pushed.
    effect("dotPlace1", 0.14, 0.24, lambda t: t.strike(0, note("G4"), 1, 0.024, felt=0.6, contact=0.7))
    effect("dotPlace2", 0.18, 0.30, lambda t: (t.strike(0, note("C4"), 1, 0.030, felt=0.8, contact=1.0), t.strike(0.021, note("E4"), 0.25, 0.016, contact=1.2)))
    effect("setPawn", 0.20, 0.32, lambda t: (t.strike(0, note("A3"), 1, 0.034, felt=0.9, contact=1.0), t.strike(0.034, note("D4"), 0.2, 0.016, contact=1.2)))
    effect("move", 0.26, 0.20, lambda t: (t.slide(0, 0.17, 1), t.strike(0.15, note("D4"), 0.5, 0.020, felt=0.6, contact=0.7)))

    # A card touched, one that slides over the felt, and one that lands.
    effect("cardTouch", 0.07, 0.12, lambda t: t.strike(0, note("A4"), 0.4, 0.008, felt=1.6, contact=0.6))
    effect("cardMove", 0.17, 0.13, lambda t: t.slide(0, 0.15, 1))
    effect("cardLand", 0.10, 0.17, lambda t: t.strike(0, note("D4"), 0.4, 0.012, felt=2.4, contact=0.5))

    # Two dull knocks, downwards: "no", said kindly.
    effect("error", 0.30, 0.26, lambda t: (t.strike(0, note("D4"), 0.8, 0.026, felt=0.5, contact=0.6), t.strike(0.11, note("Bb3"), 1, 0.036, felt=0.5, contact=0.7)))


# A bar of four seconds each: the bass, the breathing chord, and what the singing bars play, by quarters of a bar.
MUSIC = [
    ("C2", "G3 C4 E4 B4", {0: "E5", 1.5: "G5", 2: "D5"}),
    ("A2", "G3 C4 E4 A4", {0.5: "C5", 2: "E5"}),
    ("F2", "A3 C4 E4 G4", {0: "A4", 1: "C5", 2.5: "G5"}),
    ("G2", "G3 B3 D4 A4", {0: "D5", 3: "B4"}),
    ("C2", "G3 C4 E4 B4", {0: "E5", 1.5: "G5", 2: "C6"}),
    ("E2", "G3 B3 D4 G4", {0.5: "B5", 2: "G5", 3: "D5"}),
    ("F2", "A3 C4 E4 G4", {0: "E5", 1: "C5", 2: "A4"}),
    ("G2", "G3 C4 D4 A4", {1: "D5", 2.5: "G4"}),
    ("A2", "G3 C4 E4 B4", {0: "C5", 1.5: "E5", 2: "A5"}),
    ("F2", "A3 C4 E4 G4", {0.5: "G5", 2: "E5", 3: "C5"}),
    ("D2", "A3 C4 F4 A4", {0: "F5", 1: "E5", 2: "C5"}),
    ("G2", "G3 B3 F4 A4", {0: "D5", 2: "G4", 3: "B4"}),
]


def music():
    length = 4.0
    tape = Tape(len(MUSIC) * length, 16000, endless=True)
    feel = random.Random(7)
    for bar, (bass, chord, melody) in enumerate(MUSIC):
        start = bar * length
        tape.strike(start, note(bass) * 2, 0.34, 0.75, felt=0.1, bar=SINGING)
        for tone in chord.split():
            # Each chord breathes into the next one.
            tape.breathe(start - 1.2 + len(MUSIC) * length, note(tone), 0.040, length + 2.4)
        for quarter, tone in melody.items():
            late = feel.uniform(0, 0.02)
            tape.strike(start + quarter * length / 4 + late, note(tone), feel.uniform(0.20, 0.27), 0.42, felt=0.12, bar=SINGING)
    tape.save("music", 0.42)


if __name__ == "__main__":
    FOLDER.mkdir(parents=True, exist_ok=True)
    effects()
    music()
