/*
 * Shows the self-moving stick when the Model asks, and fades it out again.
 */
namespace Game.UI;

public sealed class InfinityJoysticInGameView : InGameView
{
    [Authored, FillsItself] private readonly InfinityJoystic _infinityJoystic = null!;

    public override void OnInitializing() => _infinityJoystic.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnInfinityJoysticActivation += OnInfinityJoysticActivation;
        Model.OnInfinityJoysticDeactivation += OnInfinityJoysticDeactivation;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInfinityJoysticActivation -= OnInfinityJoysticActivation;
        Model.OnInfinityJoysticDeactivation -= OnInfinityJoysticDeactivation;
    }

    private void OnInfinityJoysticActivation()
    {
        // Switching it on starts the knob's round; Appear only fades it in.
        _infinityJoystic.Activate();
        _infinityJoystic.Appear();
    }

    /// <summary>
    /// Deactivate is handed over to run when the fade ends, and it also stops the round.
    /// </summary>
    private void OnInfinityJoysticDeactivation() => _infinityJoystic.Disappear(_infinityJoystic.Deactivate);
}
