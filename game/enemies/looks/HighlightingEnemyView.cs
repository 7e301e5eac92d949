/*
 * Drives one highlight for two purposes, the flash of a hit and the lasting tint of frost.
 * _isFrozen holds the state to return to, and Settle applies it once no flash is running.
 */
namespace Game.Entity;

/// <summary>Flashes white with every hit, and stays pale while the enemy is frozen.</summary>
public sealed class HighlightingEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;
    [Authored] private readonly Color _frostColor = Color.Parse("#C8F4FF");

    /// <summary>How much of the figure the frost covers, from 0 to 1.</summary>
    [Authored] private readonly float _frostOverlay = 0.55f;

    private Color _flashColor;
    private bool _isFrozen;
    private Tween _highlight;
    private Action? _settle;

    /// <summary>
    /// Remembers the authored colour for flashes, because Settle overwrites it with the frost
    /// colour.
    /// </summary>
    public override void OnInitializing() => (_flashColor, _highlighting.Enabled) = (_highlighting.Color, false);

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnStartEffectFX += effect => SetFrozen(_isFrozen || effect == EffectFX.Freeze);
        // The end of another effect, such as a burn, leaves a frozen enemy pale.
        Model.OnStopEffectFX += effect => SetFrozen(_isFrozen && effect is not (EffectFX.Freeze or EffectFX.All));
    }

    private void OnDamaged()
    {
        var settings = GameConfig.Instance.Enemy.EnemyDamageReceive;
        _highlight.Complete();
        _highlighting.Enabled = true;
        // Two yoyo loops go up to the set intensity and back to the start: 0, or the frost overlay
        // if frozen.
        _highlight = _highlighting.TweenOverlay(settings.HighlightIntension, settings.HighlightDuration, from: _isFrozen ? _frostOverlay : 0)
            .Ease(settings.HighlightCurve)
            .Loops(2, LoopKind.Yoyo)
            .OnDone(_settle ??= Settle);
    }

    private void SetFrozen(bool isFrozen)
    {
        if (_isFrozen == isFrozen)
            return;

        _isFrozen = isFrozen;

        // During a flash only the flag changes; Settle reads it when the flash is done.
        if (!_highlight.IsAlive())
            Settle();
    }

    private void Settle()
    {
        _highlighting.Enabled = _isFrozen;
        (_highlighting.Color, _highlighting.Overlay) = _isFrozen ? (_frostColor, _frostOverlay) : (_flashColor, 0);
    }
}
