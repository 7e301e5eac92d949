using Game.Events;

namespace Game.Entity;

/// <summary>
/// The motorbike that the player defends. With everything that he achieves he rides it along one leg of its route. When
/// he is revived, nothing can hurt it for a while.
/// </summary>
public sealed class MotorbikeController : VehicleController<MotorbikeModel, MotorbikeView>
{
    [Authored] private readonly TimeDuration _immortalityDuration;

    private IPerkBonusProvider _perkBonusProvider = null!;

    /// <summary>The motorbike sets off on the next leg of its route.</summary>
    public event Action? OnMotionStart
    {
        add => model.OnMotionStart += value;
        remove => model.OnMotionStart -= value;
    }

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public void ImmortalityMode() => model.CallImmortalityStartEvent(World, _immortalityDuration.ToTimeSpan());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _perkBonusProvider.OnPerksReInitialized += model.ResetHealth;
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(OnLevelDefenceExit);
        model.CompleteMissedImmortality();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _perkBonusProvider.OnPerksReInitialized -= model.ResetHealth;
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(OnLevelDefenceExit);
    }

    protected override void OnControllerStart() => model.Initialize(_perkBonusProvider);

    protected override void OnRestart(LevelEvents.OnRestart action)
    {
        base.OnRestart(action);

        if (action.IsReviev)
            ImmortalityMode();
    }

    private void OnLevelDefenceExit(WaveEvents.OnLevelDefenceExit action) => model.Restore(isReview: false);
}
