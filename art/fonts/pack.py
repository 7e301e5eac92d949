"""Packs a part of a font into a new one: pack.py SOURCE TARGET SCRIPT. The licence wants another name for it."""
import sys

from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont

from characters import characters

source, target, script = sys.argv[1:]
font = TTFont(source)

options = Options(layout_features=["*"], hinting=False, desubroutinize=True, name_IDs=[0, 1, 2, 3, 4, 5, 6, 13, 14])
options.drop_tables += ["vhea", "vmtx", "VORG", "BASE"]
subsetter = Subsetter(options)
subsetter.populate(text=characters(script))
subsetter.subset(font)

family = f"Yard {script.title()}"
names = {1: family, 2: "Bold", 3: f"{family} Bold", 4: f"{family} Bold", 6: f"{family.replace(' ', '')}-Bold"}

for record in font["name"].names:
    if record.nameID in names:
        record.string = names[record.nameID]

if "CFF " in font:
    font["CFF "].cff.fontNames = [names[6]]
    top = font["CFF "].cff.topDictIndex[0]
    top.FullName, top.FamilyName = names[4], names[1]

font.save(target)
