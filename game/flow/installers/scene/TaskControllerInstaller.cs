/*
 * Binds the scene's task controller, so that others get it injected by type.
 */
namespace Game.Core;

public sealed class TaskControllerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly TaskController _taskController = null!;

    public void InstallBindings(Container container) => container.Bind<TaskController>().To(_taskController);
}
