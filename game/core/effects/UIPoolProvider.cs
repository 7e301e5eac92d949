namespace Game.Pool;

/// <summary>Offers the health bars that lootables show while they are hit.</summary>
public sealed class UIPoolProvider : Component, IInstaller
{
    [Authored] private readonly LootablesHBPoolData _poolLootablesHBData = null!;
    [Authored, FillsItself] private readonly PoolParent _poolParent = null!;

    public void InstallBindings(Container container) =>
        container.Bind<LootablesHBPoolObject>().To(new LootablesHBPoolObject(_poolLootablesHBData, _poolParent));
}
