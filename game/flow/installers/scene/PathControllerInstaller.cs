/*
 * Binds the scene's path controller, so that others get it by type.
 */
namespace Game.Core;

public sealed class PathControllerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly PathController _path = null!;

    public void InstallBindings(Container container) => container.Bind<PathController>().To(_path);
}
