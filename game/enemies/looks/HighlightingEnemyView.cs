namespace Game.Entity;

/// <summary>Flashes white with every hit.</summary>
public sealed class HighlightingEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;

    private Tween _highlight;
    private Action? _switchOff;

    public override void OnInitializing() => _highlighting.Enabled = false;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    private void OnDamaged()
    {
        var settings = GameConfig.Instance.Enemy.EnemyDamageReceive;
        _highlight.Complete();
        _highlighting.Enabled = true;
        _highlight = _highlighting.TweenOverlay(settings.HighlightIntension, settings.HighlightDuration, from: 0)
            .Ease(settings.HighlightCurve)
            .Loops(2, LoopKind.Yoyo)
            .OnDone(_switchOff ??= SwitchOff);
    }

    private void SwitchOff() => _highlighting.Enabled = false;
}
