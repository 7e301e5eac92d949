"""The characters of each script: the everyday ones from the national tables that Python knows, and all that the game's texts use."""
from pathlib import Path

TRANSLATIONS = Path(__file__).parents[2] / "content" / "localization"
CODES = {"chinese": "zh", "japanese": "jp", "korean": "ko", "arabic": "ar", "hindi": "hi"}


def table(codec, rows, cells=range(0xA1, 0xFF)):
    """The characters in some rows of a table of two bytes a character."""
    for row in rows:
        for cell in cells:
            yield bytes([row, cell]).decode(codec, "ignore")


def span(*bounds):
    for first, last in bounds:
        yield from map(chr, range(first, last + 1))


SCRIPTS = {
    # All characters of GB 2312 and its punctuation.
    "chinese": lambda: table("gb2312", [0xA1, 0xA3, *range(0xB0, 0xF8)]),
    # Kana and the first level of JIS X 0208.
    "japanese": lambda: table("euc_jp", [0xA1, 0xA3, 0xA4, 0xA5, *range(0xB0, 0xD0)]),
    # The syllables of KS X 1001.
    "korean": lambda: table("euc_kr", [0xA1, 0xA3, *range(0xB0, 0xC9)]),
    "arabic": lambda: span((0x0600, 0x06FF), (0x200C, 0x200F), (0xFB50, 0xFDFF), (0xFE70, 0xFEFC)),
    "hindi": lambda: span((0x0900, 0x097F), (0x200C, 0x200D), (0x25CC, 0x25CC)),
}


def characters(script):
    """Without Latin letters and figures, which the game's own font supplies."""
    used = (TRANSLATIONS / f"{CODES[script]}.json").read_text(encoding="utf-8")
    return "".join(SCRIPTS[script]()) + "".join(character for character in used if ord(character) > 0xFF)
