using Game.Events;

namespace Game.Entity;

/// <summary>A finished run waits for the character to come back.</summary>
public sealed class BlendCompleteCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Raise<CraftEvent.OnBlendComplete>();
    }

    protected override void OnTriggerEnter()
    {
        if (Model.IsAttended)
            SetState(CraftType.BlendProgress);
    }
}
