using System.Numerics;

namespace Engine;

/// <summary>Finds the topmost element that takes a touch.</summary>
internal static class UiHit
{
    public static UiRect? Find(Canvas canvas, Vector2 point) =>
        canvas is { IsRunning: true } ? Find(canvas.Rect, point, canvas) : null;

    /// <summary>Later children lie on top of earlier ones, and all of them on their parent.</summary>
    private static UiRect? Find(UiRect element, Vector2 point, Canvas canvas)
    {
        var parts = element.Parts;

        if (parts.Canvas is { IsRunning: false } || parts.Group is { IsRunning: true, BlocksTouches: false })
            return null;

        var children = element.Children;

        if (children.Count == 0 && !TakesTouches(element, parts, null))
            return null;

        var place = canvas.PlaneOf(element)?.Find(point);
        var isInside = place is { } local && element.Area.Contains(local);

        if (parts.Clips && !isInside)
            return null;

        for (var i = children.Count - 1; i >= 0; i--)
        {
            if (children[i] is UiRect child && child.Object.IsActive && Find(child, point, canvas) is { } found)
                return found;
        }

        return isInside && TakesTouches(element, parts, place) ? element : null;
    }

    private static bool TakesTouches(UiRect element, UiParts parts, Vector2? place)
    {
        foreach (var graphic in parts.Graphics)
        {
            if (graphic.BlocksTouches && (place is not { } local || graphic.Covers(local)))
                return true;
        }

        return parts.HandlesPointer(element.Object);
    }
}
