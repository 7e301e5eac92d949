namespace Game.Core;

/// <summary>Binds the way into raids in the scene, and hands it to the project's services as soon as the scene begins.</summary>
public sealed class RaidSceneLoaderInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly RaidSceneLoader _raidSceneLoader = null!;

    private Signals _signalBus = null!;

    [Inject]
    public void Construct(Signals signalBus) => _signalBus = signalBus;

    public void InstallBindings(Container container) => container.Bind<RaidSceneLoader>().To(_raidSceneLoader).Lazy();

    protected override void OnStart() => _signalBus.Fire(new ContainerEvents.OnBinded<RaidSceneLoader>(_raidSceneLoader));
}
