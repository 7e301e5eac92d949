namespace Game.Entity;

/// <summary>Makes the site solid from the choice of a turret on, and has zombies find their way round it.</summary>
public sealed class TurretCollidersUpgradePointView : UpgradePointView
{
    [Authored] private readonly List<Collider> _turretColliders = [];

    public override void OnInitializing() => _turretColliders.ForEach(collider => collider.Enabled = false);

    public override void OnSubscribeEvents()
    {
        Model.OnBuildGet += OnBuildGet;
        Model.OnPaidRestore += MakeSolid;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnBuildGet -= OnBuildGet;
        Model.OnPaidRestore -= MakeSolid;
    }

    private void OnBuildGet(BaseTurretData kind) => MakeSolid();

    private void MakeSolid()
    {
        foreach (var collider in _turretColliders)
        {
            collider.Enabled = true;
            AIHandler.Rescan(collider.Bounds);
        }
    }
}
