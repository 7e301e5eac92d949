/*
 * Switches the marks on the ground by the site's events: on when a kind is taken or an upgrade
 * starts, off when a kind is previewed or the finished work is claimed.
 */
namespace Game.Entity;

/// <summary>Shows the marks of a building place while a turret is built or upgraded on it.</summary>
public sealed class SpawnPlaceUpgradePointView : UpgradePointView
{
    [Authored, FillsItself] private readonly SpawnPlace _spawnPlace = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnPreviewTurretSet += _spawnPlace.Deactivate;
        Model.OnBuildGet += OnBuildGet;
        Model.OnReplace += _spawnPlace.Deactivate;
        Model.OnUpgrade += _spawnPlace.Activate;
        Model.OnUpgradeComplete += _spawnPlace.Deactivate;
        Model.OnPaidRestore += OnPaidRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPreviewTurretSet -= _spawnPlace.Deactivate;
        Model.OnBuildGet -= OnBuildGet;
        Model.OnReplace -= _spawnPlace.Deactivate;
        Model.OnUpgrade -= _spawnPlace.Activate;
        Model.OnUpgradeComplete -= _spawnPlace.Deactivate;
        Model.OnPaidRestore -= OnPaidRestore;
    }

    private void OnBuildGet(BaseTurretData kind) => _spawnPlace.Activate();

    /// <summary>
    /// A restored site may have missed the events that set the marks, so they follow the saved
    /// phase: off when the turret is complete, on in any other phase.
    /// </summary>
    private void OnPaidRestore() => _spawnPlace.Object.SetActive(Model.Phase != TurretProgressType.Complete);
}

public sealed class SpawnPlace : Switchable;
