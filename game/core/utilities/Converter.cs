namespace Game;

public static class Converter
{
    /// <summary>
    /// A time as all countdowns write it: "1h5m3s". Parts that are zero are left out, but there are always seconds: "1s"
    /// where nothing else is left to say.
    /// </summary>
    public static string TimeToTextFormat(TimeSpan time)
    {
        var days = time.Days == 0 ? "" : $"{time.Days}d";
        var hours = time.Hours == 0 ? "" : $"{time.Hours}h";
        var minutes = time.Minutes == 0 ? "" : $"{time.Minutes}m";
        var seconds = time.Seconds != 0 ? time.Seconds : time.Minutes >= 1 ? 0 : 1;
        return $"{days}{hours}{minutes}{seconds}s";
    }

    /// <summary>270 is -90. Negative angles keep their turns.</summary>
    public static float WrapAngle(float angle)
    {
        var rest = angle % 360;
        return rest > 180 ? rest - 360 : rest;
    }

    /// <summary>-90 is 270.</summary>
    public static float UnwrapAngle(float angle) => angle >= 0 ? angle : 360 - (-angle % 360);

    /// <summary>Where a child in the middle of a canvas has to go, to lie over a point of the world.</summary>
    public static Vector3 ConvertWorldPositionToCanvas(Vector3 worldPosition, UiRect canvasRT)
    {
        var viewport = canvasRT.Object.World.Cameras.ToViewport(worldPosition);
        return new Vector3((new Vector2(viewport.X, viewport.Y) - new Vector2(0.5f)) * canvasRT.Size, 0);
    }

    /// <summary>Where such a child has to go if it may not leave the canvas, nor come nearer to its edges than a margin.</summary>
    public static Vector2 ConvertWorldPositionToCanvas(Vector3 worldPosition, UiRect canvasRT, UiRect panel, Vector2 margin)
    {
        var place = ConvertWorldPositionToCanvas(worldPosition, canvasRT).AsVector2();
        var reach = (canvasRT.Size / 2) - margin;
        var before = panel.Size * panel.Pivot;
        return Vector2.Min(Vector2.Max(place, before - reach), reach - (panel.Size - before));
    }

    /// <summary>The end of a bar's fill, seen from the middle of the bar.</summary>
    public static Vector3 ProgressAmountIntoAnchoredPosition(Image progressFill) =>
        new(progressFill.Rect.Size.X * (progressFill.Fill - 0.5f), progressFill.Rect.AnchoredPosition.Y, 0);
}
