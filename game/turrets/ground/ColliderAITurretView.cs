namespace Game.Entity;

/// <summary>Has the enemies' ways worked out anew around the turret's footprint, each time it is switched on.</summary>
public sealed class ColliderAITurretView : GeneralTurretView
{
    [Authored, FillsItself] private readonly Collider _col = null!;

    public override void OnInitedEnable() => Run(Rescan());

    private IEnumerator<Wait> Rescan()
    {
        // The build site moves the turret to its place after creating it.
        yield return Wait.PhysicsStep;
        AIHandler.Rescan(_col.Bounds);
    }
}
