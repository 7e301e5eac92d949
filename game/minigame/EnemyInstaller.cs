/*
 * Registers one enemy's components in its container, from where its controller, health bar and cry
 * get each other injected.
 */
namespace Game.MiniGame;

/// <summary>Needs a <see cref="ServiceScope"/> beside it: each enemy has a container of its own.</summary>
public sealed class EnemyInstaller : Component, IInstaller
{
    public void InstallBindings(Container container)
    {
        // The interfaces are bound too, since EnemyHealthBar and EnemyDeathCry ask for IDamagable.
        container.Bind<EnemyController>().To(Get<EnemyController>()).WithInterfaces();
        container.Bind<EnemyMover>().To(Get<EnemyMover>());
        container.Bind<EnemyVisionController>().To(Get<EnemyVisionController>());
        container.Bind<EnemyAnimationController>().To(Get<EnemyAnimationController>());
        container.Bind<EnemyStatsHolder>().To(Get<EnemyStatsHolder>());
        // The same holder under its base type, which EnemyHealthBar asks for.
        container.Bind<BaseStatsHolder>().To(Get<EnemyStatsHolder>());
        container.Bind<RagdollController>().To(Object.GetInChildren<RagdollController>(includeInactive: true));
    }
}
