namespace Brimvale.Perfomance;

/// <summary>One step of graphics quality.</summary>
[Authored]
public sealed class PresetSettings : IChecked
{
    /// <summary>Automatic mode may drop to this preset.</summary>
    public bool isAutoChange { get; init; } = true;

    /// <summary>The number of a <see cref="Quality"/>, which decides on smoothing, on how fine shadows are, and on the detail of figures.</summary>
    public int qualityLevel { get; init; }

    /// <summary>Share of the window's width and height that the scene is drawn in.</summary>
    public float Resolution { get; init; } = 1;

    /// <summary>Metres from the camera within which things throw shadows; 0 for none.</summary>
    public float ShadowReach { get; init; } = 45;

    public void ApplyTo(Drawing drawing)
    {
        drawing.TargetFrameRate = 60;
        drawing.Quality = (Quality)qualityLevel;
        drawing.Resolution = Resolution;
        drawing.ShadowReach = ShadowReach;
    }

    void IChecked.Check(ContentCheck check) => check.That(Enum.IsDefined((Quality)qualityLevel), nameof(qualityLevel), "must be 0, 1 or 2");
}
