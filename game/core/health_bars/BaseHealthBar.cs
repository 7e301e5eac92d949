namespace Game.Entity;

/// <summary>
/// Shows an entity's health. Two fills lie over each other: one follows the health at once and the other later, so
/// that a hit leaves what it took to be seen for a moment. The bar hides by itself when nothing changes.
/// </summary>
public class BaseHealthBar : Component
{
    [Authored, FillsItself] private readonly CanvasGroup _group = null!;
    [Authored] private readonly Image _healthBar = null!;
    [Authored] private readonly Image _damageBar = null!;

    private Tween _healthUpdateTween;
    private Tween _damageUpdateTween;
    private Tween _delayedDeactivation;
    private Tween _fadeTween;
    private Action? _smoothDeactivate;
    private Action? _deactivate;

    /// <summary>The bar has hidden.</summary>
    public event Action? OnDeactivated;

    protected Image HealthFill => _healthBar;

    private static HealthBarBlock Fading => GameConfig.Instance.UI.HealthBar;

    private static EnemyHealthBarConfig Filling => GameConfig.Instance.Enemy.HealthBar;

    public void Init() => SetHealth(1);

    public void Activate()
    {
        Object.SetActive(true);
        Fade(1);
    }

    /// <summary>Shows the bar until nothing has changed for a while.</summary>
    public void ActivateTemporary()
    {
        Activate();
        RestoreDeactivation();
    }

    /// <summary>Begins the wait before hiding anew.</summary>
    public void RestoreDeactivation()
    {
        _delayedDeactivation.Kill();
        _delayedDeactivation = World.Tweens.Call(Fading.LifeTime, _smoothDeactivate ??= SmoothDeactivate).On(this);
    }

    public void Deactivate()
    {
        _delayedDeactivation.Kill();
        _fadeTween.Kill();
        _group.Alpha = 0;
        OnDeactivated?.Invoke();
        Object.SetActive(false);
    }

    public void SmoothDeactivate()
    {
        _delayedDeactivation.Kill();
        Fade(0).OnDone(_deactivate ??= Deactivate);
    }

    /// <summary>Ends all tweens and shows the bar full.</summary>
    public void Restore()
    {
        _delayedDeactivation.Kill();
        _fadeTween.Kill();
        _healthUpdateTween.Kill();
        _damageUpdateTween.Kill();
        SetHealth(1);
    }

    /// <param name="value">From 0 to 1, here and below.</param>
    public void SetHealth(float value)
    {
        _group.Alpha = 1;
        _healthBar.Fill = value;
        _damageBar.Fill = value;
    }

    public void UpdateHealthValue(float value) => UpdateHealthValue(value, delay: 0);

    public void DelayedHealthUpdateValue(float value) => UpdateHealthValue(value, Filling.DamageUpdateDelay);

    public void UpdateDamageValue(float value) => UpdateDamageValue(value, delay: 0);

    public void DelayedUpdateDamageValue(float value) => UpdateDamageValue(value, Filling.DamageUpdateDelay);

    // The bar's owner may rest in a pool for a while; a pending hide must not reach into its next life.
    protected override void OnDisable() => _delayedDeactivation.Kill();

    private void UpdateHealthValue(float value, float delay)
    {
        _healthUpdateTween.Kill();
        _healthUpdateTween = _healthBar.TweenFill(value, Filling.HealthUpdateDuration).Ease(Filling.HealthUpdateCurve).After(delay);
    }

    private void UpdateDamageValue(float value, float delay)
    {
        _damageUpdateTween.Kill();
        _damageUpdateTween = _damageBar.TweenFill(value, Filling.DamageUpdateDuration).Ease(Filling.DamageUpdateCurve).After(delay);
    }

    private Tween Fade(float alpha)
    {
        _fadeTween.Kill();
        return _fadeTween = _group.TweenAlpha(alpha, Fading.FadingDuration).Ease(Fading.FadingCurve);
    }
}
