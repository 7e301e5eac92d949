using System.Numerics;

namespace Engine;

/// <summary>
/// The screen as the game sees it: 720 units high and as wide as the window's shape allows, but never narrower than 780;
/// an upright window is higher instead. Pointer, canvases and projected points all use these units, so that sizes in
/// content feel the same in every window.
/// </summary>
public sealed class Screen(float width, float height)
{
    public const float StandardHeight = 720;
    public const float LeastWidth = 780;
    public const float StandardAspect = 16f / 9;

    public float Width { get; private set; } = width;

    public float Height { get; private set; } = height;

    public Vector2 Size => new(Width, Height);

    public float Aspect => Width / Height;

    /// <summary>The part that no notch or rounded corner hides; on a desktop all of it.</summary>
    public UiArea SafeArea => new(Vector2.Zero, Size);

    /// <summary>Of the player's monitor; 0 if the system doesn't tell.</summary>
    public float PixelsPerInch { get; set; }

    /// <summary>Real pixels for each unit of the screen.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Width and height that a finger needs to hit something.</summary>
    public float TouchSize => 44 / PixelsPerUnit;

    /// <summary>Follows the window, which tells its size in pixels.</summary>
    public void Resize(int pixelWidth, int pixelHeight)
    {
        if (pixelWidth <= 0 || pixelHeight <= 0)
            return;

        PixelsPerUnit = Math.Min(pixelHeight / StandardHeight, pixelWidth / LeastWidth);
        Height = pixelHeight / PixelsPerUnit;
        Width = pixelWidth / PixelsPerUnit;
    }
}
