/*
 * Flashes an overlay for three model events, each through Flash, which keeps a single tween in
 * _highlight and ends it in SwitchOff. Damage and the camera's highlight take their settings from
 * GameConfig, the end of immortality takes them from the fields here. While that last flash runs,
 * _isHighlightBlocked makes the other two handlers return early, so they can't cut it off before
 * it has called the model.
 */
namespace Game.Entity;

/// <summary>Flashes when it is hit, when the camera shows it, and when it can be hurt again.</summary>
public sealed class HighlightBaseObjectView : MotorbikeView
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;
    [Authored] private readonly Color _highlightColor = Color.White;
    [Authored] private readonly float _highlightIntension = 0.9f;
    [Authored] private readonly float _highlightDuration = 0.3f;
    [Authored] private readonly Ease _highlightCurve = Ease.OutQuad;

    private Tween _highlight;
    private bool _isHighlightBlocked;

    public override void OnInitializing() => _highlighting.Enabled = false;

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnHighlight += OnHighlight;
        Model.OnImmortalityOver += OnImmortalityOver;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        Model.OnHighlight -= OnHighlight;
        Model.OnImmortalityOver -= OnImmortalityOver;
    }

    private void OnDamaged()
    {
        if (_isHighlightBlocked)
            return;

        var settings = GameConfig.Instance.DamagableObjects.Highlight;
        // Two yoyo passes from 0 raise the overlay to its full strength and bring it back to 0.
        Flash(settings.HighlightIntension, settings.HighlightDuration, settings.HighlightCurve, passes: 2, from: 0);
        _highlighting.Color = settings.HighlightColor;
    }

    private void OnHighlight()
    {
        if (_isHighlightBlocked)
            return;

        var settings = GameConfig.Instance.Task.Highlight;
        Flash(settings.HighlightValue, settings.HighlightDuration, settings.HighlightCurve, settings.HighlightLoopCount);
    }

    /// <summary>At its brightest, the flash makes the vehicle mortal. The call after its second pass changes nothing.</summary>
    private void OnImmortalityOver()
    {
        Flash(_highlightIntension, _highlightDuration, _highlightCurve, passes: 2, from: 0).OnLoop(Model.CallImmortalityCompleteEvent);
        _highlighting.Color = _highlightColor;
        // Set after Flash, because the end of an earlier flash runs SwitchOff, which would clear
        // the block again.
        _isHighlightBlocked = true;
    }

    private Tween Flash(float strength, float seconds, Ease curve, int passes, float? from = null)
    {
        // The old flash ends before the highlight is enabled, as its SwitchOff disables the
        // highlight.
        _highlight.Complete();
        _highlighting.Enabled = true;
        return _highlight = _highlighting.TweenOverlay(strength, seconds, from).Ease(curve).Loops(passes, LoopKind.Yoyo).OnDone(SwitchOff);
    }

    private void SwitchOff()
    {
        _highlighting.Overlay = 0;
        _highlighting.Enabled = false;
        _isHighlightBlocked = false;
    }
}
