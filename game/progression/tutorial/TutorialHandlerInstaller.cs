/*
 * Binds the TutorialHandler instance from the scene, so that others can have it injected.
 */
namespace Game.Core;

public sealed class TutorialHandlerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly TutorialHandler _tutorialHandler = null!;

    public void InstallBindings(Container container) => container.Bind<TutorialHandler>().To(_tutorialHandler);
}
