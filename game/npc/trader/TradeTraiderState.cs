/*
 * Draws offers on each entry, sends them with the global event and then raises the model's own.
 * Leaving the cart leads back to waiting, a block to the blocked state, and both hide the window
 * when entered.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Opens the window with new offers. The next state closes it.</summary>
public sealed class TradeTraiderState(TraiderModel model, StateSwitcherTraderView stateSwitcher) : BaseTraiderState(model, stateSwitcher)
{
    public override void Enter()
    {
        EventHolder<UIEvents.Traider.OnShowUI>.CallEvent(new(model.GetTrades(stateSwitcher.World.Random)));
        model.CallShowUIRequestEvent();
        model.OnTriggerExit += Await;
        model.OnBlockInteractions += Block;
    }

    public override void Exit()
    {
        model.OnTriggerExit -= Await;
        model.OnBlockInteractions -= Block;
    }
}
