"""What a meter sees of a sound: loudness by EBU R 128 and a few figures more."""

import numpy as np

from filters import RATE, steady


def _weighted(x, endless):
    """Power as the ear weighs it, sample by sample, all channels together."""
    power = 0
    for channel in np.atleast_2d(x.T):
        size = len(channel) if endless else 1 << (len(channel) + RATE // 5).bit_length()
        z = np.exp(-2j * np.pi * np.arange(size // 2 + 1) / size)
        heard = np.fft.irfft(np.fft.rfft(channel, size) * _head(z) * _low_cut(z), size)[:len(channel)]
        power = power + heard ** 2
    return power


def _head(z):
    """The shelving filter of the K-weighting: 4 dB more above 1,700 Hz."""
    k, q, high = np.tan(np.pi * 1681.974450955533 / RATE), .7071752369554196, 10 ** (3.999843853973347 / 20)
    band, whole = high ** .4996667741545416, 1 + k / q + k * k
    over = high + band * k / q + k * k, 2 * (k * k - high), high - band * k / q + k * k
    return (over[0] + over[1] * z + over[2] * z * z) / (whole + 2 * (k * k - 1) * z + (1 - k / q + k * k) * z * z)


def _low_cut(z):
    k, q = np.tan(np.pi * 38.13547087602444 / RATE), .5003270373238773
    return (1 - z) ** 2 / (1 + (2 * (k * k - 1) * z + (1 - k / q + k * k) * z * z) / (1 + k / q + k * k))


def _blocks(power):
    """The mean power of 400 ms, every 100 ms."""
    tenths = power[:len(power) // (RATE // 10) * (RATE // 10)].reshape(-1, RATE // 10).mean(1)
    return np.convolve(tenths, np.ones(4) / 4, 'valid')


def _lufs(power):
    return -.691 + 10 * np.log10(max(power, 1e-12))


def loudest(x):
    """The loudest 400 ms of a sound with a second of silence around it."""
    silence = np.zeros((RATE, *x.shape[1:]))
    return _lufs(_blocks(_weighted(np.concatenate((silence, x, silence)), False)).max())


def whole(x):
    """Loudness of something that plays on and on."""
    return _lufs(_weighted(x, True).mean())


def decibels(value):
    return 20 * np.log10(max(value, 1e-9))


def spectrum(x):
    """Frequencies and their power, over all channels."""
    return np.fft.rfftfreq(len(x), 1 / RATE), sum(abs(np.fft.rfft(channel)) ** 2 for channel in np.atleast_2d(x.T))


def centre(x):
    frequencies, power = spectrum(x)
    return (frequencies * power).sum() / power.sum()


def loud_time(x):
    """Milliseconds between the first and the last 5 ms that lie within 20 dB of the loudest."""
    step = RATE * 5 // 1000
    power = np.pad(x, (0, -len(x) % step)).reshape(-1, step)
    power = (power ** 2).mean(1)
    heard = np.flatnonzero(power > power.max() / 100)
    return (heard[-1] - heard[0] + 1) * 5


def small_speaker_loss(x, endless):
    """Decibels that are lost where nothing below 250 Hz comes out."""
    thin = steady(steady(x, 'hp', 250, endless=endless), 'hp', 250, endless=endless)
    loudness = whole if endless else loudest
    return loudness(x) - loudness(thin)


def bend(x):
    """How sharply each sample turns away from the line through the two before it, as in a loop."""
    return abs(x - 2 * np.roll(x, 1, 0) + np.roll(x, 2, 0))
