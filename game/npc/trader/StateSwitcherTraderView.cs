/*
 * Creates one state for each type and switches between them. The states get this view in their
 * constructors and call SetState on it from their event handlers.
 */
namespace Game.Entity;

public sealed class TraiderBundles(BaseTraiderState state, TraiderType type) : SimplifyStatesBundle<BaseTraiderState, TraiderType>(state, type);

/// <summary>Holds the trader's states. He begins by waiting for the player.</summary>
public sealed class StateSwitcherTraderView : TraiderView
{
    private readonly SimplifyStateMachine stateMachine = new();
    private List<TraiderBundles> bundles = [];

    public override void OnInitializing()
    {
        // Filled here and not at the field, because the states need Model and this view.
        bundles =
        [
            new(new NoneTraiderState(Model, this), TraiderType.None),
            new(new AwaitTraiderState(Model, this), TraiderType.Await),
            new(new TradeTraiderState(Model, this), TraiderType.Trade),
        ];

        SetState(TraiderType.Await);
    }

    public BaseTraiderState SetState(TraiderType match)
    {
        // First throws if no bundle has the type, so a new type needs an entry in the list above.
        var state = bundles.First(bundle => bundle.Type == match).State;
        stateMachine.SetState(state);
        return state;
    }
}
