using System.Numerics;

namespace Engine;

/// <summary>
/// Two shadow maps take turns: while one lights this frame, the other is drawn for the next. Shadows of moving things
/// are a frame late, which doesn't show, and the processor never waits for a map to be finished.
/// </summary>
internal sealed class ShadowMap(Gl gl, int size) : IDisposable
{
    private readonly ShaderProgram _depth = new(gl, "depth.vert", "depth.frag");
    private readonly ShaderProgram _copy = new(gl, "copy.vert", "copy.frag");
    private readonly StillShadows _still = new(gl, size);
    private LiveShadows _shown = new(gl, size);
    private LiveShadows _drawn = new(gl, size);

    /// <summary>From the world into the map that lights this frame.</summary>
    public Matrix4x4 ToTexture => _shown.ToTexture;

    /// <summary>
    /// Makes ready for a frame, before anything moving is entered. True if the camera has jumped: then the map has to be
    /// drawn before the scene, and not after it.
    /// </summary>
    public bool Begin(in CameraPose camera, float aspect, Drawing drawing, StillScenery scenery)
    {
        if (_still.Begin(camera, aspect, drawing.ShadowReach, -drawing.Light.SunDirection, scenery, _depth))
        {
            _shown.MarkAllStale();
            _drawn.MarkAllStale();
        }

        _drawn.Begin(_still.Space, _still.Visible.Grown(1));
        return _still.HasJumped;
    }

    public bool Reaches(in Bounds bounds) => _still.Space.ShadowOf(bounds).Overlaps(_still.Space.Region);

    public void Enter(in Bounds bounds) => _drawn.Enter(_still.Space, bounds);

    public void WriteStaleTiles(MeshBuffer target) => _drawn.WriteStaleTiles(target);

    public void Bind() => _shown.Bind();

    /// <summary>Draws the map for the next frame, or for this one if it is called first.</summary>
    public void Draw(StillScenery scenery, MeshBuffer moving)
    {
        _still.Clean();
        _drawn.Draw(_still.Texture, moving, _copy, _depth);
        (_shown, _drawn) = (_drawn, _shown);
        _still.Advance(_depth);

        var changed = _still.Update(scenery, _depth);
        _shown.MarkStale(_still.Space, changed);
        _drawn.MarkStale(_still.Space, changed);
    }

    public void Dispose()
    {
        _depth.Dispose();
        _copy.Dispose();
        _still.Dispose();
        _shown.Dispose();
        _drawn.Dispose();
    }
}
