namespace Game.UI;

/// <summary>Shows the stick while a finger steers.</summary>
public sealed class JoysticInGameView : InGameView
{
    [Authored, FillsItself] private readonly Joystic _joystic = null!;

    public override void OnInitializing() => _joystic.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnJoysticActivate += _joystic.Activate;
        Model.OnJoysticDrag += _joystic.Move;
        Model.OnJoysticDeactivate += _joystic.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnJoysticActivate -= _joystic.Activate;
        Model.OnJoysticDrag -= _joystic.Move;
        Model.OnJoysticDeactivate -= _joystic.Deactivate;

        // The finger may be lifted before the HUD returns.
        _joystic.Deactivate();
    }
}
