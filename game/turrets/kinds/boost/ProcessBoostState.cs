/*
 * Hands out boosts while the state is active and takes them back on leaving the zone, on an
 * enemy's death or on leaving the state. Enter subscribes to the model's zone events, and Exit
 * unsubscribes and then runs the same exit handlers for whoever is still boosted. The field for
 * the character and the dictionary of enemies record what was given, so a handler that finds no
 * record does nothing.
 */
namespace Game.Entity;

/// <summary>
/// The boost station's only state. It remembers each boost that it gives and takes back exactly that one, so overlapping
/// stations of different levels don't end each other's.
/// </summary>
public sealed class ProcessBoostState(BoostTurretModel model, BaseStateSwitchView switcher) : BaseModelTurretState<BoostTurretModel>(model, switcher)
{
    private readonly Dictionary<IEnemyDamageable, IBoost> _weakened = [];
    private CharacterController? _character;
    private IBoost[] _characterBoosts = [];
    private Action<IEnemyDamageable>? _onKilled;

    private BoostTurretBlock Factors => Model.BoostData.Boost;

    public override void Enter()
    {
        Model.OnCharacterEnter += OnCharacterEnter;
        Model.OnCharacterExit += OnCharacterExit;
        Model.OnEnemyEnter += OnEnemyEnter;
        Model.OnEnemyExit += OnEnemyExit;
        Model.CallVisualZoneActivateEvent();
        Model.CallTweenProcessEvent();
    }

    public override void Exit()
    {
        Model.OnCharacterEnter -= OnCharacterEnter;
        Model.OnCharacterExit -= OnCharacterExit;
        Model.OnEnemyEnter -= OnEnemyEnter;
        Model.OnEnemyExit -= OnEnemyExit;

        if (_character is not null)
            OnCharacterExit(_character);

        // OnEnemyExit removes entries during this loop. Modern .NET lets a dictionary shrink while
        // it is enumerated, but adding an entry here would make the loop throw.
        foreach (var enemy in _weakened.Keys)
            OnEnemyExit(enemy);

        Model.CallVisualZoneDeactivateEvent();
    }

    private void OnCharacterEnter(CharacterController character)
    {
        // Only one character is boosted at a time. A repeated entry would otherwise replace the
        // array, and the first three boosts could no longer be removed.
        if (_character is not null)
            return;

        _character = character;
        _characterBoosts = [new DamageBoost(Factors.CharacterDamageCoef), new RecoveryBoost(Factors.RecoveryCoef), new ShootingSpeedBoost(Factors.ShootingSpeedCoef)];

        foreach (var boost in _characterBoosts)
            character.GetBoost.Add(boost);

        character.ActivatedBoost();
    }

    private void OnCharacterExit(CharacterController character)
    {
        if (_character != character)
            return;

        _character = null;

        foreach (var boost in _characterBoosts)
            character.GetBoost.Remove(boost);

        character.DeactivateBoost();
    }

    private void OnEnemyEnter(IEnemyDamageable enemy)
    {
        var boost = new DamageReceiveBoost(Factors.DamageCoef);

        // An enemy that is already recorded keeps its first boost, and the new one is dropped
        // before it or a second kill listener is attached.
        if (!_weakened.TryAdd(enemy, boost))
            return;

        // Death takes the same path as leaving the zone, so a killed enemy doesn't keep the boost
        // or stay in the dictionary.
        enemy.OnEnemyKilled += _onKilled ??= OnEnemyExit;
        enemy.GetBoost().Add(boost);
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        if (!_weakened.Remove(enemy, out var boost))
            return;

        enemy.OnEnemyKilled -= _onKilled;
        enemy.GetBoost().Remove(boost);
    }
}
