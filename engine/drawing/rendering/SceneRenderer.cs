using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Draws a world's scene as its main camera sees it. Light, rim, occlusion and fog are found for each corner of the models,
/// and only the shadow for each pixel; a software renderer keeps up with that.
/// </summary>
internal sealed unsafe class SceneRenderer : IDisposable
{
    private const int Greater = 0x0204;
    private const int LessOrEqual = 0x0203;
    private const int NotEqual = 0x0205;
    private const int Always = 0x0207;
    private const int Keep = 0x1E00;
    private const int Increment = 0x1E02;
    private const int Zero = 0;
    private const int One = 1;
    private const int OneMinusSourceAlpha = 0x0303;
    private const int SourceAlpha = 0x0302;

    private readonly Gl _gl;
    private readonly World _world;
    private readonly ModelWriter _writer = new();
    private readonly MovingThings _moving;
    private readonly SceneTarget _target;
    private readonly SceneShaders _shaders;
    private readonly EdgeSmoothing? _smoothing;
    private readonly uint _frameBlock;
    private StillScenery _scenery;
    private ShadowMap _shadows;
    private Quality? _rehearsed;

    public SceneRenderer(World world, Gl gl)
    {
        _gl = gl;
        _world = world;
        _scenery = new StillScenery(gl, world.Drawing, _writer);
        _moving = new MovingThings(gl, world.Drawing, _writer);
        _target = new SceneTarget(gl);
        _shaders = new SceneShaders(gl);
        _smoothing = gl.IsSoftware ? new EdgeSmoothing(gl) : null;
        _shadows = new ShadowMap(gl, _shaders, ShadowSize);
        _frameBlock = Rlgl.LoadVertexBuffer(null, sizeof(FrameBlock), true);
    }

    /// <summary>
    /// PERF: no power of two, or all rows of the map would compete for the same few places in the processor's cache. At
    /// high quality, a software renderer's smoothing hides that its map is coarser than a card's.
    /// </summary>
    private int ShadowSize => (_world.Drawing.Quality < Quality.High ? 27 : _gl.IsSoftware ? 33 : 39) * TileMask.Count;

    /// <summary>
    /// Metres from the camera within which things throw shadows. From near the ground, far ones are too flat to be missed,
    /// so the map is kept for those in the foreground.
    /// </summary>
    private float ShadowReach => Math.Min(_world.Drawing.ShadowReach, 3 + (7 * Math.Max(_world.Cameras.Pose.Position.Y, 0)));

    /// <summary>Whether the view is so close that the pixels of the shadow map would show.</summary>
    private bool IsCloseUp => ShadowReach < _world.Drawing.ShadowReach;

    private ShaderProgram Solid =>
        _world.Drawing.ShadowReach <= 0 ? _shaders.Unshadowed :
        IsCloseUp || (_world.Drawing.Quality == Quality.High && !_gl.IsSoftware) ? _shaders.SoftlyShadowed :
        _shaders.Solid;

    /// <summary>Samples for each pixel, unless the game has chosen. They double a software renderer's work, and hardly add to a card's.</summary>
    private int UsualSamples => !_gl.IsSoftware && _world.Drawing.Quality >= Quality.Medium ? 4 : 0;

    /// <summary>Finds what the frame shows, and writes all that moves.</summary>
    public void Write(float aspect)
    {
        var camera = _world.Cameras.Pose;
        var frustum = new Frustum(camera.ViewProjection(aspect));
        _moving.Clear();
        _scenery.Update(_moving.Models);

        // PERF: a driver finishes compiling a program when it first draws with it, which would stall the first ghost or corpse.
        if (_rehearsed != _world.Drawing.Quality)
            _moving.Rehearse();

        _rehearsed = _world.Drawing.Quality;

        BeginSolid();
        var shadows = BeginShadows(camera, aspect);
        _moving.Write(_world, frustum, shadows);

        // Without a shadow map, every point is looked up in its empty corner.
        SendFrameBlock(camera, aspect, shadows?.Space.ToTexture ?? default);
        _scenery.Choose(frustum, camera.Position);
    }

    /// <summary>Uploads what was written, and draws its shadows. The window is not touched, so it may still hold the former frame.</summary>
    public void Send()
    {
        _moving.Mesh.Upload();

        if (_world.Drawing.ShadowReach > 0)
            _shadows.Draw(_moving.Mesh);

        _gl.Flush();
        HandBack();
    }

    /// <summary>Draws what was sent into the window, which is so many pixels large, and leaves Raylib ready for flat drawing.</summary>
    public void Draw(int width, int height)
    {
        BeginSolid();
        _shadows.Bind();
        BeginScene(width, height);

        // PERF: the ground has few triangles and many pixels, which keep a software renderer's threads busy while the rest is set up.
        _scenery.DrawGround();
        _gl.Flush();
        _scenery.DrawThings();
        _gl.Flush();
        _moving.Mesh.Draw(Pass.Solid);
        DrawSpecial();
        _target.Show();

        // A software renderer does this in place of taking several samples for each pixel.
        if (_world.Drawing is { Quality: Quality.High, AntiAliasing: null, Resolution: 1 })
            _smoothing?.Apply(width, height);

        HandBack();
    }

    /// <summary>Frees the merged scenery, whose buffers would otherwise grow with every scene that was ever shown. False if there was none.</summary>
    public bool ForgetScenery()
    {
        if (_scenery.Cells.Count == 0)
            return false;

        _scenery.Dispose();
        _shadows.Dispose();
        _scenery = new StillScenery(_gl, _world.Drawing, _writer);
        _shadows = new ShadowMap(_gl, _shaders, ShadowSize);
        return true;
    }

    public void Dispose()
    {
        _scenery.Dispose();
        _moving.Dispose();
        _target.Dispose();
        _shadows.Dispose();
        _smoothing?.Dispose();
        _shaders.Dispose();
        Rlgl.UnloadVertexBuffer(_frameBlock);
    }

    private static void BeginSolid()
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
    }

    private ShadowMap? BeginShadows(in CameraPose camera, float aspect)
    {
        var (reach, towardsSun) = (ShadowReach, -_world.Drawing.Light.SunDirection);

        if (reach <= 0)
            return null;

        if (_shadows.Size != ShadowSize)
        {
            _shadows.Dispose();
            _shadows = new ShadowMap(_gl, _shaders, ShadowSize);
        }

        _shadows.Begin(ShadowSpace.VisibleGround(camera, aspect, reach, towardsSun), towardsSun, _scenery, _moving.Mesh);
        return _shadows;
    }

    private void BeginScene(int width, int height)
    {
        var drawing = _world.Drawing;
        var resolution = Math.Clamp(drawing.Resolution, 0.25f, 1);
        var samples = resolution < 1 ? 0 : drawing.AntiAliasing ?? UsualSamples;
        _target.Begin(width, height, resolution, Math.Min(samples, _gl.MostSamples));

        var background = drawing.Light.FogColor.ToBytes();
        Rlgl.ClearColor((byte)background, (byte)(background >> 8), (byte)(background >> 16), 255);
        _gl.Clear(Gl.ColorBuffer | Gl.DepthBuffer | Gl.StencilBuffer);
        Solid.Use();
    }

    /// <summary>All that is not plainly solid.</summary>
    private void DrawSpecial()
    {
        _shaders.Dissolving.Use();
        _moving.Mesh.Draw(Pass.Dissolving);
        _shaders.Sky.Use();
        _moving.Mesh.Draw(Pass.Sky);
        DrawHidden();
        DrawGhosts();
        DrawClear();
    }

    private void SendFrameBlock(in CameraPose camera, float aspect, in Matrix4x4 toShadow)
    {
        var block = new FrameBlock
        {
            ToClip = camera.ViewProjection(aspect),
            ToShadow = toShadow,
            Eye = new Vector4(camera.Position, (float)(_world.Time.RealNow % 3600)),
        };
        block.SetLight(_world.Drawing.Light);
        block.SetLamps(_world.Drawing.Lamps, camera, new Frustum(block.ToClip));

        Rlgl.UpdateVertexBuffer(_frameBlock, &block, sizeof(FrameBlock), 0);
        _gl.BindBufferBase(Gl.UniformBuffer, 0, _frameBlock);
    }

    /// <summary>Draws figures through whatever stands before them, and tints them there.</summary>
    private void DrawHidden()
    {
        if (_moving.Mesh[Pass.Hidden].Count == 0)
            return;

        // Where a figure is hidden, this marks the pixels and pushes their depth back to it.
        Solid.Use();
        _gl.Enable(Gl.StencilTest);
        _gl.StencilFunc(Always, 0, 0xFF);
        _gl.StencilOp(Keep, Keep, Increment);
        _gl.DepthFunc(Greater);
        _moving.Mesh.Draw(Pass.Hidden);

        _gl.StencilOp(Keep, Keep, Keep);
        _gl.DepthFunc(LessOrEqual);
        _moving.Mesh.Draw(Pass.Hidden);

        // The tint clears the mark, so each pixel gets it once.
        _shaders.Hidden.Use();
        _shaders.Hidden.Set("color"u8, _moving.HiddenColor.ToVector());
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        _gl.StencilFunc(NotEqual, 0, 0xFF);
        _gl.StencilOp(Keep, Keep, Zero);
        _gl.DepthFunc(Always);
        _moving.Mesh.Draw(Pass.Hidden);

        _gl.DepthFunc(LessOrEqual);
        _gl.Disable(Gl.StencilTest);
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
    }

    /// <summary>Only the nearest surface of a ghost shows, so its depth is drawn before its colours.</summary>
    private void DrawGhosts()
    {
        if (_moving.Mesh[Pass.Ghost].Count == 0)
            return;

        _shaders.Ghost.Use();
        Rlgl.ColorMask(false, false, false, false);
        _moving.Mesh.Draw(Pass.Ghost);
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.EnableColorBlend();
        _moving.Mesh.Draw(Pass.Ghost);
    }

    private void DrawClear()
    {
        _shaders.Clear.Use();
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        _gl.BlendFunc(One, OneMinusSourceAlpha);
        _moving.Mesh.Draw(Pass.Clear);
    }

    /// <summary>Raylib remembers what it has set and would not set it again.</summary>
    private void HandBack()
    {
        _gl.BlendFunc(SourceAlpha, OneMinusSourceAlpha);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableTexture();
    }
}
