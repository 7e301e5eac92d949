using Game.UI;

namespace Game.Core;

/// <summary>Binds what a raid has beyond the screens of every level. It stands beside the <see cref="UIInstaller"/>.</summary>
public sealed class RaidUIInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly RaidReturnCanvas _raidReturnCanvas = null!;

    public void InstallBindings(Container container) => container.Bind<RaidReturnCanvas>().To(_raidReturnCanvas);
}
