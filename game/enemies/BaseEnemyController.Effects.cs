namespace Game.Entity;

public abstract partial class BaseEnemyController<T, K>
{
    private Routine? _burning;

    // PERF: a tween and a kept callback, because a freezing ray renews its slow-down in every frame.
    private Tween _slowDown;
    private Action? _endSlowDown;
    private EffectFX _timedEffect;

    /// <inheritdoc/>
    public void BurningEffect(float effectDuration, float damagePerDuration, int damage)
    {
        if (model.IsDead || damagePerDuration <= 0)
            return;

        Stop(_burning);
        model.CallStartEffectFXEvent(EffectFX.Burn);
        _burning = Run(Burn(Maths.Round(effectDuration / damagePerDuration), damagePerDuration, damage));
    }

    public void StopBurning()
    {
        if (_burning is not { IsDone: false })
            return;

        model.CallStopEffectFXEvent(EffectFX.Burn);
        _burning.Stop();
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

    private IEnumerator<Wait> Burn(int bites, float seconds, int damage)
    {
        for (; bites > 0; bites--)
        {
            yield return Wait.Seconds(seconds);
            model.CallReceiveDamageEvent(damage, isCharacter: false);

            // Its death has put out the flames.
            if (model.IsDead)
                yield break;
        }

        model.CallStopEffectFXEvent(EffectFX.Burn);
    }

    private void EndTimedSlowDown() => StopSlowDownEffect(_timedEffect);
}
