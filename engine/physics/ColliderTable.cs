using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Boxes around the colliders of one layer, in a plain list that is tested eight at a time. For the thousand or so
/// colliders of a level this beats trees and grids, and nothing has to be rebuilt when they all move.
/// </summary>
internal sealed class ColliderTable
{
    private const int Lanes = 8;
    private const float Nowhere = float.PositiveInfinity;

    private readonly Stack<int> _free = new();
    private Row[] _rows = [];
    private Collider?[] _colliders = [];
    private int _end;

    /// <summary>Gives a collider a place, which it keeps until it is removed.</summary>
    public int Add(Collider collider)
    {
        if (!_free.TryPop(out var place))
            place = _end++;

        if (place >= _colliders.Length)
            Grow();

        _colliders[place] = collider;
        return place;
    }

    public void Remove(int place)
    {
        _colliders[place] = null;
        Set(place, new Vector3(Nowhere), new Vector3(-Nowhere));
        _free.Push(place);
    }

    public void Set(int place, in Bounds bounds) => Set(place, bounds.Min, bounds.Max);

    public void FindAll(List<Collider> found)
    {
        foreach (var collider in _colliders)
        {
            if (collider is not null)
                found.Add(collider);
        }
    }

    /// <summary>Appends the colliders whose boxes touch a box.</summary>
    public void FindInBox(in Bounds box, List<Collider> found)
    {
        var minX = Vector256.Create(box.Min.X);
        var minY = Vector256.Create(box.Min.Y);
        var minZ = Vector256.Create(box.Min.Z);
        var maxX = Vector256.Create(box.Max.X);
        var maxY = Vector256.Create(box.Max.Y);
        var maxZ = Vector256.Create(box.Max.Z);

        for (var i = 0; i * Lanes < _end; i++)
        {
            ref readonly var row = ref _rows[i];
            var touches = Vector256.LessThanOrEqual(row.MinX, maxX) & Vector256.GreaterThanOrEqual(row.MaxX, minX)
                & Vector256.LessThanOrEqual(row.MinZ, maxZ) & Vector256.GreaterThanOrEqual(row.MaxZ, minZ)
                & Vector256.LessThanOrEqual(row.MinY, maxY) & Vector256.GreaterThanOrEqual(row.MaxY, minY);

            Append(i, touches, found);
        }
    }

    /// <summary>Appends the colliders whose boxes a ray goes through.</summary>
    public void FindOnRay(Vector3 origin, Vector3 direction, float length, List<Collider> found)
    {
        // Never quite zero: along a box's face, 0 × infinity would be no number.
        var perX = 1 / (direction.X == 0 ? 1e-30f : direction.X);
        var perY = 1 / (direction.Y == 0 ? 1e-30f : direction.Y);
        var perZ = 1 / (direction.Z == 0 ? 1e-30f : direction.Z);

        for (var i = 0; i * Lanes < _end; i++)
        {
            ref readonly var row = ref _rows[i];
            var x1 = (row.MinX - Vector256.Create(origin.X)) * perX;
            var x2 = (row.MaxX - Vector256.Create(origin.X)) * perX;
            var y1 = (row.MinY - Vector256.Create(origin.Y)) * perY;
            var y2 = (row.MaxY - Vector256.Create(origin.Y)) * perY;
            var z1 = (row.MinZ - Vector256.Create(origin.Z)) * perZ;
            var z2 = (row.MaxZ - Vector256.Create(origin.Z)) * perZ;
            var enter = Vector256.Max(Vector256.Max(Vector256.Min(x1, x2), Vector256.Min(y1, y2)), Vector256.Min(z1, z2));
            var leave = Vector256.Min(Vector256.Min(Vector256.Max(x1, x2), Vector256.Max(y1, y2)), Vector256.Max(z1, z2));
            var hits = Vector256.LessThanOrEqual(Vector256.Max(enter, Vector256<float>.Zero), Vector256.Min(leave, Vector256.Create(length)));

            Append(i, hits, found);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Append(int row, Vector256<float> chosen, List<Collider> found)
    {
        for (var lanes = chosen.ExtractMostSignificantBits(); lanes != 0; lanes &= lanes - 1)
        {
            // An empty place has no box, but a ray of infinite length may still pass its test.
            if (_colliders[(row * Lanes) + BitOperations.TrailingZeroCount(lanes)] is { } collider)
                found.Add(collider);
        }
    }

    private void Set(int place, Vector3 min, Vector3 max)
    {
        ref var row = ref _rows[place / Lanes];
        var lane = place % Lanes;
        row.MinX = row.MinX.WithElement(lane, min.X);
        row.MinY = row.MinY.WithElement(lane, min.Y);
        row.MinZ = row.MinZ.WithElement(lane, min.Z);
        row.MaxX = row.MaxX.WithElement(lane, max.X);
        row.MaxY = row.MaxY.WithElement(lane, max.Y);
        row.MaxZ = row.MaxZ.WithElement(lane, max.Z);
    }

    private void Grow()
    {
        var former = _rows.Length;
        Array.Resize(ref _rows, Math.Max(former * 2, 2));
        Array.Resize(ref _colliders, _rows.Length * Lanes);

        for (var place = former * Lanes; place < _colliders.Length; place++)
            Set(place, new Vector3(Nowhere), new Vector3(-Nowhere));
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Row
    {
        public Vector256<float> MinX, MinY, MinZ, MaxX, MaxY, MaxZ;
    }
}
