using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The colour is premultiplied by its opacity, like all pictures of the UI.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct UiVertex(Vector3 Position, Vector2 Texture, uint Color);

/// <summary>The state that all quads of one draw call share.</summary>
public readonly record struct UiState(uint Texture, UiArea? Clip, bool HasDepth);

public readonly record struct UiDrawCall(UiState State, int FirstQuad, int QuadCount);

/// <summary>The quads of one frame, gathered into as few draw calls as their order allows.</summary>
public sealed class UiMesh
{
    private readonly List<UiDrawCall> _calls = [];
    private UiVertex[] _vertices = new UiVertex[4096 * 4];
    private UiState _state;
    private int _firstQuad;

    internal UiMesh() { }

    public int QuadCount { get; private set; }

    /// <summary>The quads that fit before the mesh has to grow.</summary>
    internal int Room => _vertices.Length / 4;

    public ReadOnlySpan<UiVertex> Vertices => _vertices.AsSpan(0, QuadCount * 4);

    public IReadOnlyList<UiDrawCall> Calls => _calls;

    internal void Clear()
    {
        _calls.Clear();
        QuadCount = _firstQuad = 0;
        _state = default;
    }

    /// <summary>Room for the four corners of one more quad, in either direction round it.</summary>
    internal Span<UiVertex> Add(in UiState state)
    {
        if (state != _state)
        {
            Close();
            _state = state;
        }

        if (QuadCount == Room)
            Array.Resize(ref _vertices, _vertices.Length * 2);

        return _vertices.AsSpan(QuadCount++ * 4, 4);
    }

    /// <summary>Ends the last draw call.</summary>
    internal void Close()
    {
        if (QuadCount > _firstQuad)
            _calls.Add(new UiDrawCall(_state, _firstQuad, QuadCount - _firstQuad));

        _firstQuad = QuadCount;
    }
}
