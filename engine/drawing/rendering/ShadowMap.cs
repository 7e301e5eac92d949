using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Keeps two pictures of the shadows: one of all still things, redrawn only where they change, and the one that surfaces
/// are lit by. There, what moved in the last frame is wiped out with tiles of the first picture, and drawn anew.
/// </summary>
internal sealed unsafe class ShadowMap(Gl gl, int size) : IDisposable
{
    private const int Always = 0x0207;
    private const int LessOrEqual = 0x0203;

    private readonly ShaderProgram _drawDepth = new(gl, "depth.vert", "depth.frag");
    private readonly ShaderProgram _copy = new(gl, "copy.vert", "copy.frag");
    private readonly DepthTexture _still = new(gl, size, isCompared: false);
    private readonly DepthTexture _live = new(gl, size, isCompared: true);
    private readonly TileMask _moved = new();
    private readonly TileMask _stale = new();
    private GroundRect _changed = GroundRect.Empty;

    public ShadowSpace Space { get; } = new(size);

    private int TileSize => size / TileMask.Count;

    /// <summary>Finds out what has to be redrawn. Call it before anything moving is entered.</summary>
    public void Prepare(in CameraPose camera, float aspect, float reach, Vector3 towardsSun, StillScenery scenery)
    {
        // Where something moved in the last frame, the map has to be wiped.
        _stale.Clear();
        _stale.Add(_moved);
        _moved.Clear();
        _changed = GroundRect.Empty;

        if (Space.Fit(camera, aspect, reach, towardsSun))
            _changed = Space.Region;

        foreach (var cell in scenery.Cells)
        {
            if (!cell.Changed.IsEmpty)
                _changed = _changed.With(Space.ShadowOf(cell.Changed).Grown(0.1f));

            cell.ForgetChanges();
        }

        if (!_changed.IsEmpty)
            _stale.Mark(Space.ToPixels(_changed), TileSize);
    }

    public bool Reaches(in Bounds bounds) => Space.ShadowOf(bounds).Overlaps(Space.Region);

    /// <summary>Remembers where something moving darkens the map, slice by slice, because shadows mostly lie aslant.</summary>
    public void Enter(in Bounds bounds)
    {
        const int Slices = 4;
        var height = bounds.Size.Y / Slices;

        for (var i = 0; i < Slices; i++)
        {
            var slice = new Bounds(
                bounds.Min with { Y = bounds.Min.Y + (i * height) },
                bounds.Max with { Y = bounds.Min.Y + ((i + 1) * height) });
            _moved.Mark(Space.ToPixels(Space.ShadowOf(slice).Grown(0.05f)), TileSize);
        }
    }

    /// <summary>Writes the tiles to be wiped as flat quads, in the clip space of the map.</summary>
    public void WriteStaleTiles(MeshBuffer target, int list)
    {
        const float Step = 2f / TileMask.Count;

        for (var row = 0; row < TileMask.Count; row++)
        {
            for (var from = 0; _stale.FindRun(row, ref from, out var to); from = to)
            {
                var first = target.VertexCount;
                var corners = target.TakeVertices(4);
                var (left, right, bottom) = ((from * Step) - 1, (to * Step) - 1, (row * Step) - 1);
                corners[0] = new SceneVertex(new Vector3(left, bottom, 0), 0, 0, 0);
                corners[1] = new SceneVertex(new Vector3(right, bottom, 0), 0, 0, 0);
                corners[2] = new SceneVertex(new Vector3(right, bottom + Step, 0), 0, 0, 0);
                corners[3] = new SceneVertex(new Vector3(left, bottom + Step, 0), 0, 0, 0);
                target[list].AddQuad(first, first + 1, first + 2, first + 3);
            }
        }
    }

    public void Draw(StillScenery scenery, MeshBuffer moving, int staleTiles, int movingShadows)
    {
        // The outermost pixels stay empty, so that everything beyond the map is in the sun.
        Rlgl.EnableScissorTest();
        DrawStill(scenery);

        _live.DrawInto();
        Rlgl.Scissor(1, 1, size - 2, size - 2);
        _still.Bind(0);
        _copy.Use();
        gl.DepthFunc(Always);
        moving.Draw(staleTiles);
        gl.DepthFunc(LessOrEqual);
        _drawDepth.Use();
        moving.Draw(movingShadows);

        Rlgl.DisableScissorTest();
        Rlgl.DisableFramebuffer();
        _live.Bind(0);
    }

    public void Dispose()
    {
        _drawDepth.Dispose();
        _copy.Dispose();
        _still.Dispose();
        _live.Dispose();
    }

    private void DrawStill(StillScenery scenery)
    {
        var pixels = Space.ToPixels(_changed);

        if (_changed.IsEmpty || pixels.Width <= 0 || pixels.Height <= 0)
            return;

        _still.DrawInto();
        Rlgl.Scissor(pixels.X, pixels.Y, pixels.Width, pixels.Height);
        gl.Clear(Gl.DepthBuffer);
        Rlgl.Scissor(Math.Max(pixels.X, 1), Math.Max(pixels.Y, 1), Math.Min(pixels.Width, size - 2), Math.Min(pixels.Height, size - 2));
        _drawDepth.Use();

        foreach (var cell in scenery.Cells)
        {
            if (!cell.Bounds.IsEmpty && Space.ShadowOf(cell.Bounds).Overlaps(_changed))
                cell.DrawShadows();
        }
    }
}
