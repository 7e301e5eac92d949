using System.Numerics;

namespace Engine;

/// <summary>
/// The shadows of all still things. As the camera walks on or the sun turns, the next map is drawn bit by bit beside the
/// present one and then takes its place, so that no frame has to pay for it alone.
/// </summary>
internal sealed unsafe class StillShadows(Gl gl, int size) : IDisposable
{
    /// <summary>Metres that the camera may go before the next map has to be there.</summary>
    private const float Margin = 5;

    private const int FramesForNext = 10;

    private readonly List<StillCell> _waiting = [];
    private DepthTexture _next = new(gl, size, isCompared: false);
    private ShadowSpace _nextSpace;
    private GroundRect _changedMeanwhile = GroundRect.Empty;
    private int _cellsAtOnce;
    private bool _isPreparing;
    private bool _isWiped;

    public DepthTexture Texture { get; private set; } = new(gl, size, isCompared: false);

    public ShadowSpace Space { get; private set; }

    public GroundRect Visible { get; private set; }

    /// <summary>The camera sees ground in this frame that the former map didn't cover.</summary>
    public bool HasJumped { get; private set; }

    /// <summary>
    /// Looks ahead at the beginning of a frame. True if another map has taken the place of the former one, at once if the
    /// camera has jumped.
    /// </summary>
    public bool Begin(in CameraPose camera, float aspect, float reach, Vector3 towardsSun, StillScenery scenery, ShaderProgram depth)
    {
        var needed = ShadowSpace.VisibleGround(camera, aspect, reach, towardsSun);
        (Visible, HasJumped) = (needed, false);

        if (_isPreparing && _waiting.Count == 0)
        {
            TakeNext();

            if (Space.Region.Contains(needed))
                return true;
        }

        HasJumped = !Space.Region.Contains(needed);
        var hasTurned = Vector3.Dot(towardsSun, Space.TowardsSun) < 0.99999f;
        var isTight = !Space.Region.Contains(needed.Grown(Margin / 2));
        var isWasteful = Space.Region.Size.X > needed.Size.X + (6 * Margin);

        if (HasJumped || (!_isPreparing && (hasTurned || isTight || isWasteful)))
            Plan(ShadowSpace.Around(needed, Margin, towardsSun), scenery);

        if (HasJumped)
            DrawAll(scenery, depth);

        return HasJumped;
    }

    /// <summary>Empties the former map, before the present one is read.</summary>
    public void Clean()
    {
        if (!_isPreparing && !_isWiped)
            Wipe();
    }

    /// <summary>Draws the next part of the planned map.</summary>
    public void Advance(ShaderProgram depth)
    {
        if (_isPreparing)
            DrawCells(_cellsAtOnce, depth);
    }

    /// <summary>Redraws the ground where things came or went, and says where that was.</summary>
    public GroundRect Update(StillScenery scenery, ShaderProgram depth)
    {
        var changed = _isPreparing ? GroundRect.Empty : _changedMeanwhile;

        foreach (var cell in scenery.Cells)
        {
            if (cell.Changed.IsEmpty)
                continue;

            changed = changed.With(Space.ShadowOf(cell.Changed).Grown(0.1f));

            // The planned map may hold this cell as it was before.
            if (_isPreparing)
                _changedMeanwhile = _changedMeanwhile.With(_nextSpace.ShadowOf(cell.Changed).Grown(0.1f));

            cell.ForgetChanges();
        }

        if (!_isPreparing)
            _changedMeanwhile = GroundRect.Empty;

        Redraw(changed, scenery, depth);
        return changed;
    }

    public void Dispose()
    {
        Texture.Dispose();
        _next.Dispose();
    }

    private void Plan(in ShadowSpace space, StillScenery scenery)
    {
        _nextSpace = space;
        _changedMeanwhile = GroundRect.Empty;
        _isPreparing = true;
        _waiting.Clear();

        foreach (var cell in scenery.Cells)
        {
            if (!cell.Bounds.IsEmpty && space.ShadowOf(cell.Bounds).Overlaps(space.Region))
                _waiting.Add(cell);
        }

        _cellsAtOnce = (_waiting.Count / FramesForNext) + 1;

        if (!_isWiped)
            Wipe();
    }

    private void Wipe()
    {
        _isWiped = true;
        _next.BeginDrawing();
        gl.Clear(Gl.DepthBuffer);
        DepthTexture.EndDrawing();
    }

    private void DrawAll(StillScenery scenery, ShaderProgram depth)
    {
        DrawCells(int.MaxValue, depth);
        TakeNext();

        foreach (var cell in scenery.Cells)
            cell.ForgetChanges();
    }

    private void DrawCells(int count, ShaderProgram depth)
    {
        _isWiped = false;
        _next.BeginDrawing();
        depth.Use();
        depth.Set("toMap"u8, _nextSpace.ToClip);

        for (; count > 0 && _waiting.Count > 0; count--)
        {
            _waiting[^1].DrawShadows();
            _waiting.RemoveAt(_waiting.Count - 1);
        }

        DepthTexture.EndDrawing();
    }

    private void TakeNext()
    {
        (Texture, _next) = (_next, Texture);
        Space = _nextSpace;
        (_isPreparing, _isWiped) = (false, false);
    }

    private void Redraw(GroundRect changed, StillScenery scenery, ShaderProgram depth)
    {
        var pixels = Space.ToPixels(changed, size);

        if (changed.IsEmpty || pixels.Width <= 0 || pixels.Height <= 0)
            return;

        Texture.BeginDrawing(pixels.X, pixels.Y, pixels.Width, pixels.Height);
        gl.Clear(Gl.DepthBuffer);
        depth.Use();
        depth.Set("toMap"u8, Space.ToClip);

        foreach (var cell in scenery.Cells)
        {
            if (!cell.Bounds.IsEmpty && Space.ShadowOf(cell.Bounds).Overlaps(changed))
                cell.DrawShadows();
        }

        DepthTexture.EndDrawing();
    }
}
