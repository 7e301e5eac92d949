/*
 * Turns the images under a scene object into named screen areas, so that layout tests can look for
 * overlaps.
 */
using System.Numerics;
using Engine;

namespace Tests.UiKit;

/// <summary>Where things are on the screen.</summary>
public static class Boxes
{
    /// <summary>All pictures and boxes that can be seen below an object.</summary>
    public static List<(string Name, UiArea Area)> Of(SceneObject root)
    {
        var images = new List<Image>();
        root.GetAllInChildren(images);

        // An alpha of exactly 0.5 counts as unseen, and an image below a Clip is left out wherever
        // it lies.
        return [.. images
            .Where(image => image.Alpha > 0.5f && image.Object.GetInParents<CanvasGroup>() is null or { Alpha: > 0 } && image.Object.GetInParents<Clip>() is null)
            .Select(image => (image.Object.Path, AreaOf(image.Rect)))];
    }

    public static bool Meet(UiArea one, UiArea other) => one.Common(other).Size is { X: > 0, Y: > 0 };

    /// <summary>
    /// The size is the place of corner (1, 1) minus that of corner (0, 0).
    /// </summary>
    public static UiArea AreaOf(UiRect rect)
    {
        var min = UserInterface.PlaceOf(rect, Vector2.Zero)!.Value;
        return new UiArea(min, UserInterface.PlaceOf(rect, Vector2.One)!.Value - min);
    }
}
