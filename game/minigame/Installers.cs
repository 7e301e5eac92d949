namespace Game.MiniGame;

/// <summary>Binds the component of a class that sits on the installer's own object.</summary>
public abstract class OwnComponentInstaller<T> : Component, IInstaller where T : Component
{
    public virtual void InstallBindings(Container container) => container.Bind<T>().To(Get<T>());
}

public sealed class EnemyManagerInstaller : OwnComponentInstaller<EnemyManager>;

public sealed class HelicopterInstaller : OwnComponentInstaller<HelicopterController>;

public sealed class MotorcycleInstaller : OwnComponentInstaller<MotorcycleController>;

public sealed class MinigunInstaller : OwnComponentInstaller<MinigunController>
{
    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.Bind<AimController>().To(Get<AimController>());
        container.Bind<ShootingController>().To(Get<ShootingController>());
    }
}

/// <summary>Needs a <see cref="ServiceScope"/> beside it: each enemy has a container of its own.</summary>
public sealed class EnemyInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<EnemyController>().To(Get<EnemyController>()).WithInterfaces();
        container.Bind<EnemyMover>().To(Get<EnemyMover>());
        container.Bind<EnemyVisionController>().To(Get<EnemyVisionController>());
        container.Bind<EnemyAnimationController>().To(Get<EnemyAnimationController>());
        container.Bind<EnemyStatsHolder>().To(Get<EnemyStatsHolder>());
        container.Bind<BaseStatsHolder>().To(Get<EnemyStatsHolder>());
        container.Bind<RagdollController>().To(Object.GetInChildren<RagdollController>(includeInactive: true));
    }
}

/// <summary>Needs a <see cref="ServiceScope"/> beside it: each barrel has a container of its own.</summary>
public sealed class ExplosionBarrelInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<ExplosionBarrelController>().To(Get<ExplosionBarrelController>()).WithInterfaces();
        container.Bind<ExplosionBarrelStatsHolder>().To(Get<ExplosionBarrelStatsHolder>());
        container.Bind<BaseStatsHolder>().To(Get<ExplosionBarrelStatsHolder>());
    }
}
