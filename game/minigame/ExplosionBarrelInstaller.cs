namespace Game.MiniGame;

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
