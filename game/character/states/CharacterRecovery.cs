namespace Game.Entity;

/// <summary>Heals the character step by step, in whatever state he is. It doesn't start during a wave, or while he is dead.</summary>
public sealed class CharacterRecovery(CharacterModel model, CoroutineHandler coroutineHandler)
{
    private Routine? _process;

    public void Start()
    {
        if (model.IsTerritoryAttack || model.CurrentHealth == 0 || _process is not null || model.CurrentHealth >= model.MaxHealth)
            return;

        var settings = GameConfig.Instance.Character.Attributes;
        _process = coroutineHandler.LoopCoroutine(settings.DelayPerRecovery, () => Recover(settings.RecoveryValue));
    }

    public void Stop()
    {
        coroutineHandler.KillCoroutine(_process);
        _process = null;
    }

    private void Recover(int amount)
    {
        model.RecoverHealth(model.BoostHandler.Apply(BoostType.Recovery, amount));

        if (model.CurrentHealth >= model.MaxHealth)
            Stop();
    }
}
