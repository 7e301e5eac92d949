/*
 * Binds the scene's path target by its interface; it may be null.
 */
namespace Game.Core;

public sealed class PathTargetInstaller : Component, IInstaller
{
    [Authored] private readonly IPathTarget? _target;

    public void InstallBindings(Container container) => container.Bind<IPathTarget>().To(_target);
}
