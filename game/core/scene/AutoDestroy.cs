namespace Game.Core;

/// <summary>Does away with its object some time after it has appeared.</summary>
public sealed class AutoDestroy : Component
{
    [Authored]
    private readonly float delayInSeconds = 1;

    protected override void OnEnable() => Object.Destroy(delayInSeconds);
}
