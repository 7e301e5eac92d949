"""Measures the products against the figures in the tables and prints what strays."""

import json
import os
import re
import subprocess
from multiprocessing import Pool

import numpy as np

import effects
import measure
import tunes
from filters import RATE

MOST_MEGABYTES = 7.5


def read(path, channels):
    raw = subprocess.run(['ffmpeg', '-v', 'error', '-i', path, '-f', 'f32le', '-'], capture_output=True, check=True)
    x = np.frombuffer(raw.stdout, '<f4').astype(float)
    return x.reshape(-1, 2) if channels == 2 else x


def _shape(x, loop):
    """Faults that would be heard whatever the sound is."""
    if abs(x.mean(0)).max() > .001:
        yield f'its mean is {abs(x.mean(0)).max():.4f}, not 0'
    if loop and measure.bend(x).argmax() // (x.ndim) < 2:
        yield 'its seam is the sharpest bend'


def _ends(x):
    if max(abs(x[0]), abs(x[-1])) > .002:
        yield f'it begins at {x[0]:.4f} and ends at {x[-1]:.4f}, which clicks'


def _near(what, found, wanted, share=0, span=0):
    if abs(found - wanted) > max(share * wanted, span):
        yield f'{what} is {found:.4g} instead of {wanted:g}'


def effect_faults(effect, folder):
    """What is wrong with the takes of one effect. Its figures hold for their average."""
    measured = []
    for take in range(1, effect.takes + 1):
        x = read(folder / effect.file(take), 1)
        loudness = measure.whole(x) if effect.loop else measure.loudest(x)
        for fault in (*_shape(x, effect.loop), *_ends(x), *_near('loudness', loudness, effect.loudness, span=1)):
            yield f'{effect.file(take)}: {fault}'
        measured.append((len(x) / RATE, measure.decibels(abs(x).max()), measure.centre(x),
                         measure.loud_time(x), measure.small_speaker_loss(x, effect.loop)))

    seconds, peak, centre, loud, loss = np.mean(measured, 0)
    faults = [*_near('length', seconds, effect.seconds, .15, 0 if effect.loop else .03),
              *_near('peak', peak, effect.peak, span=2),
              *_near('spectral centre', centre, effect.centre, .2)]
    if effect.loud:
        faults += _near('loud time', loud, effect.loud, .3, 30)
    if loss > 6:
        faults.append(f'small speakers lose {loss:.1f} dB of it')
    yield from (f'{effect.name}: {fault}' for fault in faults)


def tune_faults(tune, folder):
    x = read(folder / tune.file, 2)
    seconds, peak, centre, low = tune.figures
    frequencies, power = measure.spectrum(x)
    faults = [*_shape(x, True),
              *_near('loudness', measure.whole(x), tune.loudness, span=1),
              *_near('length', len(x) / RATE, seconds, span=.1),
              *_near('peak', measure.decibels(abs(x).max()), peak, span=2),
              *_near('spectral centre', measure.centre(x), centre, .2),
              *_near('power below 200 Hz', 100 * power[frequencies < 200].sum() / power.sum(), low, .2)]
    yield from (f'{tune.file}: {fault}' for fault in faults)


def family_faults(sounds, folder):
    """Sounds without a family, or outside its loudness."""
    text = re.sub(r'^\s*//.*', '', (folder / 'mix.json').read_text(), flags=re.M)
    families = json.loads(re.sub(r',(\s*})', r'\1', text))
    for sound in sounds:
        family = next((name for name, family in families.items() if sound.name.startswith(tuple(family['sounds']))), None)
        if not family:
            yield f'{sound.name}: no family in mix.json lists it'
        elif not families[family]['loudness'][0] <= sound.loudness <= families[family]['loudness'][1]:
            yield f'{sound.name}: {sound.loudness:g} LUFS is outside of its family, {family}'


def _faults(job):
    faults, thing, folder = job
    return list(faults(thing, folder))


def main(folder):
    """The exit code: 0 if all is well."""
    jobs = [(tune_faults, tune, folder) for tune in tunes.load()]
    jobs += [(effect_faults, effect, folder) for effect in effects.load()]
    with Pool(initializer=os.nice, initargs=(10,)) as pool:
        faults = sum(pool.imap(_faults, jobs), [])

    faults += family_faults([thing for _, thing, _ in jobs], folder)
    megabytes = sum(path.stat().st_size for path in folder.iterdir()) / 1e6
    if megabytes > MOST_MEGABYTES:
        faults.append(f'{folder.name}/ weighs {megabytes:.1f} MB, more than {MOST_MEGABYTES}')
    print(*faults, f'{len(jobs)} sounds measured, {len(faults)} stray.', sep='\n')
    return int(bool(faults))
