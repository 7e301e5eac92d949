namespace Game.UI;

/// <summary>Plays the on-enable animations whenever its object is switched on. It comes late, when they have all registered.</summary>
[Priority(100)]
public sealed class OnEnableAutoStarter : Component
{
    protected override void OnEnable() => Object.SetActiveWithAnimation();
}
