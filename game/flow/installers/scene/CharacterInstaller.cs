/*
 * Binds the scene's character, so that others can have it injected by type.
 */
namespace Game.Core;

public sealed class CharacterInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly CharacterController _character = null!;

    public void InstallBindings(Container container) => container.Bind<CharacterController>().To(_character);
}
