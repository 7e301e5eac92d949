/*
 * Walks the tree of a canvas from its root to find what lies under a screen point. Find asks the
 * children, last one first, before the element itself, so what is drawn on top answers first. Each
 * step maps the point into the element's own space through its UiPlane.
 */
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

        if (!IsOpen(parts))
            return null;

        var children = element.Children;

        // Spares a leaf that takes no touches anywhere the mapping of the point.
        if (children.Count == 0 && !TakesTouches(element, parts, null))
            return null;

        // If the plane is missing or flattened, place is null and the element itself can't be hit,
        // but its children are still asked unless it clips.
        var place = canvas.PlaneOf(element)?.Find(point);
        var isInside = place is { } local && element.Area.Contains(local);

        if (parts.Clips && !isInside)
            return null;

        for (var i = children.Count - 1; i >= 0; i--)
        {
            if (children[i] is UiRect child && child.Object.IsActive && Find(child, point, canvas) is { } found)
                return found;
        }

        // Comes after all subtrees have declined, so a sibling under the finger wins over the
        // margin of a small one.
        for (var i = children.Count - 1; i >= 0; i--)
        {
            if (children[i] is UiRect child && child.Object.IsActive && IsNear(child, point, canvas))
                return child;
        }

        return isInside && TakesTouches(element, parts, place) ? element : null;
    }

    /// <summary>What is drawn too small for a finger takes touches beside it, too, where no neighbour lies.</summary>
    private static bool IsNear(UiRect element, Vector2 point, Canvas canvas)
    {
        if (!IsOpen(element.Parts) || !element.Parts.HandlesPointer(element.Object) || canvas.PlaneOf(element)?.Find(point) is not { } place)
            return false;

        // Each axis grows on its own: with a TouchSize of 44, an element of 20 by 60 takes touches
        // in 44 by 60 around its centre.
        var reach = Vector2.Max(element.Size, new Vector2(canvas.World.Screen.TouchSize));
        return new UiArea(element.Area.Centre - (reach / 2), reach).Contains(place);
    }

    private static bool IsOpen(UiParts parts) => parts.Canvas is not { IsRunning: false } && parts.Group is not { IsRunning: true, BlocksTouches: false };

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
