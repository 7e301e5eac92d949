"""Second-order filters by the usual cookbook formulas."""

import numpy as np

RATE = 44100


def _coefficients(kind, frequency, q):
    turn = 2 * np.pi * np.minimum(frequency, RATE * .49) / RATE
    cos, alpha = np.cos(turn), np.sin(turn) / (2 * q)
    whole = 1 + alpha
    match kind:
        case 'lp': b0, b1, b2 = (1 - cos) / 2, 1 - cos, (1 - cos) / 2
        case 'hp': b0, b1, b2 = (1 + cos) / 2, -1 - cos, (1 + cos) / 2
        case 'bp': b0, b1, b2 = alpha, 0 * alpha, -alpha
    return b0 / whole, b1 / whole, b2 / whole, -2 * cos / whole, (1 - alpha) / whole


def steady(x, kind, frequency, q=.7, endless=False):
    """One filter for all of `x`. An endless `x` is filtered as if it had always been running."""
    size = len(x) if endless else 1 << (len(x) + RATE // 5).bit_length()
    b0, b1, b2, a1, a2 = _coefficients(kind, frequency, q)
    z = np.exp(-2j * np.pi * np.arange(size // 2 + 1) / size)
    response = (b0 + b1 * z + b2 * z * z) / (1 + a1 * z + a2 * z * z)
    return np.fft.irfft(np.fft.rfft(x, size) * response, size)[:len(x)]


def gliding(x, kind, frequencies, q=.7):
    """A filter that moves; each sample has a frequency of its own."""
    out, s1, s2 = [], 0.0, 0.0
    for v, b0, b1, b2, a1, a2 in zip(x.tolist(), *(c.tolist() for c in _coefficients(kind, frequencies, q))):
        y = b0 * v + s1
        s1 = b1 * v - a1 * y + s2
        s2 = b2 * v - a2 * y
        out.append(y)
    return np.array(out)
