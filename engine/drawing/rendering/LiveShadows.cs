using System.Numerics;

namespace Engine;

/// <summary>
/// A shadow map that surfaces are lit by: the shadows of still things, copied tile by tile from <see cref="StillShadows"/>,
/// and over them those of everything that moves.
/// </summary>
internal sealed unsafe class LiveShadows(Gl gl, int size) : IDisposable
{
    private const int Always = 0x0207;
    private const int LessOrEqual = 0x0203;

    private readonly DepthTexture _texture = new(gl, size, isCompared: true);
    private readonly TileMask _moved = new();
    private readonly TileMask _stale = new();
    private readonly TileMask _visible = new();
    private readonly TileMask _wiped = new();
    private Matrix4x4 _toClip;
    private bool _isNew;

    /// <summary>From the world into the map as it was last drawn.</summary>
    public Matrix4x4 ToTexture { get; private set; }

    private int TileSize => size / TileMask.Count;

    public void Bind() => _texture.Bind(0);

    /// <summary>The still shadows have changed here.</summary>
    public void MarkStale(in ShadowSpace space, GroundRect changed) => _stale.Mark(space.ToPixels(changed, size), TileSize);

    public void MarkAllStale()
    {
        _stale.MarkAll();
        _isNew = true;
    }

    /// <summary>Makes ready for another frame: whatever moved in the last one has to be wiped.</summary>
    public void Begin(in ShadowSpace space, GroundRect visible)
    {
        (_toClip, ToTexture) = (space.ToClip, space.ToTexture);
        _stale.Add(_moved);
        _moved.Clear();
        _visible.Clear();
        _visible.Mark(space.ToPixels(visible, size), TileSize);
    }

    /// <summary>Remembers where something moving darkens the map, slice by slice, because shadows mostly lie aslant.</summary>
    public void Enter(in ShadowSpace space, in Bounds bounds)
    {
        const int Slices = 4;
        var height = bounds.Size.Y / Slices;

        for (var i = 0; i < Slices; i++)
        {
            var slice = new Bounds(
                bounds.Min with { Y = bounds.Min.Y + (i * height) },
                bounds.Max with { Y = bounds.Min.Y + ((i + 1) * height) });
            _moved.Mark(space.ToPixels(space.ShadowOf(slice).Grown(0.05f), size), TileSize);
        }
    }

    /// <summary>Writes the tiles to be wiped as flat quads, in the clip space of the map. Those out of sight can wait.</summary>
    public void WriteStaleTiles(MeshBuffer target)
    {
        const float Step = 2f / TileMask.Count;
        _stale.MoveTo(_wiped, within: _visible);

        for (var row = 0; row < TileMask.Count; row++)
        {
            for (var from = 0; _wiped.FindRun(row, ref from, out var to); from = to)
            {
                var first = target.VertexCount;
                var corners = target.TakeVertices(4);
                var (left, right, bottom) = ((from * Step) - 1, (to * Step) - 1, (row * Step) - 1);
                corners[0] = new SceneVertex(new Vector3(left, bottom, 0), 0, 0, 0);
                corners[1] = new SceneVertex(new Vector3(right, bottom, 0), 0, 0, 0);
                corners[2] = new SceneVertex(new Vector3(right, bottom + Step, 0), 0, 0, 0);
                corners[3] = new SceneVertex(new Vector3(left, bottom + Step, 0), 0, 0, 0);
                target[Pass.StaleTiles].AddQuad(first, first + 1, first + 2, first + 3);
            }
        }
    }

    public void Draw(DepthTexture still, MeshBuffer moving, ShaderProgram copy, ShaderProgram depth)
    {
        _texture.BeginDrawing();

        // PERF: Mesa's software renderer has a few places for jobs in progress. It waits for all work when it reads a
        // picture that one of them still remembers, and forgets that only when the place is taken again. So after a change
        // of the still map, two quick jobs come first: wiping the former map, and wiping this one.
        if (_isNew)
            gl.Clear(Gl.DepthBuffer);

        _isNew = false;
        still.Bind(0);
        copy.Use();
        gl.DepthFunc(Always);
        moving.Draw(Pass.StaleTiles);
        gl.DepthFunc(LessOrEqual);
        depth.Use();
        depth.Set("toMap"u8, _toClip);
        moving.Draw(Pass.Shadow);
        DepthTexture.EndDrawing();
    }

    public void Dispose() => _texture.Dispose();
}
