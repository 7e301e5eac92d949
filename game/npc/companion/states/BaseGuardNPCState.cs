namespace Game.NPCs;

/// <summary>A state in which a companion fights. Only in these can he be hurt, or begin to heal after a wave.</summary>
public abstract class BaseGuardNPCState<T>(T model) : CombatNPCState<T>(model) where T : NPCModel
{
    public override void Enter()
    {
        model.OnPushDamage += model.CallReceiveDamageEvent;
        model.OnTryStartHealing += model.CallStartHealingEvent;
    }

    public override void Exit()
    {
        model.OnPushDamage -= model.CallReceiveDamageEvent;
        model.OnTryStartHealing -= model.CallStartHealingEvent;
    }
}
