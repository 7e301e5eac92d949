/*
 * Binds the scene's territories, from which NextWaveInvitation looks up the one to defend.
 */
namespace Game.Core;

public sealed class TerritoryContainerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly TerritoryContainer _territoryContainer = null!;

    public void InstallBindings(Container container) => container.Bind<TerritoryContainer>().To(_territoryContainer);
}
