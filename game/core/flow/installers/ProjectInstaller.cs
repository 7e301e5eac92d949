using Game.UI;

namespace Game.Core;

/// <summary>Offers the services that live for the whole run, in the order in which they need each other.</summary>
public sealed class ProjectInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly CoroutineHandler _coroutineHandler = null!;
    [Authored, FillsItself] private readonly SceneFaderController _sceneFaderController = null!;
    [Authored, FillsItself] private readonly SceneLoader _sceneLoader = null!;

    public void InstallBindings(Container container)
    {
        // A second project object, left behind in some scene, gives way to the first.
        if (container.Has<UserInterface>())
        {
            Object.DestroyNow();
            return;
        }

        GameStatics.Start(World);
        InstallSignals(container);
        container.Bind<CoroutineHandler>().To(_coroutineHandler);
        container.Bind<SceneFaderController>().To(_sceneFaderController).Lazy();
        container.Bind<SceneLoader>().To(_sceneLoader);
        container.Bind<UserInterface>().To(World.Ui);
    }

    private static void InstallSignals(Container container)
    {
        var signals = new Signals();
        container.Bind<Signals>().To(signals);
    }
}
