/*
 * Announces the finished upgrade and holds it until the character enters the zone. Entering alone
 * isn't enough: unless the model is attended, the state stays as it is.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>A finished upgrade waits for the character to come back.</summary>
public sealed class BlendCompleteWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Raise<WorkshopEvents<TKind>.OnBlendComplete>();
    }

    protected override void OnTriggerEnter()
    {
        if (Model.IsAttended)
            SetState(WorkshopType.BlendProgress);
    }
}
