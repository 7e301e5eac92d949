using Game.Events;
using Game.UI;

namespace Game.MiniGame;

/// <summary>Leads through the last scene, which has no tasks, waves or HUD: the player walks about, and that is all.</summary>
public sealed class PierController : Component
{
    [Authored, FillsItself] private readonly PlayerSMController _player = null!;
    [Authored, FillsItself] private readonly CameraSMController _camera = null!;
    [Authored] private readonly Joystic _joystic = null!;
    [Authored] private readonly SceneObject _card = null!;
    [Authored] private readonly GameSettingsButton _settingsButton = null!;
    [Authored] private readonly GameSettingsController _settings = null!;

    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<InputEvents.OnPress>(_ => _joystic.Activate())
        .On<InputEvents.OnDrag>(_ => _joystic.Move())
        .On<InputEvents.OnUnpress>(_ => _joystic.Deactivate());

    protected override void OnEnable()
    {
        _listeners.Add();
        _settingsButton.Subscribe(_settings.EnterSettings);
    }

    protected override void OnStart()
    {
        // The settings ask how far the tasks have come, and there is no task controller here to open that record.
        TaskSaveHandler.Init(_saveLoadSystem);
        _player.Init();
        _camera.Init();
        _joystic.Deactivate();
        _card.SetActiveWithAnimation();
        EventHolder<LevelEvents.OnLevelStart>.CallEvent(new());
    }

    protected override void OnDisable()
    {
        _listeners.Remove();
        _settingsButton.Unsubscribe(_settings.EnterSettings);
    }
}
