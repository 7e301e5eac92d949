/*
 * Raises OnBuildingProgressPosition with the site's ID and the panel point's position, once a
 * frame for as long as its routine runs. OnTurretBuilded, OnUpgrade and a restore short of the
 * Complete phase start the routine; OnReplace and OnUpgradeComplete end it. The handle in
 * _upgradePanelPositioning is the one state these handlers share.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Tells the progress panel in every frame where to stand, from the start of a timer until the claim.</summary>
public sealed class UIUpgradePointView : UpgradePointView
{
    [Authored] private readonly Transform _upgradePanelPoint = null!;

    private Routine? _upgradePanelPositioning;

    public override void OnSubscribeEvents()
    {
        Model.OnTurretBuilded += StartPositioning;
        Model.OnUpgrade += StartPositioning;
        Model.OnPaidRestore += OnPaidRestore;
        Model.OnReplace += StopPositioning;
        Model.OnUpgradeComplete += StopPositioning;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTurretBuilded -= StartPositioning;
        Model.OnUpgrade -= StartPositioning;
        Model.OnPaidRestore -= OnPaidRestore;
        Model.OnReplace -= StopPositioning;
        Model.OnUpgradeComplete -= StopPositioning;
    }

    private void OnPaidRestore()
    {
        if (Model.Phase != TurretProgressType.Complete)
            StartPositioning();
    }

    private void StartPositioning()
    {
        // Two starting events can come without a stop between them. The earlier routine would then
        // lose its handle and go on raising the event beside the new one.
        StopPositioning();
        _upgradePanelPositioning = Run(Positioning());
    }

    private void StopPositioning() => Stop(_upgradePanelPositioning);

    private IEnumerator<Wait> Positioning()
    {
        // The site never moves, but the camera does.
        var place = new TurretEvents.OnBuildingProgressPosition(Model.Data.ID, _upgradePanelPoint.Position);

        // The loop has no end of its own; StopPositioning ends it from outside.
        while (true)
        {
            EventHolder<TurretEvents.OnBuildingProgressPosition>.CallEvent(place);
            yield return Wait.EndOfFrame;
        }
    }
}
