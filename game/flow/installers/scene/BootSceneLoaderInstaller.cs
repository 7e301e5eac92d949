/*
 * Binds the BootSceneLoader found on its own object, lazily.
 */
namespace Game.Core;

public sealed class BootSceneLoaderInstaller : Component, IInstaller
{
    public void InstallBindings(Container container) => container.Bind<BootSceneLoader>().To(Get<BootSceneLoader>()).Lazy();
}
