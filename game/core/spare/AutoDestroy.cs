namespace Game.Core;

/// <summary>Destroys its object some seconds after it has appeared.</summary>
public sealed class AutoDestroy : Component
{
    [Authored]
    private readonly float delayInSeconds = 1;

    protected override void OnEnable() => Object.Destroy(delayInSeconds);
}
