using System.Numerics;

namespace Engine;

public enum CanvasSpace
{
    /// <summary>Covers the screen; one unit of it is one unit of the screen.</summary>
    Screen,

    /// <summary>Hangs in the scene like any other object. Give it a small scale: one unit is one metre.</summary>
    World,
}

/// <summary>
/// Shows the UI elements below its object. A canvas inside another one is drawn in its place there and serves as a
/// switch for its elements, which stay active while it is disabled.
/// </summary>
public sealed class Canvas : UiComponent
{
    [Authored]
    public CanvasSpace Space { get; set; }

    /// <summary>Higher canvases are drawn over lower ones; of equals, the one enabled last.</summary>
    [Authored]
    public int Order { get; set; }

    /// <summary>Lets a canvas in the world show through what stands in front of it.</summary>
    [Authored]
    public bool IsOverScene { get; set; } = true;

    /// <summary>Turns a canvas in the world the way the camera looks, at the end of each frame.</summary>
    [Authored]
    public bool FacesCamera { get; set; }

    public Vector2 Size => Rect.Size;

    /// <summary>Metres from the camera; nearer canvases of the same order are drawn over farther ones.</summary>
    internal float Distance { get; private set; }

    internal bool IsRoot => Transform.Parent?.Object.GetInParents<Canvas>(includeInactive: true) is null;

    protected internal override void OnCreate() => Rect.Parts.Canvas = this;

    protected internal override void OnEnable()
    {
        if (!IsRoot)
            return;

        World.Ui.Add(this);
        Fit();
    }

    protected internal override void OnDisable() => World.Ui.Remove(this);

    internal bool IsBelow(Canvas other)
    {
        if (Space != other.Space)
            return Space == CanvasSpace.World;

        return Order != other.Order ? Order < other.Order : Distance > other.Distance;
    }

    /// <summary>Where an element lies on the screen; nothing for one behind the camera.</summary>
    internal UiPlane? PlaneOf(UiRect element)
    {
        if (Space == CanvasSpace.Screen)
            return UiPlane.Of(element.Matrix);

        // Elements are small beside their distance, so the three corners tell enough about the perspective.
        var size = Vector2.Max(element.Size, Vector2.One);
        var origin = World.Cameras.ToScreen(element.Position);
        var right = World.Cameras.ToScreen(element.PointToWorld(new Vector3(size.X, 0, 0)));
        var top = World.Cameras.ToScreen(element.PointToWorld(new Vector3(0, size.Y, 0)));

        if (origin.Z <= 0 || right.Z <= 0 || top.Z <= 0)
            return null;

        var place = new Vector2(origin.X, origin.Y);
        var clip = Vector4.Transform(element.Position, World.Cameras.ViewProjection);
        return new UiPlane(place, (new Vector2(right.X, right.Y) - place) / size.X, (new Vector2(top.X, top.Y) - place) / size.Y, clip.Z / clip.W);
    }

    /// <summary>Lays a screen canvas over the whole screen, and turns one in the world to the camera if it wants that.</summary>
    internal void Fit()
    {
        if (Space == CanvasSpace.World)
        {
            if (FacesCamera)
                Rect.Rotation = World.Cameras.Pose.Rotation;

            Distance = World.Cameras.ToViewport(Rect.Position).Z;
            return;
        }

        var size = World.Screen.Size;

        if (Rect.Size == size && Rect.Position == new Vector3(size / 2, 0))
            return;

        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (new Vector2(0.5f), new Vector2(0.5f), new Vector2(0.5f));
        Rect.SizeOffset = size;
        Rect.LocalScale = Vector3.One;
        Rect.SetPose(new Vector3(size / 2, 0), Quaternion.Identity);
    }
}
