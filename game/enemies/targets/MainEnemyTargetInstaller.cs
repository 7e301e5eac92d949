namespace Game.Core;

/// <summary>Names what the enemies of a scene are after.</summary>
public sealed class MainEnemyTargetInstaller : Component, IInstaller
{
    [Authored] private readonly IMainEnemyTarget? target;

    public void InstallBindings(Container container) => container.Bind<IMainEnemyTarget>().To(target);
}
