/*
 * Drives the Highlight component from the model's hit, failed hit and observe events. They all go
 * through Glow, which enables the component, tweens its overlay from zero and ends in SwitchOff.
 * The component is thus enabled just while a glow runs.
 */
namespace Game.Entity;

/// <summary>Flashes the lootable at each blow, and lets it glow when the camera shows it to the player.</summary>
public sealed class HighlightLootableView : LootableView
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;

    private Tween _highlight;
    /// <summary>
    /// Keeps the delegate, so that repeated blows do not allocate a new one.
    /// </summary>
    private Action? _switchOff;

    private static LootableHighlightBlock Flashing => GameConfig.Instance.LootableObject.Highlight;

    public override void OnInitializing() => _highlighting.Enabled = false;

    public override void OnSubscribeEvents()
    {
        Model.OnHit += OnHit;
        Model.OnFailHit += OnFailHit;
        Model.OnObserve += OnObserve;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHit -= OnHit;
        Model.OnFailHit -= OnFailHit;
        Model.OnObserve -= OnObserve;
    }

    private void OnHit() => Flash(Flashing.HighlightColor);

    private void OnFailHit() => Flash(Flashing.HighlightFailedColor);

    private void OnObserve()
    {
        var settings = GameConfig.Instance.Task.Highlight;
        Glow(settings.HighlightValue, settings.HighlightDuration, settings.HighlightCurve, settings.HighlightLoopCount);
    }

    private void Flash(Color color)
    {
        // Two yoyo passes are one rise and one fall, so the overlay ends where it began, at zero.
        Glow(Flashing.HighlightIntension, Flashing.HighlightDuration, Flashing.HighlightCurve, passes: 2);
        // The colour has to come after Glow: completing the running tween calls SwitchOff, which
        // would overwrite a failed hit's colour with the ordinary one.
        _highlighting.Color = color;
    }

    /// <summary>Ends the running glow, and fades a new one in and out.</summary>
    private void Glow(float strength, float seconds, Ease curve, int passes)
    {
        _highlight.Complete();
        _highlighting.Enabled = true;
        _highlight = _highlighting.TweenOverlay(strength, seconds, from: 0).Ease(curve).Loops(passes, LoopKind.Yoyo).OnDone(_switchOff ??= SwitchOff);
    }

    private void SwitchOff()
    {
        _highlighting.Overlay = 0;
        _highlighting.Enabled = false;
        // OnObserve sets no colour of its own, so the colour of a failed hit must not linger here.
        _highlighting.Color = Flashing.HighlightColor;
    }
}
