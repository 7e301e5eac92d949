/*
 * Switches the notice on and off with the model's trigger events, starting from off.
 */
namespace Game.Entity;

public sealed class ComingSoonUIView : ComingSoonView
{
    [Authored, FillsItself] private readonly ComingSoonUI _comingSoonUI = null!;

    public override void OnInitializing() => _comingSoonUI.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnTriggerEnter += _comingSoonUI.Activate;
        Model.OnTriggerExit += _comingSoonUI.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTriggerEnter -= _comingSoonUI.Activate;
        Model.OnTriggerExit -= _comingSoonUI.Deactivate;
        // Once unsubscribed, the view no longer hears the exit, so a notice still showing has to
        // be put away here.
        _comingSoonUI.Deactivate();
    }
}

public sealed class ComingSoonUI : Switchable;
