/*
 * Closes the window on entry, then waits for the player, who starts a trade, or for a block. Exit
 * drops both listeners, so a state left behind cannot switch.
 */
namespace Game.Entity;

/// <summary>The window is closed until the player comes.</summary>
public sealed class AwaitTraiderState(TraiderModel model, StateSwitcherTraderView stateSwitcher) : BaseTraiderState(model, stateSwitcher)
{
    public override void Enter()
    {
        HideWindow();
        model.OnTriggerEnter += Trade;
        model.OnBlockInteractions += Block;
    }

    public override void Exit()
    {
        model.OnTriggerEnter -= Trade;
        model.OnBlockInteractions -= Block;
    }

    private void Trade() => stateSwitcher.SetState(TraiderType.Trade);
}
