namespace Game.Core;

/// <summary>Gives a scene a routine service of its own, which ends with it.</summary>
public sealed class CoroutineHandlerInstaller : Component, IInstaller
{
    [Authored, FillsItself]
    private readonly CoroutineHandler _coroutineHandler = null!;

    public void InstallBindings(Container container) => container.Bind<CoroutineHandler>().To(_coroutineHandler);
}
