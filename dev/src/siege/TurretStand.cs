namespace Dev;

/// <summary>A build site without price or timer: it puts up a turret in the steps that a real site takes.</summary>
public sealed class TurretStand : Component
{
    [Inject] private readonly InjectFabricaMethod _factory = null!;

    /// <summary>Built when the scene starts, if set.</summary>
    [Authored]
    public BaseTurretData? Kind { get; private set; }

    /// <summary>From 1 to 3.</summary>
    [Authored]
    public int Level { get; private set; } = 1;

    /// <summary>Where a freezer rocket lands, instead of its place in the first level.</summary>
    [Authored]
    public Vector3 FixedTarget { get; set; } = new(0, 0, 4.5f);

    public ITurret? Turret { get; private set; }

    /// <summary>A new stand in the running scene.</summary>
    public static TurretStand Place(World world, Vector3 at)
    {
        var stand = world.Objects.Current.Services.Copy(world.Templates.Get("turret_stand")).Get<TurretStand>()!;
        stand.Transform.Position = at;
        return stand;
    }

    /// <summary>Replaces what stands here.</summary>
    public ITurret Build(BaseTurretData kind, int level)
    {
        Clear();
        (Kind, Level) = (kind, level);
        Turret = _factory.GetObject<ITurret>(kind.GetTurret().GetMono())!;
        Turret.SetToLocal(Transform.Children[0]);
        Turret.UpgradeData(kind.GetByLevel(level - 1));
        Turret.GetMono().Get<AttackFreezerRocketView>()?.TargetPoint.Position = FixedTarget;
        return Turret;
    }

    public void Clear()
    {
        Turret?.GetMono().Object.Destroy();
        (Turret, Kind) = (null, null);
    }

    protected override void OnStart()
    {
        if (Kind is not null && Turret is null)
            Build(Kind, Level);
    }
}
