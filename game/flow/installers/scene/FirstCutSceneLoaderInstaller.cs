/*
 * Binds the FirstCutSceneLoader found on its own object, lazily.
 */
namespace Game.Core;

public sealed class FirstCutSceneLoaderInstaller : Component, IInstaller
{
    public void InstallBindings(Container container) => container.Bind<FirstCutSceneLoader>().To(Get<FirstCutSceneLoader>()).Lazy();
}
