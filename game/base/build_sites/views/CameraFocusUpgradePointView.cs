using Game.Events;

namespace Game.Entity;

/// <summary>Lends the site's own camera for the choice of a turret.</summary>
public sealed class CameraFocusUpgradePointView : UpgradePointView
{
    [Authored, FillsItself] private readonly VirtualCamera _chooseCamera = null!;

    public override void OnSubscribeEvents() => Model.OnProgressComplete += Focus;

    public override void OnUnsubscribeEvents() => Model.OnProgressComplete -= Focus;

    private void Focus() => EventHolder<CameraEvents.OnUpgradeCameraSet>.CallEvent(new(_chooseCamera));
}
