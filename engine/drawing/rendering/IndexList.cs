using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The triangles of a <see cref="MeshBuffer"/> that one pass draws.</summary>
internal sealed class IndexList
{
    private int[] _items = [];

    public int Count { get; private set; }

    /// <summary>Where the list begins in the buffer on the graphics card.</summary>
    public int Offset { get; set; }

    public Span<int> Items => _items.AsSpan(0, Count);

    /// <summary>How many corners fit before the list has to grow.</summary>
    public int Room => _items.Length;

    public void Clear() => Count = 0;

    public void Shorten(int count) => Count = count;

    /// <summary>Makes room for so many corners in all.</summary>
    public void Reserve(int count) => Growth.Reserve(ref _items, count);

    /// <summary>Adds triangles whose first corner is the given one.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Add(ReadOnlySpan<int> indices, int firstVertex)
    {
        var target = Take(indices.Length);

        for (var i = 0; i < indices.Length; i++)
            target[i] = indices[i] + firstVertex;
    }

    public void AddTriangle(int a, int b, int c)
    {
        var target = Take(3);
        (target[0], target[1], target[2]) = (a, b, c);
    }

    public void AddQuad(int a, int b, int c, int d)
    {
        AddTriangle(a, b, c);
        AddTriangle(a, c, d);
    }

    private Span<int> Take(int count)
    {
        Reserve(Count + count);
        Count += count;
        return _items.AsSpan(Count - count, count);
    }
}
