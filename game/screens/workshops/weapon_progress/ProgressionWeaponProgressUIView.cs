namespace Game.UI;

/// <summary>Shows the old level on the bar of its type, and moves the bar on after a delay.</summary>
public sealed class ProgressionWeaponProgressUIView(WeaponProgressUIModel model, WeaponProgressInspector inspector, Tweens tweens)
    : WeaponProgressUIView(model)
{
    protected override void OnSubscribeEvents() => Model.OnInitialize += OnInitialize;

    protected override void OnUnsubscribeEvents() => Model.OnInitialize -= OnInitialize;

    private void OnInitialize(WeaponData current, WeaponData next, bool isNewWeaponType)
    {
        var bar = inspector.WeaponProgressBar;
        bar.Initialize(current, next);
        tweens.Call(inspector.ProgressAnimationDelay, () => bar.PlayProgressAnimation(current, next, isNewWeaponType)).Real().On(bar);
    }
}
