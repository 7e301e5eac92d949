"""The solids models are made of: each function draws one shape of a source onto a surface, around its own origin."""

from __future__ import annotations

import itertools
import math
import zlib

import numpy as np

ABOVE_GROUND = 0.03
FEW_SIDES = 5  # Solids with so few sides look best with flat ones.


class Surface:
    """Collects points and faces. Points are shared only where light should run smoothly over an edge."""

    def __init__(self, glow=0.0):
        self.points, self.normals, self.colours, self.glow, self.triangles = [], [], [], [], []
        self.usual_glow = glow

    def point(self, place, normal, colour, glow=None):
        self.points.append(place)
        self.normals.append(normal)
        self.colours.append(colour)
        self.glow.append(self.usual_glow if glow is None else glow)
        return len(self.points) - 1

    def face(self, *corners):
        """A convex face, corners counter-clockwise as seen from outside."""
        self.triangles += [(corners[0], one, two) for one, two in zip(corners[1:], corners[2:])]

    def flat(self, places, colour, glow=None):
        """A convex face with points of its own."""
        normal = normal_of(places)
        self.face(*(self.point(place, normal, colour, glow) for place in places))


def normal_of(places):
    places = np.asarray(places, float)
    normal = sum(np.cross(one, two) for one, two in zip(places, np.roll(places, -1, axis=0)))
    length = np.linalg.norm(normal)
    return normal / length if length > 1e-9 else np.array([0.0, 0.0, 1.0])


def soft_box(shape, paint, stands):
    """Faces pulled in from the edges that keep their own normals, so the bevels between them shade as round edges.

    A box that stands on something has no underside, and its sides reach all the way down.
    """
    surface = Surface(*shape.get("glow", 0.0))
    half = np.array(shape.numbers) / 2
    bevel = min(shape.get("bevel", 0.03)[0], 0.98 * half.min())
    colour = paint(shape.colours[0])
    faces = {(2, 1): "top", (2, -1): "below", (1, -1): "front"}
    taper, shift, (rounded, ) = shape.get("taper", 1, 1), shape.get("shift", 0, 0), shape.get("round", 0.0)
    corners = {}

    for axis, side in itertools.product(range(3), (-1, 1)):
        if stands and (axis, side) == (2, -1):
            continue
        named = shape.get(faces.get((axis, side)))
        u, v = (axis + 1) % 3, (axis + 2) % 3
        for signs in ((-1, -1), (1, -1), (1, 1), (-1, 1)):
            place, corner = half - bevel, [0, 0, 0]
            place[axis], corner[axis], corner[u], corner[v] = half[axis], side, *signs
            if stands and corner[2] < 0:
                place[2] = half[2]
            place *= corner
            normal = np.eye(3)[axis] * side * (1 - rounded) + place / half / np.linalg.norm(place / half) * rounded
            rise = (place[2] / half[2] + 1) / 2
            place[0] = place[0] * (1 + (taper[0] - 1) * rise) + shift[0] * rise
            place[1] = place[1] * (1 + (taper[1] - 1) * rise) + shift[1] * rise
            corners[axis, tuple(corner)] = surface.point(place, normal, paint(named[0]) if named else colour)

    def face(*keys):
        if all(key in corners for key in keys):
            indices = [corners[key] for key in keys]
            places = [surface.points[index] for index in indices]
            outwards = np.dot(normal_of(places), sum(places) - len(places) * middle) > 0
            surface.face(*(indices if outwards else indices[::-1]))

    middle = np.array([shift[0] / 2, shift[1] / 2, 0])
    for axis, side in itertools.product(range(3), (-1, 1)):
        face(*((axis, _signs(axis, side, a, b)) for a, b in ((-1, -1), (1, -1), (1, 1), (-1, 1))))
    if bevel > 0:
        for axis, a, b in itertools.product(range(3), (-1, 1), (-1, 1)):
            low, high = _signs(axis, -1, a, b), _signs(axis, 1, a, b)
            u, v = (axis + 1) % 3, (axis + 2) % 3
            face((u, low), (u, high), (v, high), (v, low))
        for corner in itertools.product((-1, 1), repeat=3):
            face((0, corner), (1, corner), (2, corner))
    return surface


def _signs(axis, along, a, b):
    signs = [0, 0, 0]
    signs[axis], signs[(axis + 1) % 3], signs[(axis + 2) % 3] = along, a, b
    return tuple(signs)


def prism(shape, paint, stands):
    """Stands on its place, along its own z; the second radius is the upper one."""
    radius, high = shape.get("radius"), shape.get("high")[0]
    colour = paint(shape.colours[0])
    surface = Surface(*shape.get("glow", 0.0))
    rings = [(radius[0], 0, colour, None), (radius[-1], high, colour, None)]
    sides = int(shape.numbers[0])
    around(surface, rings, sides, flat="faceted" in shape.words or sides <= FEW_SIDES)
    if "open" in shape.words:
        return surface
    angles = [math.tau * i / sides for i in range(sides)]
    top = shape.get("top", shape.colours[0])[0]
    if radius[-1] > 0.021:
        surface.flat([(radius[-1] * math.cos(a), radius[-1] * math.sin(a), high) for a in angles], paint(top))
    if radius[0] > 0.021 and not stands:
        surface.flat([(radius[0] * math.cos(a), radius[0] * math.sin(a), 0) for a in angles[::-1]], colour)
    return surface


def skirt(shape, paint, stands):
    """Rings one above the other, given as radius, height, colour and glow, joined by their sides."""
    surface = Surface()
    rings = [(float(r[0]), float(r[1]), paint(r[2]), float(r[3]) if len(r) > 3 else 0.0) for r in shape.outline]
    around(surface, rings, int(shape.numbers[0]), *shape.get("over", 360, 0), flat="faceted" in shape.words)
    if "double" in shape.words:
        around(surface, rings[::-1], int(shape.numbers[0]), *shape.get("over", 360, 0), flat="faceted" in shape.words)
    return surface


def around(surface, rings, sides, degrees=360, start=0, flat=False):
    """Joins rings (radius, height, colour, glow) by their sides, over so many degrees of the round."""
    closed = degrees >= 360
    angles = [math.radians(start + degrees * i / sides) for i in range(sides + 1)]
    for (low, z0, colour0, glow0), (high, z1, colour1, glow1) in zip(rings, rings[1:]):
        slope = np.array([z1 - z0, low - high]) / max(math.hypot(z1 - z0, low - high), 1e-9)
        if flat:
            for a, b in zip(angles, angles[1:]):
                places = [(r * math.cos(t), r * math.sin(t), z)
                          for r, z, t in ((low, z0, a), (low, z0, b), (high, z1, b), (high, z1, a))]
                normal = normal_of(places)
                keep = [0, 1, 2, 3] if min(low, high) > 1e-6 else [0, 1, 2] if low > high else [0, 2, 3]
                surface.face(*(surface.point(places[i], normal, (colour0, colour1)[i > 1], (glow0, glow1)[i > 1])
                               for i in keep))
            continue
        pairs = []
        for a in angles[:-1] if closed else angles:
            normal = (slope[0] * math.cos(a), slope[0] * math.sin(a), slope[1])
            pairs.append([surface.point((r * math.cos(a), r * math.sin(a), z), normal, colour, glow)
                          for r, z, colour, glow in ((low, z0, colour0, glow0), (high, z1, colour1, glow1))])
        for one, two in zip(pairs, pairs[1:] + pairs[:1] if closed else pairs[1:]):
            surface.face(one[0], two[0], two[1], one[1])


def tube(shape, paint, stands):
    """Open, between two places, so it has its place and needs no other. `closed` rounds off its beginning."""
    start, end = np.array(shape.get("from")), np.array(shape.get("to"))
    radius, sides = shape.get("radius"), int(shape.numbers[0])
    surface = Surface(*shape.get("glow", 0.0))
    colours = [paint(shape.colours[0]), paint(shape.get("end", shape.colours[0])[0])]
    length = np.linalg.norm(end - start)
    around(surface, [(radius[0], 0, colours[0], None), (radius[-1], length, colours[1], None)], sides)
    if "closed" in shape.words:
        surface.face(*range(0, 2 * sides, 2)[::-1])
    along = (end - start) / length
    side = np.cross([0, 1, 0] if abs(along[1]) < 0.9 else [1, 0, 0], along)
    side /= np.linalg.norm(side)
    frame = np.column_stack([side, np.cross(along, side), along])
    surface.points = [frame @ point + start for point in surface.points]
    surface.normals = [frame @ normal for normal in surface.normals]
    return surface


def ring(shape, paint, stands):
    """A tyre, lying flat unless turned: `12 by 4` points."""
    count, (across, ) = int(shape.numbers[0]), map(int, shape.get("by"))
    (radius, *_), (thick, ) = shape.get("radius"), shape.get("thick")
    surface, colour = Surface(*shape.get("glow", 0.0)), paint(shape.colours[0])
    for i, j in itertools.product(range(count), range(across)):
        a, b = math.tau * i / count, math.tau * (j + 0.5) / across
        normal = np.array([math.cos(a) * math.cos(b), math.sin(a) * math.cos(b), math.sin(b)])
        surface.point(normal * thick + np.array([math.cos(a), math.sin(a), 0]) * radius, normal, colour)
    for i, j in itertools.product(range(count), range(across)):
        k, l = (i + 1) % count, (j + 1) % across
        surface.face(*(a * across + b for a, b in ((i, j), (k, j), (k, l), (i, l))))
    return surface


def blob(shape, paint, stands):
    """A slightly uneven ball of 12, 26 or 42 points, its second colour on the upper side."""
    radius, (glow, ) = shape.get("radius")[0], shape.get("glow", 0.0)
    low = np.array(paint(shape.colours[0]))
    high = np.array(paint(shape.get("above", shape.colours[0])[0]))
    directions, triangles = _outwards(*(_cube() if shape.numbers[0] == 26 else _icosahedron(shape.numbers[0] > 12)))
    dents = np.random.default_rng(zlib.crc32(repr(shape.words).encode()))
    surface = Surface(glow)
    for direction in directions:
        rise = min(max(0.5 + 0.62 * direction[2], 0), 1)
        surface.point(direction * radius * dents.uniform(0.93, 1.05), direction, low + (high - low) * rise)
    surface.triangles = triangles
    return surface


def _cube():
    """Its corners and the middles of its edges and sides; each side is a fan of eight triangles."""
    points = [np.array(point, float) for point in itertools.product((-1, 0, 1), repeat=3) if any(point)]
    sides, edges, corners = ([i for i, point in enumerate(points) if point @ point == square] for square in (1, 2, 3))
    return points, [(i, j, k) for i, j, k in itertools.product(sides, edges, corners)
                    if points[i] @ points[j] == 1 and points[j] @ points[k] == 2]


def _icosahedron(fine):
    golden = (1 + 5 ** 0.5) / 2
    points = [np.array(p, float) for a in (-1, 1) for b in (-golden, golden) for p in ((0, a, b), (a, b, 0), (b, 0, a))]
    faces = [(i, j, k) for i, j, k in itertools.combinations(range(12), 3)
             if all(np.linalg.norm(points[a] - points[b]) < 2.1 for a, b in ((i, j), (j, k), (i, k)))]
    if fine:
        middles = {}
        for a, b in itertools.combinations(range(12), 2):
            if np.linalg.norm(points[a] - points[b]) < 2.1:
                middles[a, b] = len(points)
                points.append((points[a] + points[b]) / 2)
        faces = [part for i, j, k in faces
                 for ij, jk, ik in [(middles[i, j], middles[j, k], middles[i, k])]
                 for part in ((i, ij, ik), (j, jk, ij), (k, ik, jk), (ij, jk, ik))]
    return points, faces


def _outwards(points, faces):
    """The points on a ball of radius 1, and the faces turned away from its middle."""
    points = [point / np.linalg.norm(point) for point in points]
    return points, [(i, j, k) if np.dot(np.cross(points[j] - points[i], points[k] - points[i]), points[i]) > 0
                    else (i, k, j) for i, j, k in faces]


def plate(shape, paint, stands):
    """An outline in x and z with a thickness, the front towards -y."""
    half = shape.get("thick")[0] / 2
    outline = [tuple(map(float, place)) for place in shape.outline]
    colour = shape.colours[0]
    surface = Surface(*shape.get("glow", 0.0))
    if normal_of([(x, 0, z) for x, z in outline])[1] > 0:
        outline.reverse()
    front = [(x, -half, z) for x, z in outline]
    back = [(x, half, z) for x, z in outline[::-1]]
    polygon(surface, front, paint(shape.get("front", colour)[0]))
    polygon(surface, back, paint(colour))
    edge = paint(shape.get("edge", colour)[0])
    for (x0, z0), (x1, z1) in zip(outline, outline[1:] + outline[:1]):
        surface.flat([(x0, -half, z0), (x0, half, z0), (x1, half, z1), (x1, -half, z1)], edge)
    return surface


def mark(shape, paint, stands):
    """A flat polygon on a surface, counter-clockwise as seen from outside."""
    surface = Surface(*shape.get("glow", 0.0))
    outline = [tuple(map(float, place)) for place in shape.outline]
    polygon(surface, outline, paint(shape.colours[0]))
    if "double" in shape.words:
        polygon(surface, outline[::-1], paint(shape.colours[0]))
    return surface


def flat(shape, paint, stands):
    """A polygon on the ground."""
    surface = Surface(*shape.get("opacity", 1.0))
    outline = [(float(x), float(y), ABOVE_GROUND) for x, y in shape.outline]
    polygon(surface, outline if normal_of(outline)[2] > 0 else outline[::-1], paint(shape.colours[0]))
    return surface


def flat_ring(shape, paint, stands):
    """A ring on the ground, whole, in dashes (how many, and the share that is drawn) or over some degrees."""
    radius, wide = shape.get("radius")[0], shape.get("wide")[0]
    outer, inner = (list(shape.get("opacity", 1.0)) * 2)[:2]
    colour, surface = paint(shape.colours[0]), Surface()
    over, start = shape.get("over", 360, 0)
    count, share = shape.get("dashes", 1, 1)
    steps = max(2, round(48 * over / 360 / count * share))
    for dash in range(int(count)):
        angles = [math.radians(start + over / count * (dash + share * i / steps)) for i in range(steps + 1)]
        pairs = [[surface.point((r * math.cos(a), r * math.sin(a), ABOVE_GROUND), (0, 0, 1), colour, opacity)
                  for r, opacity in ((radius - wide, inner), (radius, outer))] for a in angles]
        for one, two in zip(pairs, pairs[1:]):
            surface.face(one[0], one[1], two[1], two[0])
    return surface


def polygon(surface, places, colour):
    """Any simple polygon, cut into triangles ear by ear."""
    normal = normal_of(places)
    numbers = [surface.point(place, normal, colour) for place in places]
    corners = [np.array(place, float) for place in places]
    left = list(range(len(places)))
    while len(left) > 3:
        for position, here in enumerate(left):
            before, after = left[position - 1], left[(position + 1) % len(left)]
            ear = [corners[before], corners[here], corners[after]]
            if np.dot(np.cross(ear[1] - ear[0], ear[2] - ear[1]), normal) > 1e-9 and not any(
                    _inside(corners[other], ear, normal) for other in left if other not in (before, here, after)):
                break
        surface.face(numbers[before], numbers[here], numbers[after])
        left.remove(here)
    surface.face(*(numbers[index] for index in left))


def _inside(place, triangle, normal):
    return all(np.dot(np.cross(two - one, place - one), normal) > -1e-9
               for one, two in zip(triangle, triangle[1:] + triangle[:1]))


DRAWN = {
    "soft box": soft_box, "prism": prism, "skirt": skirt, "tube": tube, "ring": ring, "blob": blob, "plate": plate,
    "mark": mark, "flat": flat, "flat ring": flat_ring,
}
