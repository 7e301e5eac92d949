/*
 * Binds the manager that Get finds, so that others can have it injected.
 */
namespace Game.NPCs;

public sealed class NPCSceneManagerInstaller : Component, IInstaller
{
    public void InstallBindings(Container container) => container.Bind<NPCSceneManager>().To(Get<NPCSceneManager>());
}
