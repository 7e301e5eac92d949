namespace Game.Entity;

/// <summary>Lifts the clutter off the site when the price is paid. The clutter lies outside the site's object, so that it shows before the site opens.</summary>
public sealed class ZoneObjectsUpgradePointView : UpgradePointView
{
    [Authored] private readonly Transform _generalPoint = null!;
    [Authored] private readonly List<Transform> _objects = [];

    public override void OnInitializing() => _objects.ForEach(clutter => clutter.SetParent(_generalPoint));

    public override void OnSubscribeEvents()
    {
        Model.OnProgressComplete += LiftAway;
        Model.OnPaidRestore += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProgressComplete -= LiftAway;
        Model.OnPaidRestore -= Hide;
    }

    /// <summary>In real time, because the game stands still for the choice.</summary>
    private void LiftAway()
    {
        var settings = GameConfig.Instance.Buying.ObjectsBuying;
        _generalPoint.TweenY(_generalPoint.Position.Y + settings.DisappearMotionValue, settings.DisappearMotionDuration)
            .Ease(settings.DisappearMotionCurve)
            .OnDone(Hide)
            .Real();
    }

    private void Hide() => _generalPoint.Object.SetActive(false);
}
