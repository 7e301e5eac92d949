/*
 * Hands objects that a scene already holds to the container, so that other classes can have them
 * injected by type. An installer keeps its object in an authored field, and InstallBindings binds
 * that very instance under the type of the field; nothing is created or searched for here. Fields
 * declared nullable are bound without a check, so a null can reach the container from the path
 * target and from the two machines that may lead a scene.
 */
namespace Game.Core;

// What a scene offers to its own objects. Each installer stands above or on what it binds.

public sealed class CharacterInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly CharacterController _character = null!;

    public void InstallBindings(Container container) => container.Bind<CharacterController>().To(_character);
}

public sealed class MotorbikeControllerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly MotorbikeController _motorbike = null!;

    public void InstallBindings(Container container) => container.Bind<MotorbikeController>().To(_motorbike);
}

public sealed class TerritoryContainerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly TerritoryContainer _territoryContainer = null!;

    public void InstallBindings(Container container) => container.Bind<TerritoryContainer>().To(_territoryContainer);
}

public sealed class PathControllerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly PathController _path = null!;

    public void InstallBindings(Container container) => container.Bind<PathController>().To(_path);
}

public sealed class PathTargetInstaller : Component, IInstaller
{
    /// <summary>
    /// May be null, and lacks the FillsItself mark that the other installers' fields carry. It is
    /// bound under the interface, so whoever asks for the target does not learn which component
    /// stands behind it.
    /// </summary>
    [Authored] private readonly IPathTarget? _target;

    public void InstallBindings(Container container) => container.Bind<IPathTarget>().To(_target);
}

public sealed class TaskControllerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly TaskController _taskController = null!;

    public void InstallBindings(Container container) => container.Bind<TaskController>().To(_taskController);
}

/// <summary>A scene is led by a level machine, or in a raid without waves by a raid machine.</summary>
public sealed class SMControllersInstaller : Component, IInstaller
{
    /// <summary>
    /// Null in a scene that the raid machine leads, just as the raid field is null in a scene with
    /// waves. Both are bound all the same, so whoever takes one of them must allow for null.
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
