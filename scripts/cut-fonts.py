"""Cuts the app's Arabic faces from the variable Cairo. Run by hand, when the weights or the digits are to change.

It needs Python with fonttools and brotli (Debian: fonttools, python3-brotli), and the font's npm package, unpacked:

    npm pack @fontsource-variable/cairo@5.3.0 && tar xzf fontsource-variable-cairo-5.3.0.tgz
    python3 scripts/cut-fonts.py package
"""

import shutil
import sys
import tempfile
from pathlib import Path

from fontTools.merge import Merger
from fontTools.otlLib.builder import buildLookup, buildSingleSubstSubtable
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTFont
from fontTools.ttLib.tables import otTables
from fontTools.varLib.instancer import instantiateVariableFont

FONTS = Path(__file__).parent.parent / "apps/mobile/assets/fonts"

# The font's own 500 and 600 look like its 400 on a phone.
WEIGHTS = {"400": 400, "500": 620, "600": 660, "700": 700}

ARABIC_DIGITS = range(0x660, 0x66A)
THOUSANDS_SEPARATOR = 0x66C
DIGIT_TOP = 660
SEPARATOR_MARGIN = 25
# On both sides of the widest digit, when all are equally wide.
DIGIT_MARGIN = 30


def main(package):
    for name, weight in WEIGHTS.items():
        font = cut(package, weight)
        raise_separator(font)
        add_equal_digits(font)
        font.save(FONTS / f"Cairo-{name}.ttf")
    shutil.copy(package / "LICENSE", FONTS / "Cairo-LICENSE.txt")


def cut(package, weight):
    """One face with the letters of both scripts, which the package keeps in files of their own."""
    with tempfile.TemporaryDirectory() as folder:
        parts = []
        for script in ("latin", "arabic"):
            font = TTFont(package / f"files/cairo-{script}-wght-normal.woff2")
            font.flavor = None
            parts.append(f"{folder}/{script}.ttf")
            instantiateVariableFont(font, {"wght": weight}).save(parts[-1])
        return Merger().merge(parts)


def raise_separator(font):
    """Hangs "٬" from the top of the digits, clear of both neighbours: on the line it reads as a decimal comma."""
    name = font.getBestCmap()[THOUSANDS_SEPARATOR]
    glyph = font["glyf"][name]
    glyph.coordinates.translate((SEPARATOR_MARGIN, DIGIT_TOP - glyph.yMax))
    glyph.recalcBounds(font["glyf"])
    width, _ = font["hmtx"][name]
    font["hmtx"][name] = (width + 2 * SEPARATOR_MARGIN, glyph.xMin)


def add_equal_digits(font):
    """Adds digits of one width, which `tabular-nums` asks for. Latin ones are equally wide as they are."""
    glyphs, metrics = font["glyf"], font["hmtx"]
    names = [font.getBestCmap()[digit] for digit in ARABIC_DIGITS]
    width = max(glyphs[name].xMax - glyphs[name].xMin for name in names) + 2 * DIGIT_MARGIN
    equal = {name: f"{name}.tnum" for name in names}
    font.setGlyphOrder(font.getGlyphOrder() + list(equal.values()))
    for name, twin in equal.items():
        shift = (width - glyphs[name].xMin - glyphs[name].xMax) // 2
        pen = TTGlyphPen(font.getGlyphSet())
        pen.addComponent(name, (1, 0, 0, 1, shift, 0))
        glyphs[twin] = pen.glyph()
        glyphs[twin].recalcBounds(glyphs)
        metrics[twin] = (width, glyphs[twin].xMin)
    add_feature(font["GSUB"].table, "tnum", equal)


def add_feature(substitutions, tag, mapping):
    """Lets text of any script and language ask for the glyphs of `mapping`."""
    lookups = substitutions.LookupList
    lookups.Lookup.append(buildLookup([buildSingleSubstSubtable(mapping)]))
    lookups.LookupCount = len(lookups.Lookup)

    record = otTables.FeatureRecord()
    record.FeatureTag = tag
    record.Feature = otTables.Feature()
    record.Feature.FeatureParams = None
    record.Feature.LookupListIndex = [lookups.LookupCount - 1]
    record.Feature.LookupCount = 1
    features = substitutions.FeatureList
    features.FeatureRecord.append(record)
    features.FeatureCount = len(features.FeatureRecord)

    for script in substitutions.ScriptList.ScriptRecord:
        others = [language.LangSys for language in script.Script.LangSysRecord]
        for system in [script.Script.DefaultLangSys, *others]:
            system.FeatureIndex.append(features.FeatureCount - 1)
            system.FeatureCount = len(system.FeatureIndex)


if __name__ == "__main__":
    main(Path(sys.argv[1]))
