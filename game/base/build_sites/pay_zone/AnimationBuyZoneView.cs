/*
 * Turns the events of the pay zone into scale tweens on one transform. Pulses and resizes share
 * that scale, so a running resize blocks a pulse, and a new resize ends whatever was running.
 */
namespace Game.Entity;

/// <summary>Lets the mark pulse at each payment, shrink away and grow back.</summary>
public sealed class AnimationBuyZoneView : BuyZoneView
{
    [Authored] private readonly Transform _scalingPoint = null!;

    private Tween _pulse;
    private Tween _resize;

    public override void OnSubscribeEvents()
    {
        Model.OnBounce += OnBounce;
        Model.OnShow += OnShow;
        Model.OnHide += OnHide;
        Model.OnDisappearStart += OnDisappearStart;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnBounce -= OnBounce;
        Model.OnShow -= OnShow;
        Model.OnHide -= OnHide;
        Model.OnDisappearStart -= OnDisappearStart;
    }

    private void OnBounce()
    {
        // A pulse would end at the size that it began with.
        if (_resize.IsAlive())
            return;

        // Finishes the previous pulse first, so that quick payments do not start a pulse from a
        // half-grown size.
        _pulse.Complete();
        _pulse = _scalingPoint.Pulse();
    }

    private void OnShow() => Resize(_scalingPoint.Unfold());

    private void OnHide() => Resize(_scalingPoint.Fold());

    /// <summary>
    /// The completed event is raised only when the fold is done; the controller answers it by
    /// deactivating the zone.
    /// </summary>
    private void OnDisappearStart() => Resize(_scalingPoint.Fold().OnDone(Model.CallDisappearCompletedEvent));

    private void Resize(Tween resize)
    {
        _pulse.Complete();
        _resize.Kill();
        _resize = resize;
    }
}
