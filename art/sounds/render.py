"""Draws every sound of the game into content/sounds/.

    render              everything
    render gun_ day     what begins with these names
    render check        measures the products and prints what strays
"""

import os
import subprocess
import sys
import wave
from multiprocessing import Pool
from pathlib import Path

import numpy as np

import effects
import tunes
from filters import RATE

PRODUCTS = Path(__file__).parents[2] / 'content' / 'sounds'


def write(path, x):
    """16-bit WAV, or OGG of quality 4. The same samples always give the same bytes."""
    x = np.clip(x, -1, 1)
    channels = x.shape[1] if x.ndim > 1 else 1
    if path.suffix == '.wav':
        with wave.open(str(path), 'wb') as file:
            file.setparams((channels, 2, RATE, 0, 'NONE', ''))
            file.writeframes(np.round(x * 32767).astype('<i2').tobytes())
    else:
        subprocess.run(
            ['ffmpeg', '-v', 'error', '-y', '-f', 'f32le', '-ar', str(RATE), '-ac', str(channels), '-i', '-',
             '-c:a', 'libvorbis', '-q:a', '4', '-fflags', '+bitexact', '-flags', '+bitexact', path],
            input=x.astype('<f4').tobytes(), check=True)


def render(job):
    thing, take = job
    path = PRODUCTS / (thing.file(take) if take else thing.file)
    write(path, effects.draw(thing, take) if take else tunes.draw(thing))
    return path


def main(names):
    # Tunes take longest, so they go first.
    jobs = [(tune, 0) for tune in tunes.load()]
    jobs += [(effect, take + 1) for effect in effects.load() for take in range(effect.takes)]
    jobs = [job for job in jobs if not names or job[0].name.startswith(tuple(names))]
    if not jobs:
        sys.exit(f'No sound begins with {" or ".join(names)}. The tables under recipes/ name them all.')

    PRODUCTS.mkdir(parents=True, exist_ok=True)
    with Pool(initializer=os.nice, initargs=(10,)) as pool:
        paths = set(pool.imap_unordered(render, jobs))
    if not names:
        for old in {*PRODUCTS.glob('*.ogg'), *PRODUCTS.glob('*.wav')} - paths:
            old.unlink()
    print(f'{len(paths)} files, {sum(path.stat().st_size for path in paths) / 1e6:.1f} MB')


if __name__ == '__main__':
    if sys.argv[1:] == ['check']:
        import check
        sys.exit(check.main(PRODUCTS))
    main(sys.argv[1:])
