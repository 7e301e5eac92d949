namespace Game.UI;

/// <summary>Any workshop's result: compares the old damage with the new one, once the icon has changed.</summary>
public sealed class DamageToolResultView : ToolResultView
{
    [Authored, FillsItself] private readonly DamageComparison _comparison = null!;

    public override void OnSubscribeEvents() => Model.OnDamageSet += OnDamageSet;

    public override void OnUnsubscribeEvents() => Model.OnDamageSet -= OnDamageSet;

    private void OnDamageSet(int previous, int next)
    {
        var settings = Settings;

        _comparison.Play(previous, next, settings.FadeDuration + settings.IconInDuration + settings.IconOutDuration, new(
            settings.DamageCounterOffset, settings.DamageCounterDuration, settings.DamageCounterCurve, settings.DamageFadeDelay,
            settings.UpgradedDamageScale, settings.UpgradedDamageDuration, settings.UpgradedDamageCurve));
    }
}
