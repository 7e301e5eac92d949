/*
 * Binds the raid's return canvas on top of what the base installer binds; without the base call
 * those bindings would be lost.
 */
using Game.UI;

namespace Game.Core;

public sealed class RaidUIInstaller : UIInstaller
{
    [Authored, FillsItself] private readonly RaidReturnCanvas _raidReturnCanvas = null!;

    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.Bind<RaidReturnCanvas>().To(_raidReturnCanvas);
    }
}
