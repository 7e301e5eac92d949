using System.Numerics;

namespace Engine;

/// <summary>
/// Finds out by itself what stands still, and merges it with its neighbours. Whatever stirs, flashes or changes its
/// colours leaves its cell at once and comes back when it has calmed down.
/// </summary>
internal sealed class StillScenery(Gl gl, Drawing drawing, ModelWriter writer) : IDisposable
{
    private const float CellSize = 8;

    /// <summary>A thing that has stirred once may do so again soon: it has to be calm for a while before it is merged anew.</summary>
    private const int CalmAfterStirring = 30;

    private readonly Dictionary<(int X, int Z, bool IsGround), StillCell> _cells = [];
    private readonly List<StillCell> _visibleGround = [];
    private readonly List<StillCell> _visibleThings = [];

    public Dictionary<(int X, int Z, bool IsGround), StillCell>.ValueCollection Cells => _cells.Values;

    /// <summary>Sorts out what moves and appends it to a list.</summary>
    public void Update(List<ModelRenderer> moving)
    {
        foreach (var renderer in drawing.Models)
        {
            renderer.TakeSharedBones();

            if (renderer.Model is null || renderer.IsReplaced)
                renderer.Still.Home?.Remove(renderer);
            else if (!IsStill(renderer))
                moving.Add(renderer);
        }

        foreach (var cell in _cells.Values)
            cell.Update(writer, drawing);
    }

    /// <summary>Finds what the camera sees, and the order to draw it in.</summary>
    public void Choose(in Frustum frustum, Vector3 eye)
    {
        _visibleGround.Clear();
        _visibleThings.Clear();

        foreach (var (key, cell) in _cells)
        {
            if (cell.Bounds.IsEmpty || !frustum.Sees(cell.Bounds))
                continue;

            cell.Distance = Vector3.Distance(Vector3.Clamp(eye, cell.Bounds.Min, cell.Bounds.Max), eye);
            cell.Face(frustum, eye);
            (key.IsGround ? _visibleGround : _visibleThings).Add(cell);
        }

        _visibleThings.Sort(static (one, other) => one.Distance.CompareTo(other.Distance));
    }

    public void DrawGround() => _visibleGround.ForEach(static cell => cell.Draw());

    public void DrawThings() => _visibleThings.ForEach(static cell => cell.Draw());

    public void Dispose()
    {
        foreach (var cell in _cells.Values)
            cell.Dispose();
    }

    private bool IsStill(ModelRenderer renderer)
    {
        var still = renderer.Still;
        var stamp = CanStandStill(renderer) ? renderer.Stamp() : (int?)null;

        if (stamp is not null && stamp == still.LastStamp)
        {
            if (still.Home is null && --still.CalmFramesLeft < 0)
                CellOf(renderer).Add(renderer);

            return still.Home is not null;
        }

        still.LastStamp = stamp;
        still.Home?.Remove(renderer);
        still.CalmFramesLeft = still.HasStirred ? CalmAfterStirring : 0;
        return false;
    }

    /// <summary>Only solid surfaces in their own colours are merged. A figure that seems still is only out of sight, and not posed.</summary>
    private bool CanStandStill(ModelRenderer renderer)
    {
        if (renderer.Highlights.Count > 0 || renderer.Model!.IsMark || renderer.Model.IsFigure)
            return false;

        for (var i = 0; i < renderer.Model.Parts.Count; i++)
        {
            if (drawing.MaterialOf(renderer, i) is not { Kind: MaterialKind.Solid, DissolveValue: 0 })
                return false;
        }

        return true;
    }

    private StillCell CellOf(ModelRenderer renderer)
    {
        // Large pieces of ground may stand far from their own origins.
        var place = renderer.WorldBounds.Center / CellSize;
        var key = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Z), renderer.Model!.IsGround);

        if (!_cells.TryGetValue(key, out var cell))
            _cells.Add(key, cell = new StillCell(gl));

        return cell;
    }
}
