using System.Numerics;

namespace Engine;

/// <summary>
/// The shadows of all still things. As the camera walks on or the sun turns, the next map is drawn bit by bit beside the
/// present one and then takes its place, so that no frame has to pay for it alone.
/// </summary>
internal sealed unsafe class StillShadows(Gl gl, ShaderProgram depth, int size) : IDisposable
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

    public DepthTexture Texture { get; private set; } = new(gl, size, isCompared: false);

    public ShadowSpace Space { get; private set; }

    /// <summary>
    /// Keeps the map round the ground in view. True if another map has taken the place of the former one, at once if the
    /// camera has jumped.
    /// </summary>
    public bool Follow(GroundRect needed, Vector3 towardsSun, StillScenery scenery)
    {
        if (_isPreparing && DrawCells(_cellsAtOnce) && _nextSpace.Region.Contains(needed))
        {
            TakeNext();
            return true;
        }

        var hasJumped = !Space.Region.Contains(needed);
        var hasTurned = Vector3.Dot(towardsSun, Space.TowardsSun) < 0.99999f;
        var isTight = !Space.Region.Contains(needed.Grown(Margin / 2));
        var isWasteful = Space.Region.Size.X > needed.Size.X + (6 * Margin);

        if (hasJumped || (_waiting.Count == 0 && (hasTurned || isTight || isWasteful)))
            Plan(ShadowSpace.Around(needed, Margin, towardsSun), scenery);

        if (hasJumped)
            DrawAll(scenery);

        return hasJumped;
    }

    /// <summary>Redraws the ground where things came or went, and says where that was.</summary>
    public GroundRect Update(StillScenery scenery)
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

        Redraw(changed, scenery);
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
        _next.BeginDrawing();
        gl.Clear(Gl.DepthBuffer);
        DepthTexture.EndDrawing();
    }

    private void DrawAll(StillScenery scenery)
    {
        DrawCells(int.MaxValue);
        TakeNext();

        foreach (var cell in scenery.Cells)
            cell.ForgetChanges();
    }

    /// <summary>Draws the next part of the planned map, and tells whether it is finished.</summary>
    private bool DrawCells(int count)
    {
        _next.BeginDrawing();
        depth.Use();
        depth.Set("toMap"u8, _nextSpace.ToClip);

        for (; count > 0 && _waiting.Count > 0; count--)
        {
            _waiting[^1].DrawShadows();
            _waiting.RemoveAt(_waiting.Count - 1);
        }

        DepthTexture.EndDrawing();
        return _waiting.Count == 0;
    }

    private void TakeNext()
    {
        (Texture, _next) = (_next, Texture);
        Space = _nextSpace;
        _isPreparing = false;
    }

    private void Redraw(GroundRect changed, StillScenery scenery)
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
