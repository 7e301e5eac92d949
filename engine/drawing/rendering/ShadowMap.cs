using System.Numerics;

namespace Engine;

/// <summary>
/// The map that surfaces are lit by: the shadows of still things, copied tile by tile from <see cref="StillShadows"/>,
/// and over them those of everything that moves.
/// </summary>
/// <param name="size">Width and height in pixels, a multiple of <see cref="TileMask.Count"/>.</param>
internal sealed unsafe class ShadowMap(Gl gl, SceneShaders shaders, int size) : IDisposable
{
    private const int Always = 0x0207;
    private const int LessOrEqual = 0x0203;

    private readonly StillShadows _still = new(gl, shaders.Depth, size);
    private readonly DepthTexture _texture = new(gl, size, isCompared: true);
    private readonly TileMask _stale = new();
    private readonly TileMask _visible = new();
    private readonly TileMask _wiped = new();

    public int Size => size;

    public ShadowSpace Space => _still.Space;

    private int TileSize => size / TileMask.Count;

    /// <summary>Brings the still shadows up to date, before anything moving is entered.</summary>
    public void Begin(GroundRect visible, Vector3 towardsSun, StillScenery scenery, MeshBuffer moving)
    {
        if (_still.Follow(visible, towardsSun, scenery))
            _stale.MarkAll();

        _stale.Mark(Space.ToPixels(_still.Update(scenery), size), TileSize);

        // Tiles out of sight can wait.
        _visible.Clear();
        _visible.Mark(Space.ToPixels(visible.Grown(1), size), TileSize);
        _stale.MoveTo(_wiped, within: _visible);
        WriteWipedTiles(moving);
    }

    /// <summary>Whether what stands in a box can darken anything in view.</summary>
    public bool Matters(in Bounds bounds, in Frustum view)
    {
        var shadow = Space.ShadowOf(bounds);
        var onGround = new Bounds(new Vector3(shadow.Min.X, 0, shadow.Min.Y), new Vector3(shadow.Max.X, 0, shadow.Max.Y));
        return shadow.Overlaps(Space.Region) && view.Sees(bounds.With(onGround));
    }

    /// <summary>
    /// Remembers where something moving darkens the map, to wipe it in the next frame: slice by slice, because shadows mostly lie aslant.
    /// </summary>
    public void Enter(in Bounds bounds)
    {
        const int Slices = 4;
        var height = bounds.Size.Y / Slices;

        for (var i = 0; i < Slices; i++)
        {
            var slice = new Bounds(
                bounds.Min with { Y = bounds.Min.Y + (i * height) },
                bounds.Max with { Y = bounds.Min.Y + ((i + 1) * height) });
            _stale.Mark(Space.ToPixels(Space.ShadowOf(slice).Grown(0.05f), size), TileSize);
        }
    }

    public void Draw(MeshBuffer moving)
    {
        _texture.BeginDrawing();
        _still.Texture.Bind(0);
        shaders.Copy.Use();
        gl.DepthFunc(Always);
        moving.Draw(Pass.StaleTiles);
        gl.DepthFunc(LessOrEqual);
        shaders.Depth.Use();
        shaders.Depth.Set("toMap"u8, Space.ToClip);
        moving.Draw(Pass.Shadow);
        DepthTexture.EndDrawing();
    }

    public void Bind() => _texture.Bind(0);

    public void Dispose()
    {
        _still.Dispose();
        _texture.Dispose();
    }

    /// <summary>As flat quads, in the clip space of the map.</summary>
    private void WriteWipedTiles(MeshBuffer target)
    {
        const float Step = 2f / TileMask.Count;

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
}
