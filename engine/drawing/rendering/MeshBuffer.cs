using System.Buffers;
using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Vertices and several lists of triangles over them, written here and then sent to the graphics card in one go.
/// Writing them anew every frame allocates nothing once the buffers have grown to their size.
/// </summary>
internal sealed unsafe class MeshBuffer(Gl gl, int listCount) : IDisposable
{
    private readonly IndexList[] _lists = [.. Enumerable.Range(0, listCount).Select(_ => new IndexList())];
    private SceneVertex[] _vertices = [];
    private int _vertexCount;
    private uint _array;
    private uint _vertexBuffer;
    private uint _indexBuffer;
    private int _vertexRoom;
    private int _indexRoom;

    public int VertexCount => _vertexCount;

    public IndexList this[int list] => _lists[list];

    public void Clear()
    {
        _vertexCount = 0;

        foreach (var list in _lists)
            list.Clear();
    }

    /// <summary>Makes room for so many vertices in all.</summary>
    public void Reserve(int count) => Growth.Reserve(ref _vertices, count);

    /// <summary>Room for some vertices. The first one's number is <see cref="VertexCount"/> before the call.</summary>
    public Span<SceneVertex> TakeVertices(int count)
    {
        Reserve(_vertexCount + count);
        _vertexCount += count;
        return _vertices.AsSpan(_vertexCount - count, count);
    }

    public void Upload()
    {
        var indexCount = 0;

        foreach (var list in _lists)
        {
            list.Offset = indexCount;
            indexCount += list.Count;
        }

        if (_vertexCount > _vertexRoom || indexCount > _indexRoom)
            MakeRoom();

        if (_array == 0)
            return;

        fixed (SceneVertex* vertices = _vertices)
            Rlgl.UpdateVertexBuffer(_vertexBuffer, vertices, _vertexCount * SceneVertex.Size, 0);

        Rlgl.EnableVertexArray(_array);

        foreach (var list in _lists)
            Upload(list);

        Rlgl.DisableVertexArray();
    }

    /// <summary>
    /// Fills a list, which must have had room for all of them, with those triangles that are in view and show their front
    /// to the eye, or would if it moved by some leeway.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void CopyFacing(ReadOnlySpan<int> corners, int target, in Frustum frustum, Vector3 eye, float leeway)
    {
        var list = _lists[target];
        list.Clear();
        var edgesPassed = ArrayPool<byte>.Shared.Rent(_vertexCount);

        for (var i = 0; i < _vertexCount; i++)
            edgesPassed[i] = (byte)frustum.EdgesPassed(_vertices[i].Place, leeway);

        for (var i = 0; i < corners.Length; i += 3)
        {
            if ((edgesPassed[corners[i]] & edgesPassed[corners[i + 1]] & edgesPassed[corners[i + 2]]) != 0)
                continue;

            var place = _vertices[corners[i]].Place;
            var (right, left) = (_vertices[corners[i + 1]].Place - place, _vertices[corners[i + 2]].Place - place);
            var back = Vector3.Cross(right, left);

            if (Vector3.Dot(back, eye - place) < leeway * back.Length())
                list.AddTriangle(corners[i], corners[i + 1], corners[i + 2]);
        }

        ArrayPool<byte>.Shared.Return(edgesPassed);
        Upload(list);
    }

    /// <summary>Takes the triangles out of a list that turn their backs on a viewer.</summary>
    /// <param name="viewer">A place with w = 1, or the direction towards one far away with w = 0.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void DropAverted(int list, Vector4 viewer)
    {
        var corners = _lists[list].Items;
        var kept = 0;

        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
            var place = _vertices[a].Place;
            var back = Vector3.Cross(_vertices[b].Place - place, _vertices[c].Place - place);

            // PERF: each is copied and only some are counted, because the processor could not foresee a branch.
            (corners[kept], corners[kept + 1], corners[kept + 2]) = (a, b, c);
            kept += 3 * (Vector3.Dot(back, viewer.AsVector3() - (place * viewer.W)) <= 0 ? 1 : 0);
        }

        _lists[list].Shorten(kept);
    }

    public void Draw(int list)
    {
        var triangles = _lists[list];

        if (triangles.Count == 0)
            return;

        Rlgl.EnableVertexArray(_array);
        gl.DrawTriangles(triangles.Offset, triangles.Count);
    }

    public void Dispose()
    {
        if (_array == 0)
            return;

        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertexBuffer);
        Rlgl.UnloadVertexBuffer(_indexBuffer);
        _array = 0;
    }

    private void Upload(IndexList list)
    {
        if (list.Count == 0)
            return;

        Rlgl.EnableVertexArray(_array);

        fixed (int* indices = list.Items)
            Rlgl.UpdateVertexBufferElements(_indexBuffer, indices, list.Count * sizeof(int), list.Offset * sizeof(int));
    }

    private void MakeRoom()
    {
        Dispose();
        _vertexRoom = _vertices.Length;
        _indexRoom = _lists.Sum(static list => list.Room);
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _vertexBuffer = Rlgl.LoadVertexBuffer(null, _vertexRoom * SceneVertex.Size, true);
        SceneVertex.Describe();
        _indexBuffer = Rlgl.LoadVertexBufferElement(null, _indexRoom * sizeof(int), true);
        Rlgl.DisableVertexArray();
    }
}
