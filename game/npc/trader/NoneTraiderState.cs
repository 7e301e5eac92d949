namespace Game.Entity;

/// <summary>The trader ignores the player until he is unblocked.</summary>
public sealed class NoneTraiderState(TraiderModel model, StateSwitcherTraderView stateSwitcher) : BaseTraiderState(model, stateSwitcher)
{
    public override void Enter()
    {
        HideWindow();
        model.OnUnblockInteractions += Await;
    }

    public override void Exit() => model.OnUnblockInteractions -= Await;
}
