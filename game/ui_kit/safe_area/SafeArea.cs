namespace Brimvale.Helpers;

/// <summary>The part of the screen that is clear of cut-outs and of a banner at the bottom, as anchors from 0 to 1.</summary>
public static class SafeArea
{
    private static (UiArea Area, Vector2 Size, float PixelsPerUnit) _last;

    public static Vector2 AnchorMin { get; private set; }

    public static Vector2 AnchorMax { get; private set; }

    /// <summary>Computes the anchors if the screen has changed.</summary>
    public static void Refresh()
    {
        var screen = GameStatics.World.Screen;
        var now = (screen.SafeArea, screen.Size, screen.PixelsPerUnit);

        if (now.Equals(_last) || screen.Width < 1 || screen.Height < 1)
            return;

        _last = now;
        var banner = BannerPixels(MathF.Round(screen.Height * screen.PixelsPerUnit), screen.PixelsPerInch) / screen.PixelsPerUnit;
        var min = (screen.SafeArea.Min + new Vector2(0, banner)) / screen.Size;
        var max = screen.SafeArea.Max / screen.Size;

        if (Vector2.Min(min, max) is { X: >= 0, Y: >= 0 })
            (AnchorMin, AnchorMax) = (min, max);
    }

    internal static void Reset() => (_last, AnchorMin, AnchorMax) = (default, default, default);

    /// <summary>Banners are measured in points of 1/160 inch, and taller screens get taller ones.</summary>
    private static float BannerPixels(float screenPixels, float pixelsPerInch)
    {
        var point = MathF.Round(pixelsPerInch / 160);
        return point * (screenPixels <= 400 * point ? 32 : screenPixels <= 720 * point ? 64 : screenPixels <= 896 * point ? 72 : 96);
    }
}
