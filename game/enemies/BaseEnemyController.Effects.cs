namespace Game.Entity;

public abstract partial class BaseEnemyController<T, K>
{
    // PERF: tweens with kept callbacks leave no garbage, and rays and flames renew these effects in every frame.
    private Tween _burning;
    private bool _isBurning;
    private Action? _bite;
    private (int BitesLeft, float Seconds, int Damage) _burn;
    private Tween _slowDown;
    private Action? _endSlowDown;
    private EffectFX _timedEffect;

    /// <inheritdoc/>
    public void BurningEffect(float effectDuration, float damagePerDuration, int damage)
    {
        if (model.IsDead || damagePerDuration <= 0)
            return;

        _burning.Kill();
        _isBurning = true;
        _burn = (Maths.Round(effectDuration / damagePerDuration), damagePerDuration, damage);
        model.CallStartEffectFXEvent(EffectFX.Burn);
        BurnOn();
    }

    public void StopBurning()
    {
        if (!_isBurning)
            return;

        _isBurning = false;
        model.CallStopEffectFXEvent(EffectFX.Burn);
        _burning.Kill();
    }

    /// <summary>Slow-downs don't add up: the latest one counts, and stopping any of them ends it.</summary>
    public void StartSlowDownEffect(float duration, float speedCoef, EffectFX effect)
    {
        if (model.IsDead)
            return;

        StartSlowDownEffect(speedCoef, effect);
        _timedEffect = effect;
        _slowDown = World.Tweens.Call(duration, _endSlowDown ??= EndTimedSlowDown).TiedTo(Object);
    }

    /// <inheritdoc/>
    public void StartSlowDownEffect(float speedCoef, EffectFX effect)
    {
        if (model.IsDead)
            return;

        _slowDown.Kill();
        model.CallSlowDownStartEvent(speedCoef);
        model.CallStartEffectFXEvent(effect);
    }

    public void StopSlowDownEffect(EffectFX effect)
    {
        _slowDown.Kill();
        model.CallSlowDownStopEvent();
        model.CallStopEffectFXEvent(effect);
    }

    private void BurnOn()
    {
        if (_burn.BitesLeft-- > 0)
            _burning = World.Tweens.Call(_burn.Seconds, _bite ??= Bite).TiedTo(Object);
        else
            StopBurning();
    }

    private void Bite()
    {
        model.CallReceiveDamageEvent(_burn.Damage, isCharacter: false);

        // A tick that kills has already ended the burn.
        if (!model.IsDead)
            BurnOn();
    }

    private void EndTimedSlowDown() => StopSlowDownEffect(_timedEffect);
}
