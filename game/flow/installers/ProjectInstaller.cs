/*
 * Fills the project's container once per run. Most services are authored components bound as they
 * are, a few are left for the container to make. The first project object starts the statics,
 * declares the signals and binds the rest; a later one finds the container filled and destroys
 * itself.
 */
using Brimvale.Perfomance;
using Game.UI;

namespace Game.Core;

/// <summary>Offers the services that live for the whole run, in the order in which they need each other.</summary>
public sealed class ProjectInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly CoroutineHandler _coroutineHandler = null!;
    [Authored, FillsItself] private readonly SoundHandler _soundHandler = null!;
    [Authored, FillsItself] private readonly CharacterLevelSystemController _characterLevelSystem = null!;
    [Authored, FillsItself] private readonly SceneFaderController _sceneFaderController = null!;
    [Authored, FillsItself] private readonly SceneLoader _sceneLoader = null!;
    [Authored, FillsItself] private readonly AdaptivePerformanceController _adaptivePerfomance = null!;
    [Authored, FillsItself] private readonly RaidProgressHandler _raidProgressHandler = null!;
    [Authored, FillsItself] private readonly HapticController _hapticController = null!;

    public void InstallBindings(Container container)
    {
        // A second project object, left behind in some scene, gives way to the first.
        if (container.Has<UserInterface>())
        {
            // Returning here keeps the statics from starting twice and the first object's bindings
            // from being replaced.
            Object.DestroyNow();
            return;
        }

        GameStatics.Start(World);
        InstallSignals(container);
        container.Bind<ISaveLoadSystem>().To<SaveLoadSystemBinaryFIle>();
        container.Bind<CoroutineHandler>().To(_coroutineHandler);
        container.Bind<SoundHandler>().To(_soundHandler);
        container.Bind<ICharacterLevelSystem>().To(_characterLevelSystem);
        // Has no authored component behind it, so the container makes it, like the save system and
        // the progress controller.
        container.Bind<GameResourcesController>();
        container.Bind<GameProgressController>();
        container.Bind<SceneFaderController>().To(_sceneFaderController).Lazy();
        container.Bind<SceneLoader>().To(_sceneLoader);
        // Also the mark that the check at the top looks for: without this binding, a second
        // project object would install itself again.
        container.Bind<UserInterface>().To(World.Ui);
        container.Bind<AdaptivePerformanceController>().To(_adaptivePerfomance);
        container.Bind<RaidProgressHandler>().To(_raidProgressHandler);
        container.Bind<HapticController>().To(_hapticController);
    }

    private static void InstallSignals(Container container)
    {
        var signals = new Signals();
        // RaidSceneLoaderInstaller fires this when its scene begins.
        signals.Declare<ContainerEvents.OnBinded<RaidSceneLoader>>();
        container.Bind<Signals>().To(signals);
    }
}
