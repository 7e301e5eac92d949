namespace Game.MiniGame;

/// <summary>The sun of a <see cref="Daylight"/>: it shines in full while this object is active.</summary>
public sealed class DirectionalLight : Component
{
    [Authored] private readonly Daylight _daylight = null!;

    /// <summary>Share of the sunlight that is left while it is switched off.</summary>
    [Authored] private readonly float _afterglow;

    protected override void OnEnable() => _daylight.Intensity = 1;

    protected override void OnDisable() => _daylight.Intensity = _afterglow;
}
