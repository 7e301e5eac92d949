/*
 * Binds the state machines of a scene, together with its damage texts and its resources handler,
 * so that they can be injected by type. It only makes them known: PlaySMController initialises the
 * player, camera and interface machines later, in its own OnStart.
 */
namespace Game.Core;

/// <summary>A scene is led by a level machine, or in a raid without waves by a raid machine.</summary>
public sealed class SMControllersInstaller : Component, IInstaller
{
    /// <summary>
    /// Null in a scene led by the raid machine, and still passed to its binding like the rest.
    /// </summary>
    [Authored, FillsItself] private readonly LevelSMController? _level;
    [Authored, FillsItself] private readonly RaidSMController? _raid;
    [Authored, FillsItself] private readonly PlayerSMController _player = null!;
    [Authored, FillsItself] private readonly CameraSMController _camera = null!;
    [Authored, FillsItself] private readonly UISMController _ui = null!;
    [Authored, FillsItself] private readonly LootableDamageTextController _lootDamageTextController = null!;
    [Authored, FillsItself] private readonly ResourcesHandler _lootablesHandler = null!;

    public void InstallBindings(Container container)
    {
        container.Bind<LevelSMController>().To(_level);
        container.Bind<RaidSMController>().To(_raid);
        container.Bind<PlayerSMController>().To(_player);
        container.Bind<CameraSMController>().To(_camera);
        container.Bind<UISMController>().To(_ui);
        container.Bind<LootableDamageTextController>().To(_lootDamageTextController);
        container.Bind<ResourcesHandler>().To(_lootablesHandler);
    }
}
